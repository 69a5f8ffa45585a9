/*
 * Plays scenes with travelers in a running game: the tests tap elements by their names, let time
 * pass with Wait and Step, and compare the text on the screen with the saved data. xUnit makes a
 * new instance of the class for each test, so each one begins with its own game and a full bag.
 * LookAt opens the view of one traveler, and Press holds an element down until the test releases
 * the pointer. Screens and Fenni are looked up anew at each use, through the static instances of
 * the game.
 */
using DataObject;
using UI;

namespace Tindra.Tests;

/// <summary>Somebody is visited, given something, and writes back; through the buttons.</summary>
public sealed class FriendTests : IDisposable
{
    private readonly TestGame _game = new TestGame(Player.WithFullBag).Play();

    private static UIManager Screens => UIManager.Instance;

    private static LocalTravelerData Fenni => LocalUserInfo.Instance.GetLocalTravelerData(1)!;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Whoever_tries_on_hats_takes_off_the_one_against_the_rain()
    {
        // Set before the change starts, so that the rain has come within the wait of LookAt.
        WeatherController.Instance.changeDuration = 1;
        WeatherController.Instance.StartChangeWeather(WeatherType.Rain);
        // The place on the head has to be open, or the tap on "Head" below would not lead to the
        // clothes.
        LocalUserInfo.Instance.GetLocalTravelerData(3)!.OpenAcc(AttachPivotType.Head);
        LookAt(3);
        Assert.True(IsInRainHat());
        _game.Tap("Head");
        _game.Wait(3);
        Assert.Equal((true, false), (Screens.IsOpen(E_UIType.ItemAccessoryUI), IsInRainHat()));
        // Leaving the clothes has to bring the rain hat back, since it is still raining.
        _game.Host.Pointer.PressBack();
        _game.Wait(3);
        Assert.True(IsInRainHat());

        static bool IsInRainHat() => TravelerController.Instance.GetActor(3)!.Object.FindBelow("Rain hat") is not null;
    }

    [Fact]
    public void A_held_wish_gives_faster_and_faster_and_a_tap_gives_one()
    {
        LookAt(1);
        var twigs = InventoryController.Instance.GetItem(10002)!;
        _game.Tap("Wish");
        _game.Wait(0.5);
        // The full bag holds 30 of each gift used here, so one tap leaves 29.
        Assert.Equal(29, twigs.Count);

        var moments = new List<double>();
        var time = 0.0;
        // The handler captures the variable and not its value, so each gift is stamped with the
        // time the loop below has reached, exact to one frame.
        MessageManager.Instance.AddMessageEvent(eMESSAGE_CODE.TravelerHappinessGiftMaterial, _ => moments.Add(time));
        Press("Wish");
        // Stepped frame by frame instead of with one Wait, because the time has to move on between
        // the frames for the stamps to differ.
        for (; time < 1.5; time += _game.Frame)
        {
            _game.Step();
        }

        // From here on time stands still. Two gifts given after the release would get the same
        // stamp and make the last pause 0, which fails the range below.
        _game.Host.Pointer.Release();
        _game.Wait(1);
        // Each moment is paired with the one before it: 0, 0.2 and 0.35 would give pauses of 0.2
        // and 0.15.
        var pauses = moments.Skip(1).Zip(moments, static (next, one) => next - one).ToArray();
        Assert.InRange(moments.Count, 12, 17);
        Assert.InRange(pauses[0], 0.18, 0.26);
        // The last pause is less than half as long as the first, which is how the growing speed
        // shows.
        Assert.InRange(pauses[^1], 0.07, 0.11);
        // One message stands for one twig. The 29 are what the single tap has left.
        Assert.Equal(29 - moments.Count, twigs.Count);
        // Meanwhile the first letters have come.
        Assert.True(Fenni.hlv >= 1);
        Assert.Contains($"Level {Fenni.hlv}", _game.Text);
    }

