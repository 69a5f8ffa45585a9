using System.Numerics;

namespace Tindra.Engine;

/// <summary>Plays clips on an object: placements and children with <see cref="NodeClip"/>, a body with <see cref="BodyClip"/>. Before and after them the object keeps its own ways.</summary>
/// <param name="target">An object, or the <see cref="Animator"/> or <see cref="BodyModel"/> of an actor.</param>
public sealed class ClipTrack(string name, object target) : CutTrack<Clip>(name, target)
{
    private Puppet? _puppet;

    /// <param name="length">Nothing plays it once; a clip that loops can go on for longer.</param>
    public ClipTrack Play(double start, Clip clip, double? length = null, double fadeIn = 0, double fadeOut = 0)
    {
        Cut(start, length ?? clip.Length, clip, fadeIn, fadeOut);
        return this;
    }

    protected override void Show(double time, double duration)
    {
        var pose = (Target as Animator)?.Pose ?? (Target as BodyModel)?.Pose;
        _puppet ??= new Puppet(Target as SceneObject ?? ((Component)Target!).Object, Target as Animator);
        var mixed = false;
        foreach (var cut in Cuts)
        {
            var weight = cut.Weight(time, duration);
            if (weight <= 0)
            {
                continue;
            }

            // Of two that overlap the first holds the body firmly and the second takes it over.
            weight = !mixed && cut.FadeOut > 0 && time > cut.End - cut.FadeOut && Continues(cut) ? 1 : weight;
            _puppet.Release(pose?.Skeleton.Count ?? 0);
            cut.Value.Act(_puppet, cut.Value.Share((time - cut.Start) / cut.Value.Length), weight);
            if (pose is not null)
            {
                Hold(pose, _puppet, weight);
            }

            mixed = true;
        }
    }

    private bool Continues(in Cut<Clip> cut)
    {
        foreach (var next in Cuts)
        {
            if (next.Start > cut.Start && next.Start < cut.End)
            {
                return true;
            }
        }

        return false;
    }

    private static void Hold(Pose pose, Puppet puppet, float weight)
    {
        for (var i = 0; i < puppet.Held.Length; i++)
        {
            if (puppet.Held[i])
            {
                pose.Moves[i] = Vector3.Lerp(pose.Moves[i], puppet.Moves[i], weight);
                pose.Turns[i] = Quaternion.Slerp(pose.Turns[i], puppet.TurnOf(i), weight);
                pose.Stretches[i] = Vector3.Lerp(pose.Stretches[i], puppet.Stretches[i], weight);
            }
        }
    }
}
