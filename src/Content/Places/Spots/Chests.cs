/*
 * Makes the chests that stand in places and the short-lived ones that take over when they end.
 * Chest loads its two ends by path, and Past offers them under those same paths; both kinds get
 * box and lid from Body, whose meshes are built once and shared. Motions are tweens named "Open",
 * which ComesAnew restarts on every enabling, so a tween with another name would not be restarted.
 */
using DefsValue;
using Tindra.Content.Models;

namespace Tindra.Content.Places;

/// <summary>The little chests themselves. One with an idea for the island is blue, and its plan looks out.</summary>
internal static class Chests
{
    // Seconds of an end.
    private const float Leaving = 0.9f;

    /// <summary>
    /// Both arrays are indexed by kind, 0 for plain and 1 for idea, so the order of the numbers
    /// given to Part matters.
    /// </summary>
    private static readonly Lazy<Mesh>[] Boxes = [Part(0), Part(1)], Lids = [Part(2), Part(3)];

    // In the grass around the one that the main quest asks for.
    private static readonly Lazy<Mesh> _ring = new(static () => PlaceBuilder.Prop(static mesh =>
    {
        const int parts = 40;
        mesh.Glow = 1;
        for (var i = 0; i < parts; i++)
        {
            mesh.Bar(On(i), On(i + 1), 0.035f, 0xFFD25E);
        }

        // Steps of 360 / 40 = 9 degrees. On(40) falls on On(0) again, so the last bar closes the
        // ring.
        static Vector3 On(int i) => new(0.6f * MathF.Cos(i * MathF.Tau / parts), 0.05f, 0.6f * MathF.Sin(i * MathF.Tau / parts));
    }));

    [Template("Prefabs/ActionObject/TreasureBox")]
    private static SceneObject Treasure() => Chest(idea: false);

    [Template("Prefabs/ActionObject/RecipeBox")]
    private static SceneObject Recipe() => Chest(idea: true);

    /// <summary>
    /// The names after this prefix have to match the paths that Chest puts together from Opened or
    /// Gone and an optional Idea.
    /// </summary>
    [Templates("Prefabs/ActionObject/Past/")]
    private static IEnumerable<(string, Func<SceneObject>)> Past() =>
    [
        ("Opened", static () => Leaves(idea: false, opens: true)), ("OpenedIdea", static () => Leaves(idea: true, opens: true)),
        ("Gone", static () => Leaves(idea: false, opens: false)), ("GoneIdea", static () => Leaves(idea: true, opens: false)),
    ];

    private static SceneObject Chest(bool idea)
    {
        var kind = idea ? "Idea" : "";
        var chest = new TreasureElement { openedPrefab = Assets.Load<AttachObject>($"Prefabs/ActionObject/Past/Opened{kind}"), gonePrefab = Assets.Load<AttachObject>($"Prefabs/ActionObject/Past/Gone{kind}") };
        var body = Body(idea, out _);
        body.Attach(new TweenPart("Open", TweenKind.Scale) { From = 0, To = 1, Duration = 0.45, Ease = Ease.OutBack });
        // Whoever looks for it finds it: it glitters a little, and is easily hit.
        var ring = new SceneObject("Wanted", new MeshModel(_ring.Value)) { Active = false };
        // The ring is both a child and the mark of the highlight component, and starts inactive,
        // so a chest shows none at first.
        return new SceneObject(
            "Chest",
            chest,
            new QuestHighlightComponent { _questTermType = E_QuestTermType.GetMaterial, _mark = ring },
            new BoxCollider { Center = new Vector3(0, 0.6f, 0), Size = new Vector3(1.9f, 1.7f, 1.7f) },
            new ComesAnew()) { Tag = ConstantValue.TAG_TREASUREBOX }.Add(body, ring, Glitter(3, 0, loops: true));
    }

    private static SceneObject Leaves(bool idea, bool opens)
    {
        var body = Body(idea, out var lid);
        if (opens)
        {
            // Minus 95 degrees around X lifts the front edge and tips the lid 5 degrees past
            // upright.
            lid.Attach(new TweenPart("Open", TweenKind.Rotate) { From = Vector3.Zero, To = new Vector3(-95, 0, 0), Duration = 0.3, Ease = Ease.OutBack });
        }

        // An opened chest waits for its lid and has shrunk at 0.55 + 0.3 = 0.85, just inside the
        // 0.9 of Leaving; one that is gone shrinks at once. Longer motions need a longer Leaving,
        // or they are cut off.
        body.Attach(new TweenPart("Open", TweenKind.Scale) { From = 1, To = 0, Delay = opens ? 0.55 : 0, Duration = 0.3, Ease = Ease.InBack });
        return new SceneObject("Chest", new AttachObject(), new DurableBaseObject { duration = Leaving }, new ComesAnew()).Add(body, opens ? Glitter(8, 8, loops: false) : null);
    }

