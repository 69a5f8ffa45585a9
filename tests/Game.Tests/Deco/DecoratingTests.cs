/*
 * Plays the decorating mode through taps and drags in a running game and compares what
 * DecoObjectController then holds. Enter opens the mode, Choose takes a piece from its category
 * into the hand, and On tells where on the screen a piece can be grabbed. A piece in the hand has
 * a HandPosition and is not built until it is set down. The last test replaces the fixed steps
 * with random ones from Do and checks the island after each.
 */
namespace Tindra.Tests;

/// <summary>Decorating as the player does it: with the pointer, on the real screen.</summary>
public sealed class DecoratingTests : IDisposable
{
    /// <summary>
    /// xUnit makes a new instance for each test, so each starts with a fresh game and the same
    /// island.
    /// </summary>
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

        // The ring around it is a handle, too, but no tick.
        var first = lamp.HandPosition;
        _game.Tap(On(lamp).X + 45, On(lamp).Y - 10);
        _game.Drag(On(lamp) + new Vector2(45, -10), On(lamp) + new Vector2(-60, -40));
        // The tap on the ring did not build it, and the drag from the ring moved it.
        Assert.True(!lamp.IsBuild && Vector3.Distance(first, lamp.HandPosition) > 1);
        _game.Tap("Set down");
        Assert.True(lamp.IsBuild);
        _game.Wait(3);

        var before = lamp.Position;
        // What is set down stays selected and can be dragged on; unlike before, it remains built
        // and its Position changes.
        _game.Drag(On(lamp), On(lamp) + new Vector2(90, 60));
        _game.Wait(1);
        Assert.True(lamp.IsBuild && Vector3.Distance(before, lamp.Position) > 1);
        Assert.False(lamp.IsChangeData);

        // On a piece that already stands, the same button ends the selection.
        _game.Tap("Set down");
        Assert.Null(Island.SelectDecoElement);
        _game.Wait(1);

