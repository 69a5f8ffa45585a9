using Brambleworks.Interaction;

namespace Tindra.Content.Places;

/// <summary>Something that somebody brings along: it is there only while its spot is taken.</summary>
internal sealed class Unfolding(ActionSpot spot, SceneObject thing) : Component
{
    private const double Opens = 0.6, Folds = 0.4;

    /// <summary>Like a book, so that nothing sinks into the ground.</summary>
    public static readonly Vector3 Folded = new(0.03f, 0.8f, 0.6f);

    private bool _isOpen;

    /// <param name="thing">Placed as seen from the spot.</param>
    public static T At<T>(T spot, SceneObject thing) where T : ActionSpot
    {
        thing.LocalScale = Folded;
        thing.Active = false;
        spot.Object.Add(thing);
        spot.Object.Attach(new Unfolding(spot, thing));
        return spot;
    }

    protected override void OnUpdate()
    {
        var isTaken = spot.Holder is not null;
        if (isTaken == _isOpen)
        {
            return;
        }

        _isOpen = isTaken;
        if (isTaken)
        {
            thing.Active = true;
            thing.ScaleTo(1, Opens, Ease.OutBack);
        }
        else
        {
            thing.ScaleTo(Folded, Folds, Ease.InBack).Then(() => thing.Active = _isOpen);
        }
    }
}
