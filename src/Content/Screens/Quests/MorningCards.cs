/*
 * Builds two windows for the daily gift: the card with the five mornings, and the card that shows
 * what was received. Build joins three sections: a Morning for each day, Special with the guest or
 * item and its stamps, and the button to greet. Morning and Stamp only make parts in all their
 * states and put them into fields; which state shows is not chosen here. Mornings sets the number
 * of both days and stamps.
 */
using Tindra.Content.Icons;
using Tindra.Content.Sounds;
using UI;

namespace Tindra.Content.Screens.Quests;

/// <summary>Good morning: five mornings side by side, who comes with the fourth stamp, and what today has brought.</summary>
internal static class MorningCards
{
    /// <summary>
    /// Shared by the slots and the stamps, so that each morning has its stamp.
    /// </summary>
    private const int Mornings = 5;

    [Template("prefabs/ui/menu/AttendanceUI")]
    private static SceneObject Build()
    {
        var screen = new AttendanceUI { uiOpenType = UIOpenType.Popup, uIDepthType = UIDepthType.Middle, outFocus = true, _rewardSoundPrefab = Heard.As("Reward") };
        // Both labels are made ahead of the card, because the screen needs them as targets for its
        // texts and the card needs them as parts.
        var (time, button) = (Label(), ButtonText());
        (screen._remainTime, screen._tfButtonName) = (Told(time), Told(button));
        // Every pass calls Morning anew, so no two slots share an object. The list must be filled
        // before the loop below hangs its slots into the row.
        screen._dailyRewardList = new AttendanceDailyRewardList { _slotList = [.. Enumerable.Range(0, Mornings).Select(static _ => Morning())] };
        var days = Row(8).With(screen._dailyRewardList);
        Array.ForEach(screen._dailyRewardList._slotList, slot => days.Object.Add(slot));
        var (sun, glow) = (Icon(Things.Sun), Element(new Image { Sprite = new PlainPaper(Theme.New.WithAlpha(0.35f), 100) }));
        // The first rays.
        glow.Sized(112, 112).Named("Rays").Untouched().Apart().With(new TweenPart("Show", TweenKind.Scale) { From = 0.6, To = 2.2, Duration = 0.8, Ease = Ease.OutCubic }, new TweenPart("Show", TweenKind.Fade) { From = 1, To = 0, Duration = 0.8 }, new UIShowTween());
        // Both anchors are the same point, the middle of the card's upper edge, so the glow keeps
        // its own size and does not stretch with the card.
        glow.Rect.Anchor(new Vector2(0.5f, 1), new Vector2(0.5f, 1));
        var slept = Label("local_attendance_slept");
        screen._objSleptIn = slept.Object;
        var card = Popup(sun, Title("local_attendance_title"), slept, days, Special(screen), time, PlainButton(button, screen.OnClickButton).Sized(320, 80).Named("Greet"));
        (screen._waveBack, screen._normalBack) = (glow.Object, Element(new Group()).Named("Calm").Apart().Object);
        card.Object.Add(glow, screen._normalBack);
        // Add has put the glow behind the others in the list, where it would be drawn over them.
        // Index 0 draws it first, below the sun and the words. This has to follow Add, since the
        // index counts within the parent.
        glow.Object.SiblingIndex = 0;
        return Screen(screen, Veil().Fades(), card.Pops());
    }

    [Template("prefabs/ui/menu/AttendanceResultUI")]
    private static SceneObject Result()
    {
        var screen = new AttendanceResultUI { uiOpenType = UIOpenType.Popup, uIDepthType = UIDepthType.Middle, outFocus = true }.Sounds("Box", "Close");
        // One tile carries picture, count and two names, a short and a long one, and the screen
        // gets a field for each.
        var tile = ThingTile();
        (screen._itemImg, screen._itemNameText, screen._itemCount, screen._wholeNameText) = (tile.Picture, Told(tile.Name), tile.Count, Told(tile.LongName));
        // A line for a name by itself, apart from the tile. It starts empty.
        var only = Label();
        screen._privateNameTxt = Told(only);
        var things = FoundThings();
        things.Object.Add(tile);
        return Screen(screen, Veil().Fades(), FoundCard(Icon(Things.Sun), Title("local_attendance_title"), only, things, PlainButton("local_common_confirm", screen.Close)).Pops());
    }

