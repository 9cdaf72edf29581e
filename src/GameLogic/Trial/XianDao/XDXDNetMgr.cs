/*
 * Passes the server's XianDao data on to XDXDDataMgr and sends the requests of the mode. Init has
 * to run before such data can arrive there.
 */
using net;

namespace Q9Game;

/// <summary>Talks with the server about the immortal path.</summary>
public sealed class XDXDNetMgr : DataCenterModule<XDXDNetMgr>
{
    public override void Init() => GameClient.Instance.ListenWithCopy<CSNotifyXianDaoData>(XDXDDataMgr.Instance.UpdateNotifyXianDanData);

    public void XianDaoBuyChallengeCntReq(int buyCnt) =>
        GameClient.Instance.SendRequest<CSXianDaoBuyChallengeCntReq, CSXianDaoBuyChallengeCntRes>(req => req.BuyCnt = buyCnt, static _ => { });

    public void XianDaoWaveDataReport(int goldCnt, int waveCnt, List<CSXianDaoLearnSkillEntry> learned) =>
        GameClient.Instance.SendOneWay<CSXianDaoWaveDataReport>(req =>
        {
            req.GoldCnt = goldCnt;
            req.WaveCnt = waveCnt;
            // The message has an array of fixed length, so a longer list is cut to its first
            // entries; the count tells how many are filled.
            req.LearnSkillCnt = Math.Min(learned.Count, req.LearnSkillList.Length);
            learned.CopyTo(0, req.LearnSkillList, 0, req.LearnSkillCnt);
        });
}
