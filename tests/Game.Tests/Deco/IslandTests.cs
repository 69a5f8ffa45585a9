/*
 * Drives the island inside a running game: how it arrives, how its ground changes, and whether
 * inventory, plan, scene and save agree on its pieces. Wait and Step let the game go on, so each
 * test decides how much happens between two deeds. To ask whether a standing piece keeps the
 * rules, the long tests take it out with Lift, call Test with its old stand and Put everything
 * back.
 */
namespace Tindra.Tests;

public sealed class IslandTests
{
    [Fact]
    public void The_island_drifts_in_at_the_next_start_and_is_there_for_good()
    {
        using var game = new TestGame(Player.WithIsland).Play();
        var island = DecoObjectController.Instance;
        Assert.True(island.IsCustomOpen);
        // The island counts as open at once, though it is still more than 20 away: being open and
        // having arrived are two things.
        Assert.True(island.Object.LocalPosition.X < -20);
        game.Wait(20);
        // The default is the zero vector, compared exactly: the drift has to end right there and
        // not merely close by.
        Assert.Equal(default, island.Object.LocalPosition);
        Assert.True(island.CheckDecoObjectBuild(2));
        Assert.True(island.IsHaveBuildAbleDecoObject(1));

        using var next = game.Reopen().Play();
        // No Wait comes before this, so on the second start the island is in its place from the
        // beginning. The one piece counted below has come back from the save.
        Assert.Equal(default, DecoObjectController.Instance.Object.LocalPosition);
        Assert.Equal(1, DecoObjectController.Instance.CurrentBuildCount);
    }

    [Fact]
    public void At_camp_level_seven_it_comes_while_one_plays()
    {
        using var game = new TestGame(Player.WithIsland with { CampLevel = 6 }).Play();
        game.Wait(2);
        var island = DecoObjectController.Instance;
        Assert.False(island.IsCustomOpen);
        // The step from 6 to 7 is the one that opens the island.
        Assert.True(BaseCampController.Instance.LevelUpEnvLevel());
        // Noted before any time passes, so that the next two seconds show the island on its way
        // and not just set down at its goal.
        var start = island.Object.LocalPosition.X;
        game.Wait(2);
        Assert.True(island.IsCustomOpen && island.Object.LocalPosition.X > start + 5);
        game.Wait(16);
        Assert.True(island.HasArrived);
        Assert.Single(UIManager.Instance.Object.AllBelow<DecoObjectFuncUI_Slot>(withInactive: false));
    }

    [Fact]
    public void Whoever_chooses_one_ground_after_the_other_has_the_last_one_alone()
    {
        using var game = new TestGame(Player.WithIsland with { Also = static save => Array.ForEach([1, 2, 3, 4], save.GetTheme) }).Play();
        game.Wait(20);
        // The choices come only 0.4 seconds apart, so that one can fall into the change before it.
        // The three seconds afterwards let the last one finish.
        foreach (var look in (int[])[2, 4, 3])
        {
            DecoObjectController.Instance.ChangeThemeData(look);
            game.Wait(0.4);
        }

        game.Wait(3);
        Assert.Single(DecoObjectController.Instance.Object.AllBelow<DecoThemeObject>());
    }

    [Fact]
    public void Sixty_pieces_of_a_whole_island_stand_by_the_rules()
    {
        using var game = new TestGame(Player.WithEverything).Play();
        // Faults are gathered instead of asserted one by one, so a failing run names all of them
        // at once.
        var (island, faults) = (DecoObjectController.Instance, new List<string>());
        foreach (var one in island.DecoObjectInventory.GetDicDecoElements().Values.Where(static one => one.IsBuild))
        {
            var stand = island.Plan.Pieces[one.Idx];
            // Left in the plan, the piece would be in its own way. What stands on it is lifted
            // too, so the whole list goes back below before the next piece is tried.
            var lifted = island.Plan.Lift(one.Idx);
            if (island.Plan.Test(stand) is not Fit.Fits and var fit)
            {
                // A gap below zero is an overlap. The piece itself is out of the plan and so
                // cannot turn up among its neighbors.
                faults.Add($"{one.TableData.prefab} at {one.Position}: {fit} {string.Join(", ", island.Plan.Pieces.Where(other => stand.Covered.Gap(other.Value.Covered) < 0).Select(other => island.DecoObjectInventory.GetDecoObjectElement(other.Key)!.TableData.prefab))}");
            }

            lifted.ForEach(piece => island.Plan.Put(piece.Piece, piece.Stand));
        }

        Assert.Equal("", string.Join('\n', faults));
        Assert.Equal((60, 60, 7), (island.CurrentBuildCount, island.MaxtBuildCount, TravelerInviteController.Instance.travelerDic.Count));
    }

