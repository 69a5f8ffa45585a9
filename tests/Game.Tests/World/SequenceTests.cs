/*
 * Checks how a SequenceSpot passes an actor on to one of its branch spots, and who holds which
 * spot meanwhile. Root builds the first spot from branches that already exist; when it releases an
 * actor, a move command to the chosen branch is waiting. The later tests follow Holder from spot
 * to spot, as it shows when a place is free for somebody else.
 */
using Brambleworks.Actor;
using Brambleworks.Interaction;

namespace Tindra.Tests;

/// <summary>Spots in a row, with branches.</summary>
public sealed class SequenceTests : IDisposable
{
    private readonly FlatWorld _world = new();

    public void Dispose() => _world.Dispose();

    /// <summary>
    /// The expected indexes are the whole set over 30 visits. A weight of 0 is not drawn beside a
    /// weight of 5, but when the weights are all 0 the first branch is taken.
    /// </summary>
    [Theory]
    [InlineData(BranchDecisionType.RandomWeight, new[] { 0f, 5, 0 }, new[] { 1 })]
    [InlineData(BranchDecisionType.RandomWeight, new[] { 0f, 0 }, new[] { 0 })]
    [InlineData(BranchDecisionType.TimeRatio, new[] { 0.8f, 0.2f, 0.2f }, new[] { 1 })]
    [InlineData(BranchDecisionType.UserLevel, new[] { 0f, 9, 0 }, new[] { 0, 1, 2 })]
    [InlineData(BranchDecisionType.TimeRatio, new[] { 1f }, new[] { 0 })]
    public void The_next_spot_is_chosen_as_said(BranchDecisionType decision, float[] values, int[] expected)
    {
        var root = Root(decision, [.. values.Select((value, i) => (_world.Spot(10 + i, 4), value))]);
        var actor = _world.Actor(1, 4, 4);
        var chosen = new SortedSet<int>();
        for (var visit = 0; visit < 30; visit++)
        {
            root.ReleaseActor(actor);
            chosen.Add(root.sequenceBranchDatas.FindIndex(branch => branch.spot == actor.MoveCommands.Peek().subject));
            // The command is thrown away unwalked, so the next visit starts with an empty list.
            actor.ResetMoveCommand();
        }

        Assert.Equal(expected, chosen);
    }

    [Fact]
    public void Whoever_goes_on_leaves_the_first_spot_to_the_next_one()
    {
        var end = _world.Spot(12, 4, seconds: 3);
        var root = Root(BranchDecisionType.Random, (end, 0));
        var (first, second) = (_world.Actor(1, 3, 4), _world.Actor(2, 3, 6));
        root.RequestMovement(first);
        _world.Until(() => end.Holder == first);
        Assert.Null(root.Holder);

        // Changed only after the first actor has left, so the second one stays for 30 seconds and
        // still holds the spot when the first is done at the end.
        root.commands = [new ActionCommand(UpperBodyAction.Idle, 30)];
        root.RequestMovement(second);
        _world.Until(() => root.Holder == second);
        _world.Until(() => end.Holder is null);
        Assert.Equal((second, _world.Roster), (root.Holder, first.Object.Parent));
        // The spot just used is refused for a while, but the root is not, although the same actor
        // came through it.
        Assert.False(first.CheckinteractionInterval(end));
        Assert.True(first.CheckinteractionInterval(root));
        // Called away from there, somebody who has left long ago tears nobody else off.
        root.ForceReleaseActor(first);
        Assert.Equal(second, root.Holder);
    }

    [Fact]
    public void A_table_gets_its_seat_back_from_the_last_branch()
    {
        var end = _world.Spot(12, 4, seconds: 1);
        var (root, actor) = (Root(BranchDecisionType.Random, (end, 0)), _world.Actor(1, 3, 4));
        var table = _world.Put(new DynamicSpotController { spots = [root] }, 6, 5);
        table.ReserveInteraction(actor);
        // One seat, one guest: a second actor is turned away while the first has it.
        Assert.False(table.ReserveInteraction(_world.Actor(2, 3, 8)));
        _world.Until(() => end.Holder == actor);
        _world.Until(() => end.Holder is null);
        // The interval is noted for the table itself, though the actor's last stop was the branch.
        Assert.Equal((_world.Roster, false), (actor.Object.Parent, actor.CheckinteractionInterval(table)));
        Assert.False(table.ReserveInteraction(actor));
        // The actor's next command names the table as its subject, not the root spot inside it.
        Assert.Equal((IInteractiveElement)table, actor.MoveCommands.Peek().subject);
    }

    private SequenceSpot Root(BranchDecisionType decision, params (ActionSpot Spot, float Value)[] branches) => _world.Put(new SequenceSpot
    {
        decisionType = decision, waitingRange = 0, commands = [new ActionCommand(UpperBodyAction.Idle, 1)],
        sequenceBranchDatas = [.. branches.Select(static branch => new SequenceBranchData { spot = branch.Spot, value = branch.Value })],
    }, 6, 4);
}
