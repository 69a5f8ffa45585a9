namespace Tindra.Tests;

/// <summary>Somebody who only follows the line about the main quest, with one finger: opens it, is led there, and presses whatever has a golden ring.</summary>
internal sealed class QuestFollower(TestGame game)
{
    // Seconds on a page, or among the hearts, before they look at the line again.
    private const double Patience = 20;

    private readonly SensiblePlayer _hand = new(game);

    /// <summary>Each quest that was paid, in order.</summary>
    public List<int> Done { get; } = [];

    public void Play(double seconds)
    {
        for (var end = game.Host.Time + seconds; game.Host.Time < end;)
        {
            _hand.GoHome();
            game.Wait(1);
            if (TryTap("Quest done"))
            {
                TakeReward();
            }
            else if (TryTap("Quest line"))
            {
                GoThere();
                _hand.GoHome();
                PressRings();
                OpenChests();
            }
        }
    }

    private void TakeReward()
    {
        var quest = LocalUserInfo.Instance.Quest.questId;
        game.Until(() => TryTap("Thank you"), "the reward");
        Done.Add(quest);
        game.Wait(0.5);
    }

    private void GoThere()
    {
        game.Until(() => TryTap("Show me") || TryTap("All right"), "a way on");
        game.Wait(1.5);
        PressRings();
    }

    private void PressRings()
    {
        for (var end = game.Host.Time + Patience; game.Host.Time < end; game.Wait(0.3))
        {
            if (Rings().FindLast(ring => game.TryTap(ring)) is null)
            {
                game.Wait(1);
            }
        }
    }

    /// <summary>Those that can be seen from here.</summary>
    private void OpenChests()
    {
        var chests = new List<TreasureElement>();
        game.Host.Stage.FindAll(chests);
        foreach (var chest in chests)
        {
            var place = Camera.Main!.WorldToScreen(chest.Object.Position + new Vector3(0, 0.5f, 0));
            game.Tap(place.X, place.Y);
            _hand.GoHome();
        }
    }

    /// <summary>What the rings lie around, the topmost last. Tabs only lead where the quest leads by itself.</summary>
    private List<SceneObject> Rings() =>
    [
        .. UIManager.Instance.Object.AllBelow<QuestHighlightComponent>(withInactive: false)
            .Where(static mark => mark._mark.Active && !mark.Object.Path.Contains("/TabBar/", StringComparison.Ordinal))
            .Select(static mark => (mark.Object.Parent!.GetAbove<IPointerDown>() as Component)?.Object ?? mark.Object.Parent!),
    ];

    private bool TryTap(string element)
    {
        try
        {
            return game.TryTap(game.Find(element));
        }
        catch (InvalidOperationException)
        {
            return false;
        }
    }
}
