/*
 * Checks how the SimpleAni tracks move, scale and fade an object. A bare host holds a film player
 * with a card below it; each test gives the player a film, sets its time or plays it, and reads
 * the values from the card without stepping the host.
 */
namespace Tindra.Tests;

public sealed class SimpleAniTests : IDisposable
{
    private readonly Host _host = new();
    private readonly SceneObject _card = new("card", new Image { Color = new Color(1, 0.5f, 0) });
    private readonly FilmPlayer _player = new();

    public SimpleAniTests() => _host.Scenes.Add(new SceneObject("film", _player).Add(_card));

    public void Dispose() => _host.Dispose();

    [Fact]
    public void Overlapping_clips_add_up_by_weight_and_nothing_counts_outside()
    {
        // Clips are given by start and length, so the two positions cover 0 to 2 and 1 to 3 and
        // overlap from 1 to 2.
        _player.Film = new Film(
            new SimpleAni_Position_Track("Position", _card)
                .Clip(0, 2, new SimpleAni_Position_Asset())
                .Clip(1, 2, new SimpleAni_Position_Asset { position = new(4, 0, 0) }),
            new SimpleAni_Scale_Track("Scale", _card).Clip(1, 1, new SimpleAni_Scale_Asset()),
            new SimpleAni_Alpha_Track("Alpha", _card).Clip(0, 2, new SimpleAni_Alpha_Asset { alpha = 0.5f })) { Duration = 4 };
        _player.Time = 1.75;
        // At 1.75 three quarters of the overlap are over, so the second clip weighs 0.75 and the
        // first 0.25: 4 × 0.75 + 0 × 0.25 = 3.
        Assert.Equal((new Vector3(3, 0, 0), Vector3.One), (_card.LocalPosition, _card.LocalScale));
        Assert.Equal(new Color(1, 0.5f, 0, 0.5f), _card.Get<Image>()!.Color);
        _player.Time = 3.5;
        // The film still runs at 3.5, but no clip does. Weights of nothing add up to zero, so the
        // card does not go back to its old scale and alpha.
        Assert.Equal((Vector3.Zero, Vector3.Zero, 0f), (_card.LocalPosition, _card.LocalScale, _card.Get<Image>()!.Alpha));
    }

    [Fact]
    public void Transform_moves_everything_and_skips_what_is_no_object()
    {
        var clip = new SimpleAni_Transform_Asset { position = new(1, 2, 3), rotation = new(0, 90, 0), scale = new(2, 2, 2), alpha = 0.25f };
        _player.Film = new Film(
            new SimpleAni_Transform_Track("Card", _card).Clip(0, 1, clip),
            new SimpleAni_Position_Track("Nothing", _player).Clip(0, 1, new SimpleAni_Position_Asset { position = Vector3.One }));
        // Play applies the first moment at once, with no frame in between.
        _player.Play();
        Assert.Equal((new Vector3(1, 2, 3), new Vector3(2, 2, 2), 0.25f), (_card.LocalPosition, _card.LocalScale, _card.Get<Image>()!.Alpha));
        Assert.Equal(90, _card.LocalEuler.Y, 1e-3);
        Assert.Equal(Vector3.Zero, _player.Object.LocalPosition);
    }
}
