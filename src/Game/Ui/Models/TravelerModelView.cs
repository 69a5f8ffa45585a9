/// <summary>Shows a traveler who does what it is known for.</summary>
public class TravelerModelView : ModelView
{
    private PreviewActor? _previewActor;

    protected override void _CreateModel(int modelId, SceneObject modelTemplate)
    {
        base._CreateModel(modelId, modelTemplate);
        _previewActor = _model!.Get<PreviewActor>();
        _previewActor?.Init();
        _KeepDirection();
        if (CSVDataManager.Instance.GetTravelerDataInAll(modelId) is { view_motion.Length: > 0 } row)
        {
            _previewActor?.PlayAnimation(row.view_motion);
        }
    }

    protected override void OnDisabled()
    {
        var wasShown = _isInit;
        base.OnDisabled();
        if (wasShown && _previewActor.Alive())
        {
            _previewActor.Disable();
        }
    }
}

/// <summary>The same, for packages that bring a traveler.</summary>
public class PackageModelView : TravelerModelView;

/// <summary>The same, for the subscription.</summary>
public class SubscribeModelView : TravelerModelView;
