/*
 * Fills and plays the result screen of a landmark that is new or has risen a level. Init sets the
 * heading, puts the "Start" motions at their beginning, fills the labels and schedules
 * StartMotion. StartMotion plays those motions, waits again, refills the labels from the same
 * element, shows the effect if there is a target, and plays the "End" motions. Both waits share
 * _seq, so killing it ends whichever is pending.
 */
using UI;

/// <summary>A sight that was built or has grown: first as it was, then with a burst of light as it is.</summary>
public class CommonResultUI_LandMarkLevelUp : CommonResultUI_Base
{
    // Where the name stands; Thai letters need more room above.
    private static readonly Vector2 NamePlace = new(90, 20);
    private static readonly Vector2 ThaiNamePlace = new(90, 15);

    /// <summary>Says whether it is new or has grown.</summary>
    internal LocalFont _whatText = null!;
    internal Label _level = null!;
    internal LocalFont _desc = null!;
    internal SceneObject _objIncreaseValue = null!;
    internal Label _tfIncreaseValue = null!;

    // Seconds.
    internal float _startDelayTime = 0.5f;
    internal float _delayTime = 0.5f;

    private TweenPart[]? _startAnims;
    private TweenPart[] _endAnims = [];
    private Sequence? _seq;
    private UIParamCommonResultLandmarkLevelUp _data = null!;

    public override void Init(UIParamCommonBaseResultData param)
    {
        _data = (UIParamCommonResultLandmarkLevelUp)param;
        _whatText.SetLocalizedText(_data.isLevelUp ? "local_result_landmark_up" : "local_result_new_landmark");
        _startAnims ??= Object.FindTweens("Start");
        _endAnims = _endAnims.Length > 0 ? _endAnims : Object.FindTweens("End");
        _startAnims.ToStart();

        // Init can run again on the same object; a wait left from the last result must not fire
        // into this one.
        _seq?.Kill();
        _seq = this.Sequence().Interval(_startDelayTime).Call(StartMotion);
        SetLandmarkData(_data.LandMarkElement);
    }

    public void SetLandmarkData(LandmarkElement element)
    {
        var texts = Localization.Instance;
        var (data, skill) = (element.tableData, element.skillElement);
        _icon.Sprite = ResourceManager.Instance.LoadSpriteFromAtlas(data.icon_path, data.icon_name);
        _level.Text = $"{texts.GetLocalText("local_common_ui_level")} {element.level}";
        // The callback runs at once and on each change of language, so it sets both place and
        // text.
        _nameText.SetChangeLocalText(() =>
        {
            _nameText.Object.Rect!.AnchoredPosition = texts.currentLanguage == SystemLanguage.Thai ? ThaiNamePlace : NamePlace;
            _nameText.text = texts.GetLocalText(data.local_name);
        });
        _desc.SetChangeLocalText(() => _desc.text = OnTwoLines(DefsFunc.GetSkillEffectDesc(skill, skill.effectValue)));
        // From 10 to 12 the gain shown is 2; without a gain, as from 12 to 12, the object for it
        // is hidden.
        var grows = skill.nextEffectValue - skill.effectValue;
        _tfIncreaseValue.Text = texts.GetLocalTextFormat("local_increase_levelup_info", DefsFunc.GetSkillEffectNextValue(skill.effectType, grows)) ?? "";
        _objIncreaseValue.Active = grows > 0;
    }

    protected override void OnDisabled() => _seq?.Kill();

    /// <summary>What stands in brackets goes below.</summary>
    private static string OnTwoLines(string sentence)
    {
        // "Gold up (5%)" splits into "Gold up " and "5%)", so the bracket is put back after the
        // line break.
        var parts = sentence.Split('(');
        return parts.Length == 2 ? $"{parts[0]}\n({parts[1]}" : parts[0];
    }

    private void StartMotion()
    {
        UIShowTween.StopTween(_startAnims);
        UIShowTween.StopTween(_endAnims);
        _startAnims!.Restart();
        // Kept in _seq so that OnDisabled ends this second wait too.
        _seq = this.Sequence().Interval(_delayTime).Call(() =>
        {
            SetLandmarkData(_data.LandMarkElement);
            if (_data.targetTr is { } target)
            {
                EnvironmentObjectController.Instance.LandMarkLevelUpEffect(target.Position);
            }

            _endAnims.Restart();
        });
    }
}
