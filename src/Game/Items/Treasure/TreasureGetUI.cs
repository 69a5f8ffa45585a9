/// <summary>The layer on which found things fly into the bag. Open during the whole of play, and empty.</summary>
public class TreasureGetUI : UIBase
{
    public static TreasureGetUI? Instance => UIManager.Instance.GetUI<TreasureGetUI>(E_UIType.TreasureGetUI);

    public override void Init() { }

    public override void Remove() { }

    /// <summary>An icon with its number, from its place on the screen.</summary>
    public void DoTreasureFlyIconAni(Vector3 startPos, Sprite? icon, int count) { }

    public void FlyTreasureItem(MaterialElement materialElement, Vector3 startPos) { }

    public void FlyTreasureRecipeItem(RecipeElement recipeElement, Vector3 startPos, bool isNew) { }
}
