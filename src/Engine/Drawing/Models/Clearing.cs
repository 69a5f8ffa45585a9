using System.Numerics;

namespace Tindra.Engine;

/// <summary>
/// Lets whatever stands between an eye and somebody go, or right before the eye, and brings it back when it is in nobody's way any more.
/// Each thing goes as a whole, with all that lies on it or hangs from it. The ground stays, and so does what somebody stands on or hangs from.
/// </summary>
public sealed class Clearing
{
    // Seconds between two looks at what is in the way, for which a thing stays away after that, and until it has gone or is back.
    private const float Pause = 0.2f, Away = 0.8f, Going = 0.35f;

    // World units. So near to the eye things would fill the picture.
    private const float Near = 3.5f;

    // A model of one thing that is wider is ground, whatever it looks like.
    private const float Widest = 14;

    // To the right, up and towards the eye from the middle of the face: ears and chin, then the chest, before which a table may stand. World units.
    private static readonly Vector3[] Seen =
    [
        new(0, 0, 0.5f), new(0.62f, 0, 0.5f), new(-0.62f, 0, 0.5f), new(0, 0.65f, 0.5f), new(0.45f, 0.4f, 0.5f), new(-0.45f, 0.4f, 0.5f),
        new(0, -0.7f, 1.5f), new(0.4f, -0.5f, 1.5f), new(-0.4f, -0.5f, 1.5f),
    ];

    private readonly List<Piece> _near = [], _inTheWay = [], _carriers = [];
    private readonly List<Leaver> _gone = [];
    private readonly List<MeshModel> _worn = [];
    private double _next;

    /// <summary>Only travelers go, with all that they wear and hold.</summary>
    public bool OnlyTravelers { get; init; }

    /// <summary>Once a frame.</summary>
    /// <param name="somebody">Must be seen, with all that it wears and holds. Without anybody everything comes back.</param>
    /// <param name="face">Its middle.</param>
    /// <param name="isCut">The eye was elsewhere a frame ago: nobody sees anything go or come.</param>
    public void Step(Vector3 eye, SceneObject? somebody, Vector3 face, Vector3 feet, bool isCut = false)
    {
        var now = Time.Now;
        if (isCut)
        {
            _next = now;
            foreach (var leaver in _gone)
            {
                leaver.Until = now;
            }
        }

        if (somebody is not null && now >= _next)
        {
            _next = now + Pause;
            Look(eye, somebody, face, feet);
        }

        var step = isCut ? 1 : (float)Time.Delta / Going;
        for (var i = _gone.Count - 1; i >= 0; i--)
        {
            var thing = _gone[i];
            thing.Share = Math.Clamp(thing.Share + (somebody is not null && now < thing.Until ? step : -step), 0, 1);
            thing.Model.LetGo(thing.Number, thing.Share);
            if (thing.Share <= 0)
            {
                _gone.RemoveAt(i);
            }
        }
    }

    /// <summary>Whether one of a model's things never goes, whatever it hides.</summary>
    internal bool Keeps(MeshModel model, int number)
    {
        if (number == 0 && (model.Mesh!.Things.Length > 1 || IsGround(model.Bounds)))
        {
            return true;
        }

        foreach (var carrier in _carriers)
        {
            if (carrier.Model == model && carrier.Number == number)
            {
                return true;
            }
        }

        return false;
    }

    /// <summary>Of a model of one thing.</summary>
    private static bool IsGround(in Bounds box) => MathF.Max(box.Size.X, box.Size.Z) >= Widest;

    private void Look(Vector3 eye, SceneObject somebody, Vector3 face, Vector3 feet)
    {
        FindNear(new Bounds(Vector3.Min(eye, face) - new Vector3(Near), Vector3.Max(eye, face) + new Vector3(Near)), somebody);
        _inTheWay.Clear();
        _carriers.Clear();
        foreach (var piece in _near)
        {
            if (face.Y < feet.Y ? piece.Holds(feet) : piece.Carries(feet))
            {
                _carriers.Add(piece);
            }
            else if (Covers(piece, eye, face) || Fills(piece, eye, face))
            {
                _inTheWay.Add(piece);
            }
        }

        foreach (var piece in _inTheWay)
        {
            Take(piece);
            foreach (var other in _near)
            {
                if (other.Box.Size.Length() < piece.Box.Size.Length() && (piece.Carries(other.Box.Center with { Y = other.Box.Min.Y }) || piece.Wears(other)))
                {
                    Take(other);
                }
            }
        }
    }

    private void FindNear(in Bounds room, SceneObject somebody)
    {
        _near.Clear();
        foreach (var model in Host.Current.Scenery.Models)
        {
            if (!model.Chosen || OnlyTravelers && model.Object.GetAbove<BodyModel>() is null || model.Mesh is not { Triangles: > 0 } mesh || !model.Bounds.Overlaps(room) || model.Object.IsPartOf(somebody))
            {
                continue;
            }

            // The first one is the ground.
            for (var number = mesh.Things.Length > 1 ? 1 : 0; number < mesh.Things.Length; number++)
            {
                var box = mesh.Things[number].Bounds.Moved(model.Object.World);
                if (box.Overlaps(room) && (number > 0 || !IsGround(box)))
                {
                    _near.Add(new Piece(model, number, box));
                }
            }
        }
    }

