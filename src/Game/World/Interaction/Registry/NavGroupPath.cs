namespace Brambleworks.Interaction;

/// <param name="path">The groups that are passed, the first one included and the last one not.</param>
public sealed record NavGroupPath(int departureNavGroupId, int destinationNavGroupId, List<int> path);
