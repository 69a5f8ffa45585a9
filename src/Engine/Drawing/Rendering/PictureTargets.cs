using Raylib_cs;

namespace Tindra.Engine;

/// <summary>The pictures that one view passes through on its way, for one size. Each is made when it is first needed.</summary>
/// <param name="scale">The scene itself may have more points than the finished picture, or fewer.</param>
internal sealed class PictureTargets(int width, int height, float scale) : IDisposable
{
    private readonly DrawTarget?[] _made = new DrawTarget?[Enum.GetValues<Step>().Length];

    /// <summary>The same for another scale.</summary>
    private readonly DrawTarget?[] _ready = new DrawTarget?[(int)Step.Soft];
    private float _readyScale;

    private enum Step
    {
        // As fine as the scene.
        Scene, SceneOverDepth, Clouds, SoftClouds, Spare, Unsharp, UnsharpOther,

        // As fine as the finished picture.
        Soft, SoftOther, Glow, GlowOther, Veil, VeilOther, Finished,
    }

    public int Width => width;

    public int Height => height;

    public float Scale { get; private set; } = scale;

    /// <summary>What must be as wide as in another picture takes its measure from there: lines, grains, blur.</summary>
    public PictureTargets Like { get => field ?? this; init; }

    public DrawTarget Scene => Of(Step.Scene);

    public DrawTarget SceneOverDepth => Of(Step.SceneOverDepth);

    /// <summary>Clouds are soft: a quarter of the pixels is enough for them.</summary>
    public DrawTarget Clouds => Of(Step.Clouds);

    /// <summary>Less than half of that, for a picture that is soft in the distance.</summary>
    public DrawTarget SoftClouds => Of(Step.SoftClouds);

    public DrawTarget Soft => Of(Step.Soft);

    public DrawTarget SoftOther => Of(Step.SoftOther);

    public DrawTarget Glow => Of(Step.Glow);

    public DrawTarget GlowOther => Of(Step.GlowOther);

    public DrawTarget Veil => Of(Step.Veil);

    public DrawTarget VeilOther => Of(Step.VeilOther);

    /// <summary>A second scene for passes that change the whole picture.</summary>
    public DrawTarget Spare => Of(Step.Spare);

    /// <summary>The scene as a lens blurs it that is sharp at one distance only.</summary>
    public DrawTarget Unsharp => Of(Step.Unsharp);

    /// <inheritdoc cref="Unsharp"/>
    public DrawTarget UnsharpOther => Of(Step.UnsharpOther);

    /// <summary>The finished picture, for as long as it rests.</summary>
    public DrawTarget Finished => Of(Step.Finished);

    /// <summary>Where the scene is after the passes that changed it. Another view may be drawn before this one is finished.</summary>
    public Texture Passed { get; set; }

    /// <summary>1 when something is half gone, 0 when everything is either there or not.</summary>
    public float Dotted { get; set; }

    /// <summary>The lens was sharp at one distance only.</summary>
    public bool IsUnsharp { get; set; }

    /// <returns>Whether the pictures were of another scale, and hold nothing of use now.</returns>
    public bool Use(float scale)
    {
        if (Scale == scale)
        {
            return false;
        }

        Change(scale);
        return true;
    }

    /// <summary>For a scale that may be asked for at any time: makes one picture more that the present one has, because all at once would hold up a frame.</summary>
    public void KeepReady(float scale)
    {
        for (var step = 0; step < _ready.Length && scale != Scale; step++)
        {
            if (_made[step] is not null && (_ready[step] is null || _readyScale != scale))
            {
                var present = Scale;
                Change(scale);
                // Its memory is there only when somebody writes to it.
                Of((Step)step).Begin();
                Rlgl.ClearScreenBuffers();
                Change(present);
                return;
            }
        }
    }

    public void Dispose()
    {
        Drop(_ready);
        Drop(_made);
    }

    private static void Drop(DrawTarget?[] targets)
    {
        for (var step = targets.Length - 1; step >= 0; step--)
        {
            targets[step]?.Dispose();
            targets[step] = null;
        }
    }

    private void Change(float scale)
    {
        if (_readyScale != scale)
        {
            Drop(_ready);
        }

        (Scale, _readyScale) = (scale, Scale);
        for (var step = 0; step < _ready.Length; step++)
        {
            (_made[step], _ready[step]) = (_ready[step], _made[step]);
        }
    }

    private DrawTarget Of(Step step) => _made[(int)step] ??= step switch
    {
        Step.Scene => DrawTarget.WithDepth(Math.Max(8, (int)(width * Scale)), Math.Max(8, (int)(height * Scale))),
        Step.SceneOverDepth => Scene.ReadingDepth(),
        Step.Clouds => DrawTarget.WithDepth(Math.Max(4, Scene.Width / 2), Math.Max(4, Scene.Height / 2)),
        Step.SoftClouds => DrawTarget.WithDepth(Math.Max(4, Scene.Width / 3), Math.Max(4, Scene.Height / 3)),
        Step.Spare => DrawTarget.ColorOnly(Scene.Width, Scene.Height, PixelFormat.UncompressedR8G8B8A8),
        Step.Unsharp or Step.UnsharpOther => DrawTarget.ColorOnly(Scene.Width / 4, Scene.Height / 4, PixelFormat.UncompressedR8G8B8A8),
        Step.Soft or Step.SoftOther => Small(3),
        Step.Finished => DrawTarget.ColorOnly(width, height, PixelFormat.UncompressedR8G8B8A8),
        _ => Small(8),
    };

    private DrawTarget Small(int part) => DrawTarget.ColorOnly(Math.Max(4, width / part), Math.Max(4, height / part), PixelFormat.UncompressedR8G8B8A8);
}
