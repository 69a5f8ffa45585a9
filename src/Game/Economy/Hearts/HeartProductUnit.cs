using Brambleworks.Actor;

/// <summary>
/// One maker of hearts. It borrows a traveler, waits its term, and with some luck a heart lies there; picked up or not, it looks for a traveler again.
/// </summary>
public class HeartProductUnit(HeartProductData row, HeartProductFactory factory)
{
    public enum E_State
    {
        /// <summary>Never begun: there is no area yet.</summary>
        None = 0,

        /// <summary>Every traveler is busy.</summary>
        Wait = 1,
        InProduct = 2,
        CompleteProduct = 3,
        Max = 4,
    }

    // Seconds until it asks again for a free traveler.
    private const double Retry = 3;

    // Seconds that the sum of many frames may be short of a whole number.
    private const double Short = 1e-6;

    private double _fProductTime;
    private double _fProductTerm, _fLivingTime;
    private float _fAutoCollectionRate;

    public int ProductId => row.id;

    public E_State State { get; private set; }

    public BaseActor? Target { get; private set; }

    /// <summary>Nobody is free.</summary>
    public void SetWait() => (Target, State, _fProductTime) = (null, E_State.Wait, 0);

    /// <summary>Begins a term with this traveler.</summary>
    public void SetReadyProduct(BaseActor traveler) => (Target, State, _fProductTime) = (traveler, E_State.InProduct, 0);

    /// <summary>The heart lies there.</summary>
    public void SetCompleteProduct() => (State, _fProductTime) = (E_State.CompleteProduct, 0);

    /// <summary>Terms and chances as they are now. A term that runs keeps the time it has.</summary>
    public void UpdateProudctInfo(bool boosting)
    {
        var rules = CSVDataManager.Instance.constantData;
        _fProductTerm = row.product_term * (boosting ? rules.heart_boosting_base_reduce_product_term : 1.0);
        _fAutoCollectionRate = rules.heart_product_auto_collecting_rate * (boosting ? rules.heart_boosting_increase_auto_collecting_rate : 1);
        _fLivingTime = rules.heart_product_living_time * (boosting ? rules.heart_boosting_reduce_living_time : 1.0);
    }

    public void Execute(float fElapsed)
    {
        _fProductTime += fElapsed;
        switch (State)
        {
            case E_State.Wait when Passed(Retry):
                factory.ReadyProduct(this);
                break;
            case E_State.InProduct when Passed(_fProductTerm):
                EndTerm();
                break;
            case E_State.CompleteProduct when Passed(_fLivingTime):
                DisappearHeart();
                break;
        }
    }

    /// <summary>Nobody picked it up.</summary>
    public void DisappearHeart() => factory.DisappearHeartUnit(ProductId, Target);

    private bool Passed(double seconds) => _fProductTime >= seconds - Short;

    private void EndTerm()
    {
        // One more than the percentage of the table: even a rate of 0 has its day.
        if (Target.Alive() && Chance.Range(0, 100) <= row.product_success_rate)
        {
            factory.ProductHeart(this, Chance.Share <= _fAutoCollectionRate);
        }
        else
        {
            factory.ReadyProduct(this);
        }
    }
}
