using Brambleworks;

/// <summary>Game time: moves only while frames run, and stretches with the custom scale.</summary>
public partial class TimeManager : Singleton<TimeManager>
{
    private float _customScale = 1;

    /// <summary>Seconds. Single precision would stop growing after some days of play, and every wait would hang.</summary>
    public double time { get; private set; }

    public float deltaTime => (float)(Time.Delta * _customScale);

    public void SetCustomTimeScale(float scale) => _customScale = scale;

    protected override void OnCreated() => time = Time.Now;

    protected override void OnUpdate() => time += Time.Delta * _customScale;
}
