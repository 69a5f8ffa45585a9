namespace Tindra.Content.Icons;

/// <summary>The lamp over the evening sky: in title bars, task bars and folders. After changing it: <c>dotnet run --project tools/Photos -- src/Tindra/Tindra.ico</c>.</summary>
public static class ProgramIcon
{
    public static readonly Sprite Lamp = new("Program", static pen =>
    {
        pen.Glide(1, 1, 63, 63, 15, Color.Hex("5E6CB8"), Color.Hex("D99BB6"));
        pen.Disc(32, 33, 27, Hues.Gold.WithAlpha(0.22f), 0);
        pen.Disc(32, 33, 22, Hues.Gold.WithAlpha(0.3f), 0);
        pen.Stroke("M23 16 C23 4 41 4 41 16", 4, Hues.Ink);
        pen.Oval(12, 16, 52, 52, Hues.Gold);
        pen.Oval(22, 18, 42, 50, Hues.Gold.Lighter(0.5f), 0);
        pen.Box(21, 12, 43, 20, 3, Hues.Ink, 1.5f);
        pen.Box(21, 48, 43, 57, 3, Hues.Ink, 1.5f);
    });
}
