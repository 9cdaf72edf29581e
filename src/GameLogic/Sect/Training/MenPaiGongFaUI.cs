/*
 * Fills the list with the martial arts of the sect given to InitUI, and fills it again with the
 * stored sect when martial arts data changes.
 */
namespace Q9Game;

/// <summary>Lists the martial arts that a sect teaches.</summary>
public sealed class MenPaiGongFaUI : MenPaiWindow
{
    [Child] private UILoopListViewWidget<MenPaiGongFaUIItem> m_list;
    [Child("m_itemWuXueTips")] private MenPaiGongFaTipsUI m_gongFaTips;
    private uint m_menPaiId;

    public void InitUI(uint menPaiId)
    {
        m_menPaiId = menPaiId;
        var arts = Cfg.GetAllMenPaiWuXueCfgs(menPaiId);
        m_list.SetItems(arts.Count, (item, i) =>
        {
            item.UpdataItem(arts[i]);
            // Bound on each fill, so that a click describes the art that the row shows now.
            item.BindClickEvent(row => m_gongFaTips.ShowArt(arts[i], row));
        });
    }

    protected override void BindMemberProperty() => m_gongFaTips.Show(false);

    protected override void RegisterEvent() => AddUIEvent(IWuXueUI_Event.UpdateWuXueData, () => InitUI(m_menPaiId));
}
