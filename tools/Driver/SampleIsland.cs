namespace Tindra.Driver;

/// <summary>An island as somebody may have made it: pieces, where they stand, and how far they are turned.</summary>
internal static class SampleIsland
{
    private const float Ground = 5, Table = 5.84f;
    private const int Guests = 7;

    private static readonly (int Id, float X, float Z, float Turn, float Height)[] Pieces =
    [
        // The doorstep: the gate, a tea round on a rug, and a camp.
        (2, -37, 18, 0, Ground), (1, -30.4f, 18.7f, 0, Ground),
        (20, -33.6f, 13.2f, 0, Ground), (10, -33.6f, 13.2f, 0, Ground), (11, -33.6f, 13.2f, 0, Table), (13, -36.6f, 14.6f, 30, Ground),
        (25, -37.6f, 9.4f, 20, Ground), (21, -34.4f, 8.6f, -20, Ground), (4, -30.5f, 14.9f, 0, Ground), (4, -36.4f, 6.9f, 0, Ground), (5, -39.4f, 12.6f, 0, Ground), (5, -31, 15.9f, 0, Ground),
        (12, -31.2f, 10.6f, -15, Ground), (9, -29.6f, 8.2f, 90, Ground), (14, -31.5f, 7.6f, 40, Ground), (3, -35.3f, 16.6f, 0, Ground), (3, -38.9f, 16.7f, 0, Ground),
        (7, -39.1f, 14.7f, 0, Ground), (8, -33.7f, 19.6f, 0, Ground), (6, -37, 5.75f, 0, Ground), (6, -33, 5.75f, 0, Ground),
        (6, -31, 5.75f, 0, Ground), (4, -39.2f, 6.9f, 0, Ground), (8, -36.9f, 12.2f, 0, Ground), (4, -38.3f, 12.7f, 0, Ground), (3, -31.9f, 16.9f, 0, Ground), (3, -29, 16.6f, 0, Ground),
        // The orchard: a pond at the back, a bridge to nowhere, and shade.
        (16, -24, 15.9f, 0, Ground), (23, -24.3f, 11, 0, Ground), (7, -27.2f, 15.6f, 0, Ground), (17, -22.3f, 18.6f, 0, Ground), (17, -20.5f, 17, 0, Ground), (22, -20.5f, 14.5f, 0, Ground),
        (19, -20.5f, 11.5f, 90, Ground), (18, -29.6f, 12.6f, 0, Ground), (5, -27.5f, 11.6f, 0, Ground), (15, -26.3f, 18.5f, 0, Ground), (8, -27, 9.3f, 0, Ground), (3, -25.6f, 12.4f, 0, Ground), (3, -22.9f, 12.4f, 0, Ground), (4, -24.2f, 9.1f, 0, Ground),
        // The lookout: water, wind and a long view.
        (30, -31, 0.9f, 0, Ground), (28, -35.8f, 0.4f, 0, Ground), (27, -25.5f, 2.9f, 0, Ground), (24, -27, -0.4f, 0, Ground), (26, -35.6f, 3.2f, 0, Ground), (29, -28.3f, 3.6f, 0, Ground),
        (5, -37, 2.3f, 0, Ground), (11, -36.6f, -1.2f, 0, Ground), (3, -30.4f, 3.45f, 0, Ground), (4, -35.6f, -1.6f, 0, Ground), (5, -26.7f, 1.3f, 0, Ground), (3, -28.7f, 18.6f, 0, Ground), (11, -28.6f, 10.7f, 0, Ground), (4, -33.2f, 16.7f, 0, Ground), (4, -32, 3.9f, 0, Ground),
        (6, -35, -2.3f, 0, Ground), (6, -33, -2.3f, 0, Ground), (6, -31, -2.3f, 0, Ground), (6, -27, -2.3f, 0, Ground),
    ];

    /// <param name="count">The first so many stand.</param>
    public static void Write(LocalUserInfo save, int count)
    {
        save.DecoObjectInventory.level = 3;
        foreach (var (id, x, z, turn, height) in Pieces.Take(count))
        {
            save.UpdateDecoObjectInfo(save.AddDecoObjectInventory(id).idx, new Vector3(x, height, z), turn, true);
        }

        foreach (var traveler in save.Traveler.Travelers.Where(static one => CSVDataManager.Instance.GetTravelerData(one.id) is { deco_invite_type: 1 }).TakeLast(Guests).ToArray())
        {
            save.SaveDecoInviteTravelerData(traveler.id);
        }
    }
}
