/// <summary>One run of a limited event. Its dates are UTC, the end is excluded.</summary>
public sealed class ServerEventInfo
{
    public int event_idx;
    public int event_id;
    public int type;
    public DateTime begin_date;
    public DateTime end_date;
}

/// <summary>An entry of the shop that belongs to a run.</summary>
public sealed class ServerEventPackageInfo
{
    public int package_idx;
    public int event_id;
    public int package_id;
    public int max_count;
    public DateTime begin_date;
    public DateTime end_date;
}
