using net;
using ResDef;

namespace Q9Game;

/// <summary>Messages about the world boss, its times, and the player's reputation. <see cref="BattleSys"/> has the data of the bosses.</summary>
public sealed class WorldBossDataMgr : BaseLogicSys<WorldBossDataMgr>
{
    private uint m_svrReputation;

    public static bool IsActivityOpen => ActivityDataMgr.Instance.IsActivtyOpen(ActivityType.ACTIVITY_TYPE_WORLD_BOSS);

    /// <summary>Whether the event is open and has a boss.</summary>
    public static bool HasBoss => IsActivityOpen && BattleSys.Instance.CurWorldBossStatus != (int)WorldBossStatus.WORLD_BOSS_STATUS_INIT;

    public List<CSBroadcastNotifyRes> BossEventDatas { get; } = [];

    public CSNotifyWorldBossActTime WorldBossActTime { get; private set; } = new();

    public override bool OnInit()
    {
        GameEvent.AddListener(ICommUI_Event.OnActivityOpenChg, ClearBossEventDatas);
        FeatureMoney.Instance.Register(CurrencyType.CURRENCY_REPUTATION, GetCurWorldBossReputation);
        return true;
    }

    public override void OnRoleLogout()
    {
        BossEventDatas.Clear();
        m_svrReputation = 0;
    }

    public void HandBossEvent(CSBroadcastNotifyRes news)
    {
        const byte ofBoss = 4; // type of the messages about world bosses
        if (news.Type != ofBoss || (news.Msg.Length == 0 && news.BroadID == 0))
            return;

        BossEventDatas.Add(ProtoUtil.Copy(news)!);
        GameEvent.Get<IBattleUI>().UpdataWorldBossInfo();
    }

    public void HandBossReputation(CSNotifyCurrencyChange push)
    {
        if (push.CurrencyType != (int)CurrencyType.CURRENCY_REPUTATION)
            return;

        m_svrReputation = push.CurrencyCnt;

        // Reputation has no event of its own. Windows that show money listen to this one.
        GameEvent.Get<IMenPaiLogic>().OnMenPaiGongXianChange();
    }

    /// <param name="push">A copy, since it is kept.</param>
    public void HandBossTime(CSNotifyWorldBossActTime push) => WorldBossActTime = push;

    public uint GetCurWorldBossReputation() => m_svrReputation;

    /// <summary>Whether a try is left.</summary>
    public static bool IsHaveRedPoint() => IsActivityOpen && BattleSys.Instance.PlayerWorldBossData.LeftBattleCnt > 0;

    private void ClearBossEventDatas()
    {
        if (IsActivityOpen)
            return;

        BossEventDatas.Clear();
        GameEvent.Get<IBattleUI>().UpdataWorldBossInfo();
    }
}
