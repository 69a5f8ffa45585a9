/// <summary>Packages that belong to a visit go with it.</summary>
internal static class OfferTime
{
    /// <summary>
    /// A visit without local data counts as not running.
    /// </summary>
    public static bool IsOn(int visit) => EventController.Instance.GetEventLocalData(visit) is { isEventOn: true };

    public static void Show(Label text, int visit)
    {
        // Exactly zero seconds already counts as over and shows the end text instead of a time.
        var seconds = EventController.Instance.GetRemainEventTime(visit);
        if (seconds > 0)
        {
            DefsFunc.SetRemainTimeTxt(text, TimeSpan.FromSeconds(seconds));
        }
        else
        {
            text.Text = Localization.Instance.GetLocalText("local_shop_package_date_end");
        }
    }
}
