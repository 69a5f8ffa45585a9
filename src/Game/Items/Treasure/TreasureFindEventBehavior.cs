using Brambleworks.Actor;
using Brambleworks.Interaction;

/// <summary>Where travelers do something, they now and then turn up a little chest.</summary>
public class TreasureFindEventBehavior : ActionBehavior
{
    private const int Anything = -1;

    // World units from a traveler's feet to the middle of a chest that it does not stand in.
    private const float Room = 1;

    // Than the best place, when there is no room around the traveler.
    private const float Farther = 1.5f;

    // To its right, where nobody has said more.
    private static readonly Vector3 _aside = new(1.1f, 0, 0);

    /// <summary>It may be anything; otherwise one of the lists. Without a list of ideas it may be any idea.</summary>
    internal bool isRandom;
    internal bool isMaterial = true;
    internal List<int> materialdList = [];
    internal List<int> recipeList = [];

    /// <summary>Where the chest stands, on the nearest ground.</summary>
    internal SceneObject? treasurePosTr;

    /// <summary>Seconds of play.</summary>
    internal float treasureLifeTime = 10;
    internal float delayToShow;

    /// <summary>Where the traveler is sent then.</summary>
    internal BaseSpot? successSpot, failSpot;

    /// <summary>No chest of this spot is out.</summary>
    internal bool canMakeTreasure = true;

    private TreasureElement? _treasureObj, _treasureRecipeObj;

    public override void OnEndAction(BaseActor actor, UpperBodyAction action)
    {
        // Travelers alone, without the game, find nothing.
        if (!GamePlayManager.CheckInstance)
        {
            return;
        }

        if (!InventoryController.IsTreasureLearned)
        {
            failSpot?.RequestMovement(actor);
            return;
        }

        if (!canMakeTreasure)
        {
            return;
        }

        var isIdea = Chance.Share <= CSVDataManager.Instance.constantData.treasure_recipe_drop_rate_by_online && DecoObjectController.Instance is { IsCustomOpen: true };
        if (Find(isIdea) is not { } found)
        {
            failSpot?.RequestMovement(actor);
            return;
        }

        if (delayToShow > 0)
        {
            ShowLater(found);
        }
        else
        {
            Show(found);
        }

        successSpot?.RequestMovement(actor);
    }

    public TreasureElement? GetTreasureObj(bool isMaterial) => isMaterial
        ? _treasureObj ??= ResourceManager.Instance.LoadAsset<TreasureElement>(DefsPath.treasure_object_path, DefsPath.treasure_material_object)
        : _treasureRecipeObj ??= ResourceManager.Instance.LoadAsset<TreasureElement>(DefsPath.treasure_object_path, DefsPath.treasure_recipe_object);

    /// <summary>Puts a chest down beside whoever is at a spot, on the ground.</summary>
    internal static void PutBeside(SceneObject spot, TreasureElement box)
    {
        var (others, spots) = (new List<TreasureElement>(), new List<ActionSpot>());
        Host.Current.Stage.FindAll(others);
        Host.Current.Stage.FindAll(spots);
        // Before the new one is among them.
        others.Remove(box);
        Vector3[] taken = [spot.Position, .. others.Select(static other => other.Object.Position), .. spots.Select(static other => other.Object.Position)];
        var place = spot.Get<TreasureFindEventBehavior>()?.treasurePosTr;
        box.Attach(place ?? spot);
        box.Object.LocalPosition = place is null ? _aside : Vector3.Zero;
        box.Object.Position = PlaceBeside(taken, box.Object.Position);
    }

    /// <summary>A chest for a lesson: it waits for ever, and the spot may turn up others beside it.</summary>
    public void ForceMakeMaterialTreasureBox(int mId, int count)
    {
        var found = new MaterialElement();
        found.Init(mId, count);
        Put(true)?.Init(found, -1);
    }

    /// <inheritdoc cref="ForceMakeMaterialTreasureBox"/>
    public void ForceMakeRecipeTreasureBox(int mId, int count)
    {
        var found = new RecipeElement();
        found.Init(mId, count);
        Put(false)?.Init(found, -1);
    }

    /// <summary>What fills the chest.</summary>
    private ItemElement? Find(bool isIdea)
    {
        var (bag, tables) = (InventoryController.Instance, CSVDataManager.Instance);
        return isIdea
            ? bag.GetTreasureRecipeInOnline(isRandom || recipeList.Count == 0 ? Anything : tables.GetRecipeIdInList(true, recipeList))
            : bag.GetTreasureMaterialInOnline(isRandom ? Anything : tables.GetMaterialIdInList(true, materialdList));
    }

    private void ShowLater(ItemElement found) => GamePlayManager.Instance.CallAfterDelay(delayToShow, () => Show(found));

    private void Show(ItemElement found)
    {
        if (!this.Alive() || Put(found is MaterialElement) is not { } box)
        {
            return;
        }

        if (found is RecipeElement recipe)
        {
            box.Init(recipe, treasureLifeTime);
        }
        else
        {
            box.Init((MaterialElement)found, treasureLifeTime);
        }

        box.SetParentSpot(this);
    }

    private TreasureElement? Put(bool isMaterial)
    {
        if (GetTreasureObj(isMaterial) is not { } template)
        {
            return null;
        }

        ActorBehavior.Register(template);
        if (InstancePoolManager.Instance.Spawn<TreasureElement>(template) is not { } box)
        {
            return null;
        }

        PutBeside(Object, box);
        return box;
    }

    /// <summary>At the edge of the land, or before a wall, the nearest ground is where the traveler stands; and somebody may want to stand just there. Then there is room on another side, or a step farther away.</summary>
    /// <param name="taken">The traveler's feet first, then other chests and wherever others will stand.</param>
    /// <param name="wanted">The best place.</param>
    private static Vector3 PlaceBeside(Vector3[] taken, Vector3 wanted)
    {
        var feet = taken[0];
        var (way, best) = (wanted - feet, Walk.Nearest(wanted));
        foreach (var reach in (float[])[1, Farther])
        {
            foreach (var (x, z) in ((float, float)[])[(way.X, way.Z), (-way.X, way.Z), (0, -way.Length()), (way.X, -way.Z), (-way.X, -way.Z)])
            {
                if (RoomAt(best) > Room)
                {
                    return best;
                }

                var other = Walk.Nearest(feet + new Vector3(x * reach, way.Y, z * reach));
                best = RoomAt(other) > RoomAt(best) ? other : best;
            }
        }

        return best;

        float RoomAt(Vector3 place) => taken.Min(one => Vector3.Distance(one, place));
    }
}
