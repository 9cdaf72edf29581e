using net;

namespace Q9Game;

/// <summary>Receives the data of the demon's invasion, and requests the skills that the player gets for it.</summary>
public sealed class JiangHuBossNetMgr : DataCenterModule<JiangHuBossNetMgr>
{
    public override void Init()
    {
        var client = GameClient.Instance;
        var data = JiangHuBossDataMgr.Instance;
        client.ListenWithCopy<CSNotifyJiangHuBossData>(data.OnNotifyJiangHuBossData);
        client.ListenWithCopy<CSNotifyJiangHuBossPlayerData>(data.OnNotifyJiangHuBossPlayerData);
        client.Listen<CSNotifyJiangHuBossActTime>(data.OnNotifyJiangHuBossActTime);
    }

    public void ReqQueryJiangHuBossRankSkill() => GameClient.Instance.SendRequest<CSQueryJiangHuBossRandSkillReq, CSQueryJiangHuBossRandSkillRes>(
        onReply: static res => GameEvent.Get<IJiangHuUI>().ShowJiangHuBossRoleSkill(res.SkillData));
}
