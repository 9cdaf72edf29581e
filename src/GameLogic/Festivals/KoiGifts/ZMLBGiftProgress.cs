/*
 * Opens the koi window when a draw is over and its ActID differs from the one in the local save,
 * and ends this step when that window raises OnZMLBClose.
 */
namespace Q9Game;

/// <summary>Pops up the result of each prize draw, once.</summary>
public sealed class ZMLBGiftProgress : UnlockProgress
{
    public override void Init() => GameEvent.AddListener(ILevelUI_Event.OnZMLBClose, EndProgress);

    public override void StartProgress()
    {
        var data = ZMLBDataMgr.Instance;
        var save = ClientSaveData.Instance.GetSaveData<ActorSaveData>();
        var isNew = data.IsOffered && data.IsDrawn && save.ZMLBHasTanChuang != (int)data.WeekendGiftData.ActID;
        if (!isNew || UISys.Mgr.CheckWindowValid<ZMLBMainUI>())
            return;

        // Saved before the window is requested, so the same ActID does not pop up twice.
        save.ZMLBHasTanChuang = (int)data.WeekendGiftData.ActID;
        save.Save();
        GameEvent.Get<IZMLBUI>().ShowZMLBMainUI();
    }
}
