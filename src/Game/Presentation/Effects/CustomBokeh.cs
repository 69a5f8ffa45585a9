/// <summary>How soft the picture is where it is not in focus.</summary>
public sealed class CustomBokehSettings
{
    /// <summary>World units ahead of the camera.</summary>
    public float focusDistance = 10;

    /// <summary>Millimeters.</summary>
    public float focalLength = 3;

    public float aperture = 3;
}

/// <summary>Depth of field that the game tunes: new settings count from <see cref="UpdateParameters"/> on.</summary>
public class CustomBokeh : Bokeh
{
    public CustomBokehSettings settings { get; } = new();

    public void UpdateParameters() => (FocusDistance, FocalLength, Aperture) = (settings.focusDistance, settings.focalLength, settings.aperture);

    protected override void OnCreated() => UpdateParameters();
}
