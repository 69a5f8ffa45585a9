using Brambleworks.Actor;
using Brambleworks.Interaction;

namespace Tindra.Tests;

/// <summary>Special guests in the real game: how they come, and what the camp is like with them.</summary>
public sealed class SpecialGuestsInPlayTests : IDisposable
{
    private const int Tibor = 5001, Alrik = 10001;

    private TestGame? _game;

    public void Dispose() => _game?.Dispose();

    [Theory]
    [InlineData(Alrik)]
    [InlineData(Tibor)]
    public void Whoever_gets_off_the_train_finds_the_way_to_the_camp(int id)
    {
        _game = new TestGame(Player.WithSixPlaces with { Guests = 3 }) { Frame = 0.1 };
        _game.Play();
        _game.Wait(2);
        var row = CSVDataManager.Instance.GetTravelerData(id)!;
        if (id == Tibor)
        {
            TravelerController.Instance.InviteFixedTraveler(id);
        }
        else
        {
            TravelerController.Instance.InviteVipTravler(row, bSaveServer: false, isFree: true);
        }

        var guest = (VIPActor)TravelerController.Instance.GetActor(id)!;
        _game.Until(() => guest.Object.GetAbove<VIPWanderingSpot>() is { } spot && spot.targetVipID == id, "the first stop of the round", seconds: 400);
        Assert.Equal(1, guest.CurNavGroupId);
    }

    [Fact]
    public void All_of_them_go_round_and_receive_friends()
    {
        _game = new TestGame(Player.WithEverything) { Frame = 0.1 };
        _game.Play();
        var guests = TravelerController.Instance.travelerDic.Values.OfType<VIPActor>().ToArray();
        Assert.Equal(7, guests.Length);
        var (stops, received) = (new HashSet<VIPWanderingSpot>(), new HashSet<VIPActor>());
        for (var second = 0; second < 1200; second++)
        {
            _game.Wait(1);
            foreach (var guest in guests)
            {
                if (guest.Object.GetAbove<VIPWanderingSpot>() is { } spot)
                {
                    Assert.Equal(guest.actorId, spot.targetVipID);
                    stops.Add(spot);
                }

                if (guest.ActionCommands.TryPeek(out var deed) && guest.casterCommands.Contains(deed))
                {
                    received.Add(guest);
                }
            }
        }

        Assert.Equal(guests.Sum(static guest => InteractiveObjectManager.Instance.GetVipWanderingSpots(guest.actorId)!.Length), stops.Count);
        Assert.True(received.Count >= 4, $"Only {received.Count} were visited");
    }
}
