/*
 * Builds one handler for each recipe in the save and keeps track of the one that is in production
 * or complete. Execute passes the tick to that handler alone. When its time is up, or a player's
 * step changes its state, the handler saves the new state first and then calls
 * UpdateDecoMakingState here, which sets or clears CurrentMakingHandler and sends the message.
 */
using Brambleworks;

/// <summary>What the Carpenter can make, and what is being made. One piece at a time.</summary>
public class DecoMakingDataController : SingletonMB<DecoMakingDataController>, IGameController, IGameRoutineUpdate
{
    private readonly Dictionary<int, DecoMakingHandler> recipeDic = [];

    /// <summary>The one that is being made or waits to be taken.</summary>
    public DecoMakingHandler? CurrentMakingHandler { get; private set; }

    public void Init()
    {
        if (LocalUserInfo.Instance.DecoMaking.infoList.Count == 0)
        {
            LocalUserInfo.Instance.SetDecoMakingData();
        }

        DecoMakingDataSetting();
    }

    public void SyncData() { }

    public void Release() { }

    public SceneObject GetGameObject() => Object;

    public void Execute(float fElapsed) => CurrentMakingHandler?.Execute();

    public DecoMakingHandler? GetMakingData(int recipeId) => recipeDic.GetValueOrDefault(recipeId);

    /// <summary>
    /// A second handler for the same recipe is ignored; the first stays.
    /// </summary>
    public void AddMakingData(int recipeId, DecoMakingHandler handler) => recipeDic.TryAdd(recipeId, handler);

    public void RemoveMakingData(int recipeId) => recipeDic.Remove(recipeId);

    /// <summary>One recipe is in another state now. Everybody is told.</summary>
    public void UpdateDecoMakingState(int recipeId, DecoMakingSlotState state, int value)
    {
        if (GetMakingData(recipeId) is { } handler)
        {
            if (state is DecoMakingSlotState.InProduction or DecoMakingSlotState.Complete)
            {
                CurrentMakingHandler = handler;
            }
            else if (!LocalUserInfo.Instance.IsMaking())
            {
                // IsMaking asks the save, so the new state must be stored before this call, as
                // DecoMakingHandler.UpdateState does. While another recipe is still being made,
                // the current handler stays.
                CurrentMakingHandler = null;
            }
        }

        MessageSender.Instance.UpdateDecoMakingState(recipeId, state, value);
    }

    public void DecoMakingDataSetting()
    {
        recipeDic.Clear();
        foreach (var item in LocalUserInfo.Instance.DecoMaking.infoList)
        {
            var handler = new DecoMakingHandler();
            handler.Init(item);
            // Added before the state is reported, because UpdateDecoMakingState looks the handler
            // up by its recipe.
            AddMakingData(item.recipeId, handler);
            if (item.currentState is DecoMakingSlotState.InProduction or DecoMakingSlotState.Complete)
            {
                UpdateDecoMakingState(item.recipeId, item.currentState, 0);
            }
        }
    }

    protected override void OnCreated() => GamePlayManager.Instance.AddRegistRoutine(this);

    protected override void OnDestroyed()
    {
        if (GamePlayManager.CheckInstance)
        {
            GamePlayManager.Instance.RemoveRegistRoutine(this);
        }

        base.OnDestroyed();
    }
}
