using Tindra.Content.Models;

namespace Tindra.Content.Places;

/// <summary>Paper lanterns that drift over the land at night, each at its own pace.</summary>
internal static class SkyLanterns
{
    /// <summary>Seconds after which all begin anew; long after the longest night.</summary>
    private const double Night = 1200;

    /// <param name="ways">Where each begins, where it is seen last, and how many seconds that takes. World units around the object that they are added to.</param>
    public static SceneObject Drifting(params ReadOnlySpan<(Vector3 From, Vector3 To, double Seconds)> ways)
    {
        var (lanterns, tracks) = (new SceneObject("Sky lanterns"), new List<FilmTrack>());
        for (var i = 0; i < ways.Length; i++)
        {
            var lantern = Air.SkyLantern(ways[i].From, 0.85f + i % 3 * 0.15f);
            lantern.Name = $"Lantern {i}";
            lanterns.Add(lantern);
            tracks.Add(new ClipTrack(lantern.Name, lanterns).Play(0, Way(lantern.Name, ways[i].From, ways[i].To, ways[i].Seconds, i * 0.618 % 1), Night));
        }

        lanterns.Attach(new FilmPlayer { Film = new Film([.. tracks]) { Duration = Night }, Loop = true, PlaysOnStart = true });
        return lanterns;
    }

    /// <param name="along">A part of the way lies behind it when the night begins.</param>
    private static NodeClip Way(string lantern, Vector3 from, Vector3 to, double seconds, double along)
    {
        const int steps = 14;
        var (places, sizes) = (new List<(double, Amount)>(), new List<(double, Amount)>());
        for (var i = 0; i <= steps; i++)
        {
            var share = (along + i / (double)steps) % 1;
            var time = seconds * i / steps;
            if (i > 0 && share < 1.0 / steps)
            {
                // It has gone out far away, and the next one is lit.
                var turn = time - share * seconds;
                places.AddRange([(turn - 0.02, At(1)), (turn, At(0))]);
                sizes.AddRange([(turn - 0.02, 0.01), (turn, 0.01)]);
            }

            places.Add((time, At((float)share)));
            sizes.Add((time, Math.Clamp(Math.Min(share, 1 - share) * 12, 0.01, 1)));
        }

        return new NodeClip(seconds, loops: true).Move(lantern, Channel.LocalPosition, [.. places]).Move(lantern, Channel.LocalScale, [.. sizes]);

        // First up, then away, and never quite straight.
        Vector3 At(float share)
        {
            var rises = 1 - (1 - share) * (1 - share);
            var aside = MathF.Sin(share * 9 + from.X) * 1.3f;
            return new Vector3(float.Lerp(from.X, to.X, share) + aside, float.Lerp(from.Y, to.Y, rises), float.Lerp(from.Z, to.Z, share) + aside * 0.6f);
        }
    }
}