    private static AttendanceDailyRewardSlot Morning()
    {
        var gift = Icon((Sprite?)null, 58);
        var (amount, day) = (Number("", 21), Text("", Font.Label, 16, Theme.InkSoft));
        // All states of a day are built at once and lie on top of each other: two backgrounds, a
        // check and a moon. The frame of today reaches 2 units past the paper on each side.
        var slot = new AttendanceDailyRewardSlot
        {
            _rewardSlot = new RewardIcon { rewardIcon = gift, rewardValueText = amount },
            _tfDay = Told(day),
            _canvasGroup = new Group(),
            _otherDay = Element(new Image { Sprite = new PlainPaper(Theme.PaperShade, 18) }).Filling().Untouched().Named("Other day").Object,
            _today = Element(new Image { Sprite = new CardPaper(Color.White, 18, 3) }, Element(new Image { Sprite = new LinePaper(Theme.Buy, 20, 4, Stitched: false) }).Filling(new Edges(-2)).Untouched()).Filling().Untouched().Named("Today").Object,
            _rewardComplete = Icon(Signs.Check, 46).At(16, -6).Named("Taken").Object,
            _notReceive = Icon(Things.Moon, 34).At(26, -14).Named("Slept in").Object,
        };
        // The Group covers just the gift, its amount and the day. Fading it leaves the backgrounds
        // and the marks as they are.
        var faces = Element(slot._canvasGroup, gift.At(0, 4), amount.Sized(96, 0).Pinned(Align.LowerCenter, 0, 8), day.Sized(98, 0).Pinned(Align.UpperCenter, 0, 9)).Filling();
        // The order is the order of drawing: backgrounds, then the faces, then check and moon on
        // top. The RewardIcon goes on the slot's own object, next to the slot.
        return Element(slot, slot._otherDay, slot._today, faces, slot._rewardComplete, slot._notReceive).Named("Morning").Sized(0, 138).With(slot._rewardSlot);
    }

    /// <summary>Who comes, or something to wear, and the stamps.</summary>
    private static Image Special(AttendanceUI screen)
    {
        var (face, name, instead) = (Icon((Sprite?)null), Heading(), Label("", Align.MiddleLeft));
        (screen._tfFirstRewardName, screen._tfFirstRewardReplace) = (Told(name), Told(instead));
        // The stamps are made here but still have no parent. They get one in the loop below.
        var info = screen._speicalRewardInfo = new AttendanceSpecialRewardInfo
        {
            _travelerRewardIcon = face,
            _itemReward = Icon((Sprite?)null, 90),
            _checkList = [.. Enumerable.Range(0, Mornings).Select(static _ => Stamp())],
        };
        var stamps = Row(10).Named("Stamps");
        stamps.Align = Align.MiddleLeft;
        // Only the _root of a checker goes into the row. The checker itself is just a holder for
        // its three objects and is reached through _checkList.
        Array.ForEach(info._checkList, stamp => stamps.Object.Add(stamp._root));
        screen._objFirstSpecialReward = name.Object;
        // The guest's face and the item share one square of 108, the item at 90 on top of the
        // face. Nothing is hidden here, so both exist until the screen picks.
        var picture = Element(new Group(), Face(face, 108), info._itemReward).Sized(108, 108);
        return ListRow(picture, Column(5, name, Label("local_attendance_special", Align.MiddleLeft), instead, stamps), null).Sized(0, 168).With(info);
    }

    private static AttendanceSpeicalRewardChecker Stamp()
    {
        // The check is drawn over the blank and is a little larger, 34 against 30, so it covers
        // the middle of it.
        var (off, on) = (Plain(Theme.PaperEdge, 30, 30), Icon(Signs.Check, 34));
        return new AttendanceSpeicalRewardChecker { _objOff = off.Object, _objOn = on.Object, _root = Element(new Group(), off, on).Sized(32, 32).Named("Stamp").Object };
    }
}
