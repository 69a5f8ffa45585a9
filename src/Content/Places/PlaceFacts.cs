using Tindra.Content.Models;
using Tindra.Content.Sounds.Places;

namespace Tindra.Content.Places;

/// <summary>All that others ask about a place: map, cameras, ground, clouds, sounds, tests and tools. Lengths are world units.</summary>
/// <param name="Id">Its area, the group of its ground and its rows in the tables have the same number.</param>
/// <param name="Name">For whoever looks at the tree of objects. Players read <c>local_place_..</c>.</param>
/// <param name="Template">Named like in <c>TravelPlaceData</c>.</param>
/// <param name="Center">The middle of its ground.</param>
/// <param name="Width">Of the outline, which may wave a little.</param>
/// <param name="Depth">The same from front to back.</param>
/// <param name="Reach">How far its travelers spread from the middle.</param>
internal sealed record PlaceFacts(int Id, string Name, string Template, Vector3 Center, float Width, float Depth, float Reach)
{
    /// <summary>How far the player's camera goes once this place is the last open one: to the left, back, to the right and ahead. The price on the next dark lamp is within reach.</summary>
    public required Vector4 CameraReach { get; init; }

    /// <summary>Where it is offered: on its dark lamp, or at its near side so that home shows the first offers.</summary>
    public Vector3 Offer { get; init; } = Center + new Vector3(0, 7, 0);

    /// <summary>How far right of the middle its dark lamp stands. At home the edges of the picture would cut some in half.</summary>
    public float LampAside { get; init; }

    /// <summary>Between two points of the graph on which travelers find their way. Narrow paths need less.</summary>
    public float Step { get; init; } = 0.4f;

    /// <summary>Its raised floors are of wood; otherwise they are stone.</summary>
    public bool HasBoards { get; init; }

    /// <summary>Steps creak on its ground.</summary>
    public bool HasSnow { get; init; }

    public required PlaceSounds Sounds { get; init; }

    /// <summary>Its shape.</summary>
    public required Func<PlaceModel> Model { get; init; }

    /// <summary>Its template.</summary>
    public required Func<SceneObject> Build { get; init; }
}
