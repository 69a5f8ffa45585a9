using Tindra.Content.Models;

namespace Tindra.Content.Landmarks;

/// <summary>A small building on an islet of its own, between the places.</summary>
/// <param name="Id">Its row in the tables has the same number.</param>
/// <param name="Template">Named like in <c>LandmarkData</c>.</param>
/// <param name="Place">The middle of its ground.</param>
internal sealed record Landmark(int Id, string Name, string Template, Vector3 Place)
{
    public required Lazy<PlaceModel> Model { get; init; }

    /// <summary>Points at the edges of places around, from where friends wave at it. The last one opens when it has grown.</summary>
    public required (int Place, float X, float Z)[] SeenFrom { get; init; }

    /// <summary>What moves there, and how it comes.</summary>
    public required Action<LandmarkFrame> Lives { get; init; }
}
