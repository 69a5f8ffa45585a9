namespace Tindra.Engine;

/// <summary>Its object is there during the cuts and gone outside them.</summary>
public sealed class ActiveTrack(string name, SceneObject target) : CutTrack<bool>(name, target)
{
    public ActiveTrack On(double start, double length)
    {
        Cut(start, length, true);
        return this;
    }

    protected override void Show(double time, double duration)
    {
        var active = false;
        foreach (var cut in Cuts)
        {
            active |= cut.Weight(time, duration) > 0;
        }

        target.Active = active;
    }
}
