/*
 * Gathers the facts of the landmarks in one array and pairs each template name with a function, so
 * that a frame is built only when its function is called.
 */
namespace Tindra.Content.Landmarks;

/// <summary>All landmarks. Each is a file and a line here.</summary>
internal static class LandmarkMap
{
    public static readonly Landmark[] All =
    [
        BreezeMill.Facts,
        WhaleBell.Facts,
        LongBench.Facts,
        EmptyFrame.Facts,
        NapClock.Facts,
        EchoShell.Facts,
        RainHarp.Facts,
        CloudNet.Facts,
    ];

    [Templates("Prefabs/Landmark/")]
    private static IEnumerable<(string, Func<SceneObject>)> Templates() => All.Select<Landmark, (string, Func<SceneObject>)>(static landmark => (landmark.Template, () => new LandmarkFrame(landmark).Build()));
}
