using Brambleworks;

/// <summary>Game time: moves only while frames run, and stretches with the custom scale.</summary>
public partial class TimeManager : Singleton<TimeManager>
{
    private float _customScale = 1;

    /// <summary>Seconds. Single precision would stop growing after some days of play, and every wait would hang.</summary>
    public double time { get; private set; }

    public float deltaTime => (float)(Time.Delta * _customScale);

    /// <summary>On top of <see cref="deltaTime"/>, for what comes in by the second: a slow computer earns as much as a fast one.</summary>
    public float stalledTime => (float)(Time.Stalled * _customScale);

    public void SetCustomTimeScale(float scale) => _customScale = scale;

    protected override void OnCreated() => time = Time.Now;

    protected override void OnUpdate() => time += Time.Delta * _customScale;
}
