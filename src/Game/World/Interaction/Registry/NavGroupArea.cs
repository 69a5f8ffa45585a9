namespace Brambleworks.Interaction;

/// <summary>A circle around all wandering areas of a group: whoever sees it sees the group.</summary>
public readonly record struct NavGroupArea(int navGroupId, float range, Vector3 position)
{
    /// <summary>The smallest circle around both.</summary>
    public NavGroupArea With(NavGroupArea added)
    {
        var distance = Vector3.Distance(position, added.position);
        if (range >= distance + added.range)
        {
            return this;
        }

        var away = distance > 0 ? (position - added.position) / distance : Vector3.UnitX;
        var (far, near) = (position + away * range, added.position - away * added.range);
        return new NavGroupArea(navGroupId, (distance + range + added.range) / 2, (far + near) / 2);
    }
}
