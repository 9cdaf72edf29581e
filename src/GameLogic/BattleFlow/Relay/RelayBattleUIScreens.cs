using BattleCore;

namespace Q9Game;

/// <summary>Notice that the other players aren't ready yet.</summary>
public sealed class RelayBattleUIWaitOtherReady : IRelayBattleUIStatusCtrl
{
    public void OnEnter(BattleClient client) => GameEvent.Get<IBattleUI>().ShowWaitOtherUI(true);

    public void OnLeave() => GameEvent.Get<IBattleUI>().ShowWaitOtherUI(false);
}

/// <summary>Loading screen with the progress of catching up, as the battle went on without the player.</summary>
public sealed class RelayBattleUITraceReady : IRelayBattleUIStatusCtrl
{
    private BattleClient? m_client;
    private uint m_startFrameId;

    public void OnEnter(BattleClient client)
    {
        m_client = client;
        m_startFrameId = client.ClientRunFrameId();
        GameEvent.Get<ICommUI>().ShowLoadingUI(() => GameEvent.Get<ICommUI>().UpdateLoadingUITips(G.R(TextDefine.ID_LABEL_BATTLE_CATCHING_UP)));
    }

    public void Update()
    {
        if (m_client is not null)
            GameEvent.Get<ICommUI>().UpdateLoadingUIProgress(m_client.ClientRunFrameId() - m_startFrameId, m_client.SvrRunFrameId() - m_startFrameId);
    }

    public void OnLeave()
    {
        m_client = null;
        GameEvent.Get<ICommUI>().CloseLoadingUI();
    }
}

/// <summary>Dialog when the relay can't be reached: give up or try again.</summary>
public sealed class RelayBattleUIOffline(Action giveUp) : IRelayBattleUIStatusCtrl
{
    public void OnEnter(BattleClient client)
    {
        var param = new ButtonTipTitleConfirmUIParam { m_content = G.R(TextDefine.ID_LABEL_RELAY_OFFLINE), m_onUnanswered = client.TryReReadyFromOffline };
        param.SetButtonInfo(0, G.R(TextDefine.ID_LABEL_GIVEUP_CHALLENGE), null, giveUp);
        param.SetButtonInfo(1, G.R(TextDefine.ID_BTN_CONNECT_AGAIN), null, client.TryReReadyFromOffline);
        GameEvent.Get<IConfirmUI>().ShowTipTitleConfirmUI(param);
    }

    public void OnLeave() => GameEvent.Get<IConfirmUI>().CloseTipTitleConfirmUI();
}

/// <summary>Waiting indicator with the reason for the wait.</summary>
public sealed class RelayBattleUIWaitTip(TextDefine tip) : IRelayBattleUIStatusCtrl
{
    public void OnEnter(BattleClient client) => GameEvent.Get<ICommUI>().ShowWaitUITip(RelayBattleMgr.WaitUIId, G.R(tip));

    public void OnLeave() => GameEvent.Get<ICommUI>().FinWaitUI(RelayBattleMgr.WaitUIId);
}

/// <summary>Notice that the relay has closed the room. It stays until the player confirms it.</summary>
public sealed class RelayBattleUIFinish(Action giveUp) : IRelayBattleUIStatusCtrl
{
    public void OnEnter(BattleClient client)
    {
        var param = ButtonTipTitleConfirmUIParam.Notice(G.R(TextDefine.ID_LABEL_RELAY_BATTLE_FINISH), giveUp);
        GameEvent.Get<IConfirmUI>().ShowTipTitleConfirmUI(param);
    }

    public void OnLeave() => GameEvent.Get<ICommUI>().FinWaitUI(RelayBattleMgr.WaitUIId);
}
