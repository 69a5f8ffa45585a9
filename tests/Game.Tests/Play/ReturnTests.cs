/*
 * Checks that the game goes on properly after an interruption: ten minutes or a night away, an
 * arriving guest, a message, a lost network, or a page that closes under the shop. Each test
 * starts its game through Play, which fills _game; the other helpers work on that field and on the
 * game's singletons, so Play has to come first. Several tests note Parts before the interruption
 * and compare it afterwards. The broadest one walks through Places and compares what Seen
 * describes. TearTicket, LookAtPackage and Interrupt bring about situations that several tests
 * share.
 */
using Tindra.Content.Gallery;
using UI;

namespace Tindra.Tests;

/// <summary>The player leaves in the middle of something, or somebody speaks to him, and it goes on from there.</summary>
public sealed class ReturnTests : IDisposable
{
    private const double Night = 8 * 3600;

    private const int Tibor = 5001;

    /// <summary>
    /// Null until Play has run, so a test has to call Play before it touches a helper or ends.
    /// </summary>
    private TestGame _game = null!;

    private static UIManager Screens => UIManager.Instance;

    /// <summary>What is seen of the main screen.</summary>
    private static string Parts => string.Join(' ', Screens.menuUI!._menuComponents.Where(static part => part.Object.IsLive).Select(static part => part.Object.Name));

    /// <summary>
    /// Disposes the game that the field holds at the end. The test that reopens its game puts the
    /// new one here and disposes the old one itself.
    /// </summary>
    public void Dispose() => _game.Dispose();

    /// <summary>Whoever leaves the game open for ten minutes finds everything where it was, once the finds are taken.</summary>
    [Theory]
    [InlineData(720, 1280)]
    [InlineData(1600, 900)]
    public void Every_screen_looks_as_it_did_before_a_break(int width, int height)
    {
        Play(
            Player.WithIsland with
            {
                Days = VisitStage.BothDays,
                Also = static save =>
                {
                    save.SaveLocalTravelerData(Tibor, CSVDataManager.Instance.GetTravelerData(Tibor)!);
                    // Hearts that come by themselves must not reach a goal meanwhile: that would be news.
                    save.SaveAchievementData(0, E_QuestTermType.AcquisitionOfHearts, 4, false);
                },
            },
            (width, height));
        // Differences are gathered over all places and reported together, and finds counts how
        // often the sheet of finds came up.
        var (wrong, player, finds) = (new List<string>(), new SensiblePlayer(_game), 0);
        foreach (var (name, open) in Places())
        {
            open();
            _game.Wait(4);
            // Three looks are compared: this one, one a second later to learn what moves by
            // itself, and one after the break. A part that differs between the first two is left
            // out of both comparisons below.
            var before = Seen();
            _game.Wait(1);
            // What changes by itself is no loss.
            var moving = before.Except(Seen()).Concat(Seen().Except(before)).ToHashSet();
            // Ten minutes away, enough for finds to gather at many of the places, which the count
            // at the end relies on.
            _game.Minimize(600);
            _game.Wait(1);
            // The sheet need not come everywhere. Where it does, it must be closed before the
            // second look, or its own parts would be reported as new.
            if (Screens.IsActivated(E_UIType.TreasureUI))
            {
                finds++;
                _game.Tap("All right");
            }

            _game.Wait(4);
            var after = Seen();
            wrong.AddRange(before.Except(after).Except(moving).Select(part => $"{name} has lost {part}"));
            wrong.AddRange(after.Except(before).Except(moving).Select(part => $"{name} shows {part}"));
            // The next place is opened from the main screen, so whatever is still open or waiting
            // to be taken is cleared away first.
            player.GoHome();
            _game.TakeFinds();
        }

        Assert.True(wrong.Count == 0, string.Join('\n', wrong));
        // Guards the test itself: without sheets of finds the comparisons would pass without
        // having tried the interruption they are about.
        Assert.True(finds > 30, $"Only {finds} times something was found");
    }

