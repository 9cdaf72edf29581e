using net;

namespace Q9Game;

/// <summary>Talks with the server about the immortal path.</summary>
public sealed class XDXDNetMgr : DataCenterModule<XDXDNetMgr>
{
    public override void Init() => GameClient.Instance.ListenWithCopy<CSNotifyXianDaoData>(XDXDDataMgr.Instance.UpdateNotifyXianDanData);

    public void XianDaoBuyChallengeCntReq(int buyCnt) =>
        GameClient.Instance.SendRequest<CSXianDaoBuyChallengeCntReq, CSXianDaoBuyChallengeCntRes>(req => req.BuyCnt = buyCnt);

    /// <param name="goldCnt">Ore that the hero had when the shop opened.</param>
    /// <param name="waveCnt">Stage of the current wave.</param>
    /// <param name="learned">The skills that he has bought.</param>
    public void XianDaoWaveDataReport(int goldCnt, int waveCnt, List<CSXianDaoLearnSkillEntry> learned) =>
        GameClient.Instance.SendOneWay<CSXianDaoWaveDataReport>(req =>
        {
            req.GoldCnt = goldCnt;
            req.WaveCnt = waveCnt;
            req.LearnSkillList.AddRange(learned.Take(CSXianDaoWaveDataReport.LearnSkillListMax));
        });
}
