using System.Numerics;

namespace Tindra.Engine;

public enum ParticleShape
{
    /// <summary>A soft round spot.</summary>
    Soft,
    Disc,
    Star,
    Petal,
    Heart,
}

/// <summary>
/// Small things that fly for a while. They start when the object is switched on, and move with it. Sizes, speeds and ranges grow with the object's scale.
/// </summary>
public sealed class Particles : Component
{
    private readonly Particle[] _flying;
    private double _due;
    private double _age;
    private bool _emitting;
    private int _count;

    /// <param name="most">So many fly at once.</param>
    public Particles(int most = 32) => _flying = new Particle[most];

    /// <summary>How many a second.</summary>
    public float Rate { get; set; } = 10;

    /// <summary>How many at once at the start.</summary>
    public int Burst { get; set; }

    /// <summary>Seconds during which new ones come.</summary>
    public float Duration { get; set; } = 1;

    public bool Loops { get; set; } = true;

    public bool PlaysOnStart { get; set; } = true;

    /// <summary>So many seconds seem to have passed when it starts: petals are in the air already.</summary>
    public float HeadStart { get; set; }

    /// <summary>Seconds that one flies, from and to.</summary>
    public (float From, float To) Life { get; set; } = (0.8f, 1.4f);

    public (float From, float To) Speed { get; set; } = (0.5f, 1);

    public (float From, float To) Size { get; set; } = (0.1f, 0.2f);

    /// <summary>Where they start: up to so far from the origin on each axis.</summary>
    public Vector3 Area { get; set; } = new(0.2f);

    public Vector3 Direction { get; set; } = Vector3.UnitY;

    /// <summary>0 flies straight along the direction, 1 anywhere.</summary>
    public float Spread { get; set; } = 0.3f;

    /// <summary>What it adds to the speed each second.</summary>
    public Vector3 Pull { get; set; }

    public ParticleShape Shape { get; set; }

    /// <summary>Over the life of one. Without keys for alpha they fade in and out by themselves.</summary>
    public Gradient Colors { get; set; } = new((0, "FFFFFF"));

    /// <summary>0 lit by the hour, 1 shines by itself.</summary>
    public float Glow { get; set; } = 0.6f;

    public bool IsPlaying => _emitting || _count > 0;

    internal ReadOnlySpan<Particle> Flying => _flying.AsSpan(0, _count);

    public void Play()
    {
        _emitting = true;
        _age = _due = 0;
        for (var i = 0; i < Burst; i++)
        {
            Emit();
        }

        const float step = 0.25f;
        for (var passed = 0f; passed < HeadStart; passed += step)
        {
            Move(step);
        }
    }

    /// <summary>No new ones; those that fly come to their end.</summary>
    public void Stop() => _emitting = false;

    public void Clear() => _count = 0;

    public void Restart()
    {
        Clear();
        Play();
    }

    protected internal override void OnEnabled()
    {
        Host.Current.Scenery.Particles.Add(this);
        if (PlaysOnStart)
        {
            Play();
        }
    }

    protected internal override void OnDisabled()
    {
        Host.Current.Scenery.Particles.Remove(this);
        Stop();
        Clear();
    }

    protected internal override void OnUpdate() => Move((float)Time.Delta);

    private void Move(float delta)
    {
        for (var i = _count - 1; i >= 0; i--)
        {
            ref var one = ref _flying[i];
            one.Age += delta / one.Life;
            one.Speed += Pull * delta;
            one.Place += one.Speed * delta;
            if (one.Age >= 1)
            {
                one = _flying[--_count];
            }
        }

        if (!_emitting)
        {
            return;
        }

        _age += delta;
        for (_due += delta * Rate; _due >= 1; _due--)
        {
            Emit();
        }

        _emitting = Loops || _age < Duration;
    }

    private static float Between((float From, float To) range) => float.Lerp(range.From, range.To, Random());

    private static float Random() => Host.Current.Random.NextSingle();

    private void Emit()
    {
        if (_count == _flying.Length)
        {
            return;
        }

        var stray = new Vector3(Random() * 2 - 1, Random() * 2 - 1, Random() * 2 - 1);
        var towards = Vector3.Lerp(Direction, stray, Spread);
        _flying[_count++] = new Particle
        {
            Place = Area * new Vector3(Random() * 2 - 1, Random() * 2 - 1, Random() * 2 - 1),
            Speed = towards * Between(Speed),
            Life = MathF.Max(0.01f, Between(Life)),
            Size = Between(Size),
            Turn = Random() * MathF.Tau,
        };
    }

    internal struct Particle
    {
        public Vector3 Place;
        public Vector3 Speed;
        public float Life;

        /// <summary>0 new, 1 gone.</summary>
        public float Age;
        public float Size;
        public float Turn;
    }
}
