/*
 * Plays through the picture screen by its buttons: taking, keeping, sharing, filters and paid
 * photo missions. The game's picture folder is turned to a temporary one by Album, which also
 * notes the addresses the game wants to open. Take and Keep are separate steps, because a picture
 * is held in the game until it is kept. Saving goes on beyond a single frame, so the tests step
 * the game until IsCapture falls before they look at the disk. Some tests call PictureData.Keep
 * directly to check the files alone.
 */
namespace Tindra.Tests;

/// <summary>Pictures are taken and kept through the buttons.</summary>
public sealed class PictureTests : IDisposable
{
    private readonly TempFolder _folder = new();
    private readonly TestGame _game = new TestGame(Player.WithFullBag).Play();
    private readonly Album _album;

    /// <summary>
    /// Has to happen before the first picture is kept, so that it lands in the temporary folder.
    /// </summary>
    public PictureTests() => _game.Host.Device.Doors = _album = new Album { Folder = _folder.Path };

    private static UIManager Screens => UIManager.Instance;

    private static CameraManager Cameras => CameraManager.Instance;

    /// <summary>
    /// The game goes first, while the folder it writes to still exists.
    /// </summary>
    public void Dispose()
    {
        _game.Dispose();
        _folder.Dispose();
    }

    [Fact]
    public void A_picture_of_the_bare_world_is_kept_and_everything_comes_back()
    {
        _game.Tap("Camera");
        _game.Wait(2);
        Assert.False(Screens.IsActivated(E_UIType.TopUI));
        Assert.DoesNotContain(Screens.menuUI!._menuComponents, static part => part.Object.IsLive);
        Take();
        // The shutter alone writes nothing to the disk.
        Assert.Empty(Directory.GetFileSystemEntries(_folder.Path));
        Keep();
        Assert.Contains("It hangs in your pictures now.", _game.Text);
        var file = Assert.Single(Directory.GetFiles(Path.Combine(_folder.Path, "Tindra")));
        // Minutes and seconds are left open, since the clock runs on during the test.
        Assert.Matches(@"Tindra_2026-05-01_12_\d\d_\d\d\.png$", file);
        Assert.Equal(_game.Host.Photographer!()!.Size, Sprite.FromFile("", File.ReadAllBytes(file))!.Size);
        _game.Tap("Done");
        _game.Wait(2);
        Assert.True(Screens.IsActivated(E_UIType.TopUI));
        _game.Tap("Camera");
    }

    [Fact]
    public void What_the_disk_refuses_is_said_and_the_picture_waits()
    {
        // A plain file lies where the folder should be, so no Tindra folder can be made beneath it
        // and saving fails.
        _album.Folder = Path.Combine(_folder.Path, "file");
        File.WriteAllText(_album.Folder, "");
        _game.Tap("Camera");
        _game.Wait(2);
        Take();
        Keep();
        Assert.Contains("The picture waits here.", _game.Text);
        _album.Folder = _folder.Path;
        _game.Wait(1);
        // No second shutter: the picture that could not be written is still held and can be kept
        // now.
        Keep();
        Assert.Single(Directory.GetFiles(Path.Combine(_folder.Path, "Tindra")));
    }

    [Fact]
    public void Pictures_of_the_same_second_lie_side_by_side()
    {
        for (var number = 0; number < 3; number++)
        {
            // Null means success; otherwise the picture was not kept.
            Assert.Null(PictureData.Keep(_game.Host.Photographer!()!, _folder.Path, "One"));
        }

        // In ordinal order a space comes before a full stop, so the numbered names precede the
        // plain one.
        Assert.Equal(["One (2).png", "One (3).png", "One.png"], Directory.GetFiles(_folder.Path).Select(Path.GetFileName).Order(StringComparer.Ordinal));
    }

    [Fact]
    public void Whatever_a_killed_game_left_beside_the_pictures_goes_with_the_next_one()
    {
        // A leftover draft would be a second entry in the folder, and the Single below would fail.
        File.WriteAllText(Path.Combine(_folder.Path, PictureData.DraftName), "half of one");
        Assert.Null(PictureData.Keep(_game.Host.Photographer!()!, _folder.Path, "One"));
        Assert.EndsWith("One.png", Assert.Single(Directory.GetFileSystemEntries(_folder.Path)));
    }

    /// <summary>Whoever drags the file into a letter may have left the camera long before the letter is sent. What the player has put beside it stays for good.</summary>
    [Fact]
    public void A_shared_picture_stays_until_the_next_start()
    {
        using var data = new TempFolder();
        using var game = new TestGame(Player.WithFullBag, data.Path).Play();
        game.Host.Device.Doors = _album;
        game.Tap("Camera");
        game.Wait(2);
        game.Tap("Shutter");
        game.Wait(1.5);
        game.Tap("Share");
        var save = Screens.GetUI<PictureUI>(E_UIType.PictureUI)!.pictureUI_Save;
        // The condition itself steps the game, since saving needs frames to finish. Step returns
        // true so that the check after it is reached. Ten seconds of real time are the limit.
        Assert.True(SpinWait.SpinUntil(() => Step(game) && !save.IsCapture, 10_000));
        var folder = Assert.Single(_album.Opened);
        game.Host.Pointer.PressBack();
        game.Wait(2);
        Assert.Equal([PictureData.SharedName], Directory.GetFileSystemEntries(folder).Select(Path.GetFileName));

        // A file with another name shows that the next start clears away the game's own shared
        // picture and not the whole folder.
        File.WriteAllText(Path.Combine(folder, "ours.png"), "");
        using var next = game.Reopen().Play();
        Assert.Equal(["ours.png"], Directory.GetFileSystemEntries(folder).Select(Path.GetFileName));

        static bool Step(TestGame game)
        {
            game.Step();
            return true;
        }
    }

