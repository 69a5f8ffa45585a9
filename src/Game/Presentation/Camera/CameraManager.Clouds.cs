/// <summary>Clouds lie on all places that are not open.</summary>
public partial class CameraManager
{
    /// <summary>Seconds in which the clouds make room.</summary>
    internal float cloudMoveTime = 0.5f;

    /// <summary>For each cloud of the box where it lies, by the number of open places.</summary>
    internal BasicCloudInfoDictionary[] cloudInfoDictionary = [];

    private NotMoveCloudBox? _cloudBox;
    private Sequence? _cloudeMoveSeq;

    /// <summary>At once, for the places that are open now. The camp always is.</summary>
    public void SetBasicCloudPos()
    {
        var open = Math.Max(1, TravelAreaController.Instance?.OpenTravelPlaceCount ?? 1);
        for (var i = 0; i < cloudInfoDictionary.Length; i++)
        {
            if (_cloudBox?.GetCloud(i) is { } cloud && cloudInfoDictionary[i].TryGetValue(Math.Min(open, cloudInfoDictionary[i].Count), out var info))
            {
                (cloud.LocalPosition, cloud.LocalEuler, cloud.LocalScale) = (info.pos, info.rot, info.scale);
            }
        }
    }

    /// <summary>The clouds make room for so many places.</summary>
    public void ChangeBasicCloudPos(int placeCnt)
    {
        _cloudeMoveSeq?.Kill();
        _cloudeMoveSeq = null;
        if (_cloudBox is null || cloudInfoDictionary.Length == 0)
        {
            return;
        }

        var key = Math.Min(placeCnt, cloudInfoDictionary[0].Count);
        _cloudeMoveSeq = this.Sequence();
        for (var i = 0; i < cloudInfoDictionary.Length; i++)
        {
            if (_cloudBox.GetCloud(i) is { } cloud && cloudInfoDictionary[i].TryGetValue(key, out var info))
            {
                _cloudeMoveSeq.Join(cloud.MoveTo(info.pos, cloudMoveTime)).Join(cloud.TurnTo(info.rot, cloudMoveTime)).Join(cloud.ScaleTo(info.scale, cloudMoveTime));
            }
        }

        _cloudeMoveSeq.Call(() => _cloudeMoveSeq = null);
    }

    private void FindCloudBox() => _cloudBox = Host.Current.Stage.Find<NotMoveCloudBox>();
}
