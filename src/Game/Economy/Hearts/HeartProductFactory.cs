/// <summary>All makers of hearts. More guests wake more of them; each works with a traveler of its own.</summary>
public partial class HeartProductFactory
{
    // Hearts are left only where somebody feels at home.
    private const int FirstArea = 1;

    /// <summary>
    /// Only ever added to, with one unit for each product id.
    /// </summary>
    private readonly List<HeartProductUnit> _units = [];

    // Travelers who work for a maker.
    private readonly List<SceneObject> _listObject = [];

    /// <summary>
    /// An area that cannot be found counts as closed.
    /// </summary>
    private static bool IsHome => TravelAreaController.Instance.GetTravelElement(FirstArea)?.IsOpen() == true;

    public void Init()
    {
        _UpdateHeartProductUnits();
        Listen(MessageManager.Instance.AddMessageEvent);
    }

    public void Remove()
    {
        Listen(MessageManager.Instance.RemoveMessageEvent);
    }

    public void Execute(float fElapsed)
    {
        // Units are not stepped here, so their timers stand still rather than catching up later.
        if (_isTutorial || !IsHome)
        {
            return;
        }

        // An index loop bears a unit being added while another one runs; foreach would throw.
        for (var i = 0; i < _units.Count; i++)
        {
            _units[i].Execute(fElapsed);
        }
    }

    public HeartProductUnit? GetProductUnit(int productId)
    {
        foreach (var unit in _units)
        {
            if (unit.ProductId == productId)
            {
                return unit;
            }
        }

        return null;
    }

    /// <summary>Lets the maker's traveler go and looks for another one, who may be the same.</summary>
    public void ReadyProduct(HeartProductUnit unit)
    {
        // Let go before the search, so the list no longer holds this traveler when it is passed
        // on.
        if (unit.Target is { } last)
        {
            _listObject.Remove(last.Object);
        }

        if (TravelerController.Instance.GetEmptyTraveler(_listObject) is { } traveler)
        {
            _listObject.Add(traveler.Object);
            unit.SetReadyProduct(traveler);
        }
        else
        {
            // Clears the unit's target; its own Execute then comes back here after the retry time.
            unit.SetWait();
        }
    }

    /// <summary>A heart lies at the traveler's feet.</summary>
    public void ProductHeart(HeartProductUnit unit, bool bAutoCollect)
    {
        // A share at or below the rate gives a big heart of scale 2, otherwise 1.
        var scale = Chance.Share <= CSVDataManager.Instance.constantData.basic_prodcut_big_heart_rate ? 2 : 1;
        // Changes state and timer but keeps the target, which the message below needs. The caller
        // must have checked that there is one, as EndTerm does.
        unit.SetCompleteProduct();
        MessageSender.Instance.TravelHeartAppear(unit.ProductId, unit.Target!.Object, scale, bAutoCollect);
    }

    /// <summary>The heart is gone: its maker begins anew.</summary>
    public void ResetHeartUnit(int productId, SceneObject? traveler, bool bAcquire)
    {
        // Lesson hearts belong to no unit, so the id and the traveler are not looked at.
        if (_isTutorial)
        {
            ResetProductTutorial();
            return;
        }

        // The traveler is freed even if no unit has this id. ReadyProduct may try to remove it
        // again, which does nothing.
        if (traveler is not null)
        {
            _listObject.Remove(traveler);
        }

        if (GetProductUnit(productId) is { } unit)
        {
            ReadyProduct(unit);
        }
    }

    public void DisappearHeartUnit(int productId, SceneObject? traveler)
    {
        // The unit may hold another traveler after this, so the message below uses the one passed
        // in, not the unit's target.
        ResetHeartUnit(productId, traveler, false);
        MessageSender.Instance.TravelHeartDisappear(productId, traveler);
    }

    private void _UpdateHeartProductUnits()
    {
        foreach (var row in CSVDataManager.Instance.GetHeartProductDataList(TravelerController.Instance.TotalTravelerCount))
        {
            // Makes repeated calls harmless: known ids keep their unit, state and running time,
            // and only new rows add one.
            if (GetProductUnit(row.id) is not null)
            {
                continue;
            }

            var unit = new HeartProductUnit(row, this);
            // Must come before the unit runs: with its term still 0, the first frame would already
            // end it.
            unit.UpdateProudctInfo(MoneyDataController.Instance.HeartBoosting.IsBoosting);
            _units.Add(unit);
            // Otherwise the unit stays in None until _OnTravelObjectAppear finds the area open.
            if (IsHome)
            {
                ReadyProduct(unit);
            }
        }
    }

    /// <summary>
    /// Adding and removing share this one list, so the two cannot drift apart. Removal works with
    /// fresh delegates because those for the same method and object compare equal.
    /// </summary>
    private void Listen(Action<eMESSAGE_CODE, Action<IMessage>> how)
    {
        how(eMESSAGE_CODE.TravelerVisit, _OnTravelerVisit);
        how(eMESSAGE_CODE.TravelObjectAppear, _OnTravelObjectAppear);
        how(eMESSAGE_CODE.HeartBoostingStart, _OnHeartBoostingStart);
        how(eMESSAGE_CODE.HeartBoostingStop, _OnHeartBoostingStop);
    }

    private void _OnTravelerVisit(IMessage message)
    {
        // Units missed here are made up for when SetTutorial(false) calls the same update.
        if (!Tutor.IsFirstChapterOn)
        {
            _UpdateHeartProductUnits();
        }
    }

    // Makers from before the first area have slept until now.
    private void _OnTravelObjectAppear(IMessage message)
    {
        if (_isTutorial || !IsHome)
        {
            return;
        }

        foreach (var unit in _units)
        {
            // Waiting units retry by themselves, and the others already have a traveler whose term
            // must not restart.
            if (unit.State == HeartProductUnit.E_State.None)
            {
                ReadyProduct(unit);
            }
        }
    }

    private void _OnHeartBoostingStart(IMessage message)
    {
        if (!_isTutorial)
        {
            UpdateUnits(true);
        }
    }

    private void _OnHeartBoostingStop(IMessage message) => UpdateUnits(false);

    private void UpdateUnits(bool boosting)
    {
        foreach (var unit in _units)
        {
            // Only terms and chances change; a shorter term can therefore end on the very next
            // frame.
            unit.UpdateProudctInfo(boosting);
        }
    }
}
