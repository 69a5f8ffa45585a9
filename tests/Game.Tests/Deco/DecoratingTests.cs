namespace Tindra.Tests;

/// <summary>Decorating as the player does it: with the pointer, on the real screen.</summary>
public sealed class DecoratingTests : IDisposable
{
    private readonly TestGame _game = new TestGame(Player.WithIsland).Play();

    private static DecoObjectController Island => DecoObjectController.Instance;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_piece_is_taken_out_set_down_moved_and_put_away()
    {
        Enter();
        Choose("Type02", 5);
        var lamp = Island.SelectDecoElement!;
        Assert.False(lamp.IsBuild);
        _game.Tap("Set down");
        Assert.True(lamp.IsBuild);
        _game.Wait(3);

        var before = lamp.Position;
        _game.Drag(On(lamp), On(lamp) + new Vector2(90, 60));
        _game.Wait(1);
        Assert.True(lamp.IsBuild && Vector3.Distance(before, lamp.Position) > 1);
        Assert.False(lamp.IsChangeData);

        _game.Tap("Set down");
        Assert.Null(Island.SelectDecoElement);
        _game.Wait(1);

        // Escape puts back what hovers, then leaves. What was set down stays.
        var after = lamp.Position;
        Choose("Type02", 4);
        _game.Host.Pointer.PressBack();
        _game.Step(3);
        Assert.Null(Island.SelectDecoElement);
        Assert.Equal(GamePlayMode.DecoObject, GamePlayManager.Instance.PlayMode);
        _game.Host.Pointer.PressBack();
        _game.Wait(3);
        Assert.Equal(GamePlayMode.Normal, GamePlayManager.Instance.PlayMode);
        Assert.Equal(after, lamp.Position);
        Assert.Equal(2, Island.CurrentBuildCount);
    }

    [Fact]
    public void A_fence_of_four_is_four_clicks()
    {
        Enter();
        Choose("Type03", 6);
        for (var i = 0; i < 4; i++)
        {
            _game.Tap("Set down");
            _game.Wait(0.3);
        }

        // Side by side; the last one has turned at the edge.
        var fences = Island.DecoObjectInventory.GetDicDecoElements().Values.Where(static one => one.TableData.id == 6).Select(static one => one.Stand.Covered).ToArray();
        Assert.Equal(5, Island.CurrentBuildCount);
        Assert.All(fences.Zip(fences.Skip(1)), static pair => Assert.InRange(pair.First.Gap(pair.Second), -0.05f, 0.05f));
    }

    private void Enter()
    {
        GamePlayManager.Instance.SetPlayMode(GamePlayMode.DecoObject);
        _game.Wait(3);
    }

    private void Choose(string category, int id)
    {
        _game.Tap(_game.Host.Stage.Find<DecoObjectMenu>()!.Object.AllBelow<DecoObjectMenuTab>().First(tab => tab.Type == Enum.Parse<DecoObjectType>(category)).Object);
        _game.Step(2);
        _game.Tap(_game.Host.Stage.Find<DecoObjectUI_SlotList>()!.Object.AllBelow<DecoObjectUI_Slot>(withInactive: false).First(slot => slot.Id == id).Object);
        _game.Wait(3);
    }

    private static Vector2 On(DecoObjectElement piece)
    {
        var place = Camera.Main!.WorldToScreen(piece.Object!.Object.Position + new Vector3(0, 0.6f, 0));
        return new Vector2(place.X, place.Y);
    }
}
