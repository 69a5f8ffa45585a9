/// <summary>Marks a thing that the player has not looked at yet.</summary>
public class InventoryNewMarkItem : Component
{
    internal SceneObject _newMark = null!;

    private int _category, _id;

    public void SetData(int category, int id)
    {
        (_category, _id) = (category, id);
        _newMark.Active = LocalUserInfo.Instance.IsInventoryNewMark(category, id);
    }

    /// <summary>The player has looked at it.</summary>
    public void RemoveNewMark()
    {
        if (_id != 0)
        {
            LocalUserInfo.Instance.RemoveInventoryNewMark(_category, _id);
        }

        Hide();
    }

    /// <summary>It marks nothing. Whatever it marked before stays new.</summary>
    public void Hide()
    {
        (_category, _id) = (0, 0);
        _newMark.Active = false;
    }
}
