/*
 * Gathers tracks through Move while content is set up, then writes their values to scene objects
 * whenever Act is called. A Puppet resolves the child names through Find on its first Act and
 * keeps that array for this clip, matched to the tracks by index. So all moves have to be added
 * before the clip is first played on a puppet.
 */
using System.Numerics;

namespace Tindra.Engine;

/// <summary>Moves children by their names: screens, props, spots.</summary>
public sealed class NodeClip(double length, bool loops = false) : Clip(length, loops)
{
    private readonly List<Track> _tracks = [];

    private sealed record Track(string Child, Channel Channel, Curve[] Curves);

    /// <summary>Moves one value of a child softly through some moments (seconds) and values.</summary>
    /// <param name="child">Nothing is the animated object itself.</param>
    public NodeClip Move(string child, Channel channel, params ReadOnlySpan<(double Time, Amount Value)> keys)
    {
        // One curve for each component of the Vector4. Keys must come in ascending time, since
        // neither this method nor Curve sorts them.
        var curves = new Curve[4];
        Span<(double, float)> points = new (double, float)[keys.Length];
        for (var axis = 0; axis < curves.Length; axis++)
        {
            for (var i = 0; i < keys.Length; i++)
            {
                points[i] = (keys[i].Time, keys[i].Value.Value[axis]);
            }

            curves[axis] = Curve.Smooth(points);
        }

        _tracks.Add(new Track(child, channel, curves));
        return this;
    }

    internal SceneObject?[] Find(SceneObject root) =>
        [.. _tracks.Select(track => track.Child.Length == 0 ? root : root.FindBelow(track.Child))];

    internal override void Act(Puppet puppet, double time, float weight)
    {
        var nodes = puppet.Nodes(this);
        for (var i = 0; i < nodes.Length; i++)
        {
            // A name without a match leaves a null that holds its index, and a child may die after
            // the lookup; both are passed over.
            if (nodes[i] is not { } node || !node.Alive())
            {
                continue;
            }

            var (_, channel, curves) = _tracks[i];
            // The time comes in as a share of the clip, while keys are in seconds: 0.5 of a 4
            // second clip reads the curves at 2.
            var seconds = time * Length;
            var value = new Vector4(curves[0].At(seconds), curves[1].At(seconds), curves[2].At(seconds), curves[3].At(seconds));
            // Below full weight the value blends with what the node holds now, so the result
            // depends on what was written before.
            channel.Write(node, weight >= 1 ? value : Vector4.Lerp(channel.Read(node), value, weight));
        }
    }
}
