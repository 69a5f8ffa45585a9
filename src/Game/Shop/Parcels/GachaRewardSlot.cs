/// <summary>A thing from a parcel: it flies out and lies down in its place.</summary>
public sealed class GachaRewardSlot : Component
{
    internal Image itemIcon = null!;
    internal Label nameText = null!;
    internal Label countText = null!;
    internal Label infoText = null!;

    /// <summary>In place of name and count.</summary>
    internal Label longNameText = null!;

    /// <summary>Its paper and words. They come when the picture has landed.</summary>
    internal Group paper = null!;

    // Seconds.
    private const double FlyTime = 0.7;

    // Of the picture when it comes out.
    private const float StartScale = 2;

    private Sequence? _sequence;

    public void Init(GachaReward reward)
    {
        (itemIcon.Sprite, nameText.Text, countText.Text) = (reward.icon, reward.name, $"{reward.count}");
        longNameText.Text = reward.count > 1 ? Localization.Instance.Join(reward.name, reward.count) : reward.name;
        (nameText.Object.Active, countText.Object.Active, longNameText.Object.Active) = (!reward.isLong, !reward.isLong, reward.isLong);
        (infoText.Text, infoText.Object.Active) = ($"{reward.worth}", reward.worth > 0);
        (itemIcon.Object.Active, paper.Alpha) = (false, 0);
    }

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