    /// <summary>The sheet of finds may lead on to the shop. The main screen belongs to neither.</summary>
    [Fact]
    public void Whoever_looks_into_the_shop_after_a_night_comes_back_to_the_same_page()
    {
        Play(Player.WithIsland);
        var (wrong, player) = (new List<string>(), new SensiblePlayer(_game));
        foreach (var page in (string[])["BaseCamp", "Bag", "Travelers", "Cup", "Camera", "Favorite", "Island", "Music"])
        {
            _game.Tap(page);
            _game.Wait(4);
            // Taken with the page open, so this is what the page leaves visible of the main
            // screen, and what has to be visible again after the shop.
            var left = Parts;
            _game.Minimize(Night);
            _game.Wait(2);
            // This button on the sheet of finds leads to the shop, and one press of Back has to
            // lead out of it again.
            _game.Tap("Corri's round");
            _game.Wait(3);
            _game.Host.Pointer.PressBack();
            _game.Wait(3);
            if (Parts != left)
            {
                wrong.Add($"{page}: {left} -> {Parts}");
            }

            player.GoHome();
            _game.Wait(2);
            // The right parts on the page are not enough: once at home, the button for the music
            // must be there as well.
            if (_game.TryFind("Music") is null)
            {
                wrong.Add($"{page}: no music afterwards");
            }
        }

        Assert.Empty(wrong);
    }

    /// <summary>An arrival ends the close look from which the page was opened, and pages lead on to the shop.</summary>
    [Theory]
    [InlineData("Bag", E_UIType.InventoryUI)]
    [InlineData("Head", E_UIType.ItemAccessoryUI)]
    [InlineData("Skill", E_UIType.CraftUI)]
    [InlineData("Page Everybody", E_UIType.TravelerBookUI)]
    public void Whoever_closes_a_page_after_an_arrival_finds_the_main_screen(string way, E_UIType page)
    {
        Play(Player.WithIsland with { Also = static save => save.SaveLocalTravelerData(Tibor, CSVDataManager.Instance.GetTravelerData(Tibor)!) });
        var home = Parts;
        // Starts from a close look at Tibor, because the ways in the test data are tapped from
        // there.
        Screens.Show(E_UIType.TargetViewDetailUI, new UIParamTargetView(TargetViewPathInType.Direct, TravelerController.Instance.GetActor(Tibor)!, null));
        _game.Wait(3);
        // A way can have several steps: "Page Everybody" is tapped as "Page" and then "Everybody",
        // while "Bag" is a single tap.
        var pages = way.Split(' ');
        foreach (var step in pages)
        {
            _game.Tap(step);
            _game.Wait(2);
        }

        TravelerController.Instance.InviteVipTravler(CSVDataManager.Instance.GetTravelerDataInAll(10004)!, false, true);
        // Until repeats the tap until a button with these words is there, since the arrival does
        // not come at once.
        _game.Until(() => _game.TryTap("All right"), "the arrival");
        _game.Wait(3);
        // The arrival may end the close look underneath, but the page opened from it has to stay.
        Assert.True(Screens.IsActivated(page));
        // The page is passed on as the place from which the shop was opened, and it should be what
        // Back returns to.
        ShopManager.Instance.OpenShopUI(ShopCategoryType.DailySale, page);
        _game.Wait(2);
        // One press for the shop and one for each step of the way: two for "Bag", three for "Page
        // Everybody". None is left over for the close look, which the arrival must have ended.
        for (var back = 0; back <= pages.Length; back++)
        {
            _game.Host.Pointer.PressBack();
            _game.Wait(3);
        }

        Assert.Equal((home, true), (Parts, Screens.IsActivated(E_UIType.TopUI)));
    }

    /// <summary>The finds of a night lead to the shop, and the guest of the morning ends the close look below it.</summary>
    [Fact]
    public void Whoever_leaves_the_shop_after_an_arrival_finds_the_counters()
    {
        Play(Player.WithIsland);
        Screens.Show(E_UIType.TargetViewDetailUI, new UIParamTargetView(TargetViewPathInType.Direct, TravelerController.Instance.GetFirstActor()!, null));
        _game.Wait(3);
        // Opened as if from the main screen, although the close look is what really lies below.
        ShopManager.Instance.OpenShopUI(ShopCategoryType.None, E_UIType.MenuUI);
        _game.Wait(2);
        TravelerController.Instance.InviteVipTravler(CSVDataManager.Instance.GetTravelerDataInAll(10004)!, false, true);
        _game.Until(() => _game.TryTap("All right"), "the arrival");
        _game.Wait(3);
        // A single press has to be enough. If the close look came back instead, the counters would
        // still be hidden.
        _game.Host.Pointer.PressBack();
        _game.Wait(3);
        Assert.False(Screens.IsOpenPopup());
        Assert.True(Screens.IsActivated(E_UIType.TopUI));
    }

