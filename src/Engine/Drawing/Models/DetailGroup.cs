using System.Numerics;

namespace Tindra.Engine;

/// <summary>One level of detail.</summary>
/// <param name="screenHeight">The smallest share of the picture's height that the body may cover to be drawn like this.</param>
public sealed class DetailLevel(float screenHeight, params MeshModel[] models)
{
    public float ScreenHeight => screenHeight;

    public List<MeshModel> Models { get; } = [.. models];
}

/// <summary>Shows one of three levels of detail, by size on the screen or as told. Smaller than the last level it is not drawn at all.</summary>
public sealed class DetailGroup : Component
{
    public const int LevelCount = 3;
    private DetailLevel[] _levels = [];
    private int _forced = -1;
    private int _shown = -2;

    public DetailGroup(params DetailLevel[] levels) => _levels = levels;

    /// <summary>From fine to coarse. Give a new list after adding or removing models.</summary>
    public DetailLevel[] Levels
    {
        get => _levels;
        set
        {
            foreach (var level in _levels)
            {
                Show(level, true);
            }

            _levels = value;
            _shown = -2;
            Apply(_forced >= 0 ? _forced : 0);
        }
    }

    /// <summary>The level that is shown; the number of levels when it is too small to see.</summary>
    public int Level => Math.Max(_shown, 0);

    /// <summary>Holds one level; -1 hands the choice back.</summary>
    public void Force(int level)
    {
        _forced = level;
        Apply(level >= 0 ? Math.Min(level, _levels.Length - 1) : Level);
    }

    protected internal override void OnCreated() => Apply(_forced >= 0 ? _forced : 0);

    protected internal override void OnEnabled() => Host.Current.Scenery.Details.Add(this);

    protected internal override void OnDisabled() => Host.Current.Scenery.Details.Remove(this);

    /// <summary>Chooses by the size of the finest level in the picture.</summary>
    internal void Choose(in Lens lens)
    {
        if (_forced >= 0 || _levels.Length == 0 || _levels[0].Models.Count == 0)
        {
            return;
        }

        var bounds = _levels[0].Models[0].Bounds;
        var ahead = MathF.Max(0.1f, Vector3.Dot(bounds.Center - lens.Eye, lens.Forward));
        var height = bounds.Size.Y / (2 * ahead * MathF.Tan(lens.FieldOfView * MathF.PI / 360));
        var level = 0;
        while (level < _levels.Length && height < _levels[level].ScreenHeight)
        {
            level++;
        }

        Apply(level);
    }

    private static void Show(DetailLevel level, bool shown)
    {
        foreach (var model in level.Models)
        {
            model.Chosen = shown;
        }
    }

    private void Apply(int level)
    {
        if (_shown == level)
        {
            return;
        }

        _shown = level;
        for (var i = 0; i < _levels.Length; i++)
        {
            if (i != level)
            {
                Show(_levels[i], false);
            }
        }

        // Last, because a model may serve in two levels.
        if (level < _levels.Length)
        {
            Show(_levels[level], true);
        }
    }
}
