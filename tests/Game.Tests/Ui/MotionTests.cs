/*
 * Checks motions against the clock: entrances made of tweens, entrances made of clips, the black
 * screen and the lines that announce growth. Callbacks write their names into the shared list, so
 * one comparison proves which of them ran and in which order. The waits are chosen to fall just
 * before or after an expected end, so a change of a duration has to be carried into them.
 */
namespace Tindra.Tests;

public sealed class MotionTests : IDisposable
{
    private readonly ScreenStage _stage = new();
    private readonly List<string> _calls = [];

    public void Dispose() => _stage.Dispose();

    [Fact]
    public void Entrances_play_the_motions_of_their_name_and_say_how_long_they_take()
    {
        var motion = new UIShowTween();
        var idle = new TweenPart("Idle", TweenKind.Scale) { To = 2, Duration = 1, Loops = -1 };
        Put(
            motion,
            new TweenPart("Show", TweenKind.Scale) { From = 0, Delay = 0.2, Duration = 0.3 },
            new TweenPart("Show", TweenKind.Rotate) { From = 0, Duration = 0.4 },
            idle);

        // The time is that of the motion that ends last: 0.2 + 0.3 is longer than 0.4.
        Assert.Equal(0.5, motion.Show(() => _calls.Add("shown")), 5);
        // A second call during the entrance returns 0 and drops its callback: "again" does not
        // appear in the list below.
        Assert.Equal(0, motion.Show(() => _calls.Add("again")));
        Assert.True(motion.IsShowPlaying());
        _stage.Wait(0.6);
        Assert.Equal(["shown"], _calls);
        Assert.True(idle.IsPlaying);

        // Nothing is named "Hide".
        Assert.Equal(0, motion.Hide(() => _calls.Add("hidden")));
        Assert.False(idle.IsPlaying);
        // While locked nothing plays, but the callback still runs at once, so whoever waits for it
        // can go on.
        motion.Lock(true);
        Assert.Equal(0, motion.Show(() => _calls.Add("locked")));
        Assert.Equal(["shown", "hidden", "locked"], _calls);
    }

    [Fact]
    public void Clips_leave_backwards_at_double_speed()
    {
        var player = new ClipPlayer();
        var motion = new UIShowAnimation { _animation = player, _animCoords = [new("Show", new NodeClip(0.6).Move("", Channel.LocalScale, (0, 0), (0.6, 1)))] };
        var one = Put(player, motion);
        Assert.Equal(0.6, motion.Show(null), 5);
        _stage.Wait(0.7);
        Assert.Equal(1, one.LocalScale.X, 3);
        // The clip of 0.6 seconds runs backwards in 0.3. After 0.15 it is half way, so the scale
        // is well between its ends.
        Assert.Equal(0.3, motion.Hide(null), 5);
        _stage.Wait(0.15);
        Assert.InRange(one.LocalScale.X, 0.2f, 0.8f);
        _stage.Wait(0.2);
        Assert.False(one.Active);

        // Shown again behind a closed screen while the exit still runs: it stays.
        var screen = _stage.Host.Scenes.Add(new SceneObject("Screen"));
        one.SetParent(screen);
        motion.Show(null);
        _stage.Wait(0.7);
        motion.Hide(null);
        // The exit would end after 0.3 seconds and switch the object off. The wait of 0.7 below
        // gives it the time to do so if Show had not cancelled it.
        screen.Active = false;
        motion.Show(null);
        _stage.Wait(0.7);
        screen.Active = true;
        Assert.True(one.IsLive);
        Assert.Equal(1, one.LocalScale.X, 3);
    }

    [Fact]
    public void The_black_screen_fades_keeps_touches_away_and_goes()
    {
        var black = ScreenStage.Screens.blackScreenUI!;
        black.DoFade(true, 0.3f, 0, Ease.OutQuad, () => _calls.Add("black"));
        _stage.Wait(0.1);
        Assert.InRange(black.blackCanvas.Alpha, 0.1f, 0.9f);

        // A new fade ends the one before.
        black.DoFade(false, 0.2f, 0.2f, Ease.Linear, () => _calls.Add("clear"));
        // Only 0.1 of the 0.3 seconds had passed, yet the callback of the fade that was cut short
        // has run.
        Assert.Equal(["black"], _calls);
        black.DoTransparentBlock(0.1f, () => _calls.Add("free"));
        // After 0.15 seconds the block of 0.1 is over, but the fade still waits out its delay of
        // 0.2. The screen is therefore fully black and has to stay active until that fade ends at
        // 0.4.
        _stage.Wait(0.15);
        Assert.Equal(1, black.blackCanvas.Alpha);
        Assert.True(black.Object.Active);
        Assert.False(black.objBlock.Active);
        _stage.Wait(0.3);
        Assert.Equal(["black", "free", "clear"], _calls);
        Assert.False(black.Object.Active);
    }

    [Fact]
    public void Lines_of_growth_share_their_end()
    {
        var screens = ScreenStage.Screens;
        var notice = screens.powerUpUI!;
        screens.OpenPowerUP("Money_gold", "Gold", "6%", false);
        _stage.Wait(0.7);
        screens.OpenPowerUP("", "Hearts", "", false);
        Assert.Equal("Gold Hearts", Lines());
        // An empty icon name and an empty value hide their parts of the line.
        Assert.False(notice._listSlot[1]._icon.Object.Active || notice._listSlot[1]._value.Object.Active);
        _stage.Wait(0.7);
        screens.OpenPowerUP("Money_gold", "More gold", "7%", true);
        _stage.Wait(0.9);
        // The third line came at 1.4 seconds and stands in the first slot. Now, at 2.3, the hearts
        // from 0.7 are still beside it, and at 3.3 both have gone.
        Assert.Equal("More gold Hearts", Lines());
        _stage.Wait(1);
        Assert.Equal("", Lines());
        Assert.False(notice.Object.Active);

        string Lines() => string.Join(' ', notice._listSlot.Where(slot => slot.IsOpen).Select(slot => slot._desc.Text));
    }

    private SceneObject Put(params ReadOnlySpan<Component> parts) => _stage.Host.Scenes.Add(new SceneObject("One", parts));
}
