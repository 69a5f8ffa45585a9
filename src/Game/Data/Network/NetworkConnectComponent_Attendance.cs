/// <summary>Shown while there are presents for coming back.</summary>
public class NetworkConnectComponent_Attendance : NetworkConnectComponent
{
    protected override void _ChangeNetworkState() => DefsFunc.SetObjectActive(Object, AttendanceController.Instance is { } attendance && attendance.IsActiveAttendance());
}
