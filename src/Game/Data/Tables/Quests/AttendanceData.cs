/// <summary>The special reward of an attendance cycle.</summary>
public sealed class AttendanceData
{
    public int id;
    public AttendanceCycleType attendance_type;

    /// <summary>Given with this claim, counted from 1.</summary>
    public int need_count_for_speical;

    public AttendanceSpecialItemType special_item_type;
    public int special_item_id, special_item_amount;

    /// <summary>Given instead when the traveler is there already.</summary>
    public int replace_ruby_count;
}

public enum AttendanceCycleType
{
    First_Type = 0,
    Other_Type = 1,
}

public enum AttendanceSpecialItemType
{
    Traveler = 0,
    RandomAccessory = 1,
}