    [Fact]
    public void A_held_wish_ends_with_the_last_level_and_only_another_press_goes_on()
    {
        var (twigs, fenni) = (InventoryController.Instance.GetItem(10002)!, TravelerController.Instance.GetFirstActor()!);
        (Fenni.hlv, Fenni.hexp) = (4, CSVDataManager.Instance.GetHappyLevelData(4)!.exp_for_next_level - 1);
        // Fenni is one point short of the last level, so the first twig of the held press is
        // enough to reach it.
        LookAt(1);
        // Asked before the gift, so that the null at the end proves a change and not a mark that
        // was missing all along.
        Assert.NotNull(TravelerController.Instance.GetTravelerMaterialAlarmItem(fenni));
        Press("Wish");
        // Long enough for many gifts, as the test above shows, and yet one twig goes: reaching the
        // level ends the press while the pointer is still down.
        _game.Wait(2);
        Assert.Equal((5, 29), (Fenni.hlv, twigs.Count));
        _game.Host.Pointer.Release();
        _game.Wait(3);
        // A new press gives again, although the last level has been reached; the twig is used up.
        _game.Tap("Wish");
        Assert.Equal(28, twigs.Count);
        // Nothing in the bag makes anybody happier now, so nothing is marked.
        Assert.Null(TravelerController.Instance.GetTravelerMaterialAlarmItem(fenni));
    }

    [Fact]
    public void A_letter_pays_when_it_is_opened_and_never_again()
    {
        // Level 1 takes 20 points and a twig brings 5, so one tap makes 24: the level, its letter,
        // and 4 points left over.
        Fenni.hexp = 19;
        LookAt(1);
        Assert.DoesNotContain("It was in the envelope.", _game.Text);
        _game.Tap("Wish");
        _game.Wait(2);
        _game.Tap("Page");
        _game.Wait(1);
        Assert.Contains("I was leaving anyway. Tomorrow, maybe.", _game.Text);
        // Read after the gift and before the letter is opened, so the difference is what the
        // letter pays.
        var ruby = MoneyDataController.Instance.GetTotalRuby();
        _game.Tap("Letter");
        _game.Wait(3);
        // This line stands for the payment: it is shown at the first opening and missing at the
        // second, when the rubies stay the same too.
        Assert.Contains("It was in the envelope.", _game.Text);
        Assert.Contains("Dear Lamp,", _game.Text);
        Assert.Equal(ruby + 5, MoneyDataController.Instance.GetTotalRuby());
        _game.Tap("Keep the letter");
        _game.Wait(1);
        // Keeping the letter also clears the mark, because no other letter is waiting at level 1.
        Assert.False(TravelerController.Instance.IsTravelerLetterAlarm(TravelerController.Instance.GetFirstActor()!));
        _game.Tap("Letter");
        _game.Wait(2);
        Assert.Contains("Dear Lamp,", _game.Text);
        Assert.DoesNotContain("It was in the envelope.", _game.Text);
        Assert.Equal(ruby + 5, MoneyDataController.Instance.GetTotalRuby());

        // The same way back, step by step.
        foreach (var screen in (ReadOnlySpan<E_UIType>)[E_UIType.TravelerDetailUI, E_UIType.TargetViewDetailUI, E_UIType.MenuUI])
        {
            // The letter is still open when the loop starts, so each press uncovers one screen:
            // the page, then the view, then the menu. On failure the message names the screen and
            // prints what was shown instead.
            _game.Host.Pointer.PressBack();
            _game.Wait(2);
            Assert.True(Screens.IsActivated(screen), $"{screen}:\n{_game.Text}");
        }
    }

