namespace Tindra.Gallery;

/// <summary>Stands a piece of the world in front of a camera. Places that bring their own camera are seen through that.</summary>
internal static class WorldStage
{
    private const float Pitch = 24;
    private const float FieldOfView = 30;

    public static void Place(SceneObject template, double time, bool rain)
    {
        Scenery.Current.Sky.Set("_DayTime", (float)time);
        Scenery.Current.Sky.Set("_RainLerpRate", rain ? 1f : 0);
        var one = template.Copy();
        one.Active = true;
        if (one.GetBelow<Camera>() is not null)
        {
            return;
        }

        // Faces look towards the camera, which looks towards +z.
        var models = one.AllBelow<MeshModel>(withInactive: false);
        var bounds = models.Count == 0 ? new Bounds(-Vector3.One, Vector3.One) : models.Select(static model => model.Bounds).Aggregate(static (all, next) => all.With(next));
        var size = bounds.Max - bounds.Min;
        var reach = Math.Max(size.Y, Math.Max(size.X, size.Z) * 1.7f) * 0.62f;
        var far = Math.Max(3, reach / MathF.Tan(FieldOfView * MathF.PI / 360));
        var middle = (bounds.Min + bounds.Max) / 2;
        var camera = new SceneObject("Camera", new Camera { FieldOfView = FieldOfView, Near = Math.Max(0.1f, far / 50) }) { Tag = Camera.MainTag, LocalEuler = new Vector3(Pitch, 0, 0) };
        Host.Current.Scenes.Add(camera);
        camera.Position = middle - camera.Forward * far;
    }
}
