/*
 * Shows the traveler's name, its favorite mark and either its grade or its happiness. Init picks
 * the look by CanGrow: level and bar for those who can grow, grade mark and way text for the rest.
 * Later refreshes go through InfoUpdate, or straight to HappinessInfoUpdate when a gift or a new
 * level should move the bar. The favorite is one actor id under one key of the settings store, so
 * choosing another replaces it.
 */
using Brambleworks.Actor;

/// <summary>Who the traveler is, whether it is the favorite one, and how happy it is.</summary>
public partial class TargetViewDetailUI_HappinessLevel : Component
{
    private const string Favorite = ConstantValue.TARGET_FAVORITES_ACTOR_ID;

    private const double FillTime = 0.5;

    internal LocalFont nameText = null!;
    internal LocalFont levelText = null!;

    /// <summary>How it goes its way, while nothing can be given yet.</summary>
    internal LocalFont wayText = null!;

    /// <summary>How far it is to the next level.</summary>
    internal LocalFont happinessPointText = null!;
    internal Slider happinessFill = null!;
    internal Image happinessIcon = null!;

    /// <summary>Mark of its grade.</summary>
    internal Image ratingIcon = null!;

    internal SceneObject favoritesEmptyObj = null!, favoritesObj = null!;

    /// <summary>Shown when the favorite is chosen by hand, and when it is let go.</summary>
    internal SceneObject favoritesAniObj = null!, favoritesEmptyAniObj = null!;

    private BaseActor _baseActor = null!;
    /// <summary>
    /// The running fill of the bar; it is killed before the bar gets a new value, or it would pull
    /// the bar back to its old target.
    /// </summary>
    private Tween? _addPointSliderSequence;

    private static SettingsStore Store => Host.Current.Stores.Protected;

    private TravelerData Row => _baseActor.PrivateData!.tableData;

    /// <summary>Happiness is known in the game, and this traveler knows it.</summary>
    internal static bool CanGrow(BaseActor actor) => actor.PrivateData is { tableData.happy_level_max: > 0 } && LocalUserInfo.Instance.IsClearedQuest(UnlockConditionQuestValue.openHappyLevelPointId);

    public void Init(BaseActor actor)
    {
        _baseActor = actor;
        nameText.SetLocalizedText(Row.local_name);
        wayText.SetLocalizedText(actor.PrivateData!.statData.private_local);
        ratingIcon.Sprite = TravelerController.Instance.GetGradeMarkImage(Row.grade);
        // Has is asked first, so that the default of 0 is not mistaken for a stored id.
        ShowFavorite(Store.Has(Favorite) && Store.Get(Favorite, 0) == actor.actorId);
        favoritesAniObj.Active = favoritesEmptyAniObj.Active = false;
        _addPointSliderSequence?.Kill();
        // Points and letters on show belong to the traveler before and must not carry over.
        ResetNews();
        var grows = CanGrow(actor);
        (ratingIcon.Object.Active, happinessIcon.Object.Active, Object.Active) = (!grows, grows, grows);
        wayText.Object.Active = !grows;
        levelText.Object.Active = grows;
        if (grows)
        {
            HappinessInfoUpdate(false);
        }
    }

    public void InfoUpdate()
    {
        if (_baseActor.Alive() && CanGrow(_baseActor))
        {
            HappinessInfoUpdate(false);
        }
    }

    /// <param name="isAni">The bar fills before one's eyes.</param>
    public void HappinessInfoUpdate(bool isAni)
    {
        var (happy, tables) = (_baseActor.HappinessLevel, CSVDataManager.Instance);
        var level = happy.GetHappinessLevel;
        // A level without a row of its own uses the row of the traveler's highest level; if that
        // is missing too, the panel keeps what it shows.
        if ((tables.GetHappyLevelData(level) ?? tables.GetHappyLevelData(Row.happy_level_max)) is not { } row)
        {
            return;
        }

        nameText.SetLocalizedText(Row.local_name);
        levelText.SetChangeLocalText(() => levelText.text = $"{Localization.Instance.GetLocalText("local_common_ui_level")} {level}");
        // A traveler without saved data counts as having 0 points.
        var points = happy.localTravelerData?.hexp ?? 0;
        happinessPointText.SetChangeLocalText(() => happinessPointText.text = happy.IsMaxLevel ? Localization.Instance.GetLocalText("local_max_level") : $"{points} / {row.exp_for_next_level}");
        // The share of the way to the next level, from 0 to 1: 30 of 120 points give 0.25.
        // Math.Max keeps a row that asks for 0 points from becoming a zero divisor, and the
        // highest level is a full bar.
        var target = happy.IsMaxLevel ? 1 : Math.Clamp(points / (float)Math.Max(1, row.exp_for_next_level), 0, 1);
        _addPointSliderSequence?.Kill();
        if (isAni)
        {
            _addPointSliderSequence = happinessFill.ValueTo(target, FillTime, Ease.OutBack);
        }
        else
        {
            happinessFill.Value = target;
        }

        happinessIcon.Sprite = ResourceManager.Instance.LoadSpriteFromAtlas(row.icon_path, row.icon_name);
    }

    /// <summary>There is one favorite at most.</summary>
    public void OnClcikBtnFavorites()
    {
        // ShowFavorite keeps the two marks opposed, so the empty one being on means that this
        // click makes the traveler the favorite.
        var isFavorite = favoritesEmptyObj.Active;
        ShowFavorite(isFavorite);
        (favoritesAniObj.Active, favoritesEmptyAniObj.Active) = (isFavorite, !isFavorite);
        if (isFavorite)
        {
            Store.Set(Favorite, _baseActor.actorId);
        }
        else
        {
            Store.Delete(Favorite);
        }

        // Sent once the store has changed, so that whoever reads it on this message finds the new
        // choice.
        MessageSender.Instance.TravelerFavoritesUpdate(_baseActor);
    }

    private void ShowFavorite(bool isFavorite) => (favoritesObj.Active, favoritesEmptyObj.Active) = (isFavorite, !isFavorite);
}
