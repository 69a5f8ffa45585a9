using Tindra.Content;

namespace Tindra.Gallery;

/// <summary>Many small pictures beside each other, each with its name.</summary>
internal static class Sheet
{
    // Units of the sheet.
    private const float Small = 300;
    private const float Caption = 30;
    private const float Gap = 14;

    /// <param name="across">Pictures in a row.</param>
    /// <param name="wish">Says which shape they have.</param>
    public static byte[] Draw(IReadOnlyList<(string Name, byte[] Png)> pictures, int across, Wish wish)
    {
        var high = Small * wish.Height / wish.Width;
        var rows = (pictures.Count + across - 1) / across;
        var size = new Vector2(Gap + across * (Small + Gap), Gap + rows * (high + Caption + Gap));
        using var host = new Host(new HostOptions { Content = [typeof(Kit).Assembly], Clock = new ManualClock(DateTime.UnixEpoch), Seed = 1 });
        host.Resize((int)size.X, (int)size.Y);
        var page = host.Scenes.Add(new SceneObject("Canvas", new Canvas()));
        // The canvas has a size of its own.
        host.Step(1 / 60.0);
        var unit = host.Device.View.X / size.X;
        for (var i = 0; i < pictures.Count; i++)
        {
            var (name, png) = pictures[i];
            var (x, y) = (Gap + i % across * (Small + Gap), Gap + i / across * (high + Caption + Gap));
            page.Add(Kit.Element(new Image { Sprite = Sprite.FromFile(name, png) }).Sized(Small * unit, high * unit).Pinned(Align.UpperLeft, x * unit, y * unit));
            page.Add(Kit.Text(name, Font.Title, 20 * unit, Theme.Ink).Sized(Small * unit, Caption * unit).Pinned(Align.UpperLeft, x * unit, (y + high) * unit));
        }

        host.Step(1 / 60.0);
        return ScreenPicture.ToPng(host, 1.5f / unit, Theme.Paper);
    }
}
