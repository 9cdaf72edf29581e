using net;

namespace Q9Game;

/// <summary>Requests of individual game modes about their levels.</summary>
public sealed partial class LevelNetMsgMgr
{
    private static IBattleUI UI => GameEvent.Get<IBattleUI>();

    /// <summary>Shows an emote to everybody in the level.</summary>
    public void SendLevelEmjioReq(int ID) => GameClient.Instance.SendRequest<CSLevelSendGifReq, CSLevelSendGifRes>(req => req.GifID = ID);

    public void SendLevelEmjioUnlockReq(uint ID) => GameClient.Instance.SendRequest<CSUnlockGifReq, CSUnlockGifRes>(req => req.GifID = ID);

    /// <summary>Buys a further try in the endless mode.</summary>
    public void BuyChallengeWJNumReq() =>
        GameClient.Instance.SendRequest<CSBuyChallengeWJNumReq, CSBuyChallengeWJNumRes>(null, static _ => UI.RefreshBuyEndlessCount());

    /// <param name="type">1: from the recorded wave, 2: by the fight value.</param>
    public void WuJingSetBeginWaveTypeReq(byte type, Action onSet) =>
        GameClient.Instance.SendRequest<CSWuJingSetBeginWaveTypeReq, CSWuJingSetBeginWaveTypeRes>(req => req.Type = type, _ => onSet());

    /// <summary>Pays for other skills at the start of an endless run.</summary>
    public void EndlessReRandomSkillReq() => GameClient.Instance.SendRequest<CSWjReRandQuickLearnedSkillReq, CSWjReRandQuickLearnedSkillRes>(
        null,
        static res => EndlessDataMgr.Instance.RecordRandomCount(res.ReRandNum));

    /// <summary>Collects the rewards of the endless mode without a battle.</summary>
    public void SendCSWuJingSaoDangReq() =>
        GameClient.Instance.SendRequest<CSWuJingSaoDangReq, CSWuJingSaoDangRes>(null, static res => GameClient.ShowRewards(res.BootyAwardList));

    /// <summary>Collects the rewards for the waves that were reached in the endless mode.</summary>
    /// <param name="Reserve">Not used.</param>
    public void WuJingGetWaveBootyReq(byte Reserve) => GameClient.Instance.SendRequest<CSWuJingGetWaveBootyReq, CSWuJingGetWaveBootyRes>(
        req => req.Reserve = Reserve, static res => GameClient.ShowRewards(res.BootyAwardList));

    /// <summary>Requests other skills to choose from, for a token or, without one, for diamonds.</summary>
    public void LevelReRandomSkillReq(int levelid, Action onFailed)
    {
        GameClient.Instance.SendRequest<CSReRandLearnedSkillReq, CSReRandLearnedSkillRes>(req => req.LevelID = levelid, OnDrawn, onFailed: onFailed);

        static void OnDrawn(CSReRandLearnedSkillRes res)
        {
            if (BattleSys.Instance.GetRunData(0) is { } own)
                own.m_useRandSkillNum = res.ReRandNum;

            UI.RefreshLevelReRandomSkill(res.ReRandNum);
        }
    }

    /// <summary>Requests other skills to choose from at the start of a hell level.</summary>
    public void HellLevelReRandSkillReq(uint gid) => GameClient.Instance.SendRequest<CSHellLevelReRandSkillReq, CSHellLevelReRandSkillRes>(
        req => req.EventGID = gid,
        static res =>
        {
            var offer = res.EventData;
            UI.RefreshHellLevelLearnSkill(offer.EventGID, offer.SkillCount, [.. offer.SkillList], res.ReRandNum);
        });

    public void HellLevelConfirmSkillReq(uint gid) =>
        GameClient.Instance.SendRequest<CSHellLevelConfirmSkillReq, CSHellLevelConfirmSkillRes>(
            req => req.EventGID = gid, static _ => UI.CloseHellLevelLearnSkillUI());

    /// <summary>Collects the income of the travel.</summary>
    public void DrawHangTourBootyReq() =>
        GameClient.Instance.SendRequest<CSDrawHangTourBootyReq, CSDrawHangTourBootyRes>(
            null, static res => GameClient.ShowRewards(res.BootyList, withExp: true));

    /// <summary>Travels at once, and shows what that brings.</summary>
    public void DrawQuickTourBootyReq() => GameClient.Instance.SendRequest<CSDrawQuickTourBootyReq, CSDrawQuickTourBootyRes>(null, static res =>
    {
        TourDataMgr.Instance.OnFastTour();
        GameClient.ShowRewards(res.BootyList, withExp: true);
    });

    private static void ListenToModes(GameClient client)
    {
        client.ListenWithCopy<CSNotifyXyRankChangeEvent>(static change => UI.OnEndlessRankChg(change));
        client.ListenWithCopy<CSNotifyTourData>(TourDataMgr.Instance.RefreshTourData);
        client.Listen<CSNotifyGifData>(LevelEmjioDataMgr.Instance.UpdataEmjioList);
        ListenToWorldBoss(client);
    }
}
