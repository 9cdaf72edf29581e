/*
 * Passes the server's boss messages on. Init ties three pushes to handlers of JiangHuBossDataMgr,
 * which must take them in, while the reply to the skill query goes straight to the UI event and is
 * not stored here.
 */
using net;

namespace Q9Game;

/// <summary>Talks with the server about the demon's invasion.</summary>
public sealed class JiangHuBossNetMgr : DataCenterModule<JiangHuBossNetMgr>
{
    public override void Init()
    {
        var (client, data) = (GameClient.Instance, JiangHuBossDataMgr.Instance);
        client.Keep<CSNotifyJiangHuBossData>(data.OnNotifyJiangHuBossData);
        client.Keep<CSNotifyJiangHuBossPlayerData>(data.OnNotifyJiangHuBossPlayerData);
        client.Listen<CSNotifyJiangHuBossActTime>(data.OnNotifyJiangHuBossActTime);
    }

    public void ReqQueryJiangHuBossRankSkill() => GameClient.Instance.Ask<CSQueryJiangHuBossRandSkillReq, CSQueryJiangHuBossRandSkillRes>(
        onReply: static res => GameEvent.Get<IJiangHuUI>().ShowJiangHuBossRoleSkill(res.SkillData));
}
