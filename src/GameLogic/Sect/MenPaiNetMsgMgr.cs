/*
 * Turns the player's actions in the sect into server requests. The callbacks mainly handle the
 * visible result, such as tips, rewards and closing windows, while the state in MenPaiDataMgr
 * changes when its pushes arrive. A callback therefore can't assume that the stored data already
 * includes its own request. Few methods check conditions before sending, so callers such as
 * MenPaiSys do that first.
 */
using net;

namespace Q9Game;

/// <summary>Sends the sect's requests. The changed data comes by push.</summary>
public sealed class MenPaiNetMsgMgr : Singleton<MenPaiNetMsgMgr>
{
    private static GameClient Client => GameClient.Instance;

    private static MenPaiDataMgr Data => MenPaiDataMgr.Instance;

    public void JoinMenPaiReq(uint menPaiId) => Client.SendRequest<CSJoinMenPaiReq, CSJoinMenPaiRes>(
        req => req.MenPaiID = menPaiId,
        static _ => GameEvent.Get<IMenPaiUI>().ShowEnterTipsUI());

    /// <summary>
    /// Sends at once, without a question or a look at the price. MenPaiSys.ReqLeaveMenPai does both
    /// and should be the way in from the UI.
    /// </summary>
    public void LeaveMenPaiReq() => Client.SendRequest<CSLeaveMenPaiReq, CSLeaveMenPaiRes>();

