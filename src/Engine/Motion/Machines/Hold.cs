/*
 * Keeps a move, a turn, a stretch and a weight for each bone of one layer. Take mixes an earlier
 * hold with the puppet, Copy repeats an earlier hold, and Lay puts the result over a pose
 * according to the weights. Take and Copy first bring both holds to the same bone count, because
 * the arrays are read side by side.
 */
using System.Numerics;

namespace Tindra.Engine;

/// <summary>How one layer holds each bone, and how firmly: 0 leaves it to the layers below.</summary>
internal sealed class Hold
{
    private Vector3[] _moves = [];
    private Quaternion[] _turns = [];
    private Vector3[] _stretches = [];
    private float[] _weights = [];

    /// <summary>From an earlier hold towards what the puppet's strings say now.</summary>
    public void Take(Puppet puppet, Hold before, float share)
    {
        Fit(puppet.Held.Length);
        before.Fit(puppet.Held.Length);
        for (var i = 0; i < _weights.Length; i++)
        {
            var held = puppet.Held[i];
            // A bone that was held fully and is now let go has weight 0.75 at share 0.25: it keeps
            // its old values and just fades out.
            _weights[i] = float.Lerp(before._weights[i], held ? 1 : 0, share);
            if (!held)
            {
                (_moves[i], _turns[i], _stretches[i]) = (before._moves[i], before._turns[i], before._stretches[i]);
            }
            else if (share >= 1 || before._weights[i] <= 0)
            {
                (_moves[i], _turns[i], _stretches[i]) = (puppet.Moves[i], puppet.TurnOf(i), puppet.Stretches[i]);
            }
            else
            {
                // Here both sides have a say; a bone that was not held before has taken the
                // puppet's values at once, and its weight alone grows.
                _moves[i] = Vector3.Lerp(before._moves[i], puppet.Moves[i], share);
                _turns[i] = Quaternion.Slerp(before._turns[i], puppet.TurnOf(i), share);
                _stretches[i] = Vector3.Lerp(before._stretches[i], puppet.Stretches[i], share);
            }
        }
    }

    public void Copy(Hold from, int bones)
    {
        Fit(bones);
        from.Fit(bones);
        from._moves.CopyTo(_moves, 0);
        from._turns.CopyTo(_turns, 0);
        from._stretches.CopyTo(_stretches, 0);
        from._weights.CopyTo(_weights, 0);
    }

    public void Lay(Pose pose)
    {
        // The pose needs at least as many bones as this hold.
        for (var i = 0; i < _weights.Length; i++)
        {
            var weight = _weights[i];
            if (weight <= 0)
            {
                continue;
            }

            pose.Moves[i] = Vector3.Lerp(pose.Moves[i], _moves[i], weight);
            pose.Turns[i] = weight >= 1 ? _turns[i] : Quaternion.Slerp(pose.Turns[i], _turns[i], weight);
            pose.Stretches[i] = Vector3.Lerp(pose.Stretches[i], _stretches[i], weight);
        }
    }

    private void Fit(int bones)
    {
        // Another bone count throws away what was held, and the weights begin at 0 again.
        if (_weights.Length == bones)
        {
            return;
        }

        (_moves, _turns, _stretches, _weights) = (new Vector3[bones], new Quaternion[bones], new Vector3[bones], new float[bones]);
        // A default quaternion is no rotation and a default stretch would be no size at all, so
        // both need a neutral start.
        Array.Fill(_turns, Quaternion.Identity);
        Array.Fill(_stretches, Vector3.One);
    }
}
