namespace Tindra.Content;

public static partial class Kit
{
    /// <summary>A model in a picture of its own, which turns under the pointer. The game says which.</summary>
    public static LivePicture ModelWindow<T>(T view, int width, int height) where T : ModelView
    {
        // Half of the height that is in view, and its middle: a friend is about 2.3 high, a special guest up to 3.2.
        const float fov = 20, reach = 1.5f, middle = 1.7f;
        var picture = new CameraPicture(width * 2, height * 2);
        view.modelCamera = new Camera { FieldOfView = fov, Mask = 1 << Layers.ModelView, Target = picture, Near = 0.5f, Far = 60 };
        view.pivot = new SceneObject("Pivot");
        var eye = new SceneObject("Eye", view.modelCamera) { LocalPosition = new Vector3(0, middle, -reach / MathF.Tan(float.DegreesToRadians(fov / 2))) };
        return Element(new LivePicture { Source = picture }, new SceneObject("Stage").Add(view.pivot, eye)).Named("Model").Sized(width, height).With(view);
    }
}
