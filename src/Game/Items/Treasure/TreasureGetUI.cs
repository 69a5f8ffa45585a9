/// <summary>The layer on which found things show themselves and pop into the bag. Open during the whole of play.</summary>
public class TreasureGetUI : UIBase
{
    /// <summary>What pops into the bag's button.</summary>
    internal Image aniMaterialImg = null!;

    /// <summary>Seconds of play until it does.</summary>
    internal float delayToInventoryAni;

    /// <summary>Seconds of play between the two halves of a double find.</summary>
    internal float delayToDouble = 0.3f;

    /// <summary>For the bag of the main screen, and for the one of a close look.</summary>
    internal TreasureAniData buttonTopAniData = new(), topMoveAniData = new(), topScaleAniData = new(), topFadeAniData = new();
    internal TreasureAniData buttonBottomAniData = new(), bottomMoveAniData = new(), bottomScaleAniData = new(), bottomFadeAniData = new();

    internal SceneObject _container = null!;
    internal UIObjectPool _slotPool = null!, _recipeSlotPool = null!;

    /// <summary>
    /// The sequences of the running pop. Pop kills and clears them before it starts new ones,
    /// because finds that come close together share the one image.
    /// </summary>
    private readonly List<Sequence> _motions = [];
    private Group? _aniMaterialCanvasGroup;

    /// <summary>Null before play.</summary>
    public static TreasureGetUI? Instance => UIManager.Instance.GetUI<TreasureGetUI>(E_UIType.TreasureGetUI);

    public override void Init()
    {
        // Pop uses this group without a null check, so Init has to run before the first find.
        _aniMaterialCanvasGroup = aniMaterialImg.Get<Group>();
        aniMaterialImg.Object.Active = false;
    }

    public override void Remove() { }

    /// <param name="materialElement">What, and how many.</param>
    /// <param name="startPos">Where it is seen.</param>
    public void FlyTreasureItem(MaterialElement materialElement, Vector3 startPos)
    {
        var icon = materialElement.GetIcon();
        if (materialElement.isDoubleItem)
        {
            // Both halves show the same number: a Count of 6 flies as 3 and, delayToDouble seconds
            // later, as 3 again.
            var half = materialElement.Count / 2;
            DoTreasureFlyIconAni(startPos, icon, half);
            GamePlayManager.Instance.CallAfterDelay(delayToDouble, () => DoTreasureFlyIconAni(startPos, icon, half));
        }
        else
        {
            DoTreasureFlyIconAni(startPos, icon, materialElement.Count);
        }

        // The bag pops once for each find, double or not. The sprite is set only when the delay is
        // over, since the image may still be showing an earlier find until then.
        GamePlayManager.Instance.CallAfterDelay(delayToInventoryAni, () =>
        {
            aniMaterialImg.Sprite = icon;
            _DoInventoryAni();
        });
    }

    public void FlyTreasureRecipeItem(RecipeElement recipeElement, Vector3 startPos, bool isNew)
    {
        // Gold is shown only for a recipe the inventory already has. A new one, or one without a
        // table row, gets a scale of 0 and so a value of 0. With 50 gold per second and a scale of
        // 20, the icon shows 1000.
        var scale = InventoryController.Instance.IsHaveItem(recipeElement.Id) ? recipeElement.TableData()?.duplicate_gold_scale ?? 0 : 0;
        DoTreasureRecipeFlyIconAni(startPos, recipeElement.GetIcon(), MoneyDataController.Instance.GetGoldPerSecond() * scale, isNew);
    }

    /// <summary>An icon with its number, from its place on the screen.</summary>
    public void DoTreasureFlyIconAni(Vector3 startPos, Sprite? icon, int count) =>
        _slotPool.GetObject<TreasureFlyIcon>(_container).StartAni(new Vector2(startPos.X, startPos.Y), icon, count, _slotPool.ReturnObject);

    public void DoTreasureRecipeFlyIconAni(Vector3 startPos, Sprite? icon, BigInteger goldValue, bool isNew) =>
        _recipeSlotPool.GetObject<TreasureRecipeFlyIcon>(_container).StartAni(new Vector2(startPos.X, startPos.Y), icon, goldValue, isNew, _recipeSlotPool.ReturnObject);

    public override void OnCloseEnd()
    {
        _slotPool.ReturnAll();
        _recipeSlotPool.ReturnAll();
        base.OnCloseEnd();
    }

    private void _DoInventoryAni()
    {
        var screens = UIManager.Instance;
        // The close look is asked first, so its button gets the pop when both screens are open.
        // With neither open, nothing is started and an earlier pop runs on.
        if (screens.IsOpen(E_UIType.TargetViewDetailUI))
        {
            Pop(screens.GetUI<TargetViewDetailUI>(E_UIType.TargetViewDetailUI)?.inventoryBtnTr, buttonBottomAniData, bottomMoveAniData, bottomScaleAniData, bottomFadeAniData);
        }
        else if (screens.IsOpen(E_UIType.MenuUI))
        {
            Pop(screens.menuUI?.inventoryBtnTr, buttonTopAniData, topMoveAniData, topScaleAniData, topFadeAniData);
        }
    }

    private void Pop(SceneObject? button, TreasureAniData punch, TreasureAniData move, TreasureAniData scale, TreasureAniData fade)
    {
        _motions.ForEach(static motion => motion.Kill());
        _motions.Clear();
        // The kill above has also dropped the call that would have hidden the image, so without a
        // live button it must be hidden here.
        if (button is not { IsLive: true })
        {
            // The bag is put away just now.
            aniMaterialImg.Object.Active = false;
            return;
        }

        var (thing, group) = (aniMaterialImg.Object, _aniMaterialCanvasGroup!);
        // startF is a whole scale, while Punch is given only the part beyond 1: a startF of 1.2
        // becomes 0.2.
        button.Punch(punch.startF - 1, punch.GetTime());
        thing.Active = true;
        // The image starts startV away from the button and moves onto it. The button's position is
        // read now, so a later move of the button is not followed.
        thing.Position = button.Position + move.startV;
        (thing.LocalScale, group.Alpha) = (new Vector3(scale.startF), 0);
        _motions.Add(this.Sequence().Append(thing.MoveWorldTo(button.Position, move.aniTime1, move.easeType1)));
        // Grows or shrinks to endF in aniTime1, rests for aniTime2, then shrinks to 0 in aniTime3.
        // The fade below has the same three steps.
        _motions.Add(this.Sequence().Append(thing.ScaleTo(scale.endF, scale.aniTime1, scale.easeType1)).Interval(scale.aniTime2).Append(thing.ScaleTo(0, scale.aniTime3, scale.easeType2)));
        _motions.Add(this.Sequence().Append(group.FadeTo(1, fade.aniTime1, fade.easeType1)).Interval(fade.aniTime2).Append(group.FadeTo(0, fade.aniTime3, fade.easeType2)));
        // Move, scale and fade run side by side, so the image is switched off only after the
        // longest: with 0.5, 0.9 and 0.8 seconds that is after 0.9.
        _motions.Add(this.Sequence().Interval(Math.Max(move.GetTime(), Math.Max(scale.GetTime(), fade.GetTime()))).Call(() => thing.Active = false));
    }
}
