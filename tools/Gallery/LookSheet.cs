/*
 * Photographs guests inside a running game, using the game's own close-up screen. Save starts the
 * host, plays past the title and hands over to Look, which takes five pictures of each guest: Move
 * finds a place, the close look opens, Begin gives a gift or a letter where one is due, and
 * Photograph keeps the result. Pictures are written one by one and also gathered in a list, from
 * which the sheet is drawn at the end. The screens of one picture are closed before the next
 * begins.
 */
using Brambleworks.Actor;
using Brambleworks.Interaction;
using DefsValue;
using Tindra.Content;
using UI;

namespace Tindra.Gallery;

/// <summary>A close look at every guest in three places each, then with a gift and with a letter. There is a face each time, and nothing is cut in half.</summary>
internal sealed class LookSheet(Host host, TestGame game, Wish wish)
{
    public const string Name = "looks";

    /// <summary>
    /// Numbers 0 to 2 are places, 3 is the gift and 4 the letter. Look tests these numbers
    /// directly, so its conditions must change together with this one.
    /// </summary>
    private const int Pictures = 5;

    // Seconds until the camera has come, and until it has gone.
    private const double Coming = 3.5;
    private const double Leaving = 2.5;

    /// <summary>
    /// The sheet's path without its ending: out/looks.png gives the folder out/looks. The wish must
    /// therefore name a file.
    /// </summary>
    private readonly string _folder = Path.ChangeExtension(wish.Png!, null);
    private readonly List<(string Name, byte[] Png)> _pictures = [];

    private static UIManager Screens => UIManager.Instance;

    public static int Save(Wish wish)
    {
        using var host = Viewer.Start(wish);
        using var renderer = WorldPhoto.RendererFor(host);
        var game = GameStage.Create(host, wish, Player.WithEverything);
        Root.Start(host);
        GameStage.Speak(game, wish);
        GameStage.WaitForTitle(game, withFilm: false);
        GameStage.Enter(game, wish);
        game.Wait(Coming);
        // Its tip would lie over the first gift.
        host.Stores.Protected.Set(ConstantValue.TARGET_VIEW_MATERIAL_TOOLTIP, "true");
        new LookSheet(host, game, wish).Look();
        return 0;
    }

    private void Look()
    {
        Directory.CreateDirectory(_folder);
        // The fixed seed gives the same series of draws on each run.
        var random = new Random(1);
        foreach (var guest in TravelerController.Instance.travelerDic.Values.ToArray())
        {
            for (var picture = 0; picture < Pictures; picture++)
            {
                Move(guest, isBusy: picture > 0, random);
                Screens.Show(E_UIType.TargetViewDetailUI, new UIParamTargetView(TargetViewPathInType.Direct, guest, null));
                game.Wait(Coming);
                if (picture > 2)
                {
                    LookAtBack();
                    Begin(guest, isLetter: picture == 4);
                }

                Photograph($"{guest.actorId} {(picture > 2 ? picture == 4 ? "letter" : "gift" : $"{picture + 1}")}");
                // The letter goes first because it was opened over the close look. A screen that
                // is not open costs no waiting.
                foreach (var open in (E_UIType[])[E_UIType.LetterUI, E_UIType.TargetViewDetailUI])
                {
                    if (Screens.IsOpen(open))
                    {
                        Screens.GetUI(open)!.Get<UIBase>()!.Close();
                        game.Wait(Leaving);
                    }
                }
            }
        }

        // Ten in a row, which is two guests: seven guests make 35 pictures in four rows.
        File.WriteAllBytes(wish.Png!, Sheet.Draw(_pictures, Pictures * 2, wish));
        Console.WriteLine($"{wish.Png}, and {_pictures.Count} pictures in {_folder}");
    }

    /// <summary>To another place, where it strolls or does something. Special guests go their rounds.</summary>
    private void Move(BaseActor guest, bool isBusy, Random random)
    {
        if (guest is VIPActor)
        {
            game.Wait(20);
            return;
        }

        var spots = new List<DynamicSpotController>();
        host.Stage.FindAll(spots);
        // Spots in the guest's present group are left out, so a spot that is found means a real
        // change of place.
        spots.RemoveAll(spot => spot.IsChildSpot || spot.CurNavGroupId == guest.CurNavGroupId);
        List<BaseActor> waiting = [guest];
        guest.Reset();
        // Goes on until a spot has taken the guest off the waiting list. Each spot drawn is
        // removed, so the loop ends even if none does.
        while (isBusy && waiting.Count > 0 && spots.Count > 0)
        {
            var spot = spots[random.Next(spots.Count)];
            spots.Remove(spot);
            InteractiveObjectManager.Instance.ArrivedNavGroupActor(guest, spot.CurNavGroupId);
            spot.Resume(waiting);
        }

        // Still waiting when it should not be busy or no spot took it; it then resumes with a
        // number from 1 to 12.
        if (waiting.Count > 0)
        {
            guest.Resume(1 + random.Next(12));
        }
    }

    /// <summary>As if the player had turned the camera.</summary>
    private void LookAtBack()
    {
        var view = CameraManager.Instance.targetViewController.CurrentTargetViewCamera!;
        view.Yaw += 180;
        view.IsTurnedByHand = true;
        game.Wait(1);
    }

    /// <summary>A gift, or a letter.</summary>
    private void Begin(BaseActor guest, bool isLetter)
    {
        if (isLetter)
        {
            Screens.Show(E_UIType.LetterUI, new UIParamLetterData(guest, 1));
        }
        else if (Screens.GetUI(E_UIType.TargetViewDetailUI)!.AllBelow<MaterialItemSlot>(withInactive: false).Find(static slot => slot.ownObj.Active) is { } gift)
        {
            // Press and release together are one tap on the first active slot. Without such a slot
            // nothing is given, and the picture is taken all the same.
            gift.OnPointPress();
            gift.OnPointRelease();
        }

        game.Wait(Coming);
    }

    private void Photograph(string name)
    {
        var png = Viewer.Picture(host, wish, hasWorld: true);
        File.WriteAllBytes(Path.Combine(_folder, $"{name}.png"), png);
        _pictures.Add((name, png));
    }
}
