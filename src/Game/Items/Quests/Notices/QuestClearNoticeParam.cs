/// <summary>A notice of a quest that has moved on.</summary>
public class QuestClearNoticeParam : NoticeParam
{
    public int CurCount, MaxCount;
}
