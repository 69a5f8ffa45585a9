/// <summary>Paths of the game server.</summary>
public static class ServerAPI
{
    public const string Login = "login";
    public const string NEW_SESSION = "new_session";
    public const string VERSION_CHECK = "ver/check";
    public const string USER_GET_INFO = "user/get_info";
    public const string USER_UPDATE = "user/update";
    public const string USER_GET_PLATFORM = "user/get_user_platform";
    public const string MailBox_Get_Info = "mailbox/mailbox_infos";
    public const string MailBox_Get_Item = "mailbox/get_mail_items";
    public const string MailBox_Delete_Item = "mailbox/delete_mail";
    public const string Event_GET_INFO = "get_event";
}

/// <summary>The "err" of a reply. Any other number is shown to the player.</summary>
public enum WAS_ERROR_CODE
{
    SUCCEED = 200,
    DUPLICATE_LOGIN = 20000,
    SESSION_EXPIRED = 20001,
}
