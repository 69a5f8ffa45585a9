/*
 * Checks how UIManager opens, stacks, covers and closes screens. ScreenStage supplies the canvas,
 * plain screens that log their callbacks, and a clock that moves only by Step, Wait and Escape.
 * The tests therefore count in exact times: a plain popup such as LetterUI or TreasureUI comes in
 * 0.3 s and goes in 0.2 s, while the menu screens have no motion. Dialogs and toasts are tested
 * with callbacks that add to a list, which shows both whether and how often they ran.
 */
using Stillwater.Tutorial;
using UI;

namespace Tindra.Tests;

public sealed class ScreenManagerTests : IDisposable
{
    private const E_UIType Letter = E_UIType.LetterUI;
    private const E_UIType Treasure = E_UIType.TreasureUI;
    private readonly ScreenStage _stage = new();

    private static UIManager Screens => ScreenStage.Screens;

    public void Dispose() => _stage.Dispose();

    [Fact]
    public void A_screen_opens_and_closes_with_its_motions_and_is_made_once()
    {
        var calls = new List<string>();
        for (var times = 0; times < 2; times++)
        {
            Screens.Show(Letter, null, _ => calls.Add("open"), _ => calls.Add("opened"), _ => calls.Add("close"), _ => calls.Add("closed"));
            Assert.True(ScreenStage.Get(Letter).IsActivated);
            // The show motion starts from scale 0, and that must already hold before the first
            // frame runs, or the popup would flash at full size.
            Assert.Equal(0, ScreenStage.Get(Letter).Object.LocalScale.X);
            // 0.25 s is still inside the 0.1 s delay plus 0.2 s growth. The next wait brings it to
            // 0.4 s, past the end.
            _stage.Wait(0.25);
            Assert.True(ScreenStage.Get(Letter).IsOpening);
            _stage.Wait(0.15);
            Assert.Equal(["open", "opened"], calls);
            Assert.Equal(1, ScreenStage.Get(Letter).Object.LocalScale.X);

            ScreenStage.Get(Letter).Close();
            // IsOpen turns false at once, but the object stays active until the 0.2 s hide motion
            // is over: still there at 0.1 s, gone at 0.3 s.
            Assert.False(Screens.IsOpen(Letter));
            _stage.Wait(0.1);
            Assert.True(ScreenStage.Get(Letter).Object.Active);
            _stage.Wait(0.2);
            Assert.False(ScreenStage.Get(Letter).Object.Active);
            Assert.Equal(["open", "opened", "close", "closed"], calls);
            calls.Clear();
        }

        // One Init for two rounds shows that the same instance was used again.
        Assert.Equal(["Init", "OpenEnd", "CloseEnd", "OpenEnd", "CloseEnd"], ScreenStage.Get(Letter).Log);
        // The stored value stays 1 after two openings, so it tells that the screen was seen, not
        // how often.
        Assert.Equal(1, _stage.Host.Stores.Plain.Get("LetterUI", 0));
    }

    [Fact]
    public void A_popup_hides_the_one_below_and_brings_it_back()
    {
        Screens.Show(Letter);
        _stage.Wait(0.5);
        Screens.Show(Treasure);
        _stage.Wait(0.5);
        Assert.True(Screens.IsOpen(Letter));
        // Order lists only active objects. The letter is missing from it although IsOpen still
        // counts it as open.
        Assert.Equal("TreasureUI", ScreenStage.Order);

        _stage.Escape();
        _stage.Wait(0.5);
        Assert.Equal("LetterUI", ScreenStage.Order);
        // A popup that comes back from below is told to refresh, so Update is its last entry.
        Assert.Equal("Update", ScreenStage.Get(Letter).Log[^1]);
        _stage.Escape();
        _stage.Wait(0.5);
        Assert.False(Screens.IsOpenPopup());
    }

    [Fact]
    public void A_popup_that_comes_back_before_it_was_gone_stays()
    {
        Screens.Show(Letter);
        _stage.Wait(0.5);
        Screens.Show(Treasure);
        _stage.Wait(0.1);
        // At 0.1 s the letter is still on its way out under the treasure. The long wait afterwards
        // would reveal a leftover hide motion that switches it off or shrinks it.
        Screens.Close(Treasure, bForceHide: true);
        _stage.Wait(1);
        Assert.Equal("LetterUI", ScreenStage.Order);
        Assert.Equal(1, ScreenStage.Get(Letter).Object.LocalScale.X);
    }

    [Fact]
    public void A_popup_that_was_covered_while_it_came_shows_whole_when_it_is_opened_again()
    {
        Screens.Show(Letter);
        // The letter is covered within its 0.1 s delay, while its scale is still 0. Opening it
        // again must not leave it at that size.
        _stage.Wait(0.1);
        Screens.Show(Treasure);
        _stage.Wait(0.1);
        Screens.Show(Letter);
        _stage.Wait(1);
        Assert.Equal("LetterUI", ScreenStage.Order);
        Assert.Equal(1, ScreenStage.Get(Letter).Object.LocalScale.X);
    }

