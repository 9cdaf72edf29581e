namespace Q9Game;

/// <summary>Opens the request for a store review, and stores the time of the visit.</summary>
public sealed class StoreCommentUIController : IUiController
{
    public void RegUIMessage() => GameEvent.AddListener(IStoreCommentUI_Event.ShowStoreCommentUI, static () =>
    {
        var save = ClientSaveData.Instance.GetSaveData<ActorSaveData>();
        save.LastStoreCommentClickTime = TimeUtil.GetServerSeconds();
        save.Save();
        UISys.Mgr.ShowWindowAsync<StoreCommentUI>();
    });
}
