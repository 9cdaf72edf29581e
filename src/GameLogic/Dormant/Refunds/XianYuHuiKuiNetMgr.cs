/*
 * Stores the pushed config or progress of the top-up refund beside the half that is already held,
 * then tells the welfare UI.
 */
using net;

namespace Q9Game;

/// <summary>Handles the pushes about refunds for top-ups.</summary>
public sealed class XianYuHuiKuiNetMgr : DataCenterModule<XianYuHuiKuiNetMgr>
{
    private static XianYuHuiKuiDataMgr Mgr => XianYuHuiKuiDataMgr.Instance;

    public override void Init()
    {
        GameClient.Instance.ListenWithCopy<CSNotifyReturnDiamondActConfig>(static cfg => Update(cfg, Mgr.Data));
        GameClient.Instance.ListenWithCopy<CSNotifyReturnDiamondActData>(static data => Update(Mgr.Cfg, data));
    }

    /// <summary>
    /// Puts empty messages in place of both halves, so the amounts of this role don't carry over to
    /// the next one.
    /// </summary>
    public override void OnRoleLogout()
    {
        Mgr.Cfg = new();
        Mgr.Data = new();
    }

    private static void Update(CSNotifyReturnDiamondActConfig cfg, CSNotifyReturnDiamondActData data)
    {
        Mgr.Cfg = cfg;
        Mgr.Data = data;
        GameEvent.Get<IWelfareUI>().OnXianYuHuiKuiChange();
    }
}