    [Fact]
    public void What_a_popup_was_doing_waits_below_another_one_and_ends_with_its_closing()
    {
        var ends = new List<string>();
        Screens.Show(Letter);
        var part = new Group();
        ScreenStage.Get(Letter).Object.Add(new SceneObject("Part", part));
        // The timer belongs to a component inside the letter, so it should run only while the
        // letter is shown. It gets 0.1 s before the treasure covers it.
        part.After(1, () => ends.Add("first"));
        _stage.Wait(0.1);
        Screens.Show(Treasure);
        _stage.Wait(5);
        Assert.Empty(ends);
        // The opening motion is held up as well: five seconds under the treasure don't finish it.
        Assert.DoesNotContain("OpenEnd", ScreenStage.Get(Letter).Log);

        Screens.Close(Treasure);
        _stage.Wait(0.5);
        // About 0.6 s of the letter's own time have passed: enough for the 0.3 s motion, not for
        // the 1 s timer. Another half second takes it past 1 s.
        Assert.Empty(ends);
        Assert.Contains("OpenEnd", ScreenStage.Get(Letter).Log);
        _stage.Wait(0.5);
        Assert.Equal(["first"], ends);

        // Nothing of it is left for the next time.
        part.After(1, () => ends.Add("second"));
        Screens.Show(Treasure);
        _stage.Wait(0.5);
        // The letter is closed while it lies covered with a timer pending. Opening it again must
        // not wake that timer, so "second" never arrives.
        Screens.Close(Letter);
        Screens.Show(Letter);
        _stage.Wait(5);
        Assert.Equal(["first"], ends);
    }

    [Fact]
    public void A_screen_on_its_way_out_hears_no_touch_and_still_covers_what_lies_behind()
    {
        var touched = new List<E_UIType>();
        foreach (var type in (E_UIType[])[E_UIType.GachaOpenUI, Letter])
        {
            Screens.Show(type);
            // Both buttons lie at the same place, so the list tells which screen got the touch.
            var button = new SceneObject("Button", new TouchArea(), new Button(() => touched.Add(type)));
            button.Rect!.Size = new Vector2(100);
            ScreenStage.Get(type).Object.Add(button);
        }

        _stage.Wait(0.5);
        Click();
        Screens.Close(Letter);
        // One frame into the letter's hide motion, a click reaches neither the letter nor the menu
        // behind it. Only when the motion is over does the menu get the touch.
        _stage.Step();
        Click();
        Assert.Equal([Letter], touched);
        _stage.Wait(0.5);
        Click();
        Screens.Show(Letter);
        _stage.Wait(0.5);
        Click();
        Assert.Equal([Letter, E_UIType.GachaOpenUI, Letter], touched);

        void Click()
        {
            // Press and release fall before the same frame; the steps after them let the click be
            // handled.
            _stage.Host.Pointer.Press();
            _stage.Host.Pointer.Release();
            _stage.Step(2);
        }
    }

    [Fact]
    public void The_latest_of_equals_lies_on_top_and_some_lie_above_all()
    {
        Screens.Show(E_UIType.NarrationUI);
        Screens.Show(E_UIType.PackagePopupUI);
        Screens.Show(E_UIType.GachaOpenUI);
        // NarrationUI was shown first yet comes last, because its template sets forceTop. The
        // others keep the order in which they were shown.
        Assert.Equal("PackagePopupUI GachaOpenUI NarrationUI", ScreenStage.Order);
        // Showing a screen that is already open moves it above its equals, but not above the
        // forced one.
        Screens.Show(E_UIType.PackagePopupUI);
        Assert.Equal("GachaOpenUI PackagePopupUI NarrationUI", ScreenStage.Order);
        Screens.Close(E_UIType.GachaOpenUI);
        Screens.Show(Letter);
        // The closed menu's name is taken out first, so the check doesn't depend on whether it has
        // already left the list.
        Assert.StartsWith("PackagePopupUI LetterUI", ScreenStage.Order.Replace("GachaOpenUI ", ""));
        // The black screen has to stay the last child and the background the first, however the
        // screens between them are sorted.
        Assert.Same(Screens.blackScreenUI!.Object, Screens.Object.Children[^1]);
        Assert.Equal("Background", Screens.Object.Children[0].Name);
    }

    [Fact]
    public void A_screen_without_template_leaves_everything_as_it_was()
    {
        Screens.Show(E_UIType.GraphicTestUI);
        // A failed load must not leave the screen marked as open; the only trace is the journal
        // line that names it.
        Assert.False(Screens.IsOpen(E_UIType.GraphicTestUI));
        Assert.Contains(_stage.Host.Journal.Lines, line => line.Text.Contains("UI를 로드할 수 없습니다 : GraphicTestUI"));
    }

