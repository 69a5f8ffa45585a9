/*
 * Sets up a small world for tests: the constructor adds the managers to an EmptyStage and replaces
 * the static Walk data, then Actor, Spot and Area place things on that ground. Time stands still
 * until Wait or Until steps the stage at 30 frames a second, so a test arranges first and lets
 * time run afterwards. Dispose ends the stage, so whoever makes a world has to dispose of it too.
 */
using Brambleworks.Actor;
using Brambleworks.Interaction;

namespace Tindra.Tests;

/// <summary>Level ground in two pieces, groups 1 (x below 20) and 2, and travelers without a body to animate.</summary>
internal sealed class FlatWorld : IDisposable
{
    private readonly EmptyStage _stage = new();

    public FlatWorld()
    {
        _stage.Add(new TimeManager());
        _stage.Add(new CSVDataManager());
        _stage.Add(new InstancePoolManager());
        Registry = _stage.Add(new InteractiveObjectManager());
        // Where x lies strictly between 19 and 21 the height is null instead of 0, and this strip
        // cuts the ground of 40 by 20 in two.
        Walk.Replace(WalkData.From(Vector2.Zero, new Vector2(40, 20), 0.5f, static (x, _) => x is > 19 and < 21 ? null : 0));
    }

    public InteractiveObjectManager Registry { get; }

    public SceneObject Roster { get; } = Host.Current.Scenes.Add(new SceneObject("Roster"));

    /// <summary>Somebody who stands there and takes part.</summary>
    /// <param name="group">0 for somebody who has not been dealt out.</param>
    public BaseActor Actor(int id, float x, float z, bool isNewbie = false, int group = 1)
    {
        var actor = new BaseActor();
        Roster.Add(new SceneObject($"Actor {id}", actor) { LocalPosition = new Vector3(x, 0, z) });
        actor.Init(new ActorPrivateData(id), isNewbie);
        Registry.ArrivedNavGroupActor(actor, group);
        actor.Resume();
        actor.OnEnableInteraction();
        return actor;
    }

    public ActionSpot Spot(float x, float z, float seconds = 2, float waitingRange = 0, int group = 1)
    {
        var spot = new ActionSpot { navGroupId = group, waitingRange = waitingRange, interactionRange = 3, commands = [new ActionCommand(UpperBodyAction.Idle, seconds)] };
        return Put(spot, x, z);
    }

    public T Put<T>(T part, float x, float z) where T : Component
    {
        Host.Current.Scenes.Add(new SceneObject(typeof(T).Name, part) { LocalPosition = new Vector3(x, 0, z) });
        return part;
    }

    public WanderingArea Area(float x, float z, int group, params Vector3[] points) =>
        Put(new WanderingArea { groupIndex = group, placeId = group, areaId = 1, range = 6, wanderingPoints = [.. points.Select((point, i) => new WanderingPoint(group, 1, i, point))] }, x, z);

    /// <summary>
    /// Only whole frames are made: Wait(0.15) comes to 4.5 frames and makes 4 steps.
    /// </summary>
    public void Wait(double seconds) => _stage.Step((int)Math.Round(seconds * 30), 1 / 30.0);

    public void Until(Func<bool> condition, double seconds = 40)
    {
        // The condition is asked before the first step and then once a frame, so a caller may take
        // its samples inside it.
        for (var time = 0.0; !condition(); time += 1 / 30.0)
        {
            Assert.True(time < seconds, "It never happened");
            Wait(1 / 30.0);
        }
    }

    public void Dispose() => _stage.Dispose();
}
