namespace Tindra.Engine;

/// <summary>A movement that lasts a while. It changes nothing of itself when it is played: everybody can share it.</summary>
public abstract class Clip(double length, bool loops)
{
    private readonly List<Event> _events = [];

    /// <summary>Seconds of one pass, above 0.</summary>
    public double Length { get; } = Math.Max(length, 1e-3);

    public bool Loops => loops;

    /// <summary>How lists of clips find it; most need none.</summary>
    public string Name { get; init; } = "";

    internal readonly record struct Event(double At, Action<SceneObject> Call);

    /// <summary>Calls a part of the animated object at a share of every pass, 0 to 1. Objects without such a part are left alone.</summary>
    public Clip At<T>(double share, Action<T> call) where T : class
    {
        _events.Add(new Event(share, one =>
        {
            if (one.Get<T>() is { } part)
            {
                call(part);
            }
        }));
        return this;
    }

    /// <summary>Holds the puppet as at this share of a pass.</summary>
    /// <param name="weight">How far from where things are now to where the clip wants them.</param>
    internal abstract void Act(Puppet puppet, double time, float weight);

    /// <summary>Calls whatever lies between two moments, counted in passes; a long frame may hold several passes.</summary>
    internal void Tell(SceneObject one, double from, double to)
    {
        if (_events.Count == 0)
        {
            return;
        }

        for (var pass = Math.Max(0, (int)from); pass <= to && (loops || pass == 0); pass++)
        {
            foreach (var (at, call) in _events)
            {
                if (pass + at > from && pass + at <= to)
                {
                    Call(one, call);
                }
            }
        }
    }

    /// <summary>The share of a pass that is seen after so many passes.</summary>
    internal double Share(double passes) => loops ? passes % 1 : Math.Clamp(passes, 0, 1);

    private static void Call(SceneObject one, Action<SceneObject> call)
    {
        try
        {
            call(one);
        }
        catch (Exception failure)
        {
            Log.Failure(one, "event of a clip", failure);
        }
    }
}

/// <summary>Holds a body at a moment, 0 to 1. It names the bones that it moves; all others stay with whoever else holds them.</summary>
public delegate void Posing(Puppet body, float time);

/// <summary>A movement of a body with bones.</summary>
public sealed class BodyClip(double length, Posing pose, bool loops = false) : Clip(length, loops)
{
    internal override void Act(Puppet puppet, double time, float weight) => pose(puppet, (float)time);
}
