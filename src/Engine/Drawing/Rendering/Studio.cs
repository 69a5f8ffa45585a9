using System.Numerics;
using Raylib_cs;

namespace Tindra.Engine;

/// <summary>How a model is photographed.</summary>
public sealed record Shot
{
    /// <summary>Without one the picture is clear behind the model.</summary>
    public Hue? Backdrop { get; init; }

    /// <summary>Degrees down.</summary>
    public float Pitch { get; init; } = 13;

    /// <summary>Half of the height that fits into the picture, in world units. 0 frames the whole model with a little air around.</summary>
    public float Reach { get; init; }

    /// <summary>Height of the middle of the picture, when <see cref="Reach"/> is given.</summary>
    public float LookAt { get; init; }

    /// <summary>0 day, 1 night.</summary>
    public float Night { get; init; }
}

/// <summary>Takes small pictures of single models for lists and cards, in the light of the world. It needs an open window, hidden or not.</summary>
public sealed class Studio : IDisposable
{
    private const float FieldOfView = 12;
    private readonly ShaderSet _shaders = new();
    private readonly PictureMaker _maker;
    private PictureTargets? _targets;

    private Studio() => _maker = new PictureMaker(_shaders);

    /// <returns>Null where there is no screen; the log says so.</returns>
    public static Studio? Open() => WorldPhoto.OpenWindow(64, 64, hidden: true) ? new Studio() : null;

    /// <param name="model">A tree of models that stands on no stage, its ground at 0.</param>
    public Sprite Shoot(string name, SceneObject model, int width, int height, Shot shot)
    {
        var scenery = new Scenery();
        var models = new List<MeshModel>();
        model.AllBelow(models, withInactive: true);
        foreach (var one in models)
        {
            one.ShadesGround = true;
            scenery.Add(one);
        }

        var (reach, target) = shot.Reach > 0 ? (shot.Reach, new Vector3(0, shot.LookAt, 0)) : Frame(models, shot.Pitch, width / (float)height);
        var light = LightNow.At(shot.Night, 0);
        if (shot.Backdrop is { } hue)
        {
            light = light.Before(hue.Lighter(0.35f), hue, hue.Darker(0.04f));
        }

        if (_targets?.Width != width || _targets.Height != height)
        {
            _targets?.Dispose();
            _targets = new PictureTargets(width, height, 2);
        }

        using var maps = new SceneryMaps();
        var distance = reach / MathF.Tan(FieldOfView / 2 * MathF.PI / 180);
        var view = new View
        {
            Scenery = scenery,
            Maps = maps,
            Lens = Lens.Above(target, distance * MathF.Sin(shot.Pitch * MathF.PI / 180), shot.Pitch, FieldOfView, width / (float)height) with { Near = distance * 0.3f, Far = distance * 4 },
            Light = light,
            Level = PictureLevel.High,
            ShadowReach = reach * 1.9f,
            Focus = target,
            Style = PictureStyle.Photo with { CutOut = shot.Backdrop is null },
        };
        _maker.Draw(view, _targets, atOnce: true);
        using var picture = DrawTarget.ColorOnly(width, height, PixelFormat.UncompressedR8G8B8A8);
        _maker.Finish(view, _targets, picture.Framebuffer, 0, 0, width, height);
        Rlgl.DisableFramebuffer();
        return WorldPhoto.Read(name, picture);
    }

    public void Dispose()
    {
        _targets?.Dispose();
        _shaders.Dispose();
    }

    /// <summary>All of the models is in the picture, with a little air around.</summary>
    private static (float Reach, Vector3 Target) Frame(List<MeshModel> models, float pitch, float aspect)
    {
        var (sin, cos) = MathF.SinCos(pitch * MathF.PI / 180);
        var (low, high) = (new Vector3(float.MaxValue), new Vector3(float.MinValue));
        foreach (var model in models)
        {
            var world = model.Object.World;
            var bones = model is BodyModel body ? body.Pose.Bones : default;
            foreach (var vertex in model.Mesh!.Vertices)
            {
                var place = Vector3.Transform(bones.Length > 0 ? Vector3.Transform(vertex.Position, bones[vertex.Bone]) : vertex.Position, world);
                // As the lens sees it: to the right, up and away.
                var seen = new Vector3(place.X, place.Y * cos + place.Z * sin, place.Z * cos - place.Y * sin);
                (low, high) = (Vector3.Min(low, seen), Vector3.Max(high, seen));
            }
        }

        // Its middle in every direction: what is nearer than that looks larger, and was cut off.
        var (middle, size) = ((low + high) / 2, high - low);
        return (MathF.Max(size.X / aspect, size.Y) / 2 * 1.12f, new Vector3(middle.X, middle.Y * cos - middle.Z * sin, middle.Y * sin + middle.Z * cos));
    }
}
