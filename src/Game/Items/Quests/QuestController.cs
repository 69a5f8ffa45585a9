using Brambleworks;

/// <summary>Takes every report of progress and passes it on to all quests. Reports from before the game is set up do not count.</summary>
public class QuestController : SingletonMB<QuestController>, IGameController
{
    // Saves know the places: main quests, achievements, nobody, the visit, the island.
    private const int VisitPlace = 3;
    private BaseQuestHandler?[] _listQuestHandler = [];

    public QuestHandler QuestHandler { get; } = new();

    public AchievementHandler AchivementHandler { get; } = new();

    public CustomizeQuestHandler CustomizeQuestHandler { get; } = new();

    /// <summary>Made when a visit first asks for it, which then starts it.</summary>
    public EventQuestHandler? EventQuestHandler => _listQuestHandler.Length == 0 ? null : (EventQuestHandler)(_listQuestHandler[VisitPlace] ??= new EventQuestHandler());

    public void Init() => _listQuestHandler = [QuestHandler, AchivementHandler, null, null, CustomizeQuestHandler];

    public void SyncData()
    {
        foreach (var handler in _listQuestHandler)
        {
            handler?.Init();
        }
    }

    public void Release() { }

    public SceneObject GetGameObject() => Object;

    public void UpdateQuest(E_QuestTermType eQuestType, int nId) => UpdateQuest(eQuestType, 1, nId);

    /// <param name="eQuestType">What has happened.</param>
    /// <param name="nCount">How often, or how much.</param>
    /// <param name="nId">To which place or ground, otherwise 0.</param>
    public void UpdateQuest(E_QuestTermType eQuestType, int nCount, int nId)
    {
        foreach (var handler in _listQuestHandler)
        {
            handler?.UpdateQuest(eQuestType, nCount, nId);
        }
    }

    protected override void OnCreated() => GamePlayManager.Instance?.AddRegistRoutine(this);

    protected override void OnDestroyed()
    {
        if (GamePlayManager.CheckInstance)
        {
            GamePlayManager.Instance.RemoveRegistRoutine(this);
        }

        base.OnDestroyed();
    }
}