    /// <summary>The page below the shop closes with the network, and the finds of the next night lead to the shop again.</summary>
    [Fact]
    public void Whoever_leaves_the_shop_finds_the_main_screen_though_the_page_below_has_gone()
    {
        Play(Player.WithIsland);
        var home = Parts;
        Screens.Show(E_UIType.AchievementUI);
        // The first night leads from the achievements to the shop. The second begins in the shop,
        // and the achievements close below it before the finds lead to the shop once more.
        for (var night = 0; night < 2; night++)
        {
            _game.Wait(2);
            _game.Minimize(Night);
            _game.Wait(2);
            if (night == 1)
            {
                // The request on the next line fails without a network, and that is what closes
                // the page below.
                _game.Host.Web.Reachable = false;
                WASServerClient.Instance.UpdateUserInfo(null);
                _game.Until(static () => !Screens.IsOpen(E_UIType.AchievementUI), "the network to go");
            }

            _game.Until(() => _game.TryTap("Corri's round"), "the way to the shop");
        }

        _game.Wait(2);
        // One press must lead home, although the shop was entered twice and the page it was first
        // opened from is gone.
        _game.Host.Pointer.PressBack();
        _game.Wait(3);
        Assert.Equal((home, true, true), (Parts, Screens.HasMusic, Screens.IsActivated(E_UIType.TopUI)));
    }

    /// <summary>Gold and hearts gather whatever is on the screen. Finds are shown when there are eyes for them.</summary>
    [Theory]
    [InlineData("nothing", true)]
    [InlineData("a lesson", false)]
    [InlineData("a lesson", true)]
    [InlineData("a tip", false)]
    [InlineData("a tip", true)]
    [InlineData("a film", false)]
    public void A_night_away_brings_as_much_whatever_was_going_on(string during, bool isAsleep)
    {
        Play(Player.WithIsland with { Things = 0, Recipes = 0, Pages = during == "a lesson" ? 15 : ConstantValue.TUTORIAL_DECO_END });
        // Makes sure that the situation is the intended one: a lesson runs with 15 pages learned,
        // and none runs in the other cases.
        Assert.Equal(during == "a lesson", Screens.IsTutorialOn);
        if (during == "a tip")
        {
            AdManager.Instance.ShowRewardedVideoAd(AdType.None, static _ => { });
            _game.Wait(1);
        }
        else if (during == "a film")
        {
            DefsShortcut.OpenTravelAreaOpenPopup();
            _game.Wait(2);
            Screens.GetUI<TravelAreaOpenPopupUI>(E_UIType.TravelAreaOpenPopupUI)!.OnClickOpenArea();
            _game.Wait(2);
        }

        // Look sets this after any step in which the sheet is open and never clears it, so a sheet
        // that shows only briefly between two checks still counts.
        var isFound = false;
        _game.Stepped += Look;
        // Two ways to lose a night: asleep, the clock jumps by eight hours while the game stays
        // open; otherwise the game is minimized for that time.
        if (isAsleep)
        {
            _game.Clock.Add(Night);
            _game.Wait(1);
        }
        else
        {
            _game.Minimize(Night);
        }

        _game.Wait(1);
        // In seconds, from 28739 to 28809: the reward may miss the night by about a minute below
        // and a few seconds above, whatever was on the screen.
        Assert.InRange(LocalUserInfo.Instance.User.offlineReward, Night - 61, Night + 9);
        Assert.Equal(MoneyTimeReward.E_RewardState.RewardAble, MoneyDataController.Instance.offlineReward!.RewardState);
        // With nothing in the way the sheet comes at once. In the other cases the reward is ready
        // but must not be shown yet.
        Assert.Equal(during == "nothing", isFound);
        switch (during)
        {
            // They come as soon as there are eyes for them.
            case "a lesson" when !isAsleep:
                _game.Follow(() => isFound);
                Assert.False(Screens.IsTutorialOn);
                return;
            case "a tip":
                _game.Until(() => _game.TryTap("All right"), "the end of the tip");
                // The finds have to follow the end of the tip within a short limit, without
                // another touch.
                _game.Until(() => isFound, "the finds", 5);
                return;
            case "a film":
                new SensiblePlayer(_game).GoHome();
                _game.Until(() => isFound, "the finds", 5);
                return;
        }

        // At the next start nobody has anything to learn.
        LocalUserInfo.Instance.Tutorial.ClearTutorials.AddRange(Enumerable.Range(1, ConstantValue.TUTORIAL_DECO_END).Except([9, 10, 17, 18]));
        // Saved before the reopening, because the next game learns from the save which lessons are
        // done.
        LocalUserInfo.Instance.SaveTutorialData();
        // "nothing" and the lesson during sleep get here; the other cases have returned above. The
        // old game is kept in a variable because Reopen needs it, and it is disposed only after
        // that.
        var last = _game;
        _game = last.Reopen(10);
        last.Dispose();
        _game.Host.Enter();
        // The reopened game is another object with its own event, so Look has to be attached
        // again, and before Play so that the start is watched too.
        _game.Stepped += Look;
        _game.Play();
        _game.Wait(3);
        Assert.True(isFound);

        // Steps also run while the game is starting, so it asks whether there is a UIManager
        // before using it.
        void Look() => isFound |= UIManager.CheckInstance && Screens.IsOpen(E_UIType.TreasureUI);
    }

