/*
 * Builds two popups that hand out money. Nothing in the class calls the two builders; their
 * Template paths are the way in. Each makes its screen component first, because the buttons need
 * its methods, and then fills the screen's fields while the layout is being put together. Both
 * send their rewarding button through Heard, which links the parts that show its cost to the
 * screen.
 */
using Tindra.Content.Icons;
using UI;

namespace Tindra.Content.Screens.Economy;

/// <summary>The jar that fills while nobody is here, and the whale's box.</summary>
internal static class RewardPopups
{
    [Template("prefabs/ui/menu/MoneyRewardUI_Offline")]
    private static SceneObject Away()
    {
        var screen = new MoneyRewardUI_Offline { uiOpenType = UIOpenType.Popup, uIDepthType = UIDepthType.Middle, outFocus = true }.Sounds("Reward", "Close");
        var title = Title("local_offline_title");
        (title.Wraps, title.Size) = (true, 29);
        // An assignment inside the arguments passes the same label on, so the field and the layout
        // share one object. Jar sets its fields on the screen in the same way.
        return Screen(screen,
            Veil().Fades(),
            Popup(Icon("lobby", DefsIcon.ICON_OFFLINE),
                title,
                Body("local_offline_desc"),
                Card(0, 0, Color.White,
                    Amount(Menus.Coin, screen._tfGoldValue = Number("", 36)),
                    Amount(Menus.Heart, screen._tfHeartValue = Number("", 36))),
                Jar(screen),
                Space(height: 4),
                Row(20,
                    PlainButton("local_offline_take", screen.OnClickGetReward),
                    Heard(screen, ButtonText("local_offline_double", 23), screen.OnClickGetRewardAfterAds))).Add(HelpButton(19).Pinned(Align.UpperRight, 30, 30).Apart()).Pops());
    }

    [Template("prefabs/ui/menu/MoneyRewardUI_GiftGold")]
    private static SceneObject Whale()
    {
        var screen = new MoneyRewardUI_GiftGold { uiOpenType = UIOpenType.Popup, uIDepthType = UIDepthType.Middle, outFocus = true }.Sounds("Whale", "Close");
        // Only the coin amount is shown here, so there is one value label. Cancel just closes the
        // screen; the reward is reached through the tip button alone.
        var card = Popup(Icon(Menus.Whale),
            Title("local_whale_title"),
            Body("local_whale_desc"),
            Card(0, 0, Color.White, Amount(Menus.Coin, screen._tfValue = Number("", 36))),
            Space(height: 4),
            Row(20,
                PlainButton("local_common_cancel", screen.Close, Theme.Sand),
                Heard(screen, ButtonText("local_whale_take", 24), screen.OnClickGetReward).Serves(28, E_QuestTermType.OpenGoldBox).Tagged("Tag_WhaleBtn")));
        // The link to the package is stored in the screen and pinned in one step. It has the
        // corner where the other popup keeps its help, so help moves to the left.
        card.Add(HelpButton(7).Pinned(Align.UpperLeft, 30, 30).Apart(), (screen._packageButton = PackageLink(46)).Pinned(Align.UpperRight, 30, 30).Apart());
        return Screen(screen, Veil().Fades(), card.Pops());
    }

    private static LineGroup Amount(Sprite icon, Label amount) => Row(12, Icon(icon, 46), amount.FitWidth()).FitWidth();

    /// <summary>How long the player was away, of the longest time that is paid.</summary>
    private static LineGroup Jar(MoneyRewardUI_Offline screen)
    {
        (screen._tfCurrentTime, screen._tfMaxTime) = (Label(), Label());
        // The slider and both times are filled in later by the screen; the labels start without
        // text.
        return Column(6,
            screen._slider = Progress(color: Theme.Blue, height: 16),
            Row(8, Minutes(screen._tfCurrentTime), Label("local_offline_full", Align.MiddleRight), Minutes(screen._tfMaxTime)));

        // Fitting both labels to their width keeps the unit right behind its number, whether that
        // has one digit or four.
        static LineGroup Minutes(Label time) => Row(4, time.FitWidth(), Label("local_offline_minutes").FitWidth()).FitWidth();
    }

    /// <summary>The game shows whether it costs a tip or a ticket.</summary>
    private static TipParts Heard(MoneyRewardUI screen, Label text, Action click)
    {
        // Film, skips and skip count are parts of the button just made, so they can be linked only
        // after it exists.
        var tip = TipButton(text, click);
        (screen._adFreeObj, screen._adItemObj, screen._adItemAmountText) = (tip.Film, tip.Skips, tip.SkipCount);
        // The button is returned whole so that a caller can go on with it, as the whale's popup
        // does with its quest mark and tag.
        return tip;
    }
}
