namespace Brambleworks;

/// <summary>Questions about levels of detail: which one an object belongs to, and which one a camera sees.</summary>
public static class LODExtendedUtility
{
    /// <summary>The group that draws the object's model.</summary>
    public static DetailGroup? GetParentLODGroupComponent(SceneObject one) =>
        one.GetAbove<DetailGroup>() is { } group && LevelOf(group, one) >= 0 ? group : null;

    /// <summary>The level that holds the object; -1 without a group.</summary>
    public static int GetLODid(SceneObject one) => one.GetAbove<DetailGroup>() is { } group ? LevelOf(group, one) : -1;

    /// <summary>The first level that the body is large enough for, else the last.</summary>
    public static int GetVisibleLOD(DetailGroup group, Camera camera)
    {
        var height = GetRelativeHeight(group, camera);
        var level = Array.FindIndex(group.Levels, level => height >= level.ScreenHeight);
        return level >= 0 ? level : GetMaxLOD(group);
    }

    /// <summary>The share of the picture's height that the body covers.</summary>
    public static float GetRelativeHeight(DetailGroup group, Camera camera) =>
        DistanceToRelativeHeight(camera, Vector3.Distance(group.Object.Position, camera.Object.Position), GetWorldSpaceSize(group));

    public static int GetMaxLOD(DetailGroup group) => group.Levels.Length - 1;

    public static void EnableLODRenderes(DetailGroup group, int level, bool enable)
    {
        foreach (var model in group.Levels[level].Models)
        {
            model.Enabled = enable;
        }
    }

    /// <summary>Height of the finest model in the world.</summary>
    public static float GetWorldSpaceSize(DetailGroup group) =>
        group.Levels is [{ Models: [{ Mesh: { } mesh }, ..] }, ..] ? mesh.Bounds.Size.Y * GetWorldSpaceScale(group.Object) : 0;

    public static float GetWorldSpaceScale(SceneObject one)
    {
        var scale = Vector3.Abs(one.Scale);
        return MathF.Max(scale.X, MathF.Max(scale.Y, scale.Z));
    }

    public static float DistanceToRelativeHeight(Camera camera, float distance, float size) =>
        size / 2 / (distance * MathF.Tan(camera.FieldOfView * MathF.PI / 360));

    private static int LevelOf(DetailGroup group, SceneObject one) =>
        one.Get<MeshModel>() is { } model ? Array.FindIndex(group.Levels, level => level.Models.Contains(model)) : -1;
}