    /// <summary>The whole way, with bodies, save and guests' ground: sixty pieces in any order.</summary>
    [Fact]
    public void Ten_thousand_deeds_lose_nothing()
    {
        using var game = new TestGame(Player.WithIsland with { Also = static save => save.DecoObjectInventory.level = 3 }).Play();
        var (island, random) = (DecoObjectController.Instance, new Random(4));
        foreach (var row in CSVDataManager.Instance.DecoObjectData)
        {
            // Two of each kind, or fewer where the stack limit is lower.
            island.AddDecoObject(row.id, Math.Min(2, row.stack_limit));
        }

        var pieces = island.DecoObjectInventory.GetDicDecoElements();
        // Nothing is added after this, so the number has to hold through placing, putting away and
        // reopening.
        var owned = pieces.Count;
        for (var deed = 0; deed < 10_000; deed++)
        {
            Do();
            // The game steps once in 500 deeds, so most deeds follow each other within one frame,
            // with no update between them.
            if (deed % 500 == 0)
            {
                game.Step();
                Check();
            }
        }

        // Whatever is still in hand is let go first, so that no unfinished choice gets into the
        // comparison with the reopened game.
        island.UnSelectDecoObject(false);
        Check();
        Assert.True(island.CurrentBuildCount > 15);
        var before = State();
        game.Step();
        using var next = game.Reopen().Play();
        // State and Check read this captured variable, so from here on they look at the island of
        // the new game.
        island = DecoObjectController.Instance;
        Assert.Equal(before, State());
        Check();

        void Do()
        {
            var held = island.SelectDecoElement;
            // A case whose condition fails goes on to default. So the ray comes not only for 6 and
            // 7, but also when the island is full, when nothing stands or is held, and in two of
            // three draws of 4 and 5.
            switch (random.Next(8))
            {
                case 0 when !island.IsMaxBuild:
                    if (pieces.Values.Where(static one => !one.IsBuild).OrderBy(_ => random.Next()).FirstOrDefault() is { } next)
                    {
                        island.SelectDecoObject(next);
                    }

                    break;
                case 1 when pieces.Values.Where(static one => one.IsBuild).OrderBy(_ => random.Next()).FirstOrDefault() is { } standing:
                    island.SelectDecoObject(standing.Object!.Object);
                    break;
                case 2:
                    // Turning needs no condition: it is also called with empty hands, as are
                    // putting away and letting go.
                    island.UpdateSelectObjectRotation(random.Next(-180, 181));
                    break;
                case 3 when held is not null:
                    island.UpdateSelectObjectBuild();
                    island.ApplySelectObjectData();
                    break;
                case 4 when random.Next(3) == 0:
                    island.UpdateSelectObjectUnBuild();
                    break;
                case 5 when random.Next(3) == 0:
                    island.UnSelectDecoObject(random.Next(2) == 0);
                    break;
                default:
                    // Points straight down at a random spot, as if the player pointed there.
                    island.CheckDecoRaycast(new Ray(new Vector3(-42 + random.NextSingle() * 25, 40, -5 + random.NextSingle() * 28), -Vector3.UnitY), false);
                    break;
            }
        }

        // Places are written with two decimals and turns in whole degrees, so tiny differences
        // after loading do not count. The order of the elements does.
        string State() => string.Join('\n', island.DecoObjectInventory.GetDicDecoElements().Values.Select(static one => one.IsBuild ? $"{one.TableData.id} {one.Position:F2} {one.Rotation:F0}" : $"{one.TableData.id} in the bag"));

        void Check()
        {
            var all = island.DecoObjectInventory.GetDicDecoElements().Values;
            Assert.Equal(owned, all.Count);
            Assert.Equal(all.Count(static one => one.IsBuild), island.CurrentBuildCount);
            foreach (var one in all.Where(one => one.IsBuild && !one.IsChangeData && !island.SelectDecoElement?.IsChangeData == true))
            {
                var stand = island.Plan.Pieces[one.Idx];
                var lifted = island.Plan.Lift(one.Idx);
                Assert.True(island.Plan.Test(stand) == Fit.Fits, $"{one.TableData.prefab} does not fit where it stands");
                lifted.ForEach(piece => island.Plan.Put(piece.Piece, piece.Stand));
                // The body in the scene has to stand within 0.02 of the place the plan has for it.
                Assert.True(Vector3.Distance(one.Object!.Object.Position, stand.Place) < 0.02f);
            }
        }
    }
}
