using Brambleworks.Interaction;

namespace Brambleworks.Actor;

/// <summary>The body of a traveler.</summary>
public partial class BaseActor : InteractiveObject
{
    private HappinessLevel? _happinessLevel;

    public int actorId { get; private set; }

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

    /// <summary>Raises the level of the traveler's skill.</summary>
    public void LevelUp() { }
}
