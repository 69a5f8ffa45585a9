namespace Brambleworks;

/// <summary>Marks an object on which behavior is tried out.</summary>
public class AITest : Component;