    [Fact]
    public void Escape_answers_a_question_that_must_be_answered()
    {
        // A step of the tutorial holds the key.
        Screens.IsTutorialOn = true;
        Screens.tutorialUI = Tutorial();
        var answers = new List<string>();
        Screens.Show(E_UIType.CommonPopUpUI, Question(true, answers));
        _stage.Wait(0.5);
        // A question with one button can't be refused, so the back key confirms it and the answer
        // is "yes".
        _stage.Escape();
        _stage.Wait(0.5);
        Assert.Equal(["yes"], answers);
        Assert.False(Screens.IsOpen(E_UIType.CommonPopUpUI));

        // Nothing to answer: whether to leave the game. The second press says no.
        _stage.Escape();
        Assert.True(Screens.IsOpen(E_UIType.CommonPopUpUI));
        _stage.Wait(0.5);
        _stage.Escape();
        _stage.Wait(0.5);
        Assert.False(Screens.IsOpen(E_UIType.CommonPopUpUI));
        // Opening the leave dialog and pressing back again must not set the host to quit.
        Assert.False(_stage.Host.IsQuitting);

        // The next question is a popup again.
        Screens.Show(E_UIType.CommonPopUpUI, Question(false, answers));
        // The leave dialog and ordinary questions share CommonPopUpUI. What was set for the first
        // must not keep the next from counting as a popup.
        Assert.True(Screens.IsOpenPopup());

        TutorialUI Tutorial()
        {
            var tutorial = new TutorialUI { tutorialBook = new TutorialBook() };
            _stage.Host.Scenes.Add(new SceneObject("Tutorial", tutorial, tutorial.tutorialBook));
            return tutorial;
        }
    }

    [Fact]
    public void An_answer_may_lead_to_the_next_question()
    {
        var answers = new List<string>();
        // The confirm callback shows the very screen that is being confirmed. The closing of the
        // first question must not take the second with it.
        Screens.Show(E_UIType.CommonPopUpUI, new UIParamCommonData("", "", false, "", "", () => Screens.Show(E_UIType.CommonPopUpUI, Question(false, answers)), null));
        _stage.Wait(0.5);
        Screens.GetUI<CommonPopupUI>(E_UIType.CommonPopUpUI)!.OnClickConfirm();
        _stage.Wait(0.5);
        Assert.True(Screens.IsActivated(E_UIType.CommonPopUpUI));
        // With two buttons the back key means no, and the answer is there after the single frame
        // that Escape runs.
        _stage.Escape();
        Assert.Equal(["no"], answers);
        Assert.False(Screens.IsOpen(E_UIType.CommonPopUpUI));
    }

    [Fact]
    public void A_question_that_another_one_interrupts_comes_back()
    {
        var answers = new List<string>();
        Screens.Show(E_UIType.CommonPopUpUI, Question(true, answers));
        _stage.Wait(0.1);
        // The second question takes the same screen 0.1 s after the first. Its callbacks are null,
        // so any answer in the list could only come from the first.
        Screens.Show(E_UIType.CommonPopUpUI, new UIParamCommonData("", "The disk is full.", true, "", "", null, null));
        _stage.Wait(0.5);
        _stage.Escape();
        Assert.Empty(answers);
        _stage.Wait(0.5);
        // The first question is back with its own callbacks, and as it has one button, Escape
        // gives "yes".
        _stage.Escape();
        _stage.Wait(0.5);
        Assert.Equal(["yes"], answers);
        Assert.False(Screens.IsOpen(E_UIType.CommonPopUpUI));
    }

    [Fact]
    public void Every_toast_has_its_full_time_and_ends_once()
    {
        var ended = new List<string>();
        Toast("first");
        _stage.Wait(1);
        Toast("second");
        // A new toast ends the one before it at once, and its callback runs then instead of when
        // its time is up.
        Assert.Equal(["first"], ended);
        _stage.Wait(1);
        // Two seconds after the first toast and one after the second, the screen must still show
        // the second. A timer left over from the first would cut it short.
        Assert.True(Screens.IsActivated(E_UIType.SystemMessageUI));
        Assert.Equal("second", Screens.GetUI<SystemMessageUI>(E_UIType.SystemMessageUI)!.messageText.Text);
        _stage.Wait(3);
        Assert.Equal(["first", "second"], ended);
        Assert.False(Screens.IsOpen(E_UIType.SystemMessageUI));

        // The ending callback opens the same screen again. The toast that is ending must not close
        // its successor.
        Screens.Show(E_UIType.SystemMessageUI, new SystemMessageUIData("before", () => Toast("after")));
        _stage.Wait(2);
        Assert.True(Screens.IsActivated(E_UIType.SystemMessageUI));

        void Toast(string text) => Screens.Show(E_UIType.SystemMessageUI, new SystemMessageUIData(text, () => ended.Add(text)));
    }

    [Fact]
    public void Watching_open_screens_allocates_nothing()
    {
        Screens.Show(Letter);
        Screens.Show(E_UIType.GachaOpenUI);
        // Opening and its motions may allocate, so they are left to finish before the thousand
        // frames are measured.
        _stage.Wait(1);
        Steady.AllocatesNothing(() => _stage.Step(1000));
    }

    /// <summary>
    /// The third argument chooses one button or two. Confirming adds "yes" and refusing adds "no".
    /// </summary>
    private static UIParamCommonData Question(bool isOneButton, List<string> answers) => new("", "", isOneButton, "", "", () => answers.Add("yes"), () => answers.Add("no"));
}
