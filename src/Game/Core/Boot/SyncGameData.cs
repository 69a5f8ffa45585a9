/// <summary>The end of the boot. The controllers of the Game scene read the save themselves.</summary>
public class SyncGameData() : ShortStep(1);
