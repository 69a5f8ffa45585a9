/// <summary>While hearts are explained, no maker works and one heart follows the other.</summary>
public partial class HeartProductFactory
{
    // The heart of the lesson has no maker.
    private const int TutorialProduct = 0;

    private bool _isTutorial;

    public void SetTutorial(bool bActive)
    {
        if (!bActive)
        {
            // Guests who came during a lesson have woken no maker yet.
            _UpdateHeartProductUnits();
        }

        if (_isTutorial == bActive)
        {
            return;
        }

        if (bActive)
        {
            foreach (var unit in _units)
            {
                unit.DisappearHeart();
                unit.SetWait();
            }

            _listObject.Clear();
            _isTutorial = true;
            return;
        }

        MessageSender.Instance.TravelHeartDisappear(TutorialProduct, null);
        foreach (var unit in _units)
        {
            ReadyProduct(unit);
        }

        _isTutorial = false;
    }

    public void ProductHeartTutorial()
    {
        // One that somebody was too quick for may be late, and two would lie over each other.
        if (UIManager.Instance.menuUI?._worldIcon.HeartOf(null) is null && TravelerController.Instance.GetEmptyTraveler(_listObject) is { } traveler)
        {
            MessageSender.Instance.TravelHeartAppear(TutorialProduct, traveler.Object, 1, false);
        }
    }

    private void ResetProductTutorial()
    {
        MessageSender.Instance.TravelHeartDisappear(TutorialProduct, null);
        var delay = UIManager.Instance.tutorialUI?.autoProduceDelay ?? 0;
        MoneyDataController.Instance.After(delay, () =>
        {
            if (_isTutorial)
            {
                ProductHeartTutorial();
            }
        });
    }
}
