using Brambleworks.Actor;

/// <summary>Materials to give to the traveler. The bag has none, so the part is hidden.</summary>
public class TargetViewDetailUI_Materials : Component
{
    public void Init(TargetViewDetailUI panel, BaseActor actor) => Object.Active = false;

    public void InfoUpdate() { }

    public void MaterialAmountUpdate() { }

    public void Execute(float fElapsed) { }

    public void InitEvent() { }

    public void RemoveEvenet() { }
}