        // Escape puts back what hovers, then leaves. What was set down stays.
        var after = lamp.Position;
        Choose("Type02", 4);
        _game.Host.Pointer.PressBack();
        _game.Step(3);
        // The first press only empties the hand; the mode ends with the second.
        Assert.Null(Island.SelectDecoElement);
        Assert.Equal(GamePlayMode.DecoObject, GamePlayManager.Instance.PlayMode);
        _game.Host.Pointer.PressBack();
        _game.Wait(3);
        Assert.Equal(GamePlayMode.Normal, GamePlayManager.Instance.PlayMode);
        Assert.Equal(after, lamp.Position);
        // One piece stands from the start and the lamp is the second. The one that was put back
        // does not count.
        Assert.Equal(2, Island.CurrentBuildCount);
    }

    /// <summary>A new one may hover behind something that stands.</summary>
    [Fact]
    public void What_is_in_the_hand_is_moved_whatever_stands_before_it()
    {
        Enter();
        Choose("Type02", 5);
        _game.Tap("Set down");
        _game.Wait(1);
        // There is no other of its kind: it stays in the hand until it is let go.
        _game.Tap("Set down");
        _game.Wait(1);
        var standing = Island.DecoObjectInventory.GetDicDecoElements().Values.First(static one => one.IsBuild && one.TableData.id == 5);
        Choose("Type02", 4);
        var held = Island.SelectDecoElement!;
        var eye = Camera.Main!.Object.Position;
        // Aims from the camera at a point up to 0.8 units behind the standing piece, along the
        // flattened line of sight. On the screen the held piece thus lies behind the other, and a
        // drag could catch the wrong one.
        Island.CheckDecoRaycast(new Ray(eye, Vector3.Normalize(standing.Position + Vector3.Normalize(standing.Position - eye) with { Y = 0 } * 0.8f - eye)), false);
        _game.Wait(1);
        var (before, was) = (held.HandPosition, standing.Position);
        _game.Drag(On(held), On(held) + new Vector2(-90, 60));
        // The drag must move the held piece and leave both the selection and the standing piece as
        // they were.
        Assert.True(Island.SelectDecoElement == held && Vector3.Distance(before, held.HandPosition) > 1);
        Assert.Equal(was, standing.Position);
    }

    [Fact]
    public void A_fence_of_four_is_four_clicks()
    {
        Enter();
        Choose("Type03", 6);
        for (var i = 0; i < 4; i++)
        {
            // Choose is called only once: after each tap the next fence of the kind is in the hand
            // by itself.
            _game.Tap("Set down");
            _game.Wait(0.3);
        }

        // Side by side; the last one has turned at the edge.
        var fences = Island.DecoObjectInventory.GetDicDecoElements().Values.Where(static one => one.TableData.id == 6).Select(static one => one.Stand.Covered).ToArray();
        // The four fences and the piece that stands from the start.
        Assert.Equal(5, Island.CurrentBuildCount);
        // Each fence is compared with the next. A negative gap would be an overlap, a positive one
        // a hole, and 0.05 is allowed either way.
        Assert.All(fences.Zip(fences.Skip(1)), static pair => Assert.InRange(pair.First.Gap(pair.Second), -0.05f, 0.05f));
    }

    /// <summary>Somebody who presses, drags and turns whatever there is.</summary>
    [Fact]
    public void Playing_around_loses_nothing()
    {
        foreach (var id in (int[])[3, 3, 4, 6, 6, 6, 7, 9, 10, 11, 12, 16, 19, 20, 25])
        {
            // A repeated id adds another of the kind. All are added before the pieces are counted
            // below, as that count must hold to the end.
            Island.AddDecoObject(id, 1);
        }

        Enter();
        // The fixed seed makes the same choices in the same order on every run.
        var (random, owned, start, most) = (new Random(7), Island.DecoObjectInventory.GetDicDecoElements().Count, _game.Host.Time, 0);
        // Two minutes, or until much has stood there.
        while (_game.Host.Time < start + 120 || (most < 5 && _game.Host.Time < start + 1200))
        {
            // Do may have pressed back and left the mode, so it is opened again before the next
            // move.
            if (GamePlayManager.Instance.PlayMode == GamePlayMode.Normal)
            {
                Enter();
            }

            Do(random);
            Check();
            most = Math.Max(most, Island.CurrentBuildCount);
        }

        // Without this the checks could pass on an island where hardly anything was ever built.
        Assert.True(most >= 5);
        Assert.DoesNotContain(_game.Troubles, static trouble => trouble.StartsWith("Error", StringComparison.Ordinal));

        void Check()
        {
            Assert.Equal(owned, Island.DecoObjectInventory.GetDicDecoElements().Count);
            // Copied, because the loop lifts pieces out of the plan and puts them back while it
            // runs.
            var standing = Island.Plan.Pieces.ToArray();
            foreach (var (piece, stand) in standing)
            {
                // A standing piece would collide with itself, so it is lifted before its own place
                // is tested. Lift returns a list, and all in it is put back so that the next round
                // sees the full plan.
                var lifted = Island.Plan.Lift(piece);
                Assert.Equal(Fit.Fits, Island.Plan.Test(stand));
                lifted.ForEach(one => Island.Plan.Put(one.Piece, one.Stand));
            }
        }
    }

    private void Do(Random random)
    {
        var hand = Island.SelectDecoElement;
        // Draws 0 to 11. A case whose condition fails falls through to the default, as 11 always
        // does, and becomes a tap somewhere. The extra draws for 5 and 7 make putting away and
        // leaving rare, so that pieces can gather.
        switch (random.Next(12))
        {
            case 0:
                TapOneOf(_game.Host.Stage.Find<DecoObjectMenu>()!.Object.AllBelow<DecoObjectMenuTab>(withInactive: false));
                break;
            case 1 or 2:
                TapOneOf(_game.Host.Stage.Find<DecoObjectUI_SlotList>()!.Object.AllBelow<DecoObjectUI_Slot>(withInactive: false));
                break;
            case 3 or 4 when hand is not null:
                _game.TryTap(_game.Find("Set down"));
                break;
            case 5 when hand is { IsBuild: true } && random.Next(3) == 0:
                _game.TryTap(_game.Find("Into the bag"));
                break;
            case 6 when hand is not null:
                _game.TryTap(_game.Find("Turn").Children[random.Next(3)]);
                break;
            case 7 when random.Next(3) == 0:
                _game.Host.Pointer.PressBack();
                break;
            case 8 or 9 when hand is not null:
                _game.Drag(On(hand), Somewhere());
                break;
            // Shuffles the standing pieces and takes the first; when none stands the pattern does
            // not match.
            case 10 when Island.DecoObjectInventory.GetDicDecoElements().Values.Where(static one => one.IsBuild).OrderBy(_ => random.Next()).FirstOrDefault() is { } standing:
                _game.Drag(On(standing), Somewhere());
                break;
            default:
                _game.Tap(Somewhere().X, Somewhere().Y);
                break;
        }

        _game.Wait(0.4);

        Vector2 Somewhere() => new(random.Next(60, 660), random.Next(700, 1200));

        void TapOneOf<T>(List<T> parts) where T : Component
        {
            // Next(0) would return 0 and the index would then fail, so an empty list is passed
            // over.
            if (parts.Count > 0)
            {
                _game.TryTap(parts[random.Next(parts.Count)].Object);
            }
        }
    }

    private void Enter()
    {
        GamePlayManager.Instance.SetPlayMode(GamePlayMode.DecoObject);
        _game.Wait(3);
    }

    /// <summary>
    /// The tab comes first, as the slots are looked up among those its category shows, and two
    /// frames pass before that. An unknown category or an id without a slot throws.
    /// </summary>
    private void Choose(string category, int id)
    {
        _game.Tap(_game.Host.Stage.Find<DecoObjectMenu>()!.Object.AllBelow<DecoObjectMenuTab>().First(tab => tab.Type == Enum.Parse<DecoObjectType>(category)).Object);
        _game.Step(2);
        _game.Tap(_game.Host.Stage.Find<DecoObjectUI_SlotList>()!.Object.AllBelow<DecoObjectUI_Slot>(withInactive: false).First(slot => slot.Id == id).Object);
        _game.Wait(3);
    }

    private static Vector2 On(DecoObjectElement piece)
    {
        // Aims 0.6 units above the piece's origin, at its body and not at the ground under it.
        var place = Camera.Main!.WorldToScreen(piece.Object!.Object.Position + new Vector3(0, 0.6f, 0));
        return new Vector2(place.X, place.Y);
    }
}
