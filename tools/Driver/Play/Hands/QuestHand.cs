namespace Tindra.Driver;

/// <summary>The line about the main quest: takes what is paid, or lets it lead and presses whatever has a golden ring.</summary>
public sealed class QuestHand : Hand
{
    // Seconds without any ring that could be pressed.
    private const double Lost = 5;

    // Seconds until somebody asks again for the way.
    private const double Again = 45;

    private bool _isNew;

    public override string Feature => "quests";

    /// <summary>Each quest that was paid, in order.</summary>
    public List<int> Done { get; } = [];

    /// <summary>Seconds on a page, or among the hearts, before it looks at the line again.</summary>
    public double Patience { get; init; } = 5;

    /// <summary>A reward comes first, and then what the next quest wants of it.</summary>
    public override bool IsFirst => _isNew || Quest?.IsClearQuest() == true;

    protected override double Rest => 0;

    private static QuestElement? Quest => QuestController.Instance.QuestHandler.GetQuest();

    // One reward after the other; but nobody asks the line for the way all the time.
    protected override bool IsWanted => IsFirst || Game.Host.Time > LastUse + Again;

    protected override bool Use()
    {
        if (Game.TryTap("Quest done"))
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

            _isNew = true;
            return true;
        }

        _isNew = false;
        if (!Game.TryTap("Quest line"))
        {
            return false;
        }

        var asked = Save.Quest.questId;
        // Somebody else may have picked up the last heart meanwhile: then it says thank you, or does not even open.
        Game.Wait(1);
        if (!Screens.IsOpen(E_UIType.QuestUI))
        {
            return false;
        }

        Game.Until(() => Game.TryTap("Show me") || Game.TryTap("All right") || Game.TryTap("Thank you"), "a way on");
        if (Save.Quest.questId != asked)
        {
            Done.Add(asked);
            return true;
        }

        Game.Wait(1.5);
        PressRings();
        GoHome();
        PressRings();
        return false;
    }

    private void PressRings()
    {
        var (end, lost) = (Game.Host.Time + Patience, Game.Host.Time + Lost);
        for (; Game.Host.Time < Math.Min(end, lost) && Quest?.IsClearQuest() == false; Game.Wait(0.3))
        {
            var rings = Rings();
            if (rings.FindLast(ring => Game.TryTap(ring)) is not null || (rings.Find(static ring => ring.GetAbove<WorldPositionFollow>() is not null) is { } away && Reach(away)))
            {
                lost = Game.Host.Time + Lost;
            }
            else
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
