using Brambleworks;

/// <summary>Presents for coming back every day. No round is running.</summary>
public class AttendanceController : SingletonMB<AttendanceController>
{
    public void InitAttendanceData() { }

    public bool IsActiveAttendance() => false;

    /// <summary>Today's present is taken, or there is none.</summary>
    public bool IsAttendanceReward() => true;

    public void OpenAttendanceUI() { }
}
