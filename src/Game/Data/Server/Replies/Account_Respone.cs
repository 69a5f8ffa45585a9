/// <summary>An account as the server describes it at login.</summary>
public sealed class Account_Respone
{
    public uint user_idx;
    public string guid = "", cuid = "", platformuserid = "", nickname = "";
    public uint sex, age;
    public string lev_yn = "";
    public uint user_lv;
    public int guestyn, oscode;
    public string deviceid = "", adid = "";
    public int ostopverno;
    public string mappingdate = "", country = "";
    public int platformcode;
}
