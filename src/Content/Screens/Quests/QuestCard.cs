/*
 * Builds the window of the current quest: icon, name, goal, progress, the gift, and the buttons
 * for each stage. Build makes every button at once and gives the QuestUI the objects, so the
 * screen can switch between them without building anything. Texts that change start empty and are
 * handed over through Told.
 */
using UI;

namespace Tindra.Content.Screens.Quests;

/// <summary>The next thing to do: how far it is, the way there, and at last what it brings.</summary>
internal static class QuestCard
{
    [Template("prefabs/ui/menu/QuestUI")]
    private static SceneObject Build()
    {
        // The count's label below starts in the same InkSoft as the color for progress, so it
        // looks right before the screen first sets it.
        var screen = new QuestUI { uiOpenType = UIOpenType.Popup, uIDepthType = UIDepthType.Middle, outFocus = true, _progressCountColor = Theme.InkSoft, _completeCountColor = Theme.Good.Darker(0.42f) };
        var (name, goal, count) = (Title(), Body(), Text("", Font.Title, 21, Theme.InkSoft));
        (name.Wraps, name.MinSize) = (true, 24);
        (screen._tfQuestName, screen._tfQuestDesc, screen._tfQuestCount) = (Told(name), Told(goal), Told(count));
        screen._questProgress = Progress(height: 20);
        screen._imgQuestIcon = Icon((Sprite?)null);
        var gift = Gift(112);
        (screen._imgRewardIcon, screen._tfRewardCount, screen._rewardCanvasGroup) = (gift.Picture, gift.Amount, new Group());
        var glow = Element(new Image { Sprite = new LinePaper(Theme.Good, 24, 5, Stitched: false) }).Filling(new Edges(-4)).Untouched();
        screen._rewardEffect = glow.Object;
        // The glow is a child of the gift, so the gift's Group fades both together. Its frame
        // stands 4 units out on every side.
        gift.With(screen._rewardCanvasGroup).Object.Add(glow);

        var (confirm, show) = (PlainButton("local_common_confirm", screen.Close, Theme.Sand), PlainButton("local_quest_go", screen.OnClickShorcutMenu));
        (screen._shortcutMark, screen._shortcutBtn) = (show.Object, new Group());
        show.With(screen._shortcutBtn);
        // A button in looks only: its click does nothing and it is not interactable. The screen
        // writes its words through _laterText and reaches the whole through _laterMark.
        var later = PlainButton(screen._laterText = ButtonText(""), static () => { });
        (later.Interactable, screen._laterMark) = (false, later.Object);
        // _btnConfirm is the whole row, not one button: hiding it takes confirm, show and later
        // along. The button to take the gift lies outside that row.
        var take = PlainButton("local_quest_take", screen.OnClickGetReward, Theme.Good);
        (screen._btnConfirm, screen._btnGetReward) = (Row(20, confirm, show, later).Object, take.Object);
        var help = HelpButton(screen.OnClickHelp);
        screen._helpBtnObj = help.Object;
        var card = Popup(screen._imgQuestIcon, name, goal, Column(8, screen._questProgress, count), Row(gift), Space(height: 4), screen._btnConfirm, take);
        return Screen(screen, Veil().Fades(), card.Add(help.Pinned(Align.UpperRight, 22, 22).Apart()).Pops());
    }
}
