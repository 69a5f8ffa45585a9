/*
 * Keeps the colliders and works out which pairs begin or stop touching. Step gathers those whose
 * object has moved since the last look, Compare tests them against the others and updates Touching
 * on both sides, and only then is the queued news handed to listeners through Tell. Remove queues
 * news as well, which waits until a Step empties the queue. Owner decides both who hears and which
 * shapes count as one thing.
 */
using System.Numerics;

namespace Tindra.Engine;

/// <summary>Two shapes that touch, seen from one of them.</summary>
public readonly record struct Contact(Collider Own, Collider Other)
{
    /// <summary>The point of the other's box that is nearest to this one's object.</summary>
    public Vector3 Point => Other.Bounds.Nearest(Own.Object.Position);
}

/// <summary>Hears of the contacts of its own object's colliders, and of those below it that have no listener nearer.</summary>
public interface IContactListener
{
    void ContactBegan(Contact contact);

    /// <summary>
    /// Also comes after a collider was removed, so the other shape may no longer be among the
    /// watched ones.
    /// </summary>
    void ContactEnded(Contact contact);
}

/// <summary>Watches which shapes touch. Whatever did not move since the last look costs nothing.</summary>
internal sealed class Contacts
{
    private readonly List<Collider> _colliders = [];
    private readonly Queue<(Collider One, Collider Other, bool Began)> _news = [];
    private readonly List<Collider> _moved = [];

    /// <summary>
    /// The live list, not a copy: Rays walks it directly, so nothing may be added or removed during
    /// such a walk.
    /// </summary>
    internal List<Collider> Colliders => _colliders;

    internal void Add(Collider collider)
    {
        _colliders.Add(collider);
        // Differs from a real count of moves, so the next Step compares the newcomer even if it
        // stands still.
        collider.SeenMoves = -1;
    }

    internal void Remove(Collider collider)
    {
        _colliders.Remove(collider);
        foreach (var other in collider.Touching)
        {
            // Changes the other's collection, not the one being walked, since no collider is ever
            // paired with itself.
            other.Touching.Remove(collider);
            _news.Enqueue((other, collider, false));
        }

        collider.Touching.Clear();
    }

    internal void Step()
    {
        foreach (var collider in _colliders)
        {
            if (collider.SeenMoves != collider.Object.Moves)
            {
                _moved.Add(collider);
            }
        }

        Compare();
    }

    /// <summary>
    /// The cheap box test comes first, before the climb to the owners and the exact shapes. Two
    /// meshes never touch; with one mesh, it is the mesh that is asked, within the box of the
    /// convex shape.
    /// </summary>
    private static bool Touch(Collider one, Collider other) =>
        one.Bounds.Overlaps(other.Bounds) && Owner(one) != Owner(other) && (one, other) switch
        {
            (MeshCollider, MeshCollider) => false,
            (MeshCollider mesh, IConvex shape) => mesh.Meets(shape, other.Bounds),
            (IConvex shape, MeshCollider mesh) => mesh.Meets(shape, one.Bounds),
            (IConvex first, IConvex second) => Overlap.Test(first, second),
            _ => false,
        };

    /// <summary>The object that hears for this shape: shapes of one thing do not touch each other.</summary>
    private static SceneObject Owner(Collider collider)
    {
        // The nearest object upwards with a listener wins. Without one the collider's own object
        // is returned, so two silent siblings can still touch each other.
        for (var at = collider.Object; at is not null; at = at.Parent)
        {
            foreach (var part in at.Parts)
            {
                if (part is IContactListener)
                {
                    return at;
                }
            }
        }

        return collider.Object;
    }

    private static void Tell(Collider own, Collider other, bool began)
    {
        var parts = Owner(own).Parts;
        // Counts by index because a listener may add or remove parts while it is called.
        for (var i = 0; i < parts.Count; i++)
        {
            if (parts[i] is not IContactListener listener)
            {
                continue;
            }

            // A listener that throws is logged, and the remaining listeners and news still get
            // their turn.
            try
            {
                if (began)
                {
                    listener.ContactBegan(new Contact(own, other));
                }
                else
                {
                    listener.ContactEnded(new Contact(own, other));
                }
            }
            catch (Exception failure)
            {
                Log.Failure(parts[i], began ? nameof(listener.ContactBegan) : nameof(listener.ContactEnded), failure);
            }
        }
    }

    private void Compare()
    {
        foreach (var one in _moved)
        {
            one.SeenMoves = one.Object.Moves;
            foreach (var other in _colliders)
            {
                // At least one of the two must be a trigger.
                if (one == other || !one.IsTrigger && !other.IsTrigger)
                {
                    continue;
                }

                var touched = one.Touching.Contains(other);
                // If both moved, the pair comes up twice; the second look already finds the
                // updated Touching and so brings no second news.
                if (Touch(one, other) == touched)
                {
                    continue;
                }

                if (touched)
                {
                    one.Touching.Remove(other);
                    other.Touching.Remove(one);
                }
                else
                {
                    one.Touching.Add(other);
                    other.Touching.Add(one);
                }

                _news.Enqueue((one, other, !touched));
            }
        }

        // No listener has been called up to here, so the lists could not change while they were
        // walked.
        _moved.Clear();

        // A listener may move or hide things and so bring further news.
        while (_news.TryDequeue(out var news))
        {
            if (news.One.Alive())
            {
                Tell(news.One, news.Other, news.Began);
            }

            if (news.Other.IsRunning)
            {
                Tell(news.Other, news.One, news.Began);
            }
        }
    }
}
