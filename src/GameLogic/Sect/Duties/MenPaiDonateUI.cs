/*
 * Shows the kinds of donation and the player's contribution, and redraws both when either the
 * contribution or the donation data changes. The items send the requests themselves, so this
 * window just reacts to those events.
 */
using Engine;

namespace Q9Game;

/// <summary>Donates money to the sect in exchange for contribution.</summary>
public sealed class MenPaiDonateUI : MenPaiWindow
{
    /// <summary>Most kinds of donations that the window shows.</summary>
    private const int c_kinds = 2;

    private readonly List<MenPaiDonateUIItem> m_donateUIItemList = [];
    private ZorText m_textTips;
    private Transform m_tfKinds;
    private SceneObject m_itemDonate;

    protected override void RegisterEvent() => WatchUIEvents(Refresh, IMenPaiLogic_Event.OnMenPaiGongXianChange, IMenPaiLogic_Event.OnMenPaiDonateDataChange);

    protected override void OnCreate() => Refresh();

    private void Refresh()
    {
        var kinds = Cfg.GetAllDonateCfgs();
        AdjustIconNum(m_donateUIItemList, Math.Min(c_kinds, kinds.Count), m_tfKinds, m_itemDonate);
        // Zip stops at the shorter list: of three configured kinds the first two are shown, and a
        // single kind gets a single item.
        foreach (var (item, kind) in m_donateUIItemList.Zip(kinds))
            item.UpdateUI(kind);

        m_textTips.Text = G.R(TextDefine.ID_LABEL_MENPAI_DONATE_TIPS, Data.GetCurMenPaiGongXian());
    }
}
