using net;

namespace Q9Game;

/// <summary>Requests and pushes of the world boss.</summary>
public sealed partial class LevelNetMsgMgr
{
    public void SendBuyBossBattleCountReq() => GameClient.Instance.Ask<CSBuyBossBattleCountReq, CSBuyBossBattleCountRes>();

    public void ReqBossReRandSkillReq() =>
        GameClient.Instance.Ask<CSBossReRandSkillReq, CSBossReRandSkillRes>(null, static res => UI.RefreshWorldBossLearnSkill(res.WorldBossBuyReRandSkillCnt));

    public void ReqQueryWorldBossRankSkill() => GameClient.Instance.Ask<CSQueryWorldBossRandSkillReq, CSQueryWorldBossRandSkillRes>(
        null,
        static res => UI.ShowWorldBossRoleSkill(ProtoUtil.Copy(res.SkillData)!));

    private static void ListenToWorldBoss(GameClient client)
    {
        client.Keep<CSNotifyWorldBossData>(BattleSys.Instance.HandWorldBossData);
        client.Keep<CSNotifyWorldBossActTime>(WorldBossDataMgr.Instance.HandBossTime);
        client.Keep<CSNotifyPlayerWorldBossData>(BattleSys.Instance.HandPlayerWorldBossData);
    }
}
