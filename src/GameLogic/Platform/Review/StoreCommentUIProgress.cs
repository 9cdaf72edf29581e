/*
 * Shows the review window at most once per role, guarded by a flag in the role's save data. New
 * review data asks for another check, and closing the window ends the progress.
 */
namespace Q9Game;

/// <summary>Opens the request for a review automatically, once per role.</summary>
public sealed class StoreCommentUIProgress : UnlockProgress
{
    private static ActorSaveData Save => ClientSaveData.Instance.GetSaveData<ActorSaveData>();

    public override void Init()
    {
        GameEvent.AddListener(IStoreCommentUI_Event.UpdateStoreCommentData, RequestReCheck);
        GameEvent.AddListener(IStoreCommentUI_Event.OnStoreCommentUIClose, EndProgress);
    }

    public override void StartProgress()
    {
        if (!StoreCommentDataMgr.Instance.CheckFuncOpen() || Save.StoreCommentHasTanChuang == 1 || UISys.Mgr.GetWindow<StoreCommentUI>() is not null)
            return;

        // Saved before the window is requested, so a repeated StartProgress already finds the flag
        // set.
        Save.StoreCommentHasTanChuang = 1;
        Save.Save();
        GameEvent.Get<IStoreCommentUI>().ShowStoreCommentUI();
    }
}
