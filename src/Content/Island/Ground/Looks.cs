using Tindra.Content.Models;

namespace Tindra.Content.Island;

/// <summary>A look of the whole island: the color of the ground, what grows at its rim, its water and its lamps.</summary>
/// <param name="Petals">Flowers in the grass.</param>
/// <param name="Rim">Grows along the edge, one after the other, in traveler heights.</param>
/// <param name="Lamp">Shines at the edge.</param>
internal sealed record Look(string Name, LandColors Colors, Hue[] Petals, Action<MeshBuilder>[] Rim, Action<MeshBuilder> Lamp, Hue Water)
{
    public bool HasVines { get; init; } = true;

    /// <summary>Tufts and flowers on each part, for each square unit.</summary>
    public float Meadow { get; init; } = 0.35f;

    public Func<Vector3, SceneObject>? Air { get; init; }

    public static readonly Look[] All =
    [
        new("Meadow", LandColors.Meadow, [0xFFFFFF, 0xFFE08A],
            [static mesh => Plants.Bush(mesh, 0x9FD27F), static mesh => Plants.Bush(mesh, 0xB4DC86, 0xFFB3C0), static mesh => Stone(mesh, 0xCDC3C9)], static mesh => LowLamp(mesh, 0xFFDF9C), 0x8FD3DA),
        new("Blossom", new LandColors(0xC6E3AE, 0xF8D3D8, 0xAED8A0, 0xE3B6A0, 0xBFA3B3), [0xF8BBC6, 0xFFE0E6, 0xFFFFFF],
            [static mesh => Plants.Bush(mesh, 0xF8BBC6), static mesh => Heap(mesh, 0xFBD0D8), static mesh => Plants.Bush(mesh, 0xFBD0D8, 0xFFFFFF)], static mesh => LowLamp(mesh, 0xF8BBC6), 0xA9DCEB)
        {
            Air = static area => Models.Air.Petals(area, 24),
        },
        new("Harvest", new LandColors(0xF0CF7E, 0xF5DE9C, 0xE3B862, 0xC98F5F, 0xA88A86), [0xE9786B, 0xF3A45F, 0xFFF3DC],
            [static mesh => Heap(mesh, 0xE9986B), static mesh => Pumpkin(mesh), static mesh => Heap(mesh, 0xD9695F), static mesh => Plants.Bush(mesh, 0xF0A45F)], static mesh => LowLamp(mesh, 0xF3A45F), 0x8FC7CB)
        {
            HasVines = false,
        },
        new("Snow", new LandColors(0xF4F1F6, 0xFFFFFF, 0xDDE8F4, 0xC5D4E8, 0x9FB2CC), [],
            [static mesh => Heap(mesh, 0xFFFFFF), static mesh => Heap(mesh, 0xE9F1FA), static mesh => Plants.Bush(mesh, 0xE3ECF5, 0xE9576B)], static mesh => IceLamp(mesh), 0xD3EEF8)
        {
            HasVines = false,
            Meadow = 0,
        },
    ];

    private static void Stone(MeshBuilder mesh, Hue hue) => mesh.Blob(new(0, 0.05f, 0), new(0.24f, 0.16f, 0.2f), d => hue.Lighter(0.2f * MathF.Max(0, d.Y)), null, 7, smooth: false);

    /// <summary>Leaves, petals or snow that the wind has brought to the edge.</summary>
    private static void Heap(MeshBuilder mesh, Hue hue)
    {
        mesh.Jitter = 0.02f;
        mesh.Blob(new(0, 0, 0), new(0.38f, 0.19f, 0.27f), d => hue.Lighter(0.18f * MathF.Max(0, d.Y)), d => d with { Y = MathF.Max(d.Y, -0.1f) }, 11);
        mesh.Blob(new(0.27f, 0, 0.06f), new(0.22f, 0.12f, 0.19f), _ => hue.Darker(0.04f), d => d with { Y = MathF.Max(d.Y, -0.1f) }, 9);
        mesh.Jitter = 0;
    }

    private static void Pumpkin(MeshBuilder mesh)
    {
        mesh.Blob(new(0, 0.12f, 0), new(0.19f, 0.14f, 0.19f), d => ((Hue)0xF3A254).Darker(MathF.Sin(MathF.Atan2(d.Z, d.X) * 7) > 0.4f ? 0.12f : 0), null, 14);
        mesh.Bar(new(0, 0.24f, 0), new(0.03f, 0.33f, 0), 0.025f, 0x7DA56B, 5);
    }

    private static void LowLamp(MeshBuilder mesh, Hue paper)
    {
        mesh.Bar(new(0, 0, 0), new(0, 0.36f, 0), 0.026f, Timber.WoodDark, 6);
        using var _ = mesh.At(0, 0.42f, 0, scale: 0.72f);
        Lights.Lantern(mesh, paper);
        mesh.Lamp(0.5f, 1.9f);
    }

    private static void IceLamp(MeshBuilder mesh)
    {
        SnowThings.IceLantern(mesh);
    }
}
