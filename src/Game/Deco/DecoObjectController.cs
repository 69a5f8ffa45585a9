using Brambleworks;

/// <summary>The decoration island. It has not risen yet: nothing is owned, nothing stands.</summary>
public class DecoObjectController : SingletonMB<DecoObjectController>
{
    public bool IsCustomOpen => false;

    /// <summary>The ground of the island.</summary>
    internal WalkData? graphData => null;

    /// <summary>0 while the island is closed.</summary>
    public int CustomPlaceLevel => 0;

    public int CurrentBuildCount => 0;

    /// <summary>Travelers who may be invited.</summary>
    public int MaxInviteCount => 0;

    public void AddDecoObject(int id, int count) { }

    public bool CheckDecoObjectBuild(int id) => false;

    public bool IsHaveBuildAbleDecoObject(int id) => false;

    public bool IsBuildEndDecoObject(int id, int buildCnt) => false;

    public void SelectDecoObject(SceneObject selectObject) { }

    public void ShowPreviewNextPlace() { }

    public void ExitDecoCustomMode() { }

    /// <summary>Every placed piece marks the ground that it covers.</summary>
    public void AllUpdateGraphData() { }

    public void ResetStartPosition() { }
}
