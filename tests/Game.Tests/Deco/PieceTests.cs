/*
 * Holds the lists of pieces, island parts and looks against the CSV tables and against the
 * geometry built from them. Nothing is played: a Host with a manual clock and a fixed seed
 * provides the content and a scene. The tests walk through Pieces.All, IslandMap.Parts and
 * Look.All, so a new entry is covered without a change here. The geometry tests go through
 * vertices, triangles or a grid of points, and their messages name the piece or place that failed.
 */
using Tindra.Content.Island;

namespace Tindra.Tests;

/// <summary>What is known of a piece stands once; the tables repeat a part of it.</summary>
public sealed class PieceTests : IDisposable
{
    private readonly Host _host = new(new HostOptions { Clock = new ManualClock(DateTime.UnixEpoch), Content = [typeof(Tindra.Content.Root).Assembly], Seed = 1 });

    public void Dispose() => _host.Dispose();

    [Fact]
    public void Tables_say_the_same_as_the_entries()
    {
        var rows = Table.Load<DecoObjectData>("CSVDataAssets/DecoObjectData.csv");
        // The order counts. Pieces are sorted by id but the rows are not, so the table itself has
        // to stay sorted. Parts and looks are compared in the order in which both sides list them.
        Assert.Equal(rows.Select(static row => (row.id, row.prefab, row.icon_name, row.parts)), Pieces.All.OrderBy(static piece => piece.Id).Select(static piece => (piece.Id, piece.Template, piece.Name, Category(piece))));
        Assert.Equal(Table.Load<DecoPlaceData>("CSVDataAssets/DecoPlaceData.csv").Select(static row => (row.id, row.prefab)), IslandMap.Parts.Select(static part => (part.Level, part.Template)));
        Assert.Equal(Table.Load<CustomizeThemeData>("CSVDataAssets/CustomizeThemeData.csv").Select(static row => row.path), Look.All.Select(static look => $"Prefabs/DecoTheme/{look.Name}"));
    }

    /// <summary>A piece that sticks out far beyond its footprint would stand in its neighbor. Crowns and arms may.</summary>
    [Fact]
    public void Footprints_hold_the_feet_of_their_pieces()
    {
        foreach (var piece in Pieces.All)
        {
            // The mesh is in the first child. Its vertices are in their own coordinates, so the
            // child's shift in x and z is added to each; a turn or scale of the child would not be
            // taken into account.
            var model = Pieces.Show(piece).Children[0];
            var (room, offset) = (new Patch(piece.Base.Grown(0.12f), default, 0), new Vector2(model.LocalPosition.X, model.LocalPosition.Z));
            foreach (var corner in model.Get<MeshModel>()!.Mesh!.Vertices)
            {
                // Only what is lower than 0.25 counts as feet, and these may stick out by the 0.12
                // added to the footprint.
                if (corner.Position.Y < 0.25f)
                {
                    var point = new Vector2(corner.Position.X, corner.Position.Z) + offset;
                    Assert.True(room.Covers(point), $"{piece.Name} stands beside its footprint at {point}");
                }
            }
        }
    }

    /// <summary>Of all that is seen of a piece, whatever moves on it included.</summary>
    [Fact]
    public void Pieces_are_taken_hold_of_where_they_are_seen()
    {
        // The direction of looking, down and ahead. The mask keeps the rays to the layer
        // DecoObject.
        var (ahead, mask) = (Vector3.Normalize(new Vector3(0.2f, -0.6f, 1)), Layers.Mask("DecoObject"));
        foreach (var piece in Pieces.All)
        {
            var one = _host.Scenes.Add(Assets.Build($"Prefabs/Deco/{piece.Template}")!);
            var (seen, taken) = (0f, 0f);
            foreach (var model in one.AllBelow<MeshModel>().Where(static model => model.Mesh is not null))
            {
                // Three indices in a row make one triangle, and World puts it where it is in the
                // scene, whichever child it belongs to.
                var corners = model.Mesh!.Indices.Select(index => Vector3.Transform(model.Mesh.Vertices[index].Position, model.Object.World)).ToArray();
                for (var i = 0; i < corners.Length; i += 3)
                {
                    // Twice the triangle's area as seen along this direction; one seen edge-on
                    // counts nothing. The factor of two does no harm, as only the share of taken
                    // in seen matters.
                    var size = MathF.Abs(Vector3.Dot(Vector3.Cross(corners[i + 1] - corners[i], corners[i + 2] - corners[i]), ahead));
                    seen += size;
                    // The ray starts 50 before the triangle's middle and is 100 long, so it runs
                    // right through it. Any hit on the layer will do, even in front of the
                    // triangle.
                    taken += Rays.Nearest(new Ray((corners[i] + corners[i + 1] + corners[i + 2]) / 3 - ahead * 50, ahead), out _, 100, mask) ? size : 0;
                }
            }

            // Gone before the next piece is built, or that one's rays could hit this one.
            one.DestroyNow();
            Assert.True(taken > 0.95f * seen, $"{piece.Name}: {taken / seen:P0}");
        }
    }

    /// <summary>Guests, pieces and all looks share one ground.</summary>
    [Fact]
    public void All_twelve_grounds_are_level_where_pieces_stand()
    {
        foreach (var part in IslandMap.Parts)
        {
            foreach (var look in Look.All)
            {
                var land = IslandGround.Model(part, look).Land;
                foreach (var plot in part.Plots)
                {
                    for (var x = plot.Min.X; x <= plot.Max.X; x += 0.5f)
                    {
                        for (var z = plot.Min.Y; z <= plot.Max.Y; z += 0.5f)
                        {
                            // The model's heights are asked for relative to the middle of the
                            // land, hence the shift. Points outside the plot or the land are
                            // passed over; at all others the height has to be exactly 0.
                            var own = new Vector2(x, z) - part.Land.Middle;
                            Assert.True(!plot.Has(new(x, z)) || !part.Land.Has(new(x, z)) || land.At(own.X, own.Y).Y == 0, $"{part.Name} in {look.Name} at {x}, {z}");
                        }
                    }
                }
            }
        }
    }

    /// <summary>
    /// The first list that holds the piece decides. A piece in none of the three becomes Type03, so
    /// a further list would need a branch here.
    /// </summary>
    private static DecoObjectType Category(Piece piece) =>
        StrawPieces.All.Contains(piece) ? DecoObjectType.Npc : GreenPieces.All.Contains(piece) ? DecoObjectType.Type01 : CosyPieces.All.Contains(piece) ? DecoObjectType.Type02 : DecoObjectType.Type03;
}
