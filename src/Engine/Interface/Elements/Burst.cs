using System.Numerics;

namespace Tindra.Engine;

/// <summary>A short effect on the screen: pictures that fly apart, turn, fall and fade. Its elements are made once and used again.</summary>
public sealed class Burst : Component
{
    private readonly List<Piece> _pieces = [];
    private Routine? _flight;

    /// <summary>One of these each, in turn.</summary>
    public IReadOnlyList<Sprite> Sprites { get; set; } = [];

    public int Count { get; set; } = 12;

    /// <summary>Units a piece is wide; every other one is smaller.</summary>
    public float Size { get; set; } = 30;

    /// <summary>Units a second, at the start.</summary>
    public float Speed { get; set; } = 320;

    /// <summary>Units a second, gained every second.</summary>
    public float Fall { get; set; } = 500;

    /// <summary>Seconds until the last piece has faded.</summary>
    public float Length { get; set; } = 0.8f;

    /// <summary>Starts with the object.</summary>
    public bool AutoPlay { get; set; }

    /// <summary>Starts anew where the element stands.</summary>
    public void Play()
    {
        if (Sprites.Count == 0)
        {
            return;
        }

        while (_pieces.Count < Count)
        {
            var image = new Image { CatchesPointer = false };
            Object.Add(new SceneObject("Piece", image));
            _pieces.Add(new Piece(image));
        }

        var random = Host.Current.Random;
        for (var i = 0; i < _pieces.Count; i++)
        {
            var piece = _pieces[i];
            var angle = (i + random.NextSingle() * 0.8f) / _pieces.Count * MathF.Tau;
            var size = Size * (i % 2 == 0 ? 1 : 0.65f);
            piece.Image.Sprite = Sprites[i % Sprites.Count];
            piece.Image.Rect.Size = new Vector2(size);
            piece.Image.Rect.AnchoredPosition = default;
            piece.Speed = new Vector2(MathF.Cos(angle), MathF.Sin(angle)) * Speed * (0.6f + 0.4f * random.NextSingle());
            piece.Spin = (random.NextSingle() - 0.5f) * 360;
            piece.Image.Object.Active = i < Count;
        }

        _flight?.Stop();
        _flight = Run(Steps());
    }

    protected internal override void OnAttached() => Rect.On(Object);

    protected internal override void OnEnabled()
    {
        if (AutoPlay)
        {
            Play();
        }
    }

    protected internal override void OnDisabled() => Hide();

    private IEnumerable<Wait> Steps()
    {
        for (var time = 0f; time < Length;)
        {
            yield return Next.Frame;
            var delta = (float)Time.Delta;
            time += delta;
            foreach (var piece in _pieces)
            {
                piece.Speed += new Vector2(0, -Fall * delta);
                piece.Image.Rect.AnchoredPosition += piece.Speed * delta;
                piece.Image.Object.LocalRotation *= Turn.Euler(0, 0, piece.Spin * delta);
                // Full for the first half, then fading.
                piece.Image.Alpha = Math.Clamp(2 - 2 * time / Length, 0, 1);
            }
        }

        Hide();
    }

    private void Hide()
    {
        foreach (var piece in _pieces)
        {
            piece.Image.Object.Active = false;
        }
    }

    private sealed class Piece(Image image)
    {
        public readonly Image Image = image;
        public Vector2 Speed;
        public float Spin;
    }
}
