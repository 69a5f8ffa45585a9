/*
 * Builds the boot scene: the loading scene, the bootstrap with its steps, and Foresight, which
 * prepares parts of the world beside them.
 */
using Scene;

namespace Tindra.Content.Scenes;

/// <summary>The steps of the boot, in their order.</summary>
internal static class LoadingRoom
{
    [SceneFunction("Loading")]
    private static SceneObject[] Build()
    {
        var bootstrap = new Bootstrap
        {
            btsProcessor =
            [
                new NetworkCheck(),
                new TermsCheck(),
                new DeviceSetting(),
                new TableDataLoad(),
                new PlatformLogin(),
                new LoadUserInfo(),
                new SyncGameData(),
            ],
        };
        var steps = new SceneObject("Steps", bootstrap);
        // List and tree hold the same instances. A step that is added to the list above gets its
        // object here by itself.
        foreach (var step in bootstrap.btsProcessor)
        {
            steps.Add(new SceneObject(step.GetType().Name, step));
        }

        return [new("Loading", new LoadingScene { mType = ContentsThemaType.Loading, bootstrap = bootstrap }), steps, new("Foresight", new Foresight())];
    }
}
