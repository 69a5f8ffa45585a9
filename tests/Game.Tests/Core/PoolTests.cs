/*
 * Covers how InstancePoolManager hands out objects and takes them back, at once, after a delay or
 * by themselves. Each test registers a template, spawns from it and steps the stage to let time
 * pass. TimeManager is added before the pools. The frame counts fit sixty frames a second.
 */
namespace Tindra.Tests;

public sealed class PoolTests : IDisposable
{
    private readonly EmptyStage _stage = new();
    private readonly InstancePoolManager _pools;

    public PoolTests()
    {
        _stage.Add(new TimeManager());
        _pools = _stage.Add(new InstancePoolManager());
    }

    public void Dispose() => _stage.Dispose();

    [Fact]
    public void A_pool_that_may_not_grow_gives_what_it_has()
    {
        var leaf = Leaf();
        _pools.RegistPool(leaf, 1, false, 1);
        // A second registration of the same template changes nothing: were its nine growing
        // objects in force, the second Spawn below would not give null.
        _pools.RegistPool(leaf, 9, true, 1);
        var only = _pools.Spawn<BaseObject>(leaf);
        Assert.NotNull(only);
        Assert.True(only.Object.IsLive);
        Assert.Null(_pools.Spawn<BaseObject>(leaf));

        only.Despawn();
        // Returning twice must not put the object in the pool twice, or the last Spawn of this
        // test would hand out one that is in use.
        only.Despawn();
        Assert.False(only.Object.Active);
        Assert.Same(_pools.Object, only.Object.Parent);
        Assert.Same(only, _pools.Spawn<BaseObject>(leaf));
        Assert.Null(_pools.Spawn<BaseObject>(leaf));
    }

    [Fact]
    public void A_pool_grows_by_its_step_and_uses_the_longest_idle_one_first()
    {
        var leaf = Leaf();
        var pool = _pools.BaseRegistPool(leaf, 2, 3);
        var first = pool.Spawn();
        pool.Spawn();
        Assert.Equal(2, pool.PoolCount);
        pool.Spawn();
        Assert.Equal(5, pool.PoolCount);

        // Five objects exist and three are out, so two are idle before this return. The next two
        // spawns use those, and the third gets the one that came back last.
        first!.Despawn();
        pool.Spawn();
        pool.Spawn();
        Assert.Same(first, pool.Spawn());
        Assert.Equal(5, pool.PoolCount);
    }

    [Fact]
    public void A_later_return_takes_the_place_of_an_earlier_one()
    {
        var leaf = Leaf();
        _pools.RegistPool(leaf, 1, false, 1);
        var one = _pools.Spawn<BaseObject>(leaf)!;
        one.Despawn(1);
        _stage.Step(30);
        // The first return was due after 60 frames. At frame 89 the object is still there, so only
        // the second one counts, which is due at about frame 90.
        one.Despawn(1);
        _stage.Step(59);
        Assert.True(one.Object.Active);
        _stage.Step(2);
        Assert.False(one.Object.Active);

        one = _pools.Spawn<BaseObject>(leaf)!;
        one.Despawn(1);
        // The immediate return must also cancel the delayed one. Otherwise that would take the
        // object from its next user within the 120 frames.
        one.Despawn();
        one = _pools.Spawn<BaseObject>(leaf)!;
        _stage.Step(120);
        Assert.True(one.Object.Active);
    }

    [Fact]
    public void An_effect_returns_by_itself_every_time()
    {
        var puff = (DurableEffect)Maker.Of(() => new SceneObject("puff", new DurableEffect { duration = 0.5f })).Get<DurableEffect>()!;
        _pools.RegistPool(puff, 1, false, 1);
        for (var time = 0; time < 2; time++)
        {
            // The pool holds one object and may not grow, so the second round gets an object only
            // if the first effect has returned. Half a second is 30 frames, between the checks at
            // 28 and 32.
            var shown = _pools.Spawn<DurableEffect>(puff)!;
            _stage.Step(28);
            Assert.True(shown.Object.Active);
            _stage.Step(4);
            Assert.False(shown.Object.Active);
        }
    }

    private static BaseObject Leaf() => Maker.Of(() => new SceneObject("leaf", new BaseObject())).Get<BaseObject>()!;
}
