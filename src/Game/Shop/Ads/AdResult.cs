/// <summary>How watching an advertisement ended.</summary>
public sealed record AdResult(AdResultType resultType, string? desc = null)
{
    public override string ToString() => desc is null ? resultType.ToString() : $"result : {resultType}, desc : {desc}";
}
