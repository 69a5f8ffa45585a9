/// <summary>Whom the program was built for: it chooses the servers.</summary>
public enum BuildType
{
    Dev = 0,
    QA = 1,
    Live = 2,
}
