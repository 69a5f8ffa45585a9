/*
 * Holds what a result screen shows: a target with an offset, a text and rewards, and with them
 * either an icon with names or a landmark. The shared fields live in UIParamCommonBaseResultData,
 * whose constructor sets only the target; the derived constructors fill in the description and the
 * rewards afterwards. The package result stands apart, derives straight from UIParam and has a
 * callback instead of a target.
 */
namespace UI;

/// <summary>A result that is celebrated in front of the thing it happened to.</summary>
public class UIParamCommonBaseResultData(TargetViewTargetType targetType, SceneObject? targetTr, Vector3 targetOffset) : UIParam
{
    public TargetViewTargetType targetType = targetType;
    public SceneObject? targetTr = targetTr;
    public Vector3 targetOffset = targetOffset;
    public string description = "";
    public List<RewardInfo> rewardList = [];
}

public sealed class UIParamCommonResultData : UIParamCommonBaseResultData
{
    public Sprite? icon;
    public string name;
    public string? nickName;
    public List<string> hashTagList = [];

    public UIParamCommonResultData(
        TargetViewTargetType targetType, SceneObject? target, Vector3 offset, Sprite? icon, string name, string description, List<RewardInfo>? rewards)
        : base(targetType, target, offset)
    {
        (this.icon, this.name, this.description) = (icon, name, description);
        // Null keeps the empty list made by the base class, so a reader can loop over rewardList
        // without a null check.
        rewardList = rewards ?? rewardList;
    }

    /// <summary>
    /// The shorter constructor runs first and this one then adds nickName and tags; without it
    /// nickName stays null and hashTagList empty.
    /// </summary>
    public UIParamCommonResultData(
        TargetViewTargetType targetType, SceneObject? target, Vector3 offset, Sprite? icon, string name, string description, string nickName, List<string> tags, List<RewardInfo>? rewards)
        : this(targetType, target, offset, icon, name, description, rewards) => (this.nickName, hashTagList) = (nickName, tags);
}

public sealed class UIParamCommonResultLandmarkLevelUp : UIParamCommonBaseResultData
{
    public LandmarkElement LandMarkElement;
    public bool isLevelUp;

    public UIParamCommonResultLandmarkLevelUp(
        TargetViewTargetType targetType, SceneObject? target, Vector3 offset, LandmarkElement landmark, string description, bool isLevelUp, List<RewardInfo>? rewards)
        : base(targetType, target, offset)
    {
        (LandMarkElement, this.description, this.isLevelUp) = (landmark, description, isLevelUp);
        // The base fields are set up before this body runs, so null rewards leave the empty list
        // in place.
        rewardList = rewards ?? rewardList;
    }
}

public sealed class UIParamPackageResultData(string title, ShopProductData[] shopProductList, Action? endCallBack) : UIParam
{
    public string title = title;
    public ShopProductData[] shopProductList = shopProductList;
    public Action? endCallBack = endCallBack;
}
