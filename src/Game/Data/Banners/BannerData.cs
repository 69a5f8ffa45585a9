using System.Text.Json.Serialization;

/// <summary>One announcement of the published list.</summary>
public sealed class BannerData
{
    /// <summary>The message is an address to open.</summary>
    public const int OpensAddress = 50;

    /// <summary>A value of <see cref="click_move"/>.</summary>
    public const int OpensShop = 2;

    /// <summary>A value of <see cref="os"/>: not for us.</summary>
    public const int OtherPhones = 2;

    public int seq, type;
    public string title = "";
    public int os, exposure, rolling, rolling_sequence, rolling_term, click_move;
    public string start_time = "", end_time = "";
    public string kr_img_url = "", us_img_url = "", cn_img_url = "", tw_img_url = "", jp_img_url = "";
    public string kr_msg = "", us_msg = "", cn_msg = "", tw_msg = "", jp_msg = "";

    /// <summary>The highest stands first.</summary>
    public int banner_exposure_order;

    public int banner_location, trigger_type, trigger_var;
    public string kr_icon_url = "";

    [JsonIgnore]
    public Sprite? bannerImg;

    [JsonIgnore]
    public Sprite? iconImg;

    /// <summary>The picture for a language; English where there is none.</summary>
    public string ImageUrl(SystemLanguage language) => Of(language, kr_img_url, us_img_url, cn_img_url, tw_img_url, jp_img_url);

    /// <inheritdoc cref="ImageUrl"/>
    public string Message(SystemLanguage language) => Of(language, kr_msg, us_msg, cn_msg, tw_msg, jp_msg);

    private static string Of(SystemLanguage language, string korean, string english, string simplified, string traditional, string japanese)
    {
        var own = language switch
        {
            SystemLanguage.Japanese => japanese,
            SystemLanguage.Korean => korean,
            SystemLanguage.ChineseSimplified => simplified,
            SystemLanguage.ChineseTraditional => traditional,
            _ => english,
        };
        return own.Length > 0 ? own : english;
    }
}
