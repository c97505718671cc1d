namespace Tallowen.Client.Screens;

/// <summary>A screen that brings its model: <c>Text = Model.At(m => m.NewName)</c>. Others may show that model too, but only one screen brings it.</summary>
public abstract class ScreenDefinition<TModel> : StackScreen
    where TModel : ScreenModel, new()
{
    protected static readonly Source<TModel> Model = new(ScreenModel.NameOf(typeof(TModel)));

    internal override ScreenModel MakeModel() => new TModel { Screen = this };
}
