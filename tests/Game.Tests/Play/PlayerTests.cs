/*
 * Starts a game from each of five prepared players and checks that places, guests, camp level,
 * gold and things match what the player was given. The game is then killed and started again, and
 * rubies and things must still be the same.
 */
namespace Tindra.Tests;

/// <summary>Players who have come some way are real ones: the game takes what they have, and keeps it.</summary>
public sealed class PlayerTests
{
    [Theory]
    [InlineData("chapter", 3, 2, 1)]
    [InlineData("six", 6, 6, 4)]
    [InlineData("bag", 4, 3, 2)]
    [InlineData("island", 6, 6, 7)]
    [InlineData("everything", int.MaxValue, int.MaxValue, int.MaxValue)]
    public void The_game_goes_on_from_where_somebody_has_come_to(string name, int places, int guests, int camp)
    {
        var player = Player.All[name];
        using var game = new TestGame(player).Play();
        game.Wait(2);
        // int.MaxValue means all there are: Math.Min cuts it to the length of the table.
        Assert.Equal(Math.Min(places, CSVDataManager.Instance.TravelAreaDataList.Length), TravelAreaController.Instance.LastOpenId);
        Assert.Equal(Math.Min(guests, CSVDataManager.Instance.TravelerData.Length), TravelerController.Instance.travelerDic.Count);
        // With int.MaxValue any level from 9 up will do; otherwise it must be exact.
        Assert.True(BaseCampController.Instance.EnvLevel == camp || camp == int.MaxValue && BaseCampController.Instance.EnvLevel >= 9);
        // Gold may have grown in the two seconds, so more is accepted.
        Assert.True(MoneyDataController.Instance.GetTotalGold() >= BigInteger.Parse(player.Gold, null));
        Assert.Equal(player.Things, InventoryController.Instance.GetItem(10003)!.Count);
        var made = new List<TravelPlace>();
        game.Host.Stage.FindAll(made);
        Assert.True(made.Count <= TravelAreaController.Instance.LastOpenId + 2, "Only open places and the next two are made");
        Assert.DoesNotContain(game.Host.Journal.Lines, static line => line.Kind == LogKind.Error);

        using var next = game.Kill().Play();
        Assert.Equal((player.Ruby, player.Things), (MoneyDataController.Instance.GetTotalRuby(), InventoryController.Instance.GetItem(10003)!.Count));
    }
}
