/*
 * Lists the objects of the start scene: the screens, the save, the sound and the managers. The
 * screens get the same morning sky that the boot screen shows, so the picture stays when one gives
 * way to the other.
 */
using Tindra.Content.Screens.Boot;
using Tindra.Content.Screens.Start;

namespace Tindra.Content.Scenes;

/// <summary>What lives for the whole run: screens, save, sound and the managers that outlast the game's world.</summary>
internal static class StartRoom
{
    /// <summary>
    /// The camera at the end has an empty mask and order -100: it draws nothing but its clear
    /// color, before cameras of higher order.
    /// </summary>
    [SceneFunction("Start")]
    private static SceneObject[] Build() =>
    [
        new("Main", new Main { buildType = BuildType.Live }),
        ScreenCanvas.Build(MorningSky.Build()),
        new("Localization", Languages.Build()),
        new("Save", new LocalUserInfo()),
        new("Touch", new TouchManager()),
        SoundRoom.Build(),
        new("Ads", new AdManager()),
        new("Scenes", new global::Scene.SceneManager()),
        new("Messages", new MessageManager()),
        new("Time", new TimeManager()),
        new("Day", new GameTimer()),
        new("Tables", new CSVDataManager()),
        new("Resources", new ResourceManager()),
        new("Server", new ServerInfo(), new WASServerClient()),
        new("Reminders", new PushNotiManager(), new ApplicationFocusManager()),
        new("Attribution", new AttributionManager()),
        new("Blank", new Camera { ClearColor = Theme.Paper, Mask = 0, Order = -100 }),
    ];
}
