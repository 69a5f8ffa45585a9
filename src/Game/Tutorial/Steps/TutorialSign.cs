using Brambleworks.Actor;

namespace Stillwater.Tutorial;

/// <summary>Something to touch on the way to a goal.</summary>
public abstract record TutorialSign
{
    /// <summary>It stands in the world, where no element is.</summary>
    public virtual bool IsInWorld => false;

    /// <summary>Units from its feet to where it is touched.</summary>
    public virtual Vector3 Height => default;

    /// <returns>Null while it is not there.</returns>
    public abstract SceneObject? Find();
}

/// <summary>The first control with this tag that a screen shows.</summary>
public sealed record ControlSign(E_UIType Screen, string Tag) : TutorialSign
{
    public override SceneObject? Find() => UIManager.Instance.GetUI(Screen) is { IsLive: true } screen ? screen.FindTagged(Tag, withInactive: false) : null;
}

/// <summary>A heart that somebody has left.</summary>
public sealed record HeartSign : TutorialSign
{
    public override SceneObject? Find() => UIManager.Instance.menuUI?._worldIcon.HeartOf(null)?.Object;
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
