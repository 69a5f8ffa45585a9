/// <summary>Marks a tab on which something is new.</summary>
public class InventoryNewMarkCategory : Component
{
    internal int _category_index;
    internal SceneObject _newMark = null!;

    /// <summary>Asked whenever the mark is shown, and after news that concern it.</summary>
    protected virtual bool IsNew => LocalUserInfo.Instance.IsInventoryNewMarkCategory(_category_index);

    protected override void OnStarted()
    {
        MessageManager.Instance.AddMessageEvent(eMESSAGE_CODE.UpdateItemNewMarkCategory, _OnUpdateItemNewMarkCategory);
        // Messages report only later changes, so the present state is read once at the start.
        Update();
    }

    protected override void OnEnabled() => Update();

    protected override void OnDestroyed()
    {
        // The handler is taken off only while the manager still exists.
        if (MessageManager.CheckInstance)
        {
            MessageManager.Instance.RemoveMessageEvent(eMESSAGE_CODE.UpdateItemNewMarkCategory, _OnUpdateItemNewMarkCategory);
        }
    }

    /// <summary>
    /// The subclass for the entire bag answers true here, because news in one category can change
    /// its own answer.
    /// </summary>
    protected virtual bool Concerns(int category) => category == _category_index;

    /// <summary>
    /// CheckInstance comes first: without the user data IsNew is not evaluated, and the mark is
    /// hidden.
    /// </summary>
    private void Update() => _newMark.Appear(LocalUserInfo.CheckInstance && IsNew);

    private void _OnUpdateItemNewMarkCategory(IMessage message)
    {
        if (Concerns(((Message.UpdateItemNewMarkCategory)message).Category))
        {
            Update();
        }
    }
}
