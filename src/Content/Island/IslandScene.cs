/*
 * Assembles the DecoObjectController with its colors, footprint marker, dust effect, walk data,
 * closed ground and preset pieces, and hangs it in a scene object. The marker and its line are
 * each used twice, once as a reference in their owner and once as a component in the scene, so
 * both uses must get the same instance. Build returns the controller, not the scene object.
 */
namespace Tindra.Content.Island;

/// <summary>The island's controller with what it needs to know of the world.</summary>
internal static class IslandScene
{
    private static readonly Color Fits = Color.Hex("FFFFFF"), DoesNot = Color.Hex("F2645A");

    public static DecoObjectController Build()
    {
        var line = new MeshModel { CastsShadow = false };
        var marker = new FootprintMarker { draw = FootprintLine.Draw, line = line };
        var island = new DecoObjectController
        {
            _startPosition = new Vector3(-34, 5, 13),
            _ableColor = Fits,
            _disableColor = DoesNot,
            _decoObjectProjector = marker,
            _buildEffect = Maker.Of(Dust),
            graphData = IslandMap.Walk,
            closedGround = [.. IslandMap.Parts.Select(Closed)],
            _presetList =
            [
                new() { id = 2, isBuild = true, position = new Vector3(-37, 5, 18) },
                new() { id = 1 },
                .. Given(3, 2), .. Given(4, 2), .. Given(5, 1), .. Given(6, 4),
            ],
        };
        // Comes after the initializer because it needs the finished closedGround, whose entries
        // follow the order of IslandMap.Parts. The footprint starts inactive.
        _ = new SceneObject(nameof(DecoObjectController), island).Add(new SceneObject("Footprint", marker, line) { Active = false }, new SceneObject("Ground to come").Add(island.closedGround));
        return island;

        // The entry is made once and repeated, not made anew for each: Given(6, 4) makes one and
        // lists it four times.
        static IEnumerable<DecoObjectPresetData> Given(int id, int count) => Enumerable.Repeat(new DecoObjectPresetData { id = id }, count);
    }

    /// <summary>Nobody walks where nothing is yet.</summary>
    private static SceneObject Closed(IslandPart part) => new SceneObject(part.Name).Add([.. part.Plots.Select(static plot =>
        new SceneObject("Plot", new WalkCut { Size = plot.Max - plot.Min }) { LocalPosition = new Vector3(plot.Middle.X, plot.Height, plot.Middle.Y) })]);

    /// <summary>A soft ring of dust around what was set down.</summary>
    private static BaseObject Dust()
    {
        var dust = new DurableEffect();
        // One puff: nothing at a steady rate and a single burst of 16, which stays under the 18
        // given to Particles.
        _ = new SceneObject("Dust", dust, new Particles(18)
        {
            Rate = 0, Burst = 16, Duration = 0.1f, Loops = false, Life = (0.4f, 0.8f), Size = (0.10f, 0.2f), Area = new(0.32f, 0.02f, 0.32f), Direction = new(0, 0.25f, 0), Speed = (0.4f, 0.9f), Spread = 0.9f,
            Colors = new([new(0, Color.Hex("F7EBDD"))], [new(0, 0.7f), new(1, 0)]), Glow = 0.3f,
        });
        return dust.Appears("SetDown");
    }
}
