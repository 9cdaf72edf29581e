/*
 * Holds the sect rules that combine player data, configuration and money. RunNpcFunc sends each
 * NPC function either to a window event or to a request in MenPaiNetMsgMgr. The red dot checks
 * compute their answer afresh at each call and store nothing, so MenPaiDataMgr can call them from
 * its timer and its push handler and compare the results. CheckMainRedPoint joins them into the
 * dot of the main button.
 */
using net;
using ResDef;

namespace Q9Game;

/// <summary>Runs the functions of the sect's NPCs, and checks the sect's red dots.</summary>
public sealed class MenPaiSys : Singleton<MenPaiSys>
{
    /// <summary>Type of the donation that is paid in gold.</summary>
    private const uint c_goldDonation = 1;

    private static MenPaiDataMgr Data => MenPaiDataMgr.Instance;

    private static MenPaiCfgMgr Cfg => MenPaiCfgMgr.Instance;

    public static void AskToConfirm(string question, Action agreed, TextDefine title = TextDefine.ID_LABEL_COMM_TIP) => Question.Ask(title, question, agreed);

    /// <summary>
    /// Conditions are checked here where the request itself has none. A talk or greeting that isn't
    /// possible now ends without a message, and a function without a case shows the "not open" tip.
    /// </summary>
    public void RunNpcFunc(uint npcId, MenPaiNpcFuncType func)
    {
        var ui = GameEvent.Get<IMenPaiUI>();
        var server = MenPaiNetMsgMgr.Instance;
        switch (func)
        {
            case MenPaiNpcFuncType.MENPAI_NPC_FUNC_TYPE_TALK:
                if (Data.IsCanReqTalk(npcId))
                    server.MenPaiNpcTalkReq(npcId);

                break;
            case MenPaiNpcFuncType.MENPAI_NPC_FUNC_TYPE_QINGAN:
                if (Data.IsCanQingAn())
                    server.MenPaiNpcQingAnReq(npcId);

                break;
            case MenPaiNpcFuncType.MENPAI_NPC_FUNC_TYPE_GONGFA:
                if (Cfg.GetNpcCfg(npcId) is { } npc)
                    ui.ShowMenPaiGongFaUI(npc.MenPaiID);

                break;
            case MenPaiNpcFuncType.MENPAI_NPC_FUNC_TYPE_EXCHANGE:
                ui.ShowMenPaiExchangeUI(ExchangeShopType.EXCHANGE_SHOP_MENPAI);
                break;
            case MenPaiNpcFuncType.MENPAI_NPC_FUNC_TYPE_UPOFFICE:
                // The listener in MenPaiUIController tests for the top office, so no check is
                // needed here.
                ui.ShowMenPaiUpOfficeUI();
                break;
            case MenPaiNpcFuncType.MENPAI_NPC_FUNC_TYPE_GIFT:
                // With checkGift set, a player who owns no gift is led to get one instead of
                // seeing an empty window.
                ui.ShowNpcGiftUI(npcId, checkGift: true);
                break;
            case MenPaiNpcFuncType.MENPAI_NPC_FUNC_TYPE_XIALV:
                server.XiaLvMakeReq(npcId);
                break;
            default:
                UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_NOT_OPEN);
                break;
        }
    }

    /// <summary>An NPC's answer to a gift, with the items that he returns.</summary>
    public string? GetGiftLine(uint npcId, uint itemId, CSBootyAwardList returned)
    {
        if (Cfg.GetNpcGiftConfig(itemId) is not { } gift || Cfg.GetNpcCfg(npcId) is not { } npc)
            return null;

        var itemNames = BootyHelper.GetBootyBaseShowDataList(returned, true).Select(NameOf);
        return G.R(gift.Text, npc.Name, string.Join(',', itemNames));

        static string NameOf(BootyBaseShowData thing) =>
            G.R(TextDefine.ID_LABEL_COUNTED, UICommonCfg.GetColorDesc(thing.ItemName, (int)thing.Quality), thing.Num);
    }

    /// <summary>Asks the player whether he wants to leave his sect at that price, and sends the request.</summary>
    public void ReqLeaveMenPai()
    {
        if (Data.GetCurMenPaiCfg() is not { } sect)
            return;

        var share = PrivilegeDataMgr.Instance.GetPrivilegeDiscount(PrivilegeType.PRIVILEGE_LEAVE_MENPAI, out _);
        // The share is the part of the price that remains to be paid, and the cast cuts off
        // fractions: 0.5 of 301 gives 150.
        var cost = Cost.Money(CurrencyType.CURRENCY_MENPAI_GONGXIAN, (long)(share * sect.NeedGongXian));
        // A price of 0 gets its own wording, so the player isn't asked to pay nothing.
        AskToConfirm(cost.Need > 0 ? G.R(TextDefine.ID_LABEL_MENPAI_LEAVE, sect.Name, cost.Need) : G.R(TextDefine.ID_LABEL_MENPAI_LEAVE_FREE, sect.Name), () =>
        {
            // Tested when the player agrees and not when he is asked, since his contribution may
            // change while the question is open.
            if (cost.IsMet)
                MenPaiNetMsgMgr.Instance.LeaveMenPaiReq();
            else
                UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_MENPAI_CANT_LEAVE);
        }, TextDefine.ID_TITLE_MENPAI_LEAVE);
    }

    /// <summary>
    /// True when no office lies above the level: with offices 1 to 4, level 4 passes and 3 doesn't.
    /// A sect without office rows also passes, because All is true for an empty list.
    /// </summary>
    public bool IsMaxOffLv(uint menPaiId, uint level) => Cfg.GetOfficeCfgs(menPaiId).All(office => office.OfficeLevel <= level);

    public bool IsSelfMaxOffLv() => IsMaxOffLv(Data.GetCurMenPaiId(), Data.GetCurMenPaiOfficeLv());

    /// <summary>
    /// A player without a sect gets the dot at once, and the checks after the first may rely on
    /// membership. The NPCs come last, as they need a pass through a list.
    /// </summary>
    public bool CheckMainRedPoint() => !Data.IsInMenPai()
        || CheckXiuLianRedPoint()
        || CheckTaskRedPoint()
        || CheckFengluRedPoint()
        || CheckGongFaRedPoint()
        || Data.CheckMenPaiEncouterEntrence()
        || CheckDonateRedPoint()
        || Cfg.GetMenPaiNpcCfgs(Data.GetCurMenPaiId()).Any(static npc => Data.CheckTalkRedPoint(npc.NpcID));

    public bool CheckXiuLianRedPoint() => Data.IsXiuLianComplete() || CheckXiuLianSelfBtnRedPoint();

    /// <summary>
    /// Whether the player can start training by himself now: none running, a session left today, an
    /// office, and enough money for that office's price. It is false during training, so the dot
    /// then waits for completion.
    /// </summary>
    public bool CheckXiuLianSelfBtnRedPoint()
    {
        if (Data.IsInXiuLian() || !Data.CheckXiuLianCnt() || Data.GetCurOfficeCfg() is not { } office)
            return false;

        return Cost.Money(office.SelfXiuLianMoneyType, office.SelfXiuLianMoneyCnt).IsMet;
    }

    /// <summary>
    /// Having no task counts as red too, because one could be started. That also holds outside a
    /// sect, so callers must check membership first.
    /// </summary>
    public bool CheckTaskRedPoint() => Data.GetDoingTaskId() == 0 || Data.IsTaskComplete();

    public bool CheckFengluRedPoint() => Data.IsInMenPai() && Data.CanGetFenglu();

    public bool CheckGongFaRedPoint()
    {
        return Cfg.GetAllMenPaiWuXueCfgs(Data.GetCurMenPaiId()).Any(CanLearn);

        // An art that needs office 3 doesn't show at office 2, so the dot points only to arts that
        // the player can learn at his present rank.
        static bool CanLearn(MenPaiWuXueConfig art) =>
            art.NeedOffice <= Data.GetCurMenPaiOfficeLv() && !PlayerWuXueData.Own.CheckIsActive(art.WuXueID);
    }

    /// <summary>
    /// Looks at the gold donation alone. A donation left for today isn't enough; the player's gold
    /// must also cover its price.
    /// </summary>
    public bool CheckDonateRedPoint()
    {
        if (!Data.IsInMenPai() || Data.GetDonateLeftCnt(c_goldDonation) < 1)
            return false;

        return Cfg.GetDonateCfg(c_goldDonation) is { } gift && Cost.Money(CurrencyType.CURRENCY_GOLD, gift.MoneyCnt).IsMet;
    }

    /// <summary>
    /// A level that needs no further points is the last one. An NPC without stored data counts as
    /// not at the maximum.
    /// </summary>
    public bool IsNpcHaoGanMax(uint npcId) => Data.GetNcpData(npcId) is { } met && Cfg.GetHaoGanCfg(npcId, met.HaoGanDuLv) is { NeedHaoGanDu: 0 };

    /// <summary>Number of gifts that an NPC still takes today. There is a common limit, and some NPCs have their own.</summary>
    public long GetTodayGiftLeftCount(uint npcId)
    {
        if (Cfg.GetNpcCfg(npcId) is not { } npc)
            return 0;

        // The common limit is shared, so gifts to all NPCs count against it.
        var left = ParamConfigMgr.Instance.GetIntParam(FuncIdDef.TotalDailySendGiftCnt) - Data.GetAllNcpData().Sum(static met => met.TodaySendGiftCnt);
        // An own limit of 0 means none. With 20 in common and 18 given, 2 remain; if the NPC takes
        // 5 and got 4, his own limit leaves 1, and the smaller number counts.
        if (npc.DailySendGiftCnt != 0)
            left = Math.Min(left, (long)npc.DailySendGiftCnt - (Data.GetNcpData(npcId)?.TodaySendGiftCnt ?? 0));

        // Guards against a negative count when more was given than the limits now allow.
        return Math.Max(0, left);
    }

    public bool CheckSendGiftCnt(uint npcId) => GetTodayGiftLeftCount(npcId) > 0;

    public bool CheckHaveNpcGift() => Cfg.OfferedGifts.Any(static gift => ActorHelper.GetItemNum(gift.ItemID) > 0);
}
