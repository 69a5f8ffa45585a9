/// <summary>Something of a skill that floats over its owner.</summary>
public class SkillStatusUI_Slot : WorldPositionFollow
{
    internal Image _imgIcon = null!;

    /// <summary>From the center of a landmark, which is higher than a guest.</summary>
    internal Vector3 _landmarkOffset;

    /// <summary>
    /// Null when the skill has no owner in the scene; the button then has nothing to follow.
    /// </summary>
    private SceneObject? _followTarget;

    public SkillElement? Element { get; private set; }

    public virtual void Init(SkillElement element)
    {
        Element = element;
        _imgIcon.Sprite = ResourceManager.Instance.LoadSpriteFromAtlas(element.icon_path, element.icon_name);
        _followTarget = element.skillOwner switch
        {
            E_SkillOwner.LandMark => LandmarkController.Instance.GetLandmarkObject(element.ownerId)?.landmarkCenter,
            E_SkillOwner.Actor => TravelerController.Instance.GetActor(element.ownerId)?.Object,
            _ => null,
        };
        // Only landmarks replace the offset; a guest's button keeps the one it was set up with.
        _positionOffset = element.skillOwner == E_SkillOwner.LandMark ? _landmarkOffset : _positionOffset;
        if (_followTarget is not null)
        {
            // Places it at once instead of waiting for the next update. The call is virtual, so a
            // derived button adds its own shift too.
            _UpdatePosition();
        }
    }

    public override void Remove()
    {
        (Element, _followTarget) = (null, null);
        base.Remove();
    }

    protected override void _UpdatePosition()
    {
        // The owner can leave the scene while the button still exists, so its position is read
        // only while it is alive.
        if (_followTarget.Alive())
        {
            // The target is set before the base method runs, so that the base works with this
            // frame's place.
            SetTargetPosition(_followTarget.Position + _positionOffset);
            base._UpdatePosition();
        }
    }
}