    /// <summary>Whatever covers a screen stops what runs on it.</summary>
    [Theory]
    [InlineData("the bench")]
    [InlineData("a tip")]
    [InlineData("the shutter")]
    [InlineData("the finds")]
    [InlineData("a ticket")]
    public void A_word_in_between_stops_nothing_for_good(string during)
    {
        Play(Player.WithIsland with { Things = 0, Guests = 3, Ruby = 5000, Also = static save => save.SaveLocalTravelerData(Tibor, CSVDataManager.Instance.GetTravelerData(Tibor)!) });
        // Counts the answers to the tip. Zero would mean that the interruption swallowed the
        // answer, and two that it was paid twice.
        var heard = 0;
        switch (during)
        {
            case "the bench":
                // Puts something into work in the first slot, so that the bench shows a time that
                // runs.
                LocalUserInfo.Instance.UpdateCraftDataInfo(0, CraftSlotState.Crafting);
                Assert.True(DefsShortcut.OpenCraftUI());
                _game.Wait(3);
                Interrupt();
                // The words on the screen are compared across three seconds; if they are the same,
                // the clock has stopped since the interruption.
                var clock = _game.Text;
                _game.Wait(3);
                Assert.NotEqual(clock, _game.Text);
                break;
            case "a tip":
                AdManager.Instance.ShowRewardedVideoAd(AdType.None, _ => heard++);
                _game.Wait(0.5);
                Interrupt();
                _game.Until(() => _game.TryTap("All right"), "the end of the tip");
                _game.Wait(2);
                Assert.Equal(1, heard);
                break;
            case "the shutter":
                _game.Tap("Camera");
                _game.Wait(2);
                // No wait follows, so the message comes while the shutter is still at work.
                _game.Tap("Shutter");
                Interrupt();
                break;
            case "the finds":
                SampleScreens.Show(E_UIType.TreasureUI);
                Interrupt();
                _game.Tap("All right");
                _game.Wait(1);
                Assert.False(Screens.IsOpen(E_UIType.TreasureUI));
                break;
            case "a ticket":
                TearTicket();
                Interrupt();
                // The guest's card must still come after the message, and the counters have to
                // stay hidden while it is open.
                _game.Until(static () => Screens.IsActivated(E_UIType.CommonResultUI), "the guest");
                _game.Wait(1);
                Assert.False(Screens.IsActivated(E_UIType.TopUI));
                break;
        }

        // For all five cases, and the whole check for the shutter: the way home must still be
        // open.
        new SensiblePlayer(_game).GoHome();
    }

