/*
 * Ties events of the world map to the windows that they open. The shop can also be reached by a
 * jump, which raises the same event, but only after the check that its function is open.
 */
using ResDef;

namespace Q9Game;

/// <summary>Opens the windows of the world map.</summary>
public sealed class JiangHuUIController : IUiController
{
    public void RegUIMessage()
    {
        UISys.OpenOn<JiangHuSettingUI>(IJiangHuUI_Event.ShowSettingUI);
        UISys.OpenOn<JiangHuBianShenUI>(IJiangHuUI_Event.ShowBianShenUI);
        UISys.OpenOn<JiangHuEmojiPageUI>(IJiangHuUI_Event.ShowEmojiUI);
        UISys.OpenOn<JiangHuShopUI>(IJiangHuUI_Event.ShowJiangHuShopUI);
        UIJumpMsg.Instance.AddJump(UiWindowIdEnum.JiangHuShopUI, static (_, _) =>
        {
            if (FuncOpenMgr.Instance.CheckFuncOpen(FuncType.FUNC_TYPE_JIANGHU_SHOP, true)) GameEvent.Get<IJiangHuUI>().ShowJiangHuShopUI();
        });
        JiangHuSpecialItemBase.AddHomeDots();
    }
}
