namespace Tindra.Engine;

/// <summary>Facts about the machine and doors to the system. The window fills them in; tests set what they like.</summary>
public sealed class Device
{
    /// <summary>Device pixels to an inch of screen.</summary>
    public double Dpi { get; set; } = 96;
}
