/*
 * Walks through the layouts that the game can load and checks rules that hold for all of them,
 * without opening a screen. The stage has to exist first, since the assets and the texts are
 * looked up through it.
 */
using Tindra.Content.Screens;

namespace Tindra.Tests;

/// <summary>What holds for the layouts of all screens.</summary>
public sealed class LayoutTests
{
    [Fact]
    public void Screens_that_exist_are_off_the_list_of_missing_ones()
    {
        using var stage = new ScreenStage();
        var paths = UIPath.CreateTable();
        // A listed screen fails only if it has a path and a layout exists there. One without a
        // path may stay on the list.
        Assert.DoesNotContain(NotYet.Screens, screen => paths.TryGetValue(screen, out var path) && Assets.Exists(path.Path));
    }

    [Fact]
    public void Nothing_that_a_screen_waits_for_goes_on_for_ever_and_its_own_frame_is_never_moved()
    {
        using var stage = new ScreenStage();
        foreach (var path in UIPath.CreateTable().Values)
        {
            // Paths without a layout are passed over here.
            if (Assets.Load<SceneObject>(path.Path) is not { } screen)
            {
                continue;
            }

            Assert.Empty(screen.Components.OfType<TweenPart>());
            foreach (var motion in screen.AllBelow<TweenPart>())
            {
                // The "or" belongs to the pattern, so the negative loop count is asked for with
                // all three names. An endless motion with another name, such as "Idle", is
                // allowed.
                Assert.False(motion.Loops < 0 && motion.Id is "Show" or "Hide" or "Close", $"{motion.Object.Path}: {motion.Id} never ends");
            }
        }
    }

    /// <summary>Keys that nobody wrote would show on the screen.</summary>
    [Fact]
    public void Every_text_of_a_layout_is_written()
    {
        using var stage = new ScreenStage();
        var texts = Localization.Instance.languageMap;
        foreach (var path in stage.Host.Assets.TemplatePaths.Where(path => path.StartsWith("prefabs/ui/", StringComparison.OrdinalIgnoreCase)))
        {
            // Texts with an empty key have nothing to look up and are left out.
            foreach (var text in Assets.Load<SceneObject>(path)!.AllBelow<LocalFont>().Where(text => text._localKey.Length > 0))
            {
                Assert.True(texts.ContainsKey(text._localKey), $"{path}: {text._localKey}");
            }
        }
    }
}