    [Fact]
    public void A_berry_is_held_and_eaten()
    {
        var fenni = TravelerController.Instance.GetFirstActor()!;
        // The gift waits until Fenni wanders about, so that nothing else it does stands in the way
        // of eating.
        _game.Until(() => fenni.IsWanadering, "a free moment", 300);
        // Given straight to the happiness level, without any screen; the two nulls leave out the
        // callbacks.
        fenni.HappinessLevel.GiftMaterial(10013, null, null);
        _game.Wait(0.6);
        Assert.True(Holds());
        _game.Wait(4);
        Assert.False(Holds());

        // A berry that is still attached but inactive counts as eaten, so both the name and the
        // active state are asked.
        bool Holds() => fenni.rightHand!.Children.Any(static thing => thing is { Name: "Berry", Active: true });
    }

    [Fact]
    public void Every_letter_up_to_the_last_brings_something_of_its_own()
    {
        const int liv = 2;
        var (friend, saved) = (TravelerController.Instance.GetActor(liv)!, LocalUserInfo.Instance.GetLocalTravelerData(liv)!);
        (saved.hlv, saved.hexp) = (3, CSVDataManager.Instance.GetHappyLevelData(3)!.exp_for_next_level - 1);
        // Liv is one point short of level 4, and the wish below supplies it.
        LookAt(liv);
        // The place for a tool of one's own opens with the letter that holds it.
        _game.Tap("Wish");
        Assert.Equal((4, true), (saved.hlv, saved.IsOpenAcc(AttachPivotType.Custom1)));
        // Set by hand to the last level, so that letters 1 to 5 can all be opened in one go.
        saved.hlv = 5;
        var ruby = MoneyDataController.Instance.GetTotalRuby();
        for (var letter = 1; letter <= 5; letter++)
        {
            // The mark has to stay until the fifth letter has been kept; it is asked before each
            // one and once more after the loop.
            Assert.True(TravelerController.Instance.IsTravelerLetterAlarm(friend));
            Screens.Show(E_UIType.LetterUI, new UIParamLetterData(friend, letter));
            _game.Wait(1);
            _game.Tap("Keep the letter");
            _game.Wait(1);
        }

        Assert.False(TravelerController.Instance.IsTravelerLetterAlarm(friend));
        // The five letters together bring 60 rubies and three of item 24001.
        Assert.Equal((ruby + 5 + 10 + 15 + 30, 3), (MoneyDataController.Instance.GetTotalRuby(), InventoryController.Instance.GetItem(24001)!.Count));
    }

    [Fact]
    public void A_page_tells_what_a_friend_is_good_at()
    {
        const int bodil = 5002;
        // Invited for free, so neither gold nor rubies have to be prepared.
        TravelerController.Instance.InviteVipTravler(CSVDataManager.Instance.GetTravelerData(bodil)!, bSaveServer: false, isFree: true);
        _game.Wait(8);
        Screens.Show(E_UIType.TravelerDetailUI, new UIParamBaseActor(TravelerController.Instance.GetActor(bodil)!, null));
        _game.Wait(2);
        Assert.Contains("Gifts please more: 10%", _game.Text);
    }

    [Fact]
    public void The_guest_book_leads_from_one_friend_to_the_next()
    {
        LookAt(1);
        _game.Tap("Page");
        _game.Wait(1);
        _game.Tap("Everybody");
        _game.Wait(1.5);
        Assert.Contains("On their way", _game.Text);
        _game.Tap("Liv");
        _game.Wait(3);
        // Choosing somebody in the book turns the view to them and closes the page it was opened
        // from, so the book leaves nothing behind.
        Assert.Equal((2, true, false), (Screens.GetUI<TargetViewDetailUI>(E_UIType.TargetViewDetailUI)!.GetTargetActorId(), Screens.IsActivated(E_UIType.TargetViewDetailUI), Screens.IsOpen(E_UIType.TravelerDetailUI)));
        // One press is enough to be back at the menu, because no page is left below the view.
        _game.Host.Pointer.PressBack();
        _game.Wait(3);
        Assert.False(Screens.IsOpenPopup());
        Assert.Contains("Places", _game.Text);
    }

