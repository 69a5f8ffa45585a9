using System.Numerics;

namespace Tindra.Engine;

/// <summary>Shows a mesh where its object stands.</summary>
public class MeshModel : Component
{
    private Material[] _materials = [];
    private Mesh? _mesh;
    private Bounds _bounds;
    private Bounds _stood;
    private int _moves = -1;
    private int _places;
    private float[]? _gone;

    public MeshModel()
    {
    }

    public MeshModel(Mesh mesh, params Material[] materials) => (_mesh, _materials) = (mesh, materials);

    public Mesh? Mesh
    {
        get => _mesh;
        set
        {
            (_mesh, _gone) = (value, null);
            _moves = -1;
            Scenery?.ModelsChanged();
        }
    }

    /// <summary>A copy of the list with the materials themselves; give it back to replace some.</summary>
    public Material[] Materials
    {
        get => [.. _materials];
        set => _materials = [.. value];
    }

    /// <summary>The first one; made when the model has none, so its values belong to this model alone.</summary>
    public Material Material
    {
        get => _materials.Length > 0 ? _materials[0] : (_materials = [new Material("Toy")])[0];
        set => _materials = _materials.Length > 0 ? [value, .. _materials[1..]] : [value];
    }

    public bool CastsShadow { get; set; } = true;

    /// <summary>For what stands for long: land, houses, trees. The ground around it gets a soft shade.</summary>
    public bool ShadesGround { get; set; }

    /// <summary>The upright box around it in the world.</summary>
    public Bounds Bounds
    {
        get
        {
            if (_moves != Object.Moves)
            {
                _moves = Object.Moves;
                _bounds = (_mesh?.Bounds ?? default).Moved(Object.World);
            }

            return _bounds;
        }
    }

    /// <summary>How often it has gone elsewhere or grown. What breathes, turns or swings where it is has not.</summary>
    internal int Places
    {
        get
        {
            const float leeway = 0.5f;
            var now = Bounds;
            if (Vector3.Distance(now.Min, _stood.Min) + Vector3.Distance(now.Max, _stood.Max) > leeway)
            {
                _stood = now;
                _places++;
            }

            return _places;
        }
    }

    /// <summary>False while a detail group shows another level.</summary>
    internal bool Chosen { get; set; } = true;

    /// <summary>How far each of its things has gone out of somebody's way, 0 to 1; empty while all of them are there.</summary>
    internal ReadOnlySpan<float> Gone => _gone;

    internal ReadOnlySpan<Material> MaterialList => _materials;

    /// <summary>How far it is dissolved, 0 to 1.</summary>
    internal float Faded
    {
        get
        {
            var gone = 0f;
            foreach (var material in _materials)
            {
                gone = MathF.Max(gone, material.Float(Material.BlendPower));
            }

            return gone;
        }
    }

    /// <summary>The frame in which it last moved: what stands still has shadows that are kept.</summary>
    internal long MovedIn { get; set; }

    internal int SeenMoves { get; set; } = -1;

    /// <summary>How often it has set off after it had stood.</summary>
    internal int Departures { get; set; }

    private protected Scenery? Scenery { get; private set; }

    /// <summary>How far a model of one thing has gone, 0 to 1.</summary>
    internal float Left => _gone is [var share] ? share : 0;

    /// <param name="thing">Its place among the things of the mesh.</param>
    /// <param name="share">0 there, 1 gone.</param>
    internal void LetGo(int thing, float share)
    {
        if (_mesh is null || thing >= _mesh.Things.Length)
        {
            return;
        }

        _gone ??= new float[_mesh.Things.Length];
        _gone[thing] = share;
        _gone = _gone.AsSpan().ContainsAnyExcept(0f) ? _gone : null;
    }

    protected internal override void OnEnabled()
    {
        Scenery = Host.Current.Scenery;
        Scenery.Add(this);
    }

    protected internal override void OnDisabled()
    {
        Scenery?.Remove(this);
        Scenery = null;
    }
}
