namespace Tallowen.Engine.Widgets.Pointers;

/// <summary>Finds the model under the pointer, for cameras that pick models.</summary>
internal static class ModelPicker
{
    private static readonly List<Camera> Found = [];

    public static List<Camera> Cameras
    {
        get
        {
            Found.Clear();
            Scene.FindAll(Found);
            Found.RemoveAll(static camera => !camera.picksModels);
            return Found;
        }
    }

    public static SceneObject? Pick(Camera camera, Vector2 point) => null;
}