    [Fact]
    public void Clothes_are_tried_on_at_a_touch_and_kept_by_a_button()
    {
        const int liv = 2;
        LookAt(liv);
        // Level 2 opens the eyes.
        _game.Tap("Eye");
        _game.Step();
        Assert.Contains("Not yet. Happy level: 2", _game.Text);
        _game.Tap("Head");
        _game.Wait(2);
        var friend = TravelerController.Instance.GetActor(liv)!;
        _game.Tap("Beret");
        _game.Wait(0.5);
        // Trying on changes the body alone: the friend wears 21001 while 21010 is still saved.
        Assert.Equal((21001, 21010), (friend.GetAttachPart(AttachPivotType.Head)!.AccessoryId, LocalUserInfo.Instance.GetLocalTravelerData(liv)!.GetAccId(AttachPivotType.Head)));
        _game.Tap("Put on");
        _game.Wait(0.5);
        Assert.Contains("Take off", _game.Text);
        Assert.Contains("Worn by: Liv", _game.Text);
        _game.Tap("Knit");
        _game.Wait(0.5);
        // The knitted hat is tried on but not put on, so the beret stays the saved choice that the
        // next step returns to.
        Assert.Equal(21004, friend.GetAttachPart(AttachPivotType.Head)!.AccessoryId);

        // What is chosen, then the page.
        _game.Host.Pointer.PressBack();
        _game.Wait(1);
        Assert.Equal(21001, friend.GetAttachPart(AttachPivotType.Head)!.AccessoryId);
        _game.Host.Pointer.PressBack();
        _game.Wait(1);
        Assert.True(Screens.IsActivated(E_UIType.TargetViewDetailUI));
        // A second game is started from what the first one saved. The beret has to come from
        // there, not from memory.
        using var next = _game.Reopen();
        next.Boot();
        Assert.Equal(21001, TravelerController.Instance.GetActor(liv)!.GetAttachPart(AttachPivotType.Head)!.AccessoryId);
    }

    [Fact]
    public void From_far_a_friend_wears_what_it_wears_now_and_ears_make_room()
    {
        const int acorn = 21003;
        var clothes = InventoryController.Instance.AccessoryHandler;
        var (far, near) = (Model("Far"), Model("Body"));
        // The meshes are read after two frames and kept, to be compared with those after dressing
        // and undressing.
        _game.Step(2);
        var (before, ears) = (far.Mesh, near.Mesh);
        Fenni.OpenAcc(AttachPivotType.Head);
        // The handler equips whoever was set last, so the actor comes before the clothes.
        clothes.SetActor(1);
        clothes.EquipAccessory(acorn);
        _game.Step(2);
        Assert.NotSame(before, far.Mesh);
        Assert.NotSame(ears, near.Mesh);
        // The cup of an acorn is higher than what is left of the ears.
        Assert.True(far.Mesh!.Bounds.Max.Y > near.Mesh!.Bounds.Max.Y);
        clothes.UnEquipAccessory(acorn);
        _game.Step(2);
        // Both models return to the meshes they had at first, the ears included.
        Assert.Equal((before, ears), (far.Mesh, near.Mesh));

        MeshModel Model(string name) => TravelerController.Instance.GetFirstActor()!.Object.AllBelow<MeshModel>().First(model => model.Object.Name == name);
    }

    /// <summary>
    /// The traveler has to be in the camp already. The wait gives the view time to open before
    /// anything in it is tapped.
    /// </summary>
    private void LookAt(int id)
    {
        Screens.Show(E_UIType.TargetViewDetailUI, new UIParamTargetView(TargetViewPathInType.Direct, TravelerController.Instance.GetActor(id)!, null));
        _game.Wait(3);
    }

    /// <summary>
    /// Leaves the pointer down, so the test has to release it. The step after the move lets the
    /// game notice the pointer over the element before the press.
    /// </summary>
    private void Press(string element)
    {
        var at = _game.Find(element).Rect!.Middle;
        _game.Host.Pointer.Move(at.X, at.Y);
        _game.Step();
        _game.Host.Pointer.Press();
    }
}
