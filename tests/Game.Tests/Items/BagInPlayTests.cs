/*
 * Grants items in a running game, ends it by closing or killing, and boots a successor that must
 * hold the same counts.
 */
namespace Tindra.Tests;

/// <summary>What was granted stays.</summary>
public sealed class BagInPlayTests
{
    private static readonly (int Id, int Count)[] _things = [(10003, 7), (21001, 2), (30001, 3), (40012, 1)];

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_bag_is_the_same_after_the_game_was_closed_or_killed(bool killed)
    {
        using var game = new TestGame().Play();
        foreach (var (id, count) in _things)
        {
            DefsFunc.GetReward(E_RewardType.Item, count, id, true);
        }

        game.Wait(2);
        using var next = killed ? game.Kill() : game.Reopen();
        next.Boot();
        Assert.Equal(_things, _things.Select(thing => (thing.Id, InventoryController.Instance.GetItem(thing.Id)!.Count)));
        // Of the four things only 21001 falls in the accessory range, and two of it came in, hence
        // 2.
        Assert.Equal(2, LocalUserInfo.Instance.Inventory.AccessoryAccumulationCount);
    }
}
