/*
 * Builds one row per talent and keeps the rows by talent type, so that a message can reach a
 * single row or all of them. Init copies the template for each talent and then starts listening;
 * Release destroys the rows, empties the dictionary and stops listening. Nothing is filled in
 * here: each row gets its talent once in Init and later refreshes itself through UpdateInfo.
 */
using Message;

/// <summary>The page of the main menu for talents: a row for each.</summary>
public class Menu_Talent : BaseMenu
{
    // Units of one row with its gap.
    private const float RowHeight = 175;

    /// <summary>A hidden row to copy.</summary>
    internal TalentSlot _originSlot = null!;
    internal LayoutGroup _contentParent = null!;

    private readonly Dictionary<E_BaseCampTalentType, TalentSlot> _dicTalentSlot = [];

    public override E_MainMenuType MenuType => E_MainMenuType.Talent;

    /// <summary>
    /// Null for a type without a row, which includes any call before Init or after Release.
    /// </summary>
    public TalentSlot? GetTalentSlot(E_BaseCampTalentType talentType) => _dicTalentSlot.GetValueOrDefault(talentType);

    public override void Init()
    {
        _originSlot.Object.Active = false;
        foreach (var talent in BaseCampController.Instance.GetTalentElementEnumerator())
        {
            var row = _originSlot.Copy(_contentParent.Object);
            row.Object.Active = true;
            row.Init(talent);
            _dicTalentSlot.TryAdd(talent.TalentType, row);
        }

        Listen(MessageManager.Instance.AddMessageEvent);
        base.Init();
    }

    public override void Release()
    {
        base.Release();
        foreach (var row in _dicTalentSlot.Values)
        {
            // The row gets its own Remove while its object still exists; DestroyNow comes after
            // it.
            row.Remove();
            row.Object.DestroyNow();
        }

        // Without this, GetTalentSlot would hand out destroyed rows, and a later Init could not
        // store new ones, as TryAdd keeps the entry already there.
        _dicTalentSlot.Clear();
        Listen(MessageManager.Instance.RemoveMessageEvent);
    }

    protected override void Stagger()
    {
        var i = 0;
        foreach (var row in _dicTalentSlot.Values)
        {
            // The first row gets index 0, the next 1, and so on, so the delay follows the row's
            // place in the list.
            row.SetInOutOffset(RowDelay(i++, _contentParent, RowHeight));
        }
    }

    /// <summary>
    /// The first four messages may concern several talents at once, so they refresh all rows; a
    /// talent's own level-up names its type and refreshes just that row.
    /// </summary>
    private void Listen(Action<eMESSAGE_CODE, Action<IMessage>> how)
    {
        how(eMESSAGE_CODE.ChangeRuby, _OnChange);
        how(eMESSAGE_CODE.ChangeTicket, _OnChange);
        how(eMESSAGE_CODE.BaseCampEnvLevelUp, _OnChange);
        how(eMESSAGE_CODE.TravelerPossibleListUpdate, _OnChange);
        how(eMESSAGE_CODE.BaseCampTalentLevelUp, _OnTalentLevelUp);
    }

    private void _OnChange(IMessage message)
    {
        foreach (var row in _dicTalentSlot.Values)
        {
            row.UpdateInfo();
        }
    }

    private void _OnTalentLevelUp(IMessage message) => GetTalentSlot(((BaseCampTalentLevelUp)message).talentType)?.UpdateInfo();
}
