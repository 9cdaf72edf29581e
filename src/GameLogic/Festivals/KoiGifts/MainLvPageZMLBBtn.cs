using ResDef;

namespace Q9Game;

/// <summary>Home screen button that opens the koi gifts. It has a red dot until it is first used each day, and while a free gift waits.</summary>
public sealed class MainLvPageZMLBBtn() : MainLevelPageBtnBase(FuncType.FUNC_TYPE_WEEKEND_GIFT)
{
    protected override bool IsShown => ZMLBDataMgr.Instance.IsOffered;

    protected override bool IsRed => ZMLBDataMgr.Instance.HasFreeGift || TimeUtil.IsNewDay(Save.m_lastClickTime);

    protected override int[] Events => [IZMLBUI_Event.UpdateWeekendGiftData, IZMLBUI_Event.UpdateWeekendFreeGiftData];

    private static WeekendGiftSaveData Save => ClientSaveData.Instance.GetSaveData<WeekendGiftSaveData>();

    protected override void Open()
    {
        Save.m_lastClickTime = TimeUtil.GetServerSeconds();
        Save.Save();
        GameEvent.Get<IZMLBUI>().ShowZMLBMainUI();
    }
}

/// <summary>When the player last opened the koi gifts on this device.</summary>
public sealed class WeekendGiftSaveData : BaseClientData
{
    [SaveKey("WeekendGift_LastClickTime")] public int m_lastClickTime;
}
