/*
 * Sends the requests of the element towers and routes what comes back. Init subscribes to two
 * notifications and passes their data to ElementTowerDataMgr. The sweep and the reward pass show
 * the received rewards on response, and the response to the skill choice starts the level.
 */
using net;
using ResDef;

namespace Q9Game;

/// <summary>Talks with the server about the element towers.</summary>
public sealed class ElementTowerNetMgr : DataCenterModule<ElementTowerNetMgr>
{
    private static GameClient Client => GameClient.Instance;

    public override void Init()
    {
        Client.ListenWithCopy<CSNotifyElementTowerActData>(static data => ElementTowerDataMgr.Instance.UpdateElementTowerActData(data));
        Client.ListenWithCopy<CSNotifyElementTowerBaseCfg>(static offer => ElementTowerDataMgr.Instance.NotifyElementTowerZlBaseConfig(offer));
    }

    /// <summary>
    /// No response handler is passed, so nothing is shown from here once the purchase is answered.
    /// </summary>
    public void BuyElementTowerBootyCntReq(int buyCount) =>
        Client.SendRequest<CSBuyElementTowerBootyCntReq, CSBuyElementTowerBootyCntRes>(req => req.BuyCnt = buyCount);

    public void ElementTowerSaoDangReq(ElementTowerLevelConfig floor) => Client.SendRequest<CSElementTowerSaoDangReq, CSElementTowerSaoDangRes>(
        req =>
        {
            req.FloorID = floor.FloorID;
            req.LevelID = ElementTowerConfigMgr.Instance.GetTowerLevelId(floor);
        },
        static res => GameClient.ShowRewards(res.BootyList, withExp: true));

    /// <summary>Sends the chosen skills, and starts the battle. The choice is saved for the next one.</summary>
    public void ElementTowerSelectSKillReq(List<ElementTowerSkillConfig> skills, ElementTowerLevelConfig floor)
    {
        Client.SendRequest<CSElementTowerSelectSKillReq, CSElementTowerSelectSKillRes>(req =>
        {
            req.FloorID = floor.FloorID;
            req.LevelID = ElementTowerConfigMgr.Instance.GetTowerLevelId(floor);
            // At most SkillListMax skills are sent, taken from the front, so their order matters.
            // The save below keeps the whole list.
            foreach (var skill in skills.Take(CSElementTowerSelectSKillReq.SkillListMax))
                req.SkillList.Add(new() { SkillType = skill.SkillType, SkillID = skill.SkillID, SkillLevel = skill.SkillLevel });
        }, static res => LevelNetMsgMgr.Instance.StartLevelReq((int)res.LevelID, levelDiffclut: 1));
        // Saving stands outside the response handler, so it doesn't depend on the server's answer.
        // Skills 12 and 7 are stored as "12,7".
        var save = ClientSaveData.Instance.GetSaveData<ElementTowerSaveData>();
        save.SkillList = skills.Select(static skill => skill.SkillID);
        save.Save();
    }

    /// <summary>
    /// Names only the pass and sets the flag for everything; level and track stay unset.
    /// </summary>
    public void ReqZlGetAllAward(uint zlId) => RequestAward(req =>
    {
        req.ZhanLingID = (int)zlId;
        req.IsDrawAllBooty = 1;
    });

    /// <summary>
    /// Names a single reward by pass, level and track, and leaves the flag for everything unset.
    /// </summary>
    public void ReqZlGetAward(ElementTowerZLBootyConfig level, ElementTowerAwardType track) => RequestAward(req =>
    {
        req.ZhanLingID = (int)level.ZhanLingID;
        req.Level = level.ZhanLingLevel;
        req.AwardType = (int)track;
    });

    private static void RequestAward(Action<CSElementTowerDrawBootyReq> fill) =>
        Client.SendRequest<CSElementTowerDrawBootyReq, CSElementTowerDrawBootyRes>(
            fill, static res => GameClient.ShowRewards(res.BootyAwardList, withExp: true));
}