    /// <summary>Fast fingers find the card's other button where it was a moment ago.</summary>
    [Fact]
    public void Two_buttons_pressed_one_after_the_other_are_one()
    {
        Play(Player.WithIsland with { Guests = 3, Ruby = 5000 });
        TearTicket();
        _game.Until(() => _game.TryFind("Take a picture") is not null, "the guest");
        _game.Wait(1);
        // Remembered while the card is still open, because after the first tap the button may no
        // longer be found by its words.
        var place = _game.Find("All right").Rect!.Middle;
        _game.Tap("Take a picture");
        _game.Tap(place.X, place.Y);
        _game.Wait(4);
        // No part of the main screen is visible and the picture is open, so the second tap neither
        // closed the card towards home nor stopped the picture.
        Assert.Equal(("", true), (Parts, Screens.IsActivated(E_UIType.PictureUI)));
    }

    [Fact]
    public void A_lesson_waits_for_the_picture_of_a_guest_and_the_world_is_sharp_again()
    {
        const int box = ConstantValue.TUTORIAL_OPEN_TREASURE_BOX_END_ID;
        Play(Player.WithIsland with { Guests = 3, Ruby = 5000 });
        TearTicket();
        _game.Until(() => _game.TryFind("Take a picture") is not null, "the guest");
        _game.Wait(1);
        // Makes this lesson due again, but only once the guest's card is on the screen, so that it
        // has to wait for the card and the picture.
        LocalUserInfo.Instance.Tutorial.ClearTutorials.Remove(box);
        _game.Tap("Take a picture");
        _game.Wait(5);
        _game.Tap("Filters");
        _game.Wait(0.5);
        _game.Tap("Dreamy");
        _game.Wait(0.5);
        // The lesson holds back while the picture is open, and the filter has blurred the
        // background. Both are needed for the checks below to mean anything.
        Assert.Equal((true, false, true), (Screens.IsActivated(E_UIType.PictureUI), Screens.IsTutorialOn, CameraManager.Instance.IsBokeh));

        // Not by its own button.
        Screens.Close(E_UIType.PictureUI);
        // Closing the picture leads back to the card, and the blur must go with the picture even
        // though its own button was not used.
        _game.Until(static () => Screens.IsActivated(E_UIType.CommonResultUI), "the guest's card");
        _game.Wait(3);
        Assert.False(CameraManager.Instance.IsBokeh);
        _game.Tap("All right");
        // The card was the last thing in the way, so now the lesson has to begin.
        _game.Until(static () => Screens.IsTutorialOn, "the lesson");
    }

    /// <summary>Its page may have closed before it came.</summary>
    [Fact]
    public void A_parcel_leaves_the_music_as_it_was()
    {
        Play(Player.WithIsland);
        SampleScreens.Show(E_UIType.GachaOpenUI);
        _game.Wait(4);
        // Opened straight over the main screen with no page below; one press of Back has to bring
        // the music back.
        _game.Host.Pointer.PressBack();
        _game.Wait(1);
        Assert.True(Screens.HasMusic);
    }

    /// <summary>An offer hides the main screen and brings it back; but not over the page from which it was asked for.</summary>
    [Fact]
    public void An_offer_leaves_the_page_below_it_as_it_was()
    {
        Play(Player.WithIsland);
        _game.Tap("Shop");
        _game.Wait(2);
        UIManager.Instance.Show(E_UIType.AdBoostingUI, new UIParamShopHeartBoostingPopupData(E_MoneyType.Ads, 600, 0, 30007, null));
        _game.Wait(1);
        // Pressed through the field of the screen instead of by its words; it leads on to the
        // package.
        _game.Tap(Screens.GetUI<AdBoostingUI>(E_UIType.AdBoostingUI)!._packageButton!.Object);
        _game.Wait(2);
        Assert.True(Screens.IsActivated(E_UIType.PackagePopupUI));
        // The first press leaves the package and the second the offer below it. The shop must then
        // be open with no part of the main screen over it.
        for (var back = 0; back < 2; back++)
        {
            _game.Host.Pointer.PressBack();
            _game.Wait(2);
        }

        Assert.Equal(("", true), (Parts, Screens.IsActivated(E_UIType.ShopUI)));
    }

