/// <summary>The little dots and numbers on buttons.</summary>
public enum E_AlarmType
{
    BaseCamp = 0,
    Talent = 1,
    TravelArea = 2,
    Landmark = 3,
    Achievement = 4,
    Mail = 5,
    TravelerAlarm = 6,
    Shop = 7,
    Attendance = 8,
    EventQuest = 9,
    EventCraft = 10,
    DecoQuest = 11,
    DecoMaking = 12,
}
