using ResDef;

namespace Q9Game;

/// <summary>Opens the fortune sticks, and shows their red dot on the world map's tab.</summary>
public sealed class ZaiXianQiQianUIController : IUiController
{
    public void RegUIMessage()
    {
        UISys.OpenOn<ZaiXianQiQianUI>(IZaiXianQiQianUI_Event.ShowZaiXianQiFuUI);
        HomeNotifications.Instance.AddRedDot(
            GameMainButton.BtnJiangHu,
            static () => FuncOpenMgr.Instance.CheckFuncOpen(FuncType.FUNC_TYPE_PRAY) && ZaiXianQiQianDataMgr.Instance.IsShowMainLevelRedPoint(),
            IZaiXianQiQianUI_Event.UpdateZaiXianQiFuPlayerData);
    }
}
