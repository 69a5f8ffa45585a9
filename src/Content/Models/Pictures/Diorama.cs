namespace Tindra.Content.Models;

/// <summary>A small piece of land with somebody on it, for a picture. Lengths are in traveler heights; x to the right, z away from who looks.</summary>
/// <param name="Reach">Half of the height that fits into the picture.</param>
internal sealed record Diorama(int Id, Hue Backdrop, float Reach, Action<MeshBuilder> Props, params (int Id, Stance Stance, float X, float Z, float Turn)[] Guests)
{
    public Hue Ground { get; init; } = 0xA9D88F;

    public float Night { get; init; }

    /// <summary>How high whoever sits sits: on the ground or on a jetty.</summary>
    public float Seat { get; init; } = 0.02f;

    /// <summary>Twice as wide as deep, for pictures that are wider than high.</summary>
    public bool Wide { get; init; }

    public Shot Shot => new() { Backdrop = Backdrop, Pitch = Wide ? 20 : 28, Reach = Reach * PlaceBuilder.ModelScale, LookAt = Reach * (Wide ? 0.6f : 0.42f) * PlaceBuilder.ModelScale, Night = Night };

    public SceneObject Build()
    {
        var mesh = new MeshBuilder(3);
        using (mesh.At(Vector3.Zero, scale: PlaceBuilder.ModelScale))
        {
            using (mesh.Stretch(Wide ? 1.32f : 1, 1, 1))
            {
                Round(mesh, Reach * 1.35f);
            }

            Props(mesh);
        }

        return new SceneObject($"Picture {Id}", new MeshModel(mesh.Build())).Add([.. Guests.Select(Guest)]);
    }

    private SceneObject Guest((int Id, Stance Stance, float X, float Z, float Turn) one)
    {
        var guest = TravelerModels.Show(Cast.All[one.Id], one.Stance, detail: 1);
        guest.LocalPosition = new Vector3(one.X, one.Stance.Sits ? Seat : 0, one.Z) * PlaceBuilder.ModelScale;
        guest.LocalEuler = new(0, one.Turn, 0);
        return guest;
    }

    /// <summary>A small round of land to stand on.</summary>
    private void Round(MeshBuilder mesh, float radius) => mesh.Turned(
        40, true, 0, new(0, -0.30f * radius, 0xC99C78), new(radius * 0.80f, -0.28f * radius, 0xC99C78), new(radius * 0.95f, -0.13f * radius, 0xDDB08A), new(radius * 0.97f, -0.125f * radius, Ground.Darker(0.2f)),
        new(radius * 1.0f, -0.05f * radius, Ground.Darker(0.08f)), new(radius * 0.96f, 0, Ground.Lighter(0.2f)), new(0, 0.001f, Ground));
}
