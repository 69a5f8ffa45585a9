/// <summary>A visitor: who it is, how it is invited, what it likes, wears and writes.</summary>
public sealed class TravelerData
{
    public int id;

    /// <summary>Place among the travelers of the same grade.</summary>
    public int order;

    /// <summary>0: a ticket traveler is listed only while its ticket is in the inventory.</summary>
    public int ticket_disable;

    public string local_name = "", local_desc = "";
    public string local_letter_1 = "", local_letter_2 = "", local_letter_3 = "", local_letter_4 = "", local_letter_5 = "";
    public LetterRewardType letter_1_reward_type, letter_2_reward_type, letter_3_reward_type, letter_4_reward_type, letter_5_reward_type;
    public int letter_1_reward_value, letter_2_reward_value, letter_3_reward_value, letter_4_reward_value, letter_5_reward_value;
    public E_TravelerGrade grade;

    /// <summary>Names of <see cref="TendencyTag"/> with "," between them.</summary>
    public string like_tag = "";

    public E_TravelerInviteFeeType invite_fee_type;

    /// <summary>For a ticket fee the ticket's item id; negative gold is computed by the traveler controller.</summary>
    public int invite_fee_value;

    /// <summary>None: drawn at random. Otherwise invited once the condition holds.</summary>
    public E_TravelerInviteConditionType invite_condition_type;

    public int invite_condition_value;
    public string assets_bundle = "", prefab = "";
    public string ui_icon_path = "", ui_icon_name = "";
    public int private_data_id;
    public string parts_asset_bundle = "";

    /// <summary>0 for no skill.</summary>
    public int skill_effect_type_id;

    public int skill_group_id;

    /// <summary>Material ids with ";" between them.</summary>
    public string wanted_material_id = "";

    public int wanted_special_material_id;

    /// <summary>Also the number of letters, 0 to 5.</summary>
    public int happy_level_max;

    /// <summary>Happiness level that opens the slot: 0 open from the start, -1 no such slot.</summary>
    public int head_unlock_level, neck_unlock_level, back_unlock_level, eye_unlock_level, custom_unlock_level;

    /// <summary>Worn from the start.</summary>
    public int head_basic_equip_id, neck_basic_equip_id, back_basic_equip_id, eye_basic_equip_id, custom_basic_equip_id;

    public int showing;
    public string view_assets_bundle = "", view_prefab = "", view_motion = "";

    /// <summary>1: may be invited to the decoration island.</summary>
    public int deco_invite_type;

    private TendencyTag[] _likeTags = [];
    private int[] _wantedMaterialIds = [];

    public TendencyTag[] likeTags
    {
        get
        {
            if (_likeTags.Length == 0 && like_tag.Length > 0)
            {
                _likeTags = Array.ConvertAll(like_tag.Split(','), Enum.Parse<TendencyTag>);
            }

            return _likeTags;
        }
    }

    public int[] wantedMaterialIds
    {
        get
        {
            if (_wantedMaterialIds.Length == 0 && wanted_material_id.Length > 0)
            {
                _wantedMaterialIds = Array.ConvertAll(wanted_material_id.Split(';'), int.Parse);
            }

            return _wantedMaterialIds;
        }
    }

    /// <summary>The places for something to wear, with the levels of happiness that open them.</summary>
    public (AttachPivotType Part, int Level)[] WardrobeLevels() =>
    [
        (AttachPivotType.Head, head_unlock_level), (AttachPivotType.Neck, neck_unlock_level), (AttachPivotType.Back, back_unlock_level), (AttachPivotType.Eye, eye_unlock_level),
        (AttachPivotType.Custom1, custom_unlock_level),
    ];

    public string GetLocalLetter(int happyLevel) => happyLevel switch
    {
        1 => local_letter_1,
        2 => local_letter_2,
        3 => local_letter_3,
        4 => local_letter_4,
        5 => local_letter_5,
        _ => "",
    };

    public LetterRewardType GetLetterRewardType(int happyLevel) => happyLevel switch
    {
        1 => letter_1_reward_type,
        2 => letter_2_reward_type,
        3 => letter_3_reward_type,
        4 => letter_4_reward_type,
        5 => letter_5_reward_type,
        _ => LetterRewardType.None,
    };

    public int GetLetterRewardValue(int happyLevel) => happyLevel switch
    {
        1 => letter_1_reward_value,
        2 => letter_2_reward_value,
        3 => letter_3_reward_value,
        4 => letter_4_reward_value,
        5 => letter_5_reward_value,
        _ => 0,
    };
}