    /// <summary>An offer puts the music player away, and the cup closes when the server does not answer.</summary>
    [Theory]
    [InlineData("Music")]
    [InlineData("Cup")]
    public void Whoever_leaves_the_shop_comes_home_when_the_page_below_has_gone(string page)
    {
        Play(Player.WithIsland);
        var home = Parts;
        _game.Tap(page);
        _game.Wait(2);
        // The shop is told that it was opened from the main screen, while the music player or the
        // cup is what lies below.
        ShopManager.Instance.OpenShopUI(ShopCategoryType.DailySale, E_UIType.MenuUI);
        _game.Wait(2);
        // Each page is made to go while the shop is over it: the music player by a package that is
        // opened and closed again, the cup by cutting off the server.
        if (page == "Music")
        {
            LookAtPackage();
            _game.Host.Pointer.PressBack();
        }
        else
        {
            _game.Host.Web.Reachable = false;
        }

        _game.Wait(3);
        // Only the page below may have gone. If the shop had closed too, the next press would test
        // something else.
        Assert.True(Screens.IsActivated(E_UIType.ShopUI));
        _game.Host.Pointer.PressBack();
        _game.Wait(3);
        Assert.Equal((home, true), (Parts, Screens.HasMusic));
    }

    /// <summary>The finds of a night lead to the shop, also from an offer of the shop itself.</summary>
    [Fact]
    public void Whoever_comes_to_the_shop_from_its_own_offer_finds_the_counters_at_home()
    {
        Play(Player.WithIsland);
        var home = Parts;
        _game.Tap("Shop");
        _game.Wait(2);
        LookAtPackage();
        _game.Minimize(Night);
        _game.Wait(2);
        _game.Tap("Corri's round");
        _game.Wait(3);
        LookAtPackage();
        // One press for the package and one for the shop. That the shop was entered a second time,
        // from its own offer, must not cost another press or leave the counters hidden.
        for (var back = 0; back < 2; back++)
        {
            _game.Host.Pointer.PressBack();
            _game.Wait(3);
        }

        Assert.Equal((home, true, true), (Parts, Screens.HasMusic, Screens.IsActivated(E_UIType.TopUI)));
    }

    /// <summary>
    /// Starts the game that the test works with. The window is resized before the start, so the
    /// first screen is already laid out for it, and four seconds let the main screen settle.
    /// </summary>
    private void Play(Player player, (int Width, int Height)? window = null)
    {
        _game = new TestGame(player) { Frame = 1 / 30.0 };
        // The pattern matches only if a size was given; with null the window stays as it is.
        if (window is var (width, height))
        {
            _game.Host.Resize(width, height);
        }

        _game.Play();
        _game.Wait(4);
    }

    private void LookAtPackage()
    {
        Screens.Show(E_UIType.PackagePopupUI, new UIParamShopPackageData(PackageSubscribePathInType.Shop, ShopManager.Instance.GetShopBase(ShopCategoryType.Package, 17)!));
        _game.Wait(2);
    }

    /// <summary>Wherever somebody may be when the telephone rings.</summary>
    private IEnumerable<(string Name, Action Open)> Places()
    {
        // Yields a name for the report and an action that opens the place. Nothing is opened here:
        // the caller runs each action when the game is at home, and the actions rely on that.
        foreach (var page in Enum.GetValues<E_MainMenuType>())
        {
            yield return ($"{page}", () => MessageSender.Instance.MainMenuOpen(page, 0));
        }

        foreach (var door in (string[])["Music", "Island", "Favorite"])
        {
            yield return (door, () => _game.Tap(door));
        }

        yield return ("filters", () => TakePicture(PictureStateType.filter));
        yield return ("print", () => TakePicture(PictureStateType.Save));
        // All visits share one screen, so the path of the visit's prefab has to be set before it
        // is shown.
        foreach (var visit in CSVDataManager.Instance.EventData)
        {
            yield return (visit.event_prefab, () =>
            {
                Screens.AddEventUIPath(visit.event_prefab);
                Screens.Show(E_UIType.EventUI);
            });
        }

        // These are open all the time, go by themselves, or are no place to be.
        E_UIType[] others =
        [
            E_UIType.MenuUI, E_UIType.TopUI, E_UIType.TutorialUI, E_UIType.UICameraEffect, E_UIType.TreasureGetUI, E_UIType.TreasureUI, E_UIType.SystemMessageUI, E_UIType.NarrationUI,
            E_UIType.CommonResultUI, E_UIType.GuidePopUpUI, E_UIType.BannerUI, E_UIType.DecoModeUI, E_UIType.CustomizePlaceExpandUI,
        ];
        foreach (var screen in SampleScreens.All.Except(others))
        {
            yield return ($"{screen}", () =>
            {
                // These screens belong to a guest in close view, so that view is opened first and
                // given time to arrive.
                if (screen is E_UIType.TravelerDetailUI or E_UIType.ItemAccessoryUI or E_UIType.LetterUI)
                {
                    SampleScreens.Show(E_UIType.TargetViewDetailUI);
                    _game.Wait(3.5);
                }
                else if (screen is E_UIType.DecoMakingUI or E_UIType.DecoQuestUI or E_UIType.TravelerInviteUI)
                {
                    // These belong to the island, which has to be entered before they are shown.
                    _game.Tap("Island");
                    _game.Wait(4);
                }

                SampleScreens.Show(screen);
            });
        }

        // Goes through the camera as a player would, and then sets the state of the picture
        // directly instead of taking one.
        void TakePicture(PictureStateType state)
        {
            _game.Tap("Camera");
            _game.Wait(2);
            MessageSender.Instance.PictureStateUpdate(state);
        }
    }

