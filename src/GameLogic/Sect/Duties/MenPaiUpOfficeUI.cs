/*
 * Fills the list of offices from the tables and the player's current office, once on creation and
 * again whenever the base data or the contribution changes.
 */
namespace Q9Game;

/// <summary>Lists the sect's offices. The player can buy the one after his own.</summary>
public sealed class MenPaiUpOfficeUI : MenPaiWindow
{
    [Child] private UILoopListViewWidget<MenPaiUpOfficeUIItem> m_list;
    private ZorText m_textCurOffice, m_textGongXian;

    protected override void RegisterEvent() => WatchUIEvents(Refresh, IMenPaiLogic_Event.OnMenPaiBaseDataChange, IMenPaiLogic_Event.OnMenPaiGongXianChange);

    protected override void OnCreate() => Refresh();

    private void Refresh()
    {
        if (Data.GetCurOfficeCfg() is not { } held)
            return;

        m_textCurOffice.Text = G.R(TextDefine.ID_LABEL_MENPAI_CUR_JOB, held.OfficeName);
        m_textGongXian.Text = G.R(TextDefine.ID_LABEL_MENPAI_SECT_CONTRIBUTIONS, Data.GetCurMenPaiGongXian());
        // The rows are sorted by level, so Skip(1) leaves out the lowest office: of levels 1, 2
        // and 3 the list shows 2 and 3.
        var offices = Cfg.GetOfficeCfgs(held.MenPaiID).OrderBy(static office => office.OfficeLevel).Skip(1).ToList();
        m_list.SetItems(offices.Count, (item, i) => item.UpdataUI(offices[i], held));
    }
}
