/// <summary>Still to find.</summary>
public class DecoMakingSlot_NotOpen : DecoMakingSlot_StateBase;
