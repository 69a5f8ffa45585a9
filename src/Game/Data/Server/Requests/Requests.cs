/*
 * Bodies of the requests to the game server, each adding its own fields to the shared ones of
 * BaseRequest. Types without members of their own send just the shared fields.
 */
using System.Globalization;

public sealed class LoginRequest : BaseRequest
{
    public int gamecode;
    public string nickname = "";
    public int sex;
    public int age;

    /// <summary>1 without an account of the platform.</summary>
    public int guestyn;

    public string deviceid = "";
    public string adid = "";
    public int ostopverno;
    public string country = "";
    public uint user_lv;

    /// <summary>1: the platform account moves to this player.</summary>
    public uint change_platformId;
}

public sealed class NewSession : BaseRequest;

public sealed class VersionCheck : BaseRequest
{
    public string ver = "";
}

public sealed class UserGetInfo : BaseRequest;

public sealed class UserUpdate : BaseRequest
{
    public string udata = "";
}

public sealed class MailBoxGetInfo : BaseRequest
{
    public int subscribe;

    public MailBoxGetInfo()
    {
    }

    /// <summary>
    /// Only the first argument counts, and it must convert to an int. Without arguments the other
    /// constructor is chosen and the field stays 0; an empty array passed here throws.
    /// </summary>
    public MailBoxGetInfo(params object[] args) => subscribe = Convert.ToInt32(args[0], CultureInfo.InvariantCulture);
}

public sealed class MailBoxGetItem : BaseRequest
{
    public int mail_idx;

    public MailBoxGetItem()
    {
    }

    /// <summary>
    /// Takes the mail's index as the first argument, by the same rules as MailBoxGetInfo.
    /// </summary>
    public MailBoxGetItem(params object[] args) => mail_idx = Convert.ToInt32(args[0], CultureInfo.InvariantCulture);
}
