/// <summary>Tables are read when they are first asked for.</summary>
public class TableDataLoad() : ShortStep(0.5f);