    /// <summary>No filter stays.</summary>
    [Fact]
    public void A_close_look_comes_back_as_it_was()
    {
        var fenni = TravelerController.Instance.GetActor(1)!;
        Screens.Show(E_UIType.TargetViewDetailUI, new UI.UIParamTargetView(UI.TargetViewPathInType.Direct, fenni, null));
        _game.Wait(3);
        // Noted before the filters overwrite it; the slider below sets the focal length to 150.
        var usual = Cameras.GetBokehFocalLength();
        _game.Tap("Camera");
        _game.Wait(2);
        Assert.False(Cameras.IsBokeh);
        _game.Tap("Filters");
        _game.Wait(0.5);
        _game.Tap("Drawn");
        _game.Tap("Late afternoon");
        _game.Tap("Dreamy");
        var slider = Screens.GetUI<PictureUI>(E_UIType.PictureUI)!.pictureUI_Filter.controlSlider;
        slider.Value = 0.5f;
        Assert.Equal(150, Cameras.GetBokehFocalLength());
        _game.Tap("Done");
        Leave();
        Assert.True(Screens.IsActivated(E_UIType.TargetViewDetailUI));
        Assert.True(Cameras.targetViewController.IsTargetView);
        Assert.Equal((true, usual), (Cameras.IsBokeh, Cameras.GetBokehFocalLength()));
        Assert.False(Cameras.outlineFeature.Active);
        Assert.False(Cameras.mainCamera!.Get<PostEffectController>()!.colorAdjustments!.Active);
    }

    [Fact]
    public void A_wanted_picture_pays_once_and_somebody_asks_again_later()
    {
        var missions = PhotoMissionController.Instance;
        _game.Until(() => missions.IsActiveMission, "somebody who wants a picture");
        missions.OpenPhotoMission();
        _game.Wait(3);
        Assert.True(Cameras.targetViewController.IsTargetView);
        var (wallet, reward) = (MoneyDataController.Instance, missions.GetRewardValue());
        // The cast comes before the product, so a fraction in the scale is cut off: 2.5 would
        // count as 2.
        Assert.Equal(wallet.GetGoldPerSecond() * (int)CSVDataManager.Instance.constantData.camera_mission_reward_scale, reward);
        var before = wallet.GetTotalGold();
        Take();
        Paid(reward);
        _game.Tap("Again");
        _game.Wait(1);
        // Paid reads this variable when it is called, so it has to be renewed before the second
        // picture; otherwise the first reward would be counted again.
        before = wallet.GetTotalGold();
        Take();
        Paid(0);
        Assert.False(missions.IsActiveMission);
        // One more than the remaining time, so that the wait is surely over.
        _game.Minimize(missions.RemainCoolTime + 1);
        _game.Wait(1);
        Assert.True(missions.IsActiveMission);

        // Meanwhile the places go on earning.
        void Paid(BigInteger amount) => Assert.InRange(wallet.GetTotalGold(), before + amount, before + amount + wallet.GetGoldPerSecond() * 10);
    }

    private void Take()
    {
        _game.Tap("Shutter");
        _game.Wait(1.5);
    }

    /// <summary>
    /// Waits in real time as well as in frames, because the writing does not finish within the tap.
    /// After 1000 rounds it gives up silently and leaves the failure to the caller's assertions.
    /// </summary>
    private void Keep()
    {
        _game.Tap("Keep");
        var save = Screens.GetUI<PictureUI>(E_UIType.PictureUI)!.pictureUI_Save;
        for (var wait = 0; wait < 1000 && save.IsCapture; wait++)
        {
            Thread.Sleep(5);
            _game.Step();
        }
    }

    /// <summary>
    /// One press of back may close only a part of the picture screen, such as an open panel. It
    /// stops as soon as the screen is gone, so that no press reaches the close look beneath.
    /// </summary>
    private void Leave()
    {
        for (var screen = 0; screen < 3 && Screens.IsActivated(E_UIType.PictureUI); screen++)
        {
            _game.Host.Pointer.PressBack();
            _game.Wait(2);
        }
    }

    /// <summary>
    /// Lets a test change the picture folder while the game runs. Open only notes the address and
    /// reports success, so no window appears on the machine.
    /// </summary>
    private sealed class Album : Doors
    {
        public readonly List<string> Opened = [];

        public string? Folder { get; set; }

        public override string? PictureFolder => Folder;

        public override bool Open(string address)
        {
            Opened.Add(address);
            return true;
        }
    }
}
