/// <summary>One mail as the server sends it.</summary>
public sealed class ServerMailInfo
{
    public int mail_idx;
    public int user_idx;

    /// <summary>The save remembers by it whose gift was taken: no two mails may share one but 0, which is none.</summary>
    public int global_mail_idx;

    public string text_ko = "";
    public string text_en = "";
    public string text_jp = "";
    public string text_zh_hans = "";
    public string text_zh_hant = "";

    /// <summary>Empty from servers that do not know them.</summary>
    public string text_th = "", text_vi = "", text_id = "", text_fr = "", text_de = "", text_es = "", text_ru = "", text_pt = "";

    public int reason;
    public int reward_type;
    public int reward_id;
    public int quantity;

    /// <summary>1 once its gift was taken.</summary>
    public int state;

    public DateTime reg_date;
    public string? rec_date;
    public int expire_date;
}
