using System.Diagnostics;
using System.Globalization;
using net;
using ZorGame;

namespace Q9Game;

/// <summary>Plays a video or spends a ticket instead, and claims the reward.</summary>
public sealed partial class AdDataMgr : ADCallbackInterface
{
    /// <summary>Sprite and text outline colour of buttons that start a video.</summary>
    public const string WatchSprite = "yy_btn_002", WatchOutlineColor = "008bb1";

    private const string c_ticketSprite = "common_btn_median_yellow";

    /// <summary>Server seconds at which the last video of each type was started.</summary>
    private readonly Dictionary<AdType, int> m_dictAdLastTime = [];

    /// <summary>Whether the current reward is paid for with a ticket.</summary>
    private bool m_useTicket;

    private Action? m_onNoReward;

    /// <summary>First parameter of the last reward, for the feature that offered the video.</summary>
    private int m_par;

    /// <summary>Whether ad videos can be played. On players' desktops they can't, and the reward is given without one.</summary>
    public static bool HasVideos => !DPlatform.IsPcOrEditorPlatform() || GameCoreConfig.DeveloperTools;

    /// <summary>Whether the ad service itself reports a watched video to the server, as in Southeast Asia and Korea. The client then requests none.</summary>
    public static bool IsReportedByAdService => BaseConfigInfo.LocalAreaType > LocalAreaType.US && !DPlatform.IsPcOrEditorPlatform();

    /// <summary>Plays a video for a reward, or lets the player spend a ticket instead. Tells him if he has to wait or none is left.</summary>
    /// <param name="extraParam">Created by <see cref="MakeExtraParam"/>.</param>
    /// <param name="isShowTime">Whether the player is told the remaining seconds if he has to wait.</param>
    /// <param name="onNothing">Called if there will be no reward.</param>
    public void ShowAd(AdType adType, string extraParam, bool isShowTime, Action? onNothing = null)
    {
        m_onNoReward = onNothing;
        if (GetADRemainCnt(adType) < 1)
        {
            UISys.Mgr.ShowTipMsg(DZorAdLib.HaveAdLib() ? TextDefine.ID_LABEL_AD_TOMO_COMEW : TextDefine.ID_TIPS_VIDEO_NONE_NOW);
            EndWithoutReward();
            return;
        }

        var cfg = GetAdConfigDataEntry(adType)!;
        var now = TimeUtil.GetServerSeconds();
        var last = m_dictAdLastTime.GetValueOrDefault(adType);
        if (now - last <= cfg.WatchInterval)
        {
            if (isShowTime)
                UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_AD_PLAY_INTERVAL, cfg.WatchInterval + last - now);
            else
                UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_AD_REQ_OFEN);

