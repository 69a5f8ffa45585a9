/*
 * Lists a haul in pooled slots: materials first, then new recipes, then known ones. OnOpenStart
 * fills the list from its parameter and chooses the words and the subscription note. The close
 * button works only from OnOpenEnd on, and OnCloseEnd gives the slots back to the pool.
 */
using UI;

/// <summary>What travelers have found while the player was away. All of it lies in the bag already.</summary>
public class TreasureUI : UIBase
{
    internal SceneObject contentTr = null!;
    internal Button closePanelBtn = null!;
    internal UIObjectPool _slotPool = null!;
    internal LocalFont words = null!;

    /// <summary>Why some ideas show gold.</summary>
    internal SceneObject knownObj = null!;

    /// <summary>What is said about the subscription, with it and without.</summary>
    internal SceneObject subscribeOnObj = null!, subscribeOffObj = null!;

    private const int Lines = 4;
    private int _line;

    /// <summary>Nobody hears the same thing at every return, nor at every start.</summary>
    public override void Init() => _line = (int)GameTimer.Instance.GetCurrentDateTime().DayOfWeek;

    public override void Remove() => _slotPool.RemoveAll();

    public override void OnOpenStart(UIParam? data)
    {
        base.OnOpenStart(data);
        if (data is UIParamTreasureInfo haul)
        {
            _SetData(haul.materialList, haul.newRecipeDic, haul.existingRecipeDic);
        }

        // The line moves on before it is used, and the remainder keeps the key between 1 and 4.
        // Opened first on a Wednesday, _line goes from 3 to 4 and gives 1; the next opening gives
        // 2.
        words.SetLocalizedText($"local_find_desc_{++_line % Lines + 1}");
        // Locked until OnOpenEnd, so that a touch on it cannot close the page halfway through
        // opening.
        closePanelBtn.Interactable = false;
        var isSubscribe = LocalUserInfo.Instance.Shop.isSubscribe;
        (subscribeOnObj.Active, subscribeOffObj.Active) = (isSubscribe, !isSubscribe);
    }

    public override void OnOpenEnd()
    {
        base.OnOpenEnd();
        closePanelBtn.Interactable = true;
    }

    public override void OnCloseEnd()
    {
        _slotPool.ReturnAll();
        base.OnCloseEnd();
    }

    public void OnClickBtnSubscribe()
    {
        Close();
        ShopManager.Instance.OpenShopUI(ShopCategoryType.None, E_UIType.MenuUI);
    }

    private void _SetData(List<MaterialElement> materialList, Dictionary<int, int> newRecipeList, Dictionary<int, int> existingRecipeList)
    {
        // Slots of an earlier haul go back first, or they would stand among the new ones.
        _slotPool.ReturnAll();
        knownObj.Active = existingRecipeList.Count > 0;
        foreach (var material in materialList)
        {
            Next().Init(material);
        }

        foreach (var (id, count) in newRecipeList)
        {
            Next().Init(id, count, true);
        }

        foreach (var (id, count) in existingRecipeList)
        {
            Next().Init(id, count, false);
        }

        TreasureSlot Next()
        {
            var slot = _slotPool.GetObject<TreasureSlot>(contentTr);
            // A slot from the pool may come with any place among its siblings. Sending each to the
            // end makes the order on the page the order of the calls.
            slot.Object.SiblingIndex = int.MaxValue;
            return slot;
        }
    }
}
