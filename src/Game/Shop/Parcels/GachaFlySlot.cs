/// <summary>It flies out of the parcel and lies down there.</summary>
public sealed class GachaFlySlot : GachaRewardSlot
{
    // Seconds.
    private const double FlyTime = 0.7;

    // Of the picture when it comes out.
    private const float StartScale = 2;

    private Sequence? _sequence;

    /// <param name="delay">Seconds.</param>
    /// <param name="parcel">Where it comes from, in the world.</param>
    public void AniStart(double delay, Vector3 parcel)
    {
        _sequence?.Kill();
        var (picture, home) = (itemIcon.Object, itemIcon.Rect.AnchoredPosition);
        _sequence = this.Sequence().Interval(delay).Call(() =>
        {
            var from = Object.ToLocal(parcel);
            (picture.Active, itemIcon.Rect.AnchoredPosition, picture.LocalScale) = (true, new Vector2(from.X, from.Y), new Vector3(StartScale));
            picture.SlideTo(home, FlyTime, Ease.OutQuart);
            picture.ScaleTo(1, FlyTime, Ease.OutQuart);
            paper.FadeTo(1, FlyTime, Ease.InCubic);
        });
    }
}
