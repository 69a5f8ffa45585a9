namespace Message;

/// <summary>The gold that is shown changed.</summary>
public readonly record struct ChangeGold : IMessage
{
    public eMESSAGE_CODE GetCode() => eMESSAGE_CODE.ChangeGold;
}

/// <summary>The hearts that are shown changed.</summary>
public readonly record struct ChangeHeart : IMessage
{
    public eMESSAGE_CODE GetCode() => eMESSAGE_CODE.ChangeHeart;
}

public readonly record struct ChangeRuby : IMessage
{
    public eMESSAGE_CODE GetCode() => eMESSAGE_CODE.ChangeRuby;
}

public readonly record struct ChangeTicket : IMessage
{
    public eMESSAGE_CODE GetCode() => eMESSAGE_CODE.ChangeTicket;
}

/// <summary>Move the counter by this much, up or down.</summary>
public readonly record struct UpdateGold(BigInteger value) : IMessage
{
    public eMESSAGE_CODE GetCode() => eMESSAGE_CODE.UpdateGold;
}

/// <summary>Move the counter by this much, up or down.</summary>
public readonly record struct UpdateHeart(BigInteger value) : IMessage
{
    public eMESSAGE_CODE GetCode() => eMESSAGE_CODE.UpdateHeart;
}

/// <summary>Show the balance.</summary>
public readonly record struct UpdateRuby : IMessage
{
    public eMESSAGE_CODE GetCode() => eMESSAGE_CODE.UpdateRuby;
}

/// <summary>Show the balance.</summary>
public readonly record struct UpdateTicket : IMessage
{
    public eMESSAGE_CODE GetCode() => eMESSAGE_CODE.UpdateTicket;
}

public readonly record struct UpdateVipTicket : IMessage
{
    public eMESSAGE_CODE GetCode() => eMESSAGE_CODE.UpdateVipTicket;
}

/// <summary>A text rises at a place in the world.</summary>
public readonly record struct MoneyAcquireEffect(E_MoneyType moneyType, BigInteger value, Vector3 vPosition, Color color) : IMessage
{
    public eMESSAGE_CODE GetCode() => eMESSAGE_CODE.MoneyAcquireEffect;
}

/// <summary>Icons fly to the counter. With isUpdateMoney the wallet gets the value; with isNotConvertStartPosition the start is a place on the screen.</summary>
public readonly record struct MoneyAcquireIconEffect(Vector3 vStartPosition, E_MoneyType moneyType, int effectCount, BigInteger value, bool isNotConvertStartPosition, bool isUpdateMoney, bool isEmptyText) : IMessage
{
    public eMESSAGE_CODE GetCode() => eMESSAGE_CODE.MoneyAcquireIconEffect;
}

public readonly record struct MoneyAcquireTextEffect(Vector3 vStartPosition, E_MoneyType moneyType, int effectCount, BigInteger value) : IMessage
{
    public eMESSAGE_CODE GetCode() => eMESSAGE_CODE.MoneyAcquireTextEffect;
}

public readonly record struct HeartBoostingStart : IMessage
{
    public eMESSAGE_CODE GetCode() => eMESSAGE_CODE.HeartBoostingStart;
}

public readonly record struct HeartBoostingStop : IMessage
{
    public eMESSAGE_CODE GetCode() => eMESSAGE_CODE.HeartBoostingStop;
}

public readonly record struct PhotoMissionActive : IMessage
{
    public eMESSAGE_CODE GetCode() => eMESSAGE_CODE.PhotoMissionActive;
}

public readonly record struct PhotoMissionDeactive : IMessage
{
    public eMESSAGE_CODE GetCode() => eMESSAGE_CODE.PhotoMissionDeactive;
}

/// <summary>The player touched a heart of this size.</summary>
public readonly record struct HeartTouchEffect(Vector3 vStartPosition, int scale) : IMessage
{
    public eMESSAGE_CODE GetCode() => eMESSAGE_CODE.HeartTouchEffect;
}