    private static SceneObject Body(bool idea, out SceneObject lid)
    {
        var kind = idea ? 1 : 0;
        // The lid's origin is its hinge, so this point has to sit on the back edge of the box.
        // Move it together with the lid's blocks in Part.
        lid = new SceneObject("Lid", new MeshModel(Lids[kind].Value)) { LocalPosition = new Vector3(0, 0.50f, -0.30f) };
        return new SceneObject("Body").Add(new SceneObject("Box", new MeshModel(Boxes[kind].Value)), lid);
    }

    /// <summary>
    /// Looping, 1.1 stars a second living at most 1.3 seconds stay below the 3 allowed. Otherwise
    /// the rate is 0 and the burst is all there is.
    /// </summary>
    private static SceneObject Glitter(int most, int burst, bool loops) => new("Glitter", new Particles(most)
    {
        Burst = burst, Rate = loops ? 1.1f : 0, Loops = loops, Shape = ParticleShape.Star, Life = (0.8f, 1.3f), Speed = loops ? (0.2f, 0.4f) : (0.9f, 1.6f), Size = (0.1f, 0.18f),
        Area = new Vector3(0.5f, 0.2f, 0.35f), Spread = loops ? 0.2f : 0.5f, Colors = new Gradient((0, "FFE08A"), (1, "FFF3C4")), Glow = 1,
    }) { LocalPosition = new Vector3(0, 0.8f, 0) };

    /// <summary>Box or lid, brown or blue. The lid turns around its lower back edge.</summary>
    private static Lazy<Mesh> Part(int number) => new(() => PlaceBuilder.Prop(mesh =>
    {
        // Odd numbers are blue and those above 1 are lids: 3 gives (true, true), the blue lid.
        var (idea, lid) = (number % 2 == 1, number > 1);
        Hue wood = idea ? 0x7FA9D6 : 0xB98363, band = idea ? 0xFFFFFF : 0xF5CB5C;
        if (lid)
        {
            // Reaches from 0.155 - 0.17 = -0.015 to 0.325 in Z and upward from 0, which leaves the
            // origin at the lower back edge for turning.
            mesh.Block(new(0, 0.06f, 0.155f), 0.52f, 0.12f, 0.34f, wood, 0.045f);
            mesh.Block(new(-0.16f, 0.065f, 0.155f), 0.055f, 0.13f, 0.35f, band, 0.03f);
            mesh.Block(new(0.16f, 0.065f, 0.155f), 0.055f, 0.13f, 0.35f, band, 0.03f);
            mesh.Block(new(0, 0.01f, 0.33f), 0.09f, 0.1f, 0.03f, band, 0.012f);
            return;
        }

        mesh.Block(new(0, 0.125f, 0), 0.5f, 0.25f, 0.32f, wood, 0.025f);
        // The bands are 0.01 higher and deeper than the box, so their faces do not coincide with
        // the wood and flicker.
        mesh.Block(new(-0.16f, 0.125f, 0), 0.05f, 0.26f, 0.33f, band, 0.01f);
        mesh.Block(new(0.16f, 0.125f, 0), 0.05f, 0.26f, 0.33f, band, 0.01f);
        // Glow holds for the shapes that follow, so it is set back to 0 before the plan is drawn.
        mesh.Glow = 1.2f;
        mesh.Block(new(0, 0.25f, 0), 0.42f, 0.02f, 0.24f, 0xFFE9A8, 0.005f);
        mesh.Glow = 0;
        if (idea)
        {
            // Ends at 0.42, above the rim at 0.25, and at 0.32, outside the lid's half width of
            // 0.26, so the plan shows while the lid is shut.
            mesh.Bar(new(0.19f, 0.2f, 0.02f), new(0.32f, 0.42f, 0.02f), 0.045f, 0xFFFFFF);
        }
    }));

    /// <summary>Its motions begin whenever it comes out of its pool.</summary>
    private sealed class ComesAnew : Component
    {
        private TweenPart[]? _motions;

        /// <summary>
        /// The tweens are looked up on the first enabling and kept, so one attached later would not
        /// be restarted.
        /// </summary>
        protected override void OnEnabled() => (_motions ??= Object.FindTweens("Open")).Restart();
    }
}
