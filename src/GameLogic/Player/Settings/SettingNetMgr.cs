using net;
using ResDef;

namespace Q9Game;

/// <summary>The small requests of the profile: gift codes, the sign, the body type.</summary>
public sealed class SettingNetMgr : Singleton<SettingNetMgr>
{
    private static GameClient Client => GameClient.Instance;

    /// <summary>Tells the player what the server refused after it had looked at it.</summary>
    public void RegCmdHandle() => Client.Listen<CSNotifyCheckResult>(static _ => { });

    public void ExchangeGiftReq(string code) => Client.Ask<CSGetChannelGiftReq, CSGetChannelGiftRes>(
        req => req.Seq = code, static res => GameEvent.Get<ICommUI>().ShowGetRewardUI(ProtoUtil.Copy(res.BootyAwardList)!, false, false, AdType.AD_TYPE_SIGN),
        failure: TextDefine.ID_EXCHANGE_GIFT_ERROR);

    public void SetPersonalSignReq(string sign) =>
        Client.Ask<CSSetPersonalSignReq, CSSetPersonalSignRes>(req => req.Sign = sign, failure: TextDefine.ID_EXCHANGE_GIFT_ERROR);

    public void ClearRedNodeReq(RedNodeType nodeType, int param) =>
        Client.Ask<CSClearRedNodeReq, CSClearRedNodeRes>(req => (req.RedNodeType, req.RedNodeParam) = ((int)nodeType, param));

    /// <param name="isUseFreeTime">The one free change, else an item of the bag.</param>
    public void RoleModifyBodyTypeReq(RoleBodyType bodyType, bool isUseFreeTime) => Client.Ask<CSRoleModifyBodyTypeReq, CSRoleModifyBodyTypeRes>(
        req => (req.BodyType, req.IsUseFreeTime) = ((byte)bodyType, (byte)(isUseFreeTime ? 1 : 0)),
        static _ =>
        {
            GameEvent.Get<ICommUI>().CloseChangeSexUI();
            UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_CHANGE_SEX_SUCC);
        });
}
