using net;

namespace Q9Game;

/// <summary>Requests and pushes of the world boss.</summary>
public sealed partial class LevelNetMsgMgr
{
    public void SendBuyBossBattleCountReq() => GameClient.Instance.SendRequest<CSBuyBossBattleCountReq, CSBuyBossBattleCountRes>();

    /// <summary>Pays for other skills for the battle against the world boss.</summary>
    public void ReqBossReRandSkillReq() =>
        GameClient.Instance.SendRequest<CSBossReRandSkillReq, CSBossReRandSkillRes>(
            null, static res => UI.RefreshWorldBossLearnSkill(res.WorldBossBuyReRandSkillCnt));

    /// <summary>Requests the player's skills against the world boss, and shows them.</summary>
    public void ReqQueryWorldBossRankSkill() => GameClient.Instance.SendRequest<CSQueryWorldBossRandSkillReq, CSQueryWorldBossRandSkillRes>(
        null,
        static res => UI.ShowWorldBossRoleSkill(ProtoUtil.Copy(res.SkillData)!));

    private static void ListenToWorldBoss(GameClient client)
    {
        client.ListenWithCopy<CSNotifyWorldBossData>(BattleSys.Instance.HandWorldBossData);
        client.ListenWithCopy<CSNotifyWorldBossActTime>(WorldBossDataMgr.Instance.HandBossTime);
        client.ListenWithCopy<CSNotifyPlayerWorldBossData>(BattleSys.Instance.HandPlayerWorldBossData);
        client.Listen<CSNotifyCurrencyChange>(WorldBossDataMgr.Instance.HandBossReputation);
        client.Listen<CSBroadcastNotifyRes>(WorldBossDataMgr.Instance.HandBossEvent);
    }
}
