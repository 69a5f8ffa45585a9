/*
 * Finds chests in view, taps each, and counts the inventory before and after to learn whether
 * anything was gained. IsWanted fills the list that Use then works through, so it has to be asked
 * first.
 */
namespace Tindra.Driver;

/// <summary>Opens the little chests that travelers turn up, where they can be seen.</summary>
public sealed class ChestHand : Hand
{
    private readonly List<TreasureElement> _chests = [];

    public override string Feature => "finds";

    protected override double Rest => 4;

    protected override bool IsWanted
    {
        get
        {
            _chests.Clear();
            Game.Host.Stage.FindAll(_chests);
            _chests.RemoveAll(chest => !IsInView(Place(chest)));
            return _chests.Count > 0;
        }
    }

    protected override bool Use()
    {
        var before = Save.Inventory.list.Sum(static thing => thing.cnt);
        // Chests may have vanished since IsWanted looked, so only live ones are copied out.
        foreach (var chest in _chests.Where(static chest => chest.Object.IsLive).ToArray())
        {
            // Worked out anew for each chest, as the view may have moved since.
            var at = Place(chest);
            Game.Tap(at.X, at.Y);
            Game.Wait(1);
            GoHome();
        }

        return Save.Inventory.list.Sum(static thing => thing.cnt) > before;
    }

    private static Vector2 Place(TreasureElement chest)
    {
        // Aims half a unit above the chest's position.
        var at = Camera.Main!.WorldToScreen(chest.Object.Position + new Vector3(0, 0.5f, 0));
        return new Vector2(at.X, at.Y);
    }

    // Bars lie at the edges.
    private bool IsInView(Vector2 at) => at.X > 80 && at.X < Game.Host.Device.View.X - 80 && at.Y > 230 && at.Y < Game.Host.Device.View.Y - 160;
}
