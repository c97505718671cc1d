namespace Tallowen.Menus.Story;

/// <summary>Fetches the maps of the volumes while the player still looks at the street, so that no page is empty when it is turned.</summary>
public sealed class BookShelf : Component
{
    /// <summary>Seconds that the street has for itself.</summary>
    public float delay = 1;

    public required SceneObject books;

    protected override void OnStart() => StartRoutine(Fetch());

    private IEnumerator<Wait> Fetch()
    {
        yield return Wait.Seconds(delay);
        books.Active = true;
    }

    /// <summary>Each map in a corner, far too small to be seen and behind everything.</summary>
    public sealed class Part : IMenuPart
    {
        public IEnumerable<SceneObject> Build()
        {
            var books = new Panel("Books")
            {
                Children = [.. StoryBooks.All.Select(static book => new Picture(book.Name)
                {
                    Texture = new Texture(book), Place = Place.At(0, 0, width: 1, height: 1),
                })],
            }
                .Build();
            books.Active = false;
            return [new(nameof(BookShelf)) { Components = [new Canvas { depth = 1 }, new BookShelf { books = books }], Children = [books] }];
        }
    }
}
