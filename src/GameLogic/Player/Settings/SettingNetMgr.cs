using net;
using ResDef;

namespace Q9Game;

/// <summary>Requests of the profile: gift codes, signature, body type.</summary>
public sealed class SettingNetMgr : Singleton<SettingNetMgr>
{
    private static GameClient Client => GameClient.Instance;

    /// <summary>Listens to refusals that follow a later check by the server. The handler is empty, as <see cref="GameClient"/> shows them.</summary>
    public void RegCmdHandle() => Client.Listen<CSNotifyCheckResult>(static _ => { });

    public void ExchangeGiftReq(string code) => Client.SendRequest<CSGetChannelGiftReq, CSGetChannelGiftRes>(
        req => req.Seq = code,
        static res => GameEvent.Get<ICommUI>().ShowGetRewardUI(
            ProtoUtil.Copy(res.BootyAwardList)!, bShowExp: false, haveAdFun: false, AdType.AD_TYPE_SIGN),
        failure: TextDefine.ID_EXCHANGE_GIFT_ERROR);

    public void SetPersonalSignReq(string sign) =>
        Client.SendRequest<CSSetPersonalSignReq, CSSetPersonalSignRes>(req => req.Sign = sign, failure: TextDefine.ID_EXCHANGE_GIFT_ERROR);

    public void ClearRedNodeReq(RedNodeType nodeType, int param) =>
        Client.SendRequest<CSClearRedNodeReq, CSClearRedNodeRes>(req => (req.RedNodeType, req.RedNodeParam) = ((int)nodeType, param));

    /// <param name="isUseFreeTime">True takes the one free change, false an item of the bag.</param>
    public void RoleModifyBodyTypeReq(RoleBodyType bodyType, bool isUseFreeTime) => Client.SendRequest<CSRoleModifyBodyTypeReq, CSRoleModifyBodyTypeRes>(
        req => (req.BodyType, req.IsUseFreeTime) = ((byte)bodyType, (byte)(isUseFreeTime ? 1 : 0)),
        static _ =>
        {
            GameEvent.Get<ICommUI>().CloseChangeSexUI();
            UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_CHANGE_SEX_SUCC);
        });
}
