/// <summary>The single numbers of the game's balance. Times in seconds, rates from 0 to 1; a scale "by level" is raised to that level.</summary>
public sealed class ConstantData
{
    // Travel areas
    public int area_level_max;
    public int basic_area_product_gold, basic_area_product_gold_term;
    public float area_fee_scale_by_level, area_product_scale_by_level;
    public float product_bonus_scale_by_envirionment_level, product_bonus_scale_by_talent_level, product_bonus_scale_by_tourist_count;
    public float happiness_bonus_scale_by_happiness_level;

    // Travelers and their happiness
    public int basic_invite_fee;
    public int craft_traveler_id;
    public float order_action_cooltime_weight_by_like;
    public int hairball_drop_material_id;

    /// <summary>Happiness points that make one drop step.</summary>
    public int hairball_drop_term;

    public float hairball_drop_rate;

    // Hearts
    public int basic_product_heart;

    /// <summary>Chance of a double heart.</summary>
    public float basic_prodcut_big_heart_rate;

    public int heart_product_living_time;
    public float heart_product_auto_collecting_rate;
    public int heart_boosting_base_product_scale;
    public float heart_boosting_base_reduce_product_term;
    public int heart_boosting_duration_sec_by_ads;
    public int heart_boosting_increase_auto_collecting_rate;
    public float heart_boosting_reduce_living_time;

    // Talents. The two that reduce are taken off 1 before they are raised to the level; the box, offline and photo ones are multiplied by it.
    public int talent_max_Level;
    public float product_heart_bonus_scale_by_talent_level;
    public float reduce_fee_bonus_scale_by_talent_level, reduce_invite_fee_bonus_scale_by_talent_level;
    public float gold_box_reward_scale_by_talent_level, heart_box_reward_scale_by_talent_level;
    public float camera_mission_reward_scale_talent_level;
    public int offline_reward_added_max_time;

    // Timed rewards
    public int offline_reward_min_time, offline_reward_max_time;
    public int gold_box_cool, gold_box_reward_scale;

    /// <summary>Growth of the gift whale with its landmark.</summary>
    public float gold_box_resource_scale_by_talent_level;

    public float camera_mission_cool, camera_mission_reward_scale;
    public int point_reward_added_point_by_ads, point_reward_max_point, point_reward_need_point;
    public E_RewardType point_reward_type;
    public int point_reward_amount;
    public int guide_ad_show_time;

    // Treasures
    public float material_drop_term_by_offline, material_drop_term_by_online;
    public float material_drop_rate_by_offline, material_drop_rate_by_online, material_drop_2x_rate;
    public float treasure_recipe_drop_rate_by_offline, treasure_recipe_drop_rate_by_online;

    // Crafting and making
    /// <summary>Seconds that one ruby buys.</summary>
    public int craft_exchange_time_by_ruby;

    public int craft_immediate_commit_time_by_ads;

    // For finishing all decoration quests
    public E_RewardType deco_quest_all_clear_1_reward_type, deco_quest_all_clear_2_reward_type, deco_quest_all_clear_3_reward_type;
    public int deco_quest_all_clear_1_reward_id, deco_quest_all_clear_2_reward_id, deco_quest_all_clear_3_reward_id;
    public int deco_quest_all_clear_1_reward_amount, deco_quest_all_clear_2_reward_amount, deco_quest_all_clear_3_reward_amount;

    // Columns of the sheet that no rule uses
    public int basecamp_tier_max, basic_heart_living_max, get_ruby_cool_by_ads, heart_boosting_cool_by_ads;
    public int heart_box_reward_cool, heart_box_reward_scale, order_product_heart_term, wander_product_heart_term;
    public int ticket_common_scale, ticket_uncommon_scale, ticket_rare_scale, ticket_epic_scale, ticket_legendary_scale;
    public float basic_prodcut_big_heart_scale, neglect_mode_target_change_time, neglect_mode_wait_time;
    public float order_action_accept_rate_weight_by_like, order_action_duration_weight_by_like, order_product_heart_rate, wander_product_heart_rate;
}
