namespace Tindra.Tests;

/// <summary>The line about the main quest: takes what is paid, or lets it lead and presses whatever has a golden ring.</summary>
public sealed class QuestHand : Hand
{
    private bool _isLed;

    public override string Feature => "quests";

    /// <summary>Each quest that was paid, in order.</summary>
    public List<int> Done { get; } = [];

    /// <summary>Seconds on a page, or among the hearts, before it looks at the line again.</summary>
    public double Patience { get; init; } = 5;

    /// <summary>What is ready to be taken comes first.</summary>
    public override double LastUse => Quest?.IsClearQuest() == true ? 0 : base.LastUse;

    // One reward after the other; but nobody asks the line for the way all the time.
    protected override double Rest => _isLed ? 45 : 0;

    private static QuestElement? Quest => QuestController.Instance.QuestHandler.GetQuest();

    protected override bool IsWanted => Save.Quest.questId > 0;

    protected override bool Use()
    {
        _isLed = !Game.TryTap("Quest done");
        if (!_isLed)
        {
            var quest = Save.Quest.questId;
            Game.Until(() => Game.TryTap("Thank you"), "the reward");
            do
            {
                Done.Add(quest);
                quest = Save.Quest.questId;
                Game.Wait(1);
            }
            // The next one has glided in, and may be done already.
            while (Game.TryTap("Thank you"));

            return true;
        }

        if (!Game.TryTap("Quest line"))
        {
            return false;
        }

        Game.Until(() => Game.TryTap("Show me") || Game.TryTap("All right"), "a way on");
        Game.Wait(1.5);
        PressRings();
        GoHome();
        PressRings();
        return false;
    }

    private void PressRings()
    {
        for (var end = Game.Host.Time + Patience; Game.Host.Time < end && Quest?.IsClearQuest() == false; Game.Wait(0.3))
        {
            var rings = Rings();
            var pressed = rings.FindLast(ring => Game.TryTap(ring));
            if (pressed is null && (rings.Find(static ring => ring.GetAbove<WorldPositionFollow>() is not null) is not { } away || !Reach(away)))
            {
                Game.Wait(1);
            }
        }
    }

    /// <summary>What the rings lie around, the topmost last. Tabs only lead where the quest leads by itself.</summary>
    private static List<SceneObject> Rings() =>
    [
        .. Screens.Object.AllBelow<QuestHighlightComponent>(withInactive: false)
            .Where(static mark => mark._mark.Active && !mark.Object.Path.Contains("/TabBar/", StringComparison.Ordinal))
            .Select(static mark => (mark.Object.Parent!.GetAbove<IPointerDown>() as Component)?.Object ?? mark.Object.Parent!),
    ];
}
