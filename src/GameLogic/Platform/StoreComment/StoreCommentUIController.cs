/*
 * Opens the review window on request, after saving the server time of that request in the role's
 * data.
 */
namespace Q9Game;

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
