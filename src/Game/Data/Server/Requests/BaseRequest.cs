/// <summary>What stands in every request. <see cref="WASServerClient"/> fills it in.</summary>
public class BaseRequest
{
    public uint user_idx;
    public string guid = "";
    public string platformuserid = "";
    public string legacyid = "";
    public string session_id = "";
    public int platformcode;
    public int oscode;
}
