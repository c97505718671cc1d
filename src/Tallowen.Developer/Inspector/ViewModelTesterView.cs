/*
 * Builds the screen of ViewModelTester, which adds it to the scene in OnStart and destroys it with
 * itself. Nothing here holds state: the dropdowns, lists and buttons bind to the tester's
 * properties, and both lists use Line to draw a PropertyModel. A choice in a dropdown reaches the
 * tester as an index, whose setter fills the lists anew.
 */
namespace Tallowen.Developer.Inspector;

/// <summary>At the left the model with its properties, at the right an item of one of its lists.</summary>
public static class ViewModelTesterView
{
    /// <summary>
    /// Finds the tester by the name under which OnStart registers it, so both sides have to use
    /// BindName.
    /// </summary>
    private static readonly Source<ViewModelTester> Tester = new(ViewModelTester.BindName);
    private static readonly Source<PropertyModel> Property = new();

    /// <summary>
    /// Depth 980 keeps it below the debug windows, which start at 1000 for an ID of 0.
    /// </summary>
    public static SceneObject Build() => new(nameof(ViewModelTesterView))
    {
        Components = [new Canvas { depth = 980 }],
        Children =
        [
            new Panel("Window")
            {
                // Two columns of 590 fill the width of 1240: the left runs from 20 to 610, the
                // right from 630 to 1220, with 20 free at either edge.
                Skin = Skin.Paper,
                Place = Place.UpperLeft(20, 120, 1240, 900),
                Children =
                [
                    new Dropdown("Models")
                    {
                        Value = Tester.At(m => m.CurrentSelectedInstance),
                        OptionsPath = Tester.At(m => m.InstanceNameList), Place = Place.UpperLeft(20, 20, 590, 60),
                    },
                    new ListView("Properties")
                    {
                        Items = Tester.At(m => m.PropertyList), Cell = Line, CellSize = 36, HasBar = true, Place = Place.UpperLeft(20, 96, 590, 780),
                    },
                    new Dropdown("Lists")
                    {
                        Value = Tester.At(m => m.ContainerItemIndex),
                        OptionsPath = Tester.At(m => m.ContainerPropertyList), Place = Place.UpperLeft(630, 20, 430, 60),
                    },
                    new Button("Previous") { Caption = "<", Click = Tester.At(m => m.PrevCommand), Place = Place.UpperLeft(1070, 20, 70, 60) },
                    new Button("Next") { Caption = ">", Click = Tester.At(m => m.NextCommand), Place = Place.UpperLeft(1150, 20, 70, 60) },
                    new ListView("Item")
                    {
                        Items = Tester.At(m => m.CollectionModelList), Cell = Line,
                        CellSize = 36, HasBar = true, Place = Place.UpperLeft(630, 96, 590, 780),
                    },
                ],
            }.Build(),
        ],
    };

    /// <summary>
    /// The value and the button start at the same x of 300; IsCommandItem shows one and hides the
    /// other. At 34 high, a line leaves 2 of its cell of 36 free.
    /// </summary>
    private static Panel Line() => new("Line")
    {
        Children =
        [
            new Label("Name")
            {
                Text = Property.At(m => m.PropertyName), Size = 22, Ink = Ink.Plain, Align = TextAlign.Left, Place = Place.UpperLeft(0, 0, 290, 34),
            },
            new Label("Value")
            {
                Text = Property.At(m => m.PropertyValue), Size = 22, Ink = Ink.Plain, Align = TextAlign.Left,
                PlainText = true, Visible = Property.At(m => m.IsCommandItem).Is(false),
                Place = Place.UpperLeft(300, 0, 260, 34),
            },
            new Panel("Runs")
            {
                Visible = Property.At(m => m.IsCommandItem), Place = Place.UpperLeft(300, 0, 160, 34),
                Children = [new Button("Run")
                {
                    // Reads the same word for every command, so the name at the left tells which
                    // one will run.
                    Caption = Property.At(m => m.PropertyValue), CaptionSize = 20, Radius = 8, Click = Property.At(m => m.Command),
                }],
            },
        ],
    };
}
