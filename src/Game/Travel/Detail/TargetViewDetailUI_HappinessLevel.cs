using Brambleworks.Actor;

/// <summary>Who the traveler is, and whether it is the favorite one. Its happiness is not told yet.</summary>
public class TargetViewDetailUI_HappinessLevel : Component
{
    private const string Favorite = ConstantValue.TARGET_FAVORITES_ACTOR_ID;

    internal LocalFont nameText = null!;

    /// <summary>How it goes its way.</summary>
    internal LocalFont wayText = null!;

    /// <summary>Mark of its grade.</summary>
    internal Image ratingIcon = null!;

    internal SceneObject favoritesEmptyObj = null!, favoritesObj = null!;

    /// <summary>Shown when the favorite is chosen by hand, and when it is let go.</summary>
    internal SceneObject favoritesAniObj = null!, favoritesEmptyAniObj = null!;

    private BaseActor _baseActor = null!;

    private static SettingsStore Store => Host.Current.Stores.Protected;

    public void Init(BaseActor actor)
    {
        _baseActor = actor;
        var (row, way) = (actor.PrivateData!.tableData, actor.PrivateData.statData);
        nameText.SetLocalizedText(row.local_name);
        wayText.SetLocalizedText(way.private_local);
        ratingIcon.Sprite = TravelerController.Instance.GetGradeMarkImage(row.grade);
        ShowFavorite(Store.Has(Favorite) && Store.Get(Favorite, 0) == actor.actorId);
        favoritesAniObj.Active = favoritesEmptyAniObj.Active = false;
        Object.Active = false;
    }

    public void InfoUpdate() { }

    /// <summary>There is one favorite at most.</summary>
    public void OnClcikBtnFavorites()
    {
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

        MessageSender.Instance.TravelerFavoritesUpdate(_baseActor);
    }

    private void ShowFavorite(bool isFavorite) => (favoritesObj.Active, favoritesEmptyObj.Active) = (isFavorite, !isFavorite);
}
