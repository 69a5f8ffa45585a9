namespace Tindra.Engine;

/// <summary>All that is to be drawn, and the light it stands in. Components enter and leave by themselves.</summary>
public sealed class Scenery
{
    private readonly List<MeshModel> _models = [];

    /// <summary>That of the current run.</summary>
    public static Scenery Current => Host.Current.Scenery;

    /// <summary>Values that every shader can read, such as "_Wind", "_AmbientColor", "_NightFade", "_ShallowWaterColor", "_DeepWaterColor". Colors are linear here.</summary>
    public ShaderValues Values { get; } = new();

    /// <summary>The sky's own values: "_DayTime" (0 day, 1 night), "_RainLerpRate", "_RainbowLerpRate" (0 to 1). Install a copy to change them for a while.</summary>
    public Material Sky { get; set; } = new("Sky");

    public bool Fog { get; set; } = true;

    /// <summary>The color of air far away.</summary>
    public Color? FogColor { get; set; }

    /// <summary>What the world's shade is multiplied with; without it the global "_AmbientColor", which comes first for models in pictures of their own. The hour decides when neither is set.</summary>
    public Color? Ambient { get; set; }

    public Sun? Sun { get; internal set; }

    /// <summary>How much work a picture may be.</summary>
    public DrawingQuality Quality { get; } = new();

    /// <summary>The running camera that is tagged as the main one.</summary>
    public Camera? MainCamera
    {
        get
        {
            foreach (var camera in Cameras)
            {
                if (camera.Object.Tag == Camera.MainTag)
                {
                    return camera;
                }
            }

            return null;
        }
    }

    /// <summary>The camera that the world is drawn with: of those for the screen the highest in order, of equal ones the latest.</summary>
    public Camera? WorldCamera
    {
        get
        {
            Camera? best = null;
            foreach (var camera in Cameras)
            {
                if (camera.Target is null && (best is null || camera.Order >= best.Order))
                {
                    best = camera;
                }
            }

            return best;
        }
    }

    /// <summary>Nothing without a window.</summary>
    public WorldRenderer? Renderer { get; internal set; }

    /// <summary>Grows when a mesh comes, goes or is replaced.</summary>
    internal int Version { get; private set; }

    /// <summary>Grows when a cloud comes or goes.</summary>
    internal int CloudVersion { get; private set; }

    internal List<CloudModel> Clouds { get; } = [];

    internal List<Camera> Cameras { get; } = [];

    internal List<PointLight> Lights { get; } = [];

    internal List<DetailGroup> Details { get; } = [];

    internal List<Particles> Particles { get; } = [];

    internal List<ScreenPass> Passes { get; } = [];

    internal List<MeshModel> Models => _models;

    /// <summary>The first running pass of a kind.</summary>
    public T? Pass<T>() where T : ScreenPass
    {
        foreach (var pass in Passes)
        {
            if (pass is T found)
            {
                return found;
            }
        }

        return null;
    }

    internal void Add(MeshModel model)
    {
        _models.Add(model);
        ModelsChanged();
    }

    internal void Remove(MeshModel model)
    {
        _models.Remove(model);
        ModelsChanged();
    }

    internal void Add(CloudModel cloud)
    {
        Clouds.Add(cloud);
        CloudVersion++;
    }

    internal void Remove(CloudModel cloud)
    {
        Clouds.Remove(cloud);
        CloudVersion++;
    }

    internal void ModelsChanged() => Version++;
}

/// <summary>How much work a picture may be. The game sets it; the renderer follows in the next frame.</summary>
public sealed class DrawingQuality
{
    /// <summary>0 low, 1 medium, 2 high: shadows, water.</summary>
    public int Level { get; set; } = 1;

    /// <summary>A factor on the window's own pixels.</summary>
    public float RenderScale { get; set; } = 1;

    /// <summary>The camera flies close by, so every point costs more than in play: a slow card draws fewer of them.</summary>
    public bool IsFilm { get; set; }

    /// <summary>1 draws the world in every frame, 2 shows each picture of it twice.</summary>
    public int FrameInterval { get; set; } = 1;
}
