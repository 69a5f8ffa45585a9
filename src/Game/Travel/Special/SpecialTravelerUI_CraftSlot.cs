/*
 * Puts a button over a traveler and, for the one whose id is craft_traveler_id, leads from it to
 * the CraftUI window. Two marks follow the craft slots of the local user: Init looks at them at
 * once, and Execute looks again about once a second while the object is active. Look only reads
 * states and times, so the marks change nothing in the craft data.
 */
using Brambleworks.Actor;
using UI;

/// <summary>The way to the bench, over its maker. Two marks tell from afar that something is being made, and that something is done.</summary>
public class SpecialTravelerUI_CraftSlot : SpecialTravelerUI_Slot
{
    internal SceneObject craftingMarkObj = null!, craftEndMarkObj = null!;

    // Seconds since the marks were looked at.
    private float _passedTime;

    public override void Init(BaseActor traveler)
    {
        // The base call comes first because it clears the click list; a handler added before it
        // would be lost.
        base.Init(traveler);
        if (traveler.actorId == CSVDataManager.Instance.constantData.craft_traveler_id)
        {
            slotBtn.Clicked.Add(() => UIManager.Instance.Show(E_UIType.CraftUI, new UIParamCraftData(traveler, true, null)));
            slotBtn.Object.Tag = "Tag_CraftSlot3DUI";
            CraftSlot.MarkOffers();
        }

        // Look returns early when there are no craft slots and leaves the marks alone, so they are
        // switched off here first.
        craftingMarkObj.Active = craftEndMarkObj.Active = false;
        _passedTime = 0;
        Look();
    }

    public void OnOffCraftingMark(bool isOn) => craftingMarkObj.Appear(isOn);

    public void OnOffCraftEndMark(bool isOn) => craftEndMarkObj.Appear(isOn);

    public override void Execute(float fElapsed)
    {
        base.Execute(fElapsed);
        _passedTime += fElapsed;
        if (_passedTime >= 1 && Object.Active)
        {
            _passedTime = 0;
            Look();
        }
    }

    /// <summary>During the lesson about the bench it stays, whatever the server does.</summary>
    protected override void _ChangeNetworkState()
    {
        if (Tutor.IsBenchKnown)
        {
            base._ChangeNetworkState();
        }
    }

    private void Look()
    {
        var slots = LocalUserInfo.Instance.Craft.infoList;
        if (slots.Count == 0)
        {
            return;
        }

        var (isRunning, isDone, now) = (false, false, GameTimer.Instance.CurrentTime);
        foreach (var slot in slots)
        {
            if (slot.data.currentState == CraftSlotState.Complete)
            {
                isDone = true;
            }
            else if (slot.data.currentState == CraftSlotState.Crafting && CSVDataManager.Instance.GetCraftDataById(slot.data.id) is { } craft)
            {
                // A slot whose state is still Crafting counts as done once its time is up: with a
                // craft_time of 60, it runs at 59 passed and is over at 60. Several slots are
                // joined by "or", so both marks can show together.
                var isOver = now - slot.data.craftStartTime >= craft.craft_time;
                (isRunning, isDone) = (isRunning || !isOver, isDone || isOver);
            }
        }

        OnOffCraftingMark(isRunning);
        OnOffCraftEndMark(isDone);
    }
}
