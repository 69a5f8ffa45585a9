using Tindra.Content.Screens.Boot;
using Tindra.Content.Screens.Start;

namespace Tindra.Content.Scenes;

/// <summary>In place of the start scene when the game cannot begin: one sheet that says why.</summary>
internal static class TroubleRoom
{
    public const string Name = "Trouble";

    [SceneFunction(Name)]
    private static SceneObject[] Build() =>
    [
        ScreenCanvas.Build(MorningSky.Build()),
        new("Localization", Languages.Build()),
        new("Messages", new MessageManager()),
        new("Time", new TimeManager()),
        new("Resources", new ResourceManager()),
        new("Blank", new Camera { ClearColor = Theme.Paper, Mask = 0, Order = -100 }),
    ];
}
