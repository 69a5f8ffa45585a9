namespace Brambleworks;

/// <summary>Marks an object on which behaviour is tried out.</summary>
public class AITest : Component;
