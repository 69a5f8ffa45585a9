/*
 * Keeps one button for each usable skill of a landmark or special guest, and shows it only while
 * that skill is ready. At the start it makes buttons for the owners already there, then listens
 * for messages that bring new ones. A button whose skill rests is hidden but stays in the list, so
 * the next message can show it again. In each late update the buttons follow their owners first
 * and then make room for each other. The list is emptied only when the component is destroyed.
 */
using Message;

/// <summary>Buttons over whoever has a skill to use: over landmarks, and over special guests. Each is there while its skill is ready.</summary>
public partial class SkillStatusUI : Component, IGameRoutineLateUpdate
{
    internal SceneObject _graphicContainer = null!;

    /// <summary>A hidden button to copy.</summary>
    internal SkillStatusUI_ActiveSlot _originActiveSlot = null!;

    private readonly List<SkillStatusUI_ActiveSlot> _listActiveSlot = [];

    public void Execute(float fElapsed)
    {
        foreach (var button in _listActiveSlot)
        {
            button.Execute(fElapsed);
        }

        // Comes after the buttons have moved, because it measures overlaps from where they stand
        // now. The shift it finds shows when a button next updates its position.
        KeepApart(fElapsed);
    }

    protected override void OnStarted()
    {
        GamePlayManager.Instance.AddRegistRoutine(this);
        _originActiveSlot.Object.Active = false;
        foreach (var landmark in LandmarkController.Instance.GetAcquireLandmark)
        {
            _CreateSlot(landmark.skillElement);
        }

        foreach (var id in TravelerController.Instance.travelerDic.Keys)
        {
            _CreateSlotTraveler(id);
        }

        // Listening starts after the existing owners have their buttons; later ones arrive by
        // message.
        Listen(MessageManager.Instance.AddMessageEvent);
    }

    protected override void OnDestroyed()
    {
        // On shutdown the managers may go first, so each is asked for only while CheckInstance
        // confirms it.
        if (GamePlayManager.CheckInstance)
        {
            GamePlayManager.Instance.RemoveRegistRoutine(this);
        }

        foreach (var button in _listActiveSlot)
        {
            button.Remove();
        }

        _listActiveSlot.Clear();
        if (MessageManager.CheckInstance)
        {
            Listen(MessageManager.Instance.RemoveMessageEvent);
        }
    }

    private void _CreateSlotTraveler(int id)
    {
        // A guest needs the Vip grade and a skill; an unknown id, another grade or no skill makes
        // no button.
        if (TravelerController.Instance.GetActor(id) is { PrivateData.tableData.grade: E_TravelerGrade.Vip, skillElement: { } skill })
        {
            _CreateSlot(skill);
        }
    }

    private void _CreateSlot(SkillElement skillElement)
    {
        // Passive skills have nothing to press, so they are passed over.
        if (skillElement is SkillElement_Active)
        {
            _CreateActiveSlot().Init(skillElement);
        }
    }

    private SkillStatusUI_ActiveSlot _CreateActiveSlot()
    {
        var button = _originActiveSlot.Copy(_graphicContainer);
        // The template is hidden, so the copy is switched on here. Init then hides it again if the
        // skill rests.
        button.Object.Active = true;
        _listActiveSlot.Add(button);
        return button;
    }

    /// <summary>
    /// Takes the adding or the removing method, so both use the same list of handlers and none
    /// stays registered by oversight.
    /// </summary>
    private void Listen(Action<eMESSAGE_CODE, Action<IMessage>> how)
    {
        how(eMESSAGE_CODE.ActiveUseSkill, _OnUseSkill);
        how(eMESSAGE_CODE.DeactiveUseSkill, _OnUseSkill);
        how(eMESSAGE_CODE.CreateUseSkill, _OnCreateUseSkill);
        how(eMESSAGE_CODE.LandMarkOpen, _OnLandMarkOpen);
        how(eMESSAGE_CODE.TravelerVisit, _OnTravelerVisit);
    }

    /// <summary>
    /// Serves both messages and does not read which skill was meant: each button asks its own
    /// skill. This works because a skill changes its state before it sends.
    /// </summary>
    private void _OnUseSkill(IMessage message) => _listActiveSlot.ForEach(static button => button.UpdateActiveSkill());

    private void _OnCreateUseSkill(IMessage message) => _CreateSlot(((CreateUseSkill)message).SkillElement);

    private void _OnLandMarkOpen(IMessage message)
    {
        if (LandmarkController.Instance.GetLandmarkElement(((LandMarkOpen)message).LandMarkId) is { } landmark)
        {
            _CreateSlot(landmark.skillElement);
        }
    }

    private void _OnTravelerVisit(IMessage message)
    {
        if (message is TravelerVisit { isVip: true } visit)
        {
            _CreateSlotTraveler(visit.travelerId);
        }
    }
}