            EndWithoutReward();
            return;
        }

        var tickets = DataCenterSys.Instance.m_curPlayerData?.GetItemNum((uint)cfg.FreeAdItemId) ?? 0;
        if (tickets == 0)
            PlayVideo(adType, extraParam, now);
        else
            OfferTicket(tickets, () => PlayVideo(adType, extraParam, now), () => SpendTicket(extraParam));
    }

    /// <summary>Serialises the ad's type and the reward's parameters. The ad service returns this text with its result.</summary>
    public static string MakeExtraParam(AdType adType, params int[] parameters)
    {
        var json = new DJsonData();
        json.AddDictData("Extra", ((int)adType).ToString(CultureInfo.InvariantCulture));
        for (var i = 0; i < parameters.Length; i++)
            json.AddDictData($"Param{i + 1}", parameters[i]);

        return DJson.Serialize(json)!;
    }

    public void OnSuccess(string msg)
    {
        GameEvent.Get<ICommUI>().FinWaitUI(WaitId.Ad);
        if (DJson.Deserialize(msg) is not { } answer)
        {
            UISys.Mgr.ShowTipMsg(TextDefine.ID_CHARGE_PARSE_CREATE_ORDER_JSON_ERROR);
            EndWithoutReward();
            return;
        }

        try
        {
            if (answer.ContainsKey("ret"))
                ClaimReward(answer.GetStringDataByKey("msg") ?? "");
            else
                EndWithoutReward();
        }
        catch (Exception e) when (e is InvalidCastException or FormatException or OverflowException)
        {
            DLogger.Warning("parse json failed no ret key:{0} {1}", msg, e.Message);
            EndWithoutReward();
        }
    }

    public void OnError(int errCode, string error)
    {
        GameEvent.Get<ICommUI>().FinWaitUI(WaitId.Ad);
        UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_PLAY_VIDEO_AD_FAILED, error);
        EndWithoutReward();
        if (errCode <= 0)
            DCrashReport.ReportException("play ad failed", $"code:{errCode},msg:{error}", new StackTrace().ToString());
    }

    /// <summary>Logs a tap on the ad. The service doesn't report the ad's type.</summary>
    public void OnClickAd() => ReportBeginWatchAdLog(0, WatchAdActionType.WATCH_AD_TYPE_CLICK);

    /// <summary>Logs that the ad was closed. The service doesn't report its type.</summary>
    public void OnCloseAd() => ReportBeginWatchAdLog(0, WatchAdActionType.WATCH_AD_TYPE_CLOSE);

    public static void ReportBeginWatchAdLog(AdType adType, WatchAdActionType adActionType) =>
        GameClient.Instance.SendOneWay<CSWatchAdLogReq>(req => (req.AdType, req.ActionType) = ((int)adType, (int)adActionType));

    /// <summary>Requests the reward for a watched video or a spent ticket.</summary>
    public void ReqFinWatchAD(AdType adType, int[] parList)
    {
        GameClient.Instance.SendRequest<CSWatchAdRewardReq, CSWatchAdRewardRes>(
            req =>
            {
                req.AdType = (int)adType;
                req.IsUseTicket = (byte)(m_useTicket ? 1 : 0);
                req.Param.AddRange(parList);
            },
            res =>
            {
                UISys.Mgr.ShowTipMsg(res.AdType == (int)AdType.AD_TYPE_DEATH ? TextDefine.ID_LABEL_AD_RELIVE_SUCC : TextDefine.ID_LABEL_AD_WATCH_SUCC);
                ShowReward(res, withExp: true);
            },
            onFailed: EndWithoutReward);
    }

    private void EndWithoutReward()
    {
        var onNothing = m_onNoReward;
        m_onNoReward = null;
        onNothing?.Invoke();
    }

    private void OfferTicket(uint tickets, Action watch, Action spend)
    {
        var question = new ButtonTipTitleConfirmUIParam
        {
            m_title = G.R(TextDefine.ID_LABEL_COMM_TIP),
            m_content = G.R(TextDefine.ID_LABEL_CURRENT_MOVIE_TICKET, tickets),
            m_onUnanswered = EndWithoutReward,
        };
        question.SetButtonInfo(0, G.R(TextDefine.ID_LABEL_LOOK_AD), null, watch);
        question.SetButtonInfo(1, G.R(TextDefine.ID_LABEL_SKIP_AD), null, spend);
        question.m_arrBtnIcon[0] = WatchSprite;
        question.m_arrBtnIcon[1] = c_ticketSprite;
        GameEvent.Get<IConfirmUI>().ShowTipTitleConfirmUI(question);
    }

    private void SpendTicket(string extraParam)
    {
        m_useTicket = true;
        ClaimReward(extraParam);
    }

    private void PlayVideo(AdType adType, string extraParam, int now)
    {
        ReportBeginWatchAdLog(adType, WatchAdActionType.WATCH_AD_TYPE_BEGIN);
        m_useTicket = false;
        if (DPlatform.IsPcOrEditorPlatform())
        {
            ClaimReward(extraParam);
        }
        else
        {
            GameEvent.Get<ICommUI>().ShowWaitUI(WaitId.Ad);
            DZorAdLib.ShowVideoAd(extraParam);
            DealMessageUtil.Instance.DealMessageFuc("ADClick");
        }

        m_dictAdLastTime[adType] = now;
    }

    /// <summary>Requests the reward after a video or a spent ticket.</summary>
    private void ClaimReward(string extraParam)
    {
        var extra = DJson.Deserialize(extraParam);
        if (extra?.GetStringDataByKey("Extra") is not { Length: > 0 } type)
        {
            UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_PLAY_VIDEO_AD_FAILED, extraParam);
            EndWithoutReward();
            return;
        }

        var adType = (AdType)int.Parse(type, CultureInfo.InvariantCulture);
        int[] parameters = adType switch
        {
            AdType.AD_TYPE_DEATH or AdType.AD_TYPE_SAODANG => [extra.GetIntDataByKey("Param1"), extra.GetIntDataByKey("Param2")],
            AdType.AD_TYPE_ACTIVITY or AdType.AD_TYPE_BOX or AdType.AD_TYPE_VIDEO => [extra.GetIntDataByKey("Param1")],
            _ => [],
        };
        m_par = parameters.FirstOrDefault(m_par);

        // The server then grants the reward of a video itself, but it doesn't know about tickets.
        if (IsReportedByAdService && !m_useTicket)
            return;

        ReqFinWatchAD(adType, parameters);
        DealMessageUtil.Instance.DealMessageFuc("ADView");
    }

    /// <summary>Shows a reward that the server has granted by itself. Replies to a request are handled by their sender.</summary>
    private void OnADAwardShow(CSMsgResult result, CSPkg? pkg)
    {
        if (pkg is null || pkg.Head.Echo != 0)
            return;

        var res = pkg.Body.WatchAdRewardRes;
        if (res.Result.Ret != 0)
        {
            UISys.Mgr.ShowTipMsg(res.Result);
            EndWithoutReward();
            return;
        }

        var type = (AdType)res.AdType;
        if (type == AdType.AD_TYPE_DEATH)
            UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_AD_RELIVE_SUCC);
        else if (type is AdType.AD_TYPE_STMA or AdType.AD_TYPE_GOLD or AdType.AD_TYPE_SAODANG or AdType.AD_TYPE_BOX)
            UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_AD_WATCH_SUCC);

        ShowReward(res, withExp: false);
    }

    private void ShowReward(CSWatchAdRewardRes res, bool withExp)
    {
        if (res.BootyList.AwardItemCnt > 0)
            GameClient.ShowRewards(res.BootyList, withExp);

        GameEvent.Get<IADLogic>().AdWatchNotify((AdType)res.AdType, m_par);
    }
}
