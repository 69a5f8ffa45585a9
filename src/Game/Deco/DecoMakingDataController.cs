using Brambleworks;

/// <summary>Decorations in the making. There are none.</summary>
public class DecoMakingDataController : SingletonMB<DecoMakingDataController>;