    private static bool Covers(in Piece piece, Vector3 eye, Vector3 face)
    {
        var back = Vector3.Normalize(eye - face);
        var right = Vector3.Normalize(Vector3.Cross(Vector3.UnitY, back));
        var up = Vector3.Cross(back, right);
        foreach (var seen in Seen)
        {
            var from = face + right * seen.X + up * seen.Y + back * seen.Z;
            if (piece.Hit(from, back) < Vector3.Distance(eye, from))
            {
                return true;
            }
        }

        return false;
    }

    /// <summary>Whether it is right before the eye.</summary>
    private static bool Fills(in Piece piece, Vector3 eye, Vector3 face)
    {
        if (Vector3.Distance(piece.Box.Nearest(eye), eye) > Near || !Matrix4x4.Invert(piece.Model.Object.World, out var inside))
        {
            return false;
        }

        var (from, ahead) = (Vector3.Transform(eye, inside), Vector3.Normalize(Vector3.TransformNormal(face - eye, inside)));
        var near = Near / Vector3.TransformNormal(Vector3.UnitY, piece.Model.Object.World).Length();
        var mesh = piece.Model.Mesh!;
        foreach (var corner in mesh.Indices.AsSpan(mesh.Things[piece.Number].Corners))
        {
            var way = mesh.Vertices[corner].Position - from;
            if (way.Length() < near && Vector3.Dot(way, ahead) > 0.7f * way.Length())
            {
                return true;
            }
        }

        return false;
    }

    /// <summary>Travelers go with all that they wear and hold.</summary>
    private void Take(in Piece piece)
    {
        if (piece.Model.Object.GetAbove<BodyModel>() is not { } body)
        {
            Take(piece.Model, piece.Number);
            return;
        }

        _worn.Clear();
        body.Object.AllBelow(_worn, withInactive: false);
        foreach (var model in _worn)
        {
            Take(model, 0);
        }
    }

    private void Take(MeshModel model, int number)
    {
        foreach (var known in _gone)
        {
            if (known.Model == model && known.Number == number)
            {
                known.Until = Time.Now + Away;
                return;
            }
        }

        _gone.Add(new Leaver(model, number) { Until = Time.Now + Away });
    }

    /// <summary>One of the things of which a model consists.</summary>
    private readonly record struct Piece(MeshModel Model, int Number, Bounds Box)
    {
        /// <summary>How far it is from a point, or infinity.</summary>
        public float Hit(Vector3 from, Vector3 along)
        {
            var toBox = BoxCollider.BoxHit(Box, from, along);
            if (float.IsInfinity(toBox) || Model is BodyModel || !Matrix4x4.Invert(Model.Object.World, out var inside))
            {
                return toBox;
            }

            var (mesh, start, way, nearest) = (Model.Mesh!, Vector3.Transform(from, inside), Vector3.TransformNormal(along, inside), float.PositiveInfinity);
            var corners = mesh.Indices.AsSpan(mesh.Things[Number].Corners);
            for (var i = 0; i + 2 < corners.Length; i += 3)
            {
                nearest = MathF.Min(nearest, TriangleTree.Triangle(start, way, mesh.Vertices[corners[i]].Position, mesh.Vertices[corners[i + 1]].Position, mesh.Vertices[corners[i + 2]].Position));
            }

            return nearest;
        }

        /// <summary>Whether somebody hangs from it by the feet.</summary>
        public bool Holds(Vector3 feet) => Model is not BodyModel && Hit(feet - new Vector3(0, 0.5f, 0), Vector3.UnitY) < 1;

        /// <summary>Whether something with its lowest point there rests on it.</summary>
        public bool Carries(Vector3 foot) => Model is not BodyModel && Hit(foot + new Vector3(0, 0.5f, 0), -Vector3.UnitY) < 1;

        /// <summary>Whether a moving part hangs from it: a clock's hand, a bell.</summary>
        public bool Wears(in Piece other)
        {
            if (Model is BodyModel || other.Number > 0 || other.Model is BodyModel || other.Model.Object.GetAbove<BodyModel>() is not null)
            {
                return false;
            }

            var (middle, half) = (other.Box.Center, other.Box.Size / 2);
            return Touches(middle, Vector3.UnitX, half.X) || Touches(middle, Vector3.UnitY, half.Y) || Touches(middle, Vector3.UnitZ, half.Z);
        }

        private bool Touches(Vector3 from, Vector3 along, float reach) => MathF.Min(Hit(from, along), Hit(from, -along)) < reach + 0.15f;
    }

    private sealed class Leaver(MeshModel model, int number)
    {
        public MeshModel Model => model;

        public int Number => number;

        public float Share { get; set; }

        public double Until { get; set; }
    }
}
