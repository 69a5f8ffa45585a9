using System.Globalization;

namespace Tindra.Engine;

/// <summary>Where a window or a monitor lies, in the points of the desktop.</summary>
internal readonly record struct WindowPlace(int Left, int Top, int Width, int Height, bool IsMaximized = false)
{
    /// <summary>Of its own text. Nothing when it is none.</summary>
    public static WindowPlace? Read(string text)
    {
        var numbers = text.Split(' ').Select(static part => int.TryParse(part, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out var number) ? number : (int?)null).OfType<int>().ToArray();
        return numbers is [var left, var top, var width, var height, var maximized] ? new WindowPlace(left, top, width, height, maximized != 0) : null;
    }

    /// <summary>For a first start: in the middle, as large as 16:9, on an upright monitor 9:16, fits into five sixths of its width and height.</summary>
    public static WindowPlace FirstOn(WindowPlace monitor)
    {
        var (wide, high) = monitor.Width >= monitor.Height ? (16, 9) : (9, 16);
        var width = Math.Min(monitor.Width, monitor.Height * wide / high) * 5 / 6;
        var height = width * high / wide;
        return new WindowPlace(monitor.Left + (monitor.Width - width) / 2, monitor.Top + (monitor.Height - height) / 2, width, height);
    }

    /// <summary>It can be taken hold of there, and all of it can be seen.</summary>
    public bool FitsOn(WindowPlace monitor) =>
        Width <= monitor.Width && Height <= monitor.Height
        && Left + Width / 2 >= monitor.Left && Left + Width / 2 < monitor.Left + monitor.Width
        && Top >= monitor.Top && Top < monitor.Top + monitor.Height - 40;

    public override string ToString() => string.Create(CultureInfo.InvariantCulture, $"{Left} {Top} {Width} {Height} {(IsMaximized ? 1 : 0)}");
}
