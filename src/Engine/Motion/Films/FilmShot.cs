using System.Numerics;

namespace Tindra.Engine;

/// <summary>A view that a film camera can take: where its own object is, or tied to others.</summary>
public sealed class FilmShot : Component
{
    /// <summary>The shot stands at this object, by the offset away.</summary>
    public SceneObject? Follow { get; set; }

    public Vector3 Offset { get; set; }

    /// <summary>The shot looks there. The one that it stands at lends it its own direction.</summary>
    public SceneObject? LookAt { get; set; }

    /// <summary>Vertical, in degrees.</summary>
    public float FieldOfView { get; set; } = 33;

    internal Vector3 Place => Follow.Alive() ? Follow.Position + Offset : Object.Position;

    internal Quaternion Direction => LookAt.Alive() ? Turn.Look(LookAt.Position - Place, LookAt.Rotation) : Object.Rotation;
}

/// <summary>Stands beside the camera of a film and brings it from shot to shot.</summary>
public sealed class FilmCamera : Component;

/// <summary>Cuts between shots, or glides where they overlap.</summary>
public sealed class CameraTrack(string name, FilmCamera target) : CutTrack<FilmShot>(name, target)
{
    private protected override bool Late => true;

    public CameraTrack Shot(double start, double length, FilmShot shot)
    {
        Cut(start, length, shot);
        return this;
    }

    protected override void Show(double time, double duration)
    {
        FilmShot? before = null;
        foreach (var cut in Cuts)
        {
            var weight = cut.Weight(time, duration);
            if (weight <= 0 || !cut.Value.Alive())
            {
                continue;
            }

            Take(before, cut.Value, Ease.InOutSine.At(weight));
            before = cut.Value;
        }
    }

    private void Take(FilmShot? before, FilmShot shot, float share)
    {
        var one = target.Object;
        var camera = one.Get<Camera>();
        if (before is null)
        {
            one.Place(shot.Place, shot.Direction);
            share = 1;
        }
        else
        {
            one.Place(Vector3.Lerp(one.Position, shot.Place, share), Quaternion.Slerp(one.Rotation, shot.Direction, share));
        }

        if (camera is not null)
        {
            camera.FieldOfView = float.Lerp(camera.FieldOfView, shot.FieldOfView, share);
        }
    }
}
