/// <summary>Shelf of the decoration inventory.</summary>
public enum DecoObjectType
{
    Npc = 0,
    Type01 = 1,
    Type02 = 2,
    Type03 = 3,
    Max = 4,
}

/// <summary>What a placed decoration does when tapped.</summary>
public enum DecoObjectFuncType
{
    MakeAnvil = 0,
    VisitDoor = 1,
    Deco = 2,
}
