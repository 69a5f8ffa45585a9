/*
 * Plays a shower of coins from one clock that starts again whenever the object is enabled. Build
 * creates the coins once and leaves them switched off; OnUpdate then starts them one after
 * another, and Move places each by its age alone. A coin falls from where the spout was at its
 * start to a fixed target, hops, lies there, and rises while it shrinks. Disabling the object
 * hides the coins, which readies them for the next run.
 */
using Tindra.Content.Models;
using Tindra.Content.Places;

namespace Tindra.Content.Whales;

/// <summary>Coins that the whale breathes out. They fall onto the camp, hop once, lie for a moment and are gone: what the whale gives has come before.</summary>
internal sealed class FallingGold : Component, IVisitPart
{
    /// <summary>
    /// Also sets how densely Target fills the camp. The last coin starts 59 * 0.035 = 2.07 seconds
    /// after the first and lives 3.8 seconds, so the shower takes about 5.9 seconds from Begins.
    /// </summary>
    private const int Count = 60;

    // Seconds.
    private const double Begins = BigWhale.Breathes + 0.15, Apart = 0.035, Falls = 1.9, Hops = 0.45, Lies = 1.1, Leaves = 0.35;

    private static readonly Lazy<Mesh> Coin = new(static () => PlaceBuilder.Prop(static mesh =>
    {
        mesh.Glow = 0.35f;
        mesh.Turned(14, false, 0, new(0, -0.05f, 0xD99A3E), new(0.26f, -0.05f, 0xEDBE68), new(0.3f, 0, 0xFFE08A), new(0.26f, 0.05f, 0xFFD25E), new(0.2f, 0.04f, 0xEDBE68), new(0, 0.055f, 0xFFD25E));
        mesh.Glow = 0;
    }, 1));

    private readonly WhaleObject _whale;
    private readonly SceneObject _spout;
    private readonly SceneObject[] _coins = new SceneObject[Count];
    /// <summary>
    /// An entry is valid only once its coin has been switched on in the current run.
    /// </summary>
    private readonly Vector3[] _from = new Vector3[Count];
    private double _time;

    private FallingGold(WhaleObject whale, SceneObject spout) => (_whale, _spout) = (whale, spout);

    /// <param name="whale">Says whether it brings any.</param>
    /// <param name="spout">Where it comes from.</param>
    public static SceneObject Build(WhaleObject whale, SceneObject spout)
    {
        var gold = new FallingGold(whale, spout);
        var all = new SceneObject("Falling gold", gold) { Active = false };
        for (var i = 0; i < Count; i++)
        {
            all.Add(gold._coins[i] = new SceneObject("Coin", new MeshModel(Coin.Value)) { Active = false });
        }

        return all;
    }

    /// <summary>Where a coin comes to rest: all over the camp, and no two on the same spot.</summary>
    private static Vector3 Target(int coin)
    {
        // Steps of 2.4 radians, close to the golden angle, keep neighbours apart, and the square
        // root spreads the coins evenly over the area. Before stretching, reach goes from about
        // 2.3 for coin 0 to 8.8 for coin 59.
        var (sin, cos) = MathF.SinCos(coin * 2.4f);
        var reach = 1.6f + 7.2f * MathF.Sqrt((coin + 0.5f) / Count);
        return PlaceMap.Center(1) + LampCamp.Model.At(cos * reach * 0.92f, sin * reach * 1.15f) + new Vector3(0, 0.12f, 0);
    }

    protected override void OnEnabled() => _time = 0;

    protected override void OnDisabled()
    {
        // OnUpdate takes an inactive coin for one that has not started. One left active would hang
        // in its old place at the next run and keep its old starting point.
        foreach (var coin in _coins)
        {
            coin.Active = false;
        }
    }

    protected override void OnUpdate()
    {
        _time += Time.Delta;
        for (var i = 0; i < Count && _whale.BringsGold; i++)
        {
            var (coin, age) = (_coins[i], _time - Begins - i * Apart);
            if (age < 0)
            {
                // Later coins are younger still, so none of them can be due.
                break;
            }

            // The age limit stops a finished coin from starting again. It also means that a coin
            // whose whole fall passes within a single frame is left out.
            if (!coin.Active && age < Falls)
            {
                coin.Active = true;
                _from[i] = _spout.Position;
            }

            if (coin.Active)
            {
                Move(coin, i, age);
                coin.Active = age < Falls + Hops + Lies + Leaves;
            }
        }
    }

    private void Move(SceneObject coin, int i, double age)
    {
        var to = Target(i);
        if (age < Falls)
        {
            // Thrown high, and pulled down ever faster.
            var way = (float)(age / Falls);
            // The added arc is zero at both ends, so the path meets start and target exactly;
            // halfway it adds 17 * 0.25 = 4.25.
            coin.LocalPosition = Vector3.Lerp(_from[i], to, way) + new Vector3(0, 17 * way * (1 - way), 0);
            coin.LocalEuler = new Vector3((float)age * (420 + i * 13), i * 47, (float)age * 260);
            coin.LocalScale = Vector3.One;
            return;
        }

        // Both values are clamped, so one formula serves three phases: hop runs from 0 to 1 and
        // stays there, and gone stays 0 until an age of 3.45 seconds. The hop is 0.65 high at its
        // middle.
        var hop = Math.Clamp((float)((age - Falls) / Hops), 0, 1);
        var gone = Math.Clamp((float)((age - Falls - Hops - Lies) / Leaves), 0, 1);
        coin.LocalPosition = to + new Vector3(0, 2.6f * hop * (1 - hop) + gone * gone * 2.5f, 0);
        coin.LocalEuler = new Vector3(360 * hop, i * 47 + 500 * gone, 0);
        coin.LocalScale = new Vector3(1 - gone * 0.98f);
    }
}
