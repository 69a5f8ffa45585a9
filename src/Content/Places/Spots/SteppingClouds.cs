using static UpperBodyAction;

namespace Tindra.Content.Places;

/// <summary>Small clouds between two places, a hop apart. They carry one traveler at a time and think nothing of it.</summary>
internal static class SteppingClouds
{
    /// <summary>Seconds from one cloud to the next.</summary>
    private const float Hop = 1.1f;

    /// <param name="group">The group that the crossing is built in.</param>
    /// <param name="toGroup">The other one.</param>
    /// <param name="away">From the ground of this group to that of the other one.</param>
    /// <param name="back">The same points beside it, because who comes and who goes do not meet.</param>
    public static SceneObject Between(int group, int toGroup, int hops, (Vector3 Here, Vector3 There) away, (Vector3 Here, Vector3 There) back)
    {
        var clouds = new CloudBuilder(12);
        for (var step = 1; step < hops; step++)
        {
            foreach (var (here, there) in ((Vector3, Vector3)[])[away, back])
            {
                clouds.Heap(Vector3.Lerp(here, there, step / (float)hops) - new Vector3(0, 0.72f, 0), 0.74f, 1, 4);
            }
        }

        return new SceneObject("Crossing").Add(
            new SceneObject("Stepping clouds", new CloudModel([.. clouds.Puffs])),
            Crossings.RideAcross(Trampoline, hops * Hop, group, toGroup, away.Here, away.There),
            Crossings.RideAcross(Trampoline, hops * Hop, toGroup, group, back.There, back.Here));
    }
}
