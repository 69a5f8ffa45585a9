using Brambleworks.Interaction;

namespace Brambleworks.Actor;

/// <summary>The body of a traveler.</summary>
public partial class BaseActor : InteractiveObject
{
    private HappinessLevel? _happinessLevel;

    /// <summary>Null before <see cref="Init"/>.</summary>
    public ActorPrivateData? PrivateData { get; private set; }

    /// <summary>It is just being invited.</summary>
    public bool IsNewbie { get; private set; }

    public int actorId => PrivateData?.tableData.id ?? 0;

    /// <summary>Where the camera looks when it follows the traveler, seen from its feet.</summary>
    public Vector3 targetViewOffset { get; internal set; }

    public SkillElement? skillElement { get; private set; }

    public HappinessLevel HappinessLevel
    {
        get
        {
            if (_happinessLevel is null)
            {
                _happinessLevel = new HappinessLevel();
                _happinessLevel.Init(this);
            }

            return _happinessLevel;
        }
    }

    public virtual void Init(ActorPrivateData data, bool isNewbie) => (PrivateData, IsNewbie) = (data, isNewbie);

    /// <summary>What it wore last time.</summary>
    public void InitAccessoryParts(List<int> accessories) { }

    /// <summary>It walks about and takes part in what others do.</summary>
    public virtual void OnEnableInteraction() { }

    /// <summary>Stands still.</summary>
    public void Stop() { }

    /// <summary>Level of the traveler's skill.</summary>
    public void SetLevel(int level) { }

    /// <summary>Raises the level of the traveler's skill.</summary>
    public void LevelUp() { }
}
