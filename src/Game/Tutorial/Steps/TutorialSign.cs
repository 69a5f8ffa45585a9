namespace Stillwater.Tutorial;

/// <summary>Something to touch on the way to a goal.</summary>
public abstract record TutorialSign
{
    /// <summary>It stands in the world, where no element is.</summary>
    public virtual bool IsInWorld => false;

    /// <summary>Units from its feet to where it is touched.</summary>
    public virtual Vector3 Height => default;

    /// <summary>What matters stands below: the hand comes from above.</summary>
    public bool IsFromAbove { get; init; }

    /// <summary>What the camera looks at when the player has gone elsewhere.</summary>
    public virtual SceneObject? Place => IsInWorld ? Find() : null;

    /// <returns>Null while it is not there.</returns>
    public abstract SceneObject? Find();
}

/// <summary>The first control with this tag that a screen shows.</summary>
public sealed record ControlSign(E_UIType Screen, string Tag) : TutorialSign
{
    /// <summary>It means something else at other times.</summary>
    public Func<bool>? When { get; init; }

    /// <summary>What it floats over.</summary>
    public Func<SceneObject?>? Over { get; init; }

    public override SceneObject? Place => Over?.Invoke();

    public override SceneObject? Find() => When?.Invoke() != false && UIManager.Instance.GetUI(Screen) is { IsLive: true } screen ? screen.FindTagged(Tag, withInactive: false) : null;
}

/// <summary>A heart that somebody has left.</summary>
public sealed record HeartSign : TutorialSign
{
    private static WorldIconHeartSlot? Heart => UIManager.Instance.menuUI?._worldIcon.HeartOf(null);

    public override SceneObject? Place => Heart?.Target;

    public override SceneObject? Find() => Heart?.Object;
}

/// <summary>The whale's box over its bell.</summary>
public sealed record WhaleSign : TutorialSign
{
    private static WorldIconSlot? Box => UIManager.Instance.menuUI?._worldIcon._goldboxWorldIcon;

    public override SceneObject? Place => Box?.Target;

    public override SceneObject? Find() => Box is { Object.IsLive: true } box ? box.Object : null;
}

/// <summary>A box that somebody has dug up.</summary>
public sealed record BoxSign : TutorialSign
{
    public override bool IsInWorld => true;

    public override SceneObject? Find() => TutorialUI.FindInWorld(ConstantValue.TAG_TREASUREBOX);
}

/// <summary>A traveler who may be looked at.</summary>
public sealed record TravelerSign(int Id) : TutorialSign
{
    public override bool IsInWorld => true;

    public override Vector3 Height => new(0, 1.2f, 0);

    public override SceneObject? Find() => TravelerController.Instance.GetActor(Id)?.Object;
}
