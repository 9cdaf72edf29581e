using net;

namespace Q9Game;

/// <summary>Requests to learn, upgrade and install arts. The server pushes the new state afterwards.</summary>
public sealed class WuXueNetMgr : Singleton<WuXueNetMgr>
{
    private static IWuXueUI Events => GameEvent.Get<IWuXueUI>();

    public void StudyWuXueReq(uint wuxueId) => GameClient.Instance.SendRequest<CSStudyWuXueReq, CSStudyWuXueRes>(
        req => req.WuXueID = wuxueId,
        static _ =>
        {
            UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_WUXUE_LEARN_SUCCESS_TIP);
            Events.WuXueActiveResult(true);
            GameEvent.Get<IMenPaiLogic>().OnMenPaiRedChange(MenPaiRedType.TYPE_GONG_FA);
        },
        onRefused: static why => ShowRefusal(why, Events.WuXueActiveResult));

    public void UpWuXueLvReq(uint wuxueId) => GameClient.Instance.SendRequest<CSUpWuXueLvReq, CSUpWuXueLvRes>(
        req => req.WuXueID = wuxueId, static _ => Events.WuXueLvUpResult(true), onRefused: static why => ShowRefusal(why, Events.WuXueLvUpResult));

    /// <param name="exchangeId">The art that is in the slot now; 0 if it is empty.</param>
    public void InstallWuXueReq(uint wuxueId, WuXueInstallPos pos, uint exchangeId) =>
        GameClient.Instance.SendRequest<CSInstallWuXueReq, CSInstallWuXueRes>(req => (req.WuXueID, req.Pos) = (wuxueId, (byte)pos), _ =>
        {
            // The push may have come first, and moved the old art to the other slot.
            var old = PlayerWuXueData.Own.GetWuXueInfoByWuXueID(exchangeId);
            if (old?.WuXueInstallPos == pos)
                old.UpdatePos(WuXueInstallPos.WUXUE_INSTALL_POS_NONE);

            Events.InstallZhaoShiSuccess();
        });

    public void UnInstallWuXueReq(WuXueInstallPos pos) =>
        GameClient.Instance.SendRequest<CSUninstallWuXueReq, CSUninstallWuXueRes>(req => req.Pos = (byte)pos);

    private static void ShowRefusal(ProtoResult why, Action<bool> tellResult)
    {
        UISys.Mgr.ShowTipMsg(why);
        tellResult(false);
    }
}
