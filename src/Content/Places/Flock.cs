using Tindra.Content.Models;

namespace Tindra.Content.Places;

/// <summary>White birds that glide round a place. At night and in rain they are somewhere else.</summary>
internal sealed class Flock : Component
{
    private static readonly Lazy<Mesh> Bird = new(static () =>
    {
        // A little light of their own; with more they would have a halo.
        var mesh = new MeshBuilder { Glow = 1.2f };
        using var _ = mesh.At(Vector3.Zero, scale: PlaceBuilder.ModelScale * 1.2f);
        mesh.TwoSided(new(-0.025f, 0, -0.10f), new(0, 0.01f, 0.13f), new(0.025f, 0, -0.10f), 0x9DB2DC);
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            mesh.TwoSided(new(0, 0.01f, 0.07f), new(side * 0.15f, 0.044f, -0.01f), new(0, 0.01f, -0.04f), 0xFFFFFF);
            // Blue tips: over clouds nobody would see a white bird.
            mesh.TwoSided(new(0, 0.01f, -0.04f), new(side * 0.15f, 0.044f, -0.01f), new(side * 0.27f, 0.07f, -0.08f), 0x7D97CF);
        }

        return mesh.Build();
    });

    /// <summary>Seconds of one round, and the round itself: half its width, its rise from the near to the far side, half its depth.</summary>
    private float _seconds;
    private Vector3 _round;
    private float _time, _there;

    /// <param name="middle">Of the round.</param>
    /// <inheritdoc cref="_seconds"/>
    public static SceneObject Round(Vector3 middle, Vector3 round, float seconds, int birds)
    {
        var flock = new SceneObject("Flock", new Flock { _round = round, _seconds = seconds }) { LocalPosition = middle };
        for (var i = 0; i < birds; i++)
        {
            flock.Add(new SceneObject("Bird", new MeshModel(Bird.Value) { CastsShadow = false }) { Active = false });
        }

        return flock;
    }

    protected override void OnUpdate()
    {
        var sky = Scenery.Current.Sky;
        var delta = (float)Time.Delta;
        var comes = sky.Float("_DayTime") < 0.7f && sky.Float("_RainLerpRate") < 0.3f;
        _there = Math.Clamp(_there + (comes ? delta : -delta) / 2, 0, 1);
        _time += delta;
        for (var i = 0; i < Object.Children.Count; i++)
        {
            var bird = Object.Children[i];
            bird.Active = _there > 0;
            if (_there > 0)
            {
                Fly(bird, i);
            }
        }
    }

    private void Fly(SceneObject bird, int i)
    {
        // Loosely one behind the other, each a little farther out than the last.
        var angle = _time / _seconds * MathF.Tau - i * 0.075f;
        var (sin, cos) = MathF.SinCos(angle);
        var aside = 1 + (i % 3 - 1) * 0.055f;
        bird.LocalPosition = new Vector3(cos * _round.X * aside, sin * _round.Y + 0.35f * MathF.Sin(_time * 0.7f + i * 1.9f), sin * _round.Z * aside);
        bird.LocalEuler = new Vector3(0, MathF.Atan2(-sin * _round.X, cos * _round.Z) * 180 / MathF.PI, 12);
        // Nobody wants a bird in front of the lens.
        var size = Scenery.Current.WorldCamera is { } camera ? _there * Math.Clamp((Vector3.Distance(camera.Object.Position, bird.Position) - 16) / 8, 0, 1) : _there;
        // A few beats, then a long glide.
        var beats = Math.Clamp(MathF.Sin(_time * 0.8f + i * 2.3f) * 3 - 1, 0, 1);
        bird.LocalScale = new Vector3(size, size * (1 + beats * 1.5f * MathF.Sin(_time * 13 + i)), size);
    }
}
