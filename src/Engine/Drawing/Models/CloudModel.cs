using System.Numerics;

namespace Tindra.Engine;

/// <summary>A ball of cloud.</summary>
/// <param name="Density">0 is air, 1 hides what is behind.</param>
public readonly record struct Puff(Vector3 Center, float Radius, float Density = 1);

/// <summary>Clouds of round puffs, soft against the land. Their puffs keep their places within the object; the object may move, stretch and thin out.</summary>
public sealed class CloudModel(IReadOnlyList<Puff> puffs) : Component
{
    public IReadOnlyList<Puff> Puffs => puffs;

    /// <summary>Of the whole cloud, 0 to 1.</summary>
    public float Density { get; set; } = 1;

    protected internal override void OnEnabled() => Host.Current.Scenery.Add(this);

    protected internal override void OnDisabled() => Host.Current.Scenery.Remove(this);
}

/// <summary>Heaps puffs into clouds. The same seed gives the same cloud.</summary>
public sealed class CloudBuilder(int seed = 4)
{
    private readonly Random _random = new(seed);

    public List<Puff> Puffs { get; } = [];

    public float Random(float from, float to) => from + _random.NextSingle() * (to - from);

    public void Puff(Vector3 center, float radius, float density = 1) => Puffs.Add(new Puff(center, radius, density));

    /// <summary>One big puff in the middle, smaller ones around and below it.</summary>
    public void Heap(Vector3 center, float size, float density = 1, int count = 9)
    {
        Puff(center, size, density);
        for (var i = 0; i < count; i++)
        {
            var (sin, cos) = MathF.SinCos((i + Random(-0.3f, 0.3f)) * MathF.Tau / count);
            var reach = size * Random(0.75f, 1.35f);
            Puff(center + new Vector3(cos * reach * 1.25f, Random(-0.45f, 0.1f) * size, sin * reach * 0.7f), size * Random(0.42f, 0.75f), density);
        }
    }
}
