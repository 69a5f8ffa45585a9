/// <summary>A little chest that a traveler has turned up. It waits for a while and opens when it is touched, once.</summary>
public class TreasureElement : AttachObject
{
    /// <summary>What is seen where it has been opened, and where it has gone by itself.</summary>
    internal AttachObject? openedPrefab, gonePrefab;

    private bool _isLive;
    private bool _isTouched;
    private Routine? _life;
    private TreasureFindEventBehavior? _treasureSpot;
    private MaterialElement? _materialElement;
    private RecipeElement? _recipeElement;

    /// <param name="materialElement">What is in it.</param>
    /// <param name="lifeTime">Seconds of play; below 0 it waits for ever.</param>
    public void Init(MaterialElement materialElement, float lifeTime) => Begin(materialElement, null, lifeTime);

    /// <inheritdoc cref="Init(MaterialElement, float)"/>
    public void Init(RecipeElement recipeElement, float lifeTime) => Begin(null, recipeElement, lifeTime);

    /// <summary>As long as it is there, its spot turns up nothing else.</summary>
    public void SetParentSpot(TreasureFindEventBehavior treasureSpot)
    {
        _treasureSpot = treasureSpot;
        treasureSpot.canMakeTreasure = false;
    }

    public void GetTreasure()
    {
        if (!_isLive || _isTouched)
        {
            return;
        }

        _isTouched = true;
        var (place, bag) = (Camera.Main?.WorldToScreen(Object.Position) ?? default, InventoryController.Instance);
        if (_materialElement is { } material)
        {
            TreasureGetUI.Instance?.FlyTreasureItem(material, place);
            bag.AddMaterialItem(material, true);
        }
        else if (_recipeElement is { } recipe)
        {
            bag.AddRecipeItem(recipe.Id, place, true, true);
        }

        QuestController.Instance.UpdateQuest(E_QuestTermType.GetMaterial, 0);
        MessageSender.Instance.OpenTreasureBox();
        _Remove(openedPrefab);
    }

    private void Begin(MaterialElement? material, RecipeElement? recipe, float lifeTime)
    {
        (_treasureSpot, _materialElement, _recipeElement) = (null, material, recipe);
        (_isLive, _isTouched) = (true, false);
        _life?.Stop();
        _life = lifeTime < 0 ? null : Run(_CheckLife(lifeTime));
    }

    private IEnumerable<Wait> _CheckLife(float lifeTime)
    {
        yield return new WaitForIngameSecond(lifeTime);
        _life = null;
        if (_isLive && !_isTouched)
        {
            _Remove(gonePrefab);
        }
    }

    private void _Remove(AttachObject? trace)
    {
        (_isLive, _isTouched) = (false, false);
        _life?.Stop();
        _life = null;
        SetTrigger(DefsAnimation.trigger_EndLoop);
        _treasureSpot?.canMakeTreasure = true;
        _treasureSpot = null;
        if (trace is not null)
        {
            ActorBehavior.Register(trace);
            InstancePoolManager.Instance.Spawn<AttachObject>(trace)?.Object.Place(Object.Position, Object.Rotation);
        }

        // The next find may be this very box.
        if (TouchManager.Instance.HitTr == Object)
        {
            TouchManager.Instance.HitTr = null;
        }

        Despawn();
    }
}
