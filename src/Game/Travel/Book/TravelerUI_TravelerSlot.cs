using Brambleworks.Actor;
using UI;

/// <summary>One traveler's card in the book. Whoever has not come yet is a dark shape.</summary>
public partial class TravelerUI_TravelerSlot : Component, IPoolObject
{
    // Units that the name stands to the right of the middle, beside the mark of its happiness.
    private const float NameBesideMark = 7;

    internal Group canvasGroup = null!;
    internal float notInvitedAlpha = 0.5f;

    /// <summary>Of wishes that are not in the bag, and places that are closed.</summary>
    internal float emptyAlpha = 0.2f;

    /// <summary>Of the shape of somebody who has not come yet.</summary>
    internal Color awayColor = Color.Black;

    /// <summary>Names: of everybody, and of special guests.</summary>
    internal Color[] typeColor = [Color.White, Color.White];

    /// <summary>Of the gauge, by happiness level.</summary>
    internal Color[] levelColor = [Color.White];
    internal SceneObject shadowImgObj = null!, lineImgObj = null!, alarm = null!, objMax = null!;
    internal Image actorImg = null!, nameMarkImg = null!, imgExp = null!;
    internal Slider exp = null!;
    internal Button slotBtn = null!;
    internal LocalFont actorNameTxt = null!;

    /// <summary>What somebody waits for who is not here yet; or that a guest has no places for clothes.</summary>
    internal LocalFont? awayTxt;

    /// <summary>One for each <see cref="TravelerBookInfoType"/>.</summary>
    internal SceneObject[] infoObj = [];
    internal TravelerCardPlace[] materials = [], accessories = [];

    private TravelerData _travelerData = null!;
    private TweenPart[]? _turning;

    private static TravelerController Travelers => TravelerController.Instance;

    public void Init(TravelerData data, TravelerBookInfoType infoChanageType)
    {
        _travelerData = data;
        actorNameTxt.SetLocalizedText(data.local_name);
        actorNameTxt.font!.Color = typeColor[data.id > ConstantValue.CHECK_VIP_ID ? 1 : 0];
        actorImg.Sprite = ResourceManager.Instance.LoadSpriteFromAtlas(data.ui_icon_path, data.ui_icon_name);
        slotBtn.Clicked.Clear();
        Object.Tag = "";
        var actor = Travelers.GetActor(data.id);
        Dress(isHere: actor is not null);
        if (actor is not null)
        {
            slotBtn.Clicked.Add(() => LookAt(actor));
            ShowHappiness(actor);
            ShowWishes(actor);
            ShowClothes();
            alarm.Active = Travelers.IsTravelerLetterAlarm(actor);
            Object.Tag = data.id == ConstantValue.FIRST_ACTOR_ID ? "Tag_FirstTravelerSlot" : "";
        }

        InfoChange(infoChanageType);
    }

    /// <summary>Who is away or knows no happiness levels has only the first view.</summary>
    public void InfoChange(TravelerBookInfoType infoChanageType)
    {
        var view = Travelers.IsHaveTraveler(_travelerData.id) && _travelerData.happy_level_max > 0 ? infoChanageType : TravelerBookInfoType.HappyLevel;
        for (var i = 0; i < infoObj.Length; i++)
        {
            infoObj[i].Active = i == (int)view;
        }

        if (awayTxt is not null && Travelers.IsHaveTraveler(_travelerData.id))
        {
            awayTxt.Object.Active = view == TravelerBookInfoType.Inventory && !accessories[0].Object.Active;
            awayTxt.SetLocalizedText("local_book_own_clothes");
        }
    }

    /// <summary>The card turns over, a moment after the one before it.</summary>
    public void Turn(double delay)
    {
        _turning ??= Object.FindTweens("Flip");
        this.Sequence().Interval(delay).Call(() => _turning.Restart());
    }

    public void Execute(float fElapsed) { }

    public void Remove() { }

    public void ReturnObject(SceneObject parent) => Object.Active = false;

    internal static void LookAt(BaseActor actor)
    {
        // The book may have been opened from somebody else's page.
        UIManager.Instance.Close(E_UIType.TravelerDetailUI, true, false);
        UIManager.Instance.Close(E_UIType.TravelerBookUI);
        UIManager.Instance.Show(E_UIType.TargetViewDetailUI, new UIParamTargetView(TargetViewPathInType.Direct, actor, null));
    }

    private void Dress(bool isHere)
    {
        actorImg.Color = isHere ? Color.White : awayColor;
        canvasGroup.Alpha = isHere ? 1 : notInvitedAlpha;
        (shadowImgObj.Active, lineImgObj.Active) = (isHere, !isHere);
        nameMarkImg.Object.Active = isHere;
        alarm.Active = exp.Object.Active = objMax.Active = false;
        awayTxt?.Object.Active = !isHere;
        if (!isHere)
        {
            awayTxt?.SetChangeLocalText(() => awayTxt.text = Waits(_travelerData));
        }
    }
}
