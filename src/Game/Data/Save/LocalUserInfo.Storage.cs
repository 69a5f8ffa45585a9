public partial class LocalUserInfo
{
    /// <summary>Holds the text that the section had before its last write.</summary>
    private const string Before = ".before";

    /// <summary>Holds a text that could not be read, for whoever wants to rescue something from it.</summary>
    private const string Damaged = ".damaged";

    /// <summary>Holds the save of another account that had to make room.</summary>
    private const string Backup = ".backup";

    private readonly JsonPaper _paper = new();

    /// <summary>Something of the save could not be read, and the player has not heard of it yet.</summary>
    public bool WasDamaged { get; internal set; }

    private static SettingsStore Store => Host.Current.Stores.Protected;

    /// <summary>Nothing before the boot has read the save: until then the records are empty ones, which must not take the place of the stored ones.</summary>
    public void GameBufferDataSave<T>(string Type, T List) where T : class
    {
        if (!IsLoaded || IsHeld)
        {
            return;
        }

        var key = HEAD_TYPE + Type;
        var text = _paper.Write(List);
        var before = Store.Read(key);
        if (!text.SequenceEqual(before))
        {
            if (before.Length > 0)
            {
                Store.Set(key + Before, before);
            }

            Store.Set(key, text);
        }
    }

    /// <summary>
    /// The stored record, or a new one when nothing is stored. A damaged text is kept aside and the one before it is used.
    /// False when the record is new.
    /// </summary>
    public bool GameBufferDataLoad<T>(string Type, ref T List) where T : class, new()
    {
        var key = HEAD_TYPE + Type;
        var text = Store.Get(key, "");
        if (Json.TryRead<T>(text, out var stored))
        {
            List = stored;
            return true;
        }

        List = new T();
        if (text.Length == 0)
        {
            return false;
        }

        WasDamaged = true;
        Store.Set(key + Damaged, text);
        var before = Store.Get(key + Before, "");
        if (Json.TryRead(before, out stored))
        {
            Log.Error($"The save's part {Type} is damaged; the one written before it is used");
            Store.Set(key, before);
            List = stored;
            return true;
        }

        Log.Error($"The save's part {Type} is damaged and begins anew");
        Store.Delete(key);
        return false;
    }

    public void DeleteData(string Type)
    {
        // A change that still waits would bring the old record back.
        _saveList.Remove(Type);
        Store.Delete(HEAD_TYPE + Type);
        Store.Delete(HEAD_TYPE + Type + Before);
        Store.Delete(HEAD_TYPE + Type + Damaged);
    }

    public void DeleteAll()
    {
        foreach (var type in _dicSaveFunc.Keys)
        {
            DeleteData(type);
        }
    }

    public void DeleteDecoData()
    {
        DeleteData(DECO_OBJECT);
        DeleteData(DECO_MAKING);
        DeleteData(DECO_INVITE_TRAVELER);
    }

    /// <summary>For a save that is about to be deleted without the player having asked for it.</summary>
    public void KeepBackup()
    {
        foreach (var type in _dicSaveFunc.Keys)
        {
            Store.Set(HEAD_TYPE + type + Backup, Store.Get(HEAD_TYPE + type, ""));
        }
    }

    /// <summary>The stored save is the one from the backup again. The records in memory stay, and must not be written any more.</summary>
    internal void TakeBackup()
    {
        foreach (var type in _dicSaveFunc.Keys)
        {
            Store.Set(HEAD_TYPE + type, Store.Get(HEAD_TYPE + type + Backup, ""));
        }
    }
}
