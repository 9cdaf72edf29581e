using net;

namespace Q9Game;

/// <summary>Opens and closes the windows of battles.</summary>
public sealed class BattleUIController : IUiController
{
    public void RegUIMessage()
    {
        GameEvent.AddListener<CSFinLevelRes>(IBattleUI_Event.ShowBattleResultUI, static res => UISys.Mgr.ShowWindowAsync<BattleResultUI>(window => window.InitUI(res)));
        GameEvent.AddListener(IBattleUI_Event.CloseBattleResultUI, static () => UISys.Mgr.CloseWindow<BattleResultUI>());
        GameEvent.AddListener<bool>(IBattleUI_Event.ShowReliveUI, static _ => ShowReliveUI());
        GameEvent.AddListener(IBattleUI_Event.CloseReliveUI, GameEvent.Get<IConfirmUI>().CloseTipTitleConfirmUI);
    }

    /// <summary>Asks the dead hero whether he gets up again.</summary>
    private static void ShowReliveUI()
    {
        var battle = BattleSys.Instance;
        var param = new ButtonTipTitleConfirmUIParam { m_content = G.R(TextDefine.ID_BATTLE_RELIVE_LEFT_CNT, battle.GetLeftReliveCnt()) };
        param.SetClickAction(0, () => battle.StopBattleDelayTime(BattleCore.BattleEndReason.Reason_Player_Dead));
        param.SetClickAction(1, () => LevelNetMsgMgr.Instance.ReliveReq(0, battle.m_levelMgr.GetCurMapId(), () => battle.TryRelive(CmdReliveType.PVE_NORMAL_TYPE)));
        GameEvent.Get<IConfirmUI>().ShowTipTitleConfirmUI(param);
    }
}