    /// <summary>What the camera does, the parts of the main screen, and of all other screens whatever is shown, with its words and the place of its larger parts.</summary>
    private static HashSet<string> Seen()
    {
        // Describes the screen as a set of lines, so two looks can be compared with Except. A part
        // that moved or changed its words appears once as lost and once as new.
        var (cameras, seen) = (CameraManager.Instance, new HashSet<string>());
        seen.Add($"{cameras.CameraView} {(cameras.IsBlurred ? "blurred" : "clear")} {(cameras.targetViewController.IsTargetView ? "close" : "far")} {GamePlayManager.Instance.PlayMode}");
        seen.Add($"the parts {Parts} {(Screens.IsActivated(E_UIType.TopUI) ? "counters" : "")} {(Screens.HasMusic ? "music" : "")}");
        // The main screen and the counters are left out here, since the line above already covers
        // them.
        foreach (var screen in Screens.GetAllActivatedUI().Where(static screen => screen is not (MenuUI or TopUI)))
        {
            foreach (var part in screen.Object.AllBelow<Graphic>(withInactive: false))
            {
                // Marks of what is new, friends who have their hands full, and hints that are read once come and go.
                if (part.IsRunning && part.Alpha > 0 && part.Object.Name is not ("New" or "Busy") && part.Object.GetAbove<TipUI>() is null)
                {
                    // Digits and signs are dropped, so a running number or clock is no change: "12
                    // hearts" and "15 hearts" both give "hearts".
                    var words = part is Label label ? string.Concat(label.Text.Where(char.IsLetter)) : "";
                    // Only children and grandchildren of the screen are noted with their place.
                    // Deeper parts are noted by path and words, so a small shift among them is not
                    // reported.
                    var isLarge = part.Object.Parent == screen.Object || part.Object.Parent?.Parent == screen.Object;
                    seen.Add($"{part.Object.Path} {words} {(isLarge ? part.Rect.ToScreen(default).ToString("0", null) : "")}");
                }
            }
        }

        return seen;
    }

    private void TearTicket()
    {
        _game.Tap("Travelers");
        _game.Wait(1.5);
        // Special guests stand last, and the list has run down to the first of them.
        var usable = Screens.Object.AllBelow<TravelerUI_Ticket>(withInactive: false)
            .FindAll(static ticket => ticket.Row is { grade: not E_TravelerGrade.Normal } row && !TravelerController.Instance.IsHaveTraveler(row.id) && TravelerController.Instance.IsInviteAble(row));
        // Takes the first special guest of grade Vip, or else the first that can be invited. It
        // needs at least one such ticket, and fails on the index if there is none.
        _game.Tap((usable.Find(static ticket => ticket.Row!.grade == E_TravelerGrade.Vip) ?? usable[0]).Object);
    }

    /// <summary>
    /// Puts a message over whatever is open and closes it again with its own Back, as a word from
    /// the game would do. The waits let the screen below be covered and then come back.
    /// </summary>
    private void Interrupt()
    {
        Screens.Tell("local_save_trouble_title", "local_save_trouble_desc", null);
        _game.Wait(1);
        Screens.GetUI<CommonPopupUI>(E_UIType.CommonPopUpUI)!.BackKey();
        _game.Wait(2);
    }
}