    /// <summary>
    /// Leaves and joins in a single request, so the client never has to send a join that depends on
    /// an earlier leave.
    /// </summary>
    public void ChangeMenPaiReq(uint menPaiId) =>
        Client.SendRequest<CSLeaveAndJoinMenPaiReq, CSLeaveAndJoinMenPaiRes>(req => req.MenPaiID = menPaiId, static _ =>
        {
            UISys.Mgr.CloseWindow<MenPaiRecommendUI>();
            UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_MENPAI_CHANGED);
        });

    /// <summary>
    /// Doesn't test the daily limit or the price; MenPaiDataMgr.GetDonateLeftCnt gives the number
    /// left for a type.
    /// </summary>
    public void MenPaiDonateReq(byte donateType) => Client.SendRequest<CSMenPaiDonateReq, CSMenPaiDonateRes>(
        req => req.DonateType = donateType,
        static _ => UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_MENPAI_DONATE_SUCC));

    public void MenPaiUpOfficeReq(uint level) => Client.SendRequest<CSMenPaiUpOfficeReq, CSMenPaiUpOfficeRes>(req => req.DesOfficeLv = level, _ =>
    {
        // Names the requested level and not the stored one, because the push with the new office
        // may not have been handled yet.
        UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_MENPAI_UP_OFFICE_SUCC, MenPaiCfgMgr.Instance.GetOfficeName(Data.GetCurMenPaiId(), level));
        // At the top office there is nothing left to buy, so the window closes. At any lower one
        // it stays open for the next step.
        if (MenPaiSys.Instance.IsMaxOffLv(Data.GetCurMenPaiId(), level))
            GameEvent.Get<IMenPaiUI>().CloseMenPaiUpOfficeUI();
    });

    public void MenPaiGetOfficeAwardReq() => Client.SendRequest<CSMenPaiGetOfficeAwardReq, CSMenPaiGetOfficeAwardRes>(null, static res =>
    {
        GameClient.ShowRewards(res.BootyList);
        GameEvent.Get<IMenPaiUI>().CloseMenPaiFengluUI();
    });

    public void MenPaiStartXiuLianReq(XiuLianKind kind) =>
        Client.SendRequest<CSMenPaiStartXiuLianReq, CSMenPaiStartXiuLianRes>(req => req.XiuLianType = (byte)kind);

    /// <summary>
    /// Needs no id, as the data holds one training at a time. It doesn't check that the time is up.
    /// </summary>
    public void MenPaiFinishXiuLianReq() => Client.SendRequest<CSMenPaiFinishXiuLianReq, CSMenPaiFinishXiuLianRes>();

    /// <summary>Starts a task. If it is below the player's office, he is offered the task of his office instead.</summary>
    public void MenPaiStartTaskReq(uint taskId)
    {
        if (MenPaiCfgMgr.Instance.GetMenPaiTaskCfg(taskId) is not { } task)
            return;

        // Read once and used again in the confirmation, so a promotion while the question is open
        // doesn't change the task on offer.
        var office = Data.GetCurMenPaiOfficeLv();
        // At office 3, a task with MinOffice 3 or more starts directly, while one with MinOffice 2
        // brings up the question.
        if (task.MinOffice >= office)
            Start(taskId);
        else
            MenPaiSys.AskToConfirm(G.R(TextDefine.ID_LABEL_MENPAI_TASK_HIGHT_OFFICE_TASK), StartTaskOfOffice);

        // Falls back to the chosen task when none is configured for the office, so agreeing still
        // starts something.
        void StartTaskOfOffice() => Start(MenPaiCfgMgr.Instance.GetSelfMaxTaskCfg(office)?.TaskID ?? taskId);

        static void Start(uint id) => Client.SendRequest<CSMenPaiStartTaskReq, CSMenPaiStartTaskRes>(req => req.TaskID = id);
    }

    /// <summary>Collects the rewards of a completed task.</summary>
    /// <param name="cb">Runs after the reply. Null starts the same task again.</param>
    public void MenPaiFinishTaskReq(uint taskId, Action? cb = null)
    {
        Client.SendRequest<CSMenPaiFinishTaskReq, CSMenPaiFinishTaskRes>(req => req.TaskID = taskId, res =>
        {
            // The caller's action runs before the rewards are shown, so whatever it opens or
            // closes is done by then.
            cb?.Invoke();
            GameClient.ShowRewards(res.BootyList);
            if (cb is null)
                MenPaiStartTaskReq(taskId);
        });
    }

    /// <summary>
    /// Sends a number of one item to an NPC. MenPaiSys.GetTodayGiftLeftCount tells how many he
    /// still takes today; this method doesn't ask.
    /// </summary>
    public void MenPaiSendNpcGiftReq(uint itemId, uint npcId, uint count) =>
        Client.SendRequest<CSMenPaiSendNpcGiftReq, CSMenPaiSendNpcGiftRes>(
            req =>
            {
                req.ItemID = itemId;
                req.MenPaiNpcID = npcId;
                req.SendGiftCnt = count;
            },
            res =>
            {
                // Listeners get the whole reply, which includes the returned items that
                // MenPaiSys.GetGiftLine needs for the NPC's answer.
                GameEvent.Get<IMenPaiLogic>().OnSendNpcGiftSucc(itemId, npcId, res);
                // Reads the stored NPC data and not the reply, so it reflects the pushes handled
                // up to now.
                if (MenPaiSys.Instance.IsNpcHaoGanMax(npcId))
                    UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_MENPAI_GIFT_HAOGAN_MAX);

                GameClient.ShowRewards(res.BootyList);
            });

    /// <summary>
    /// Sends without checking the daily conditions. MenPaiSys.RunNpcFunc tests IsCanReqTalk before
    /// it calls this, and IsCanQingAn before the greeting below.
    /// </summary>
    public void MenPaiNpcTalkReq(uint npcId) => Client.Claim<CSMenPaiNpcTalkReq, CSMenPaiNpcTalkRes>(req => req.MenPaiNpcID = npcId);

    public void MenPaiNpcQingAnReq(uint npcId) => Client.Claim<CSMenPaiNpcQingAnReq, CSMenPaiNpcQingAnRes>(req => req.MenPaiNpcID = npcId);

    public void XiaLvMakeReq(uint npcId) => Client.SendRequest<CSMakeXiaLvReq, CSMakeXiaLvRes>(
        req => req.MenPaiNpcID = npcId,
        static _ => UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_XIALV_JIEJIAO_SUCC_TIPS));

    /// <param name="optionId">1 is the first option.</param>
    public void RequestEncouterAward(uint qiYuId, uint optionId) =>
        Client.Claim<CSMenPaiQiYuSelectReq, CSMenPaiQiYuSelectRes>(req => (req.QiYuID, req.OptionID) = (qiYuId, optionId));

    /// <summary>
    /// Success and failure raise the same event, so the views refresh either way and don't stay in
    /// a waiting state.
    /// </summary>
    public void XiaLvAcquaintanceReq(uint npcId) => Client.SendRequest<CSMenPaiNpcAcquaintanceReq, CSMenPaiNpcAcquaintanceRes>(
        req => req.MenPaiNpcID = npcId,
        static _ => GameEvent.Get<IMenPaiLogic>().OnMenPaiNpcDataChange(),
        onFailed: GameEvent.Get<IMenPaiLogic>().OnMenPaiNpcDataChange);

    public void MenPaiNpcGetHaoGanDuRewardReq(uint npcId, uint level) =>
        Client.SendRequest<CSGetHaoGanDuAwardReq, CSGetHaoGanDuAwardRes>(req => (req.MenPaiNpcID, req.HaoGanDuLevel) = (npcId, level), static res =>
        {
            // The event goes out before the rewards, so the NPC views refresh beneath the reward
            // display.
            GameEvent.Get<IMenPaiLogic>().OnMenPaiNpcDataChange();
            GameClient.ShowRewards(res.BootyList);
        });

    public void GetAllNpcHaoGanRewardReq() => Client.Claim<CSGetAllHaoGanDuAwardReq, CSGetAllHaoGanDuAwardRes>();
}
