/*
 * Keeps a list of retainer ids and an index into it, and shows the retainer at that index on a
 * card, a skills page and a star page. Init builds the list, the arrows move the index, and data
 * events rerun Refresh. Refresh looks the retainer up again by id each time, so the pages follow
 * changed data without a new call of Init.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Details of a retainer: his skills and his stars. When it is opened from the album, arrows lead to the others.</summary>
public sealed class MenKeInfoTipsUI : UIWindow
{
    [Child] private MenKeItem m_itemMenKe;
    [Child] private MenKeViewPage m_viewPage;
    [Child] private MenKeUpStarPage m_upStarPage;
    private Toggle m_toggleView, m_toggleUpStar;
    private Button m_btnLeftArrow, m_btnRightArrow;
    private SceneObject m_goBattle, m_goViewRed, m_goUpgradeRed;
    private List<int> m_ids = [];
    private int m_index, m_stationId;

    /// <inheritdoc cref="IMenKe.ShowMenKeTipsUI"/>
    public void Init(MenKeInfo info, int stationId, int tag)
    {
        // A negative tag gives a list of just this retainer; otherwise the list holds the
        // retainers of that album tab, in the order of the data manager.
        m_ids = tag < 0 ? [info.ID] : MenKeDataMgr.Instance.GetAllMenKeListByType(tag).ConvertAll(static other => other.ID);
        // IndexOf gives -1 for a retainer who isn't in the list; the first one is shown then.
        m_index = Math.Max(0, m_ids.IndexOf(info.ID));
        m_stationId = stationId;
        m_btnLeftArrow.SceneObject.SetActive(tag >= 0);
        m_btnRightArrow.SceneObject.SetActive(tag >= 0);
        Refresh();
    }

    protected override void BindMemberProperty()
    {
        m_itemMenKe.ScaleModel(MEN_KE_FUNC_PARAM_DEF.EN_MEN_KE_TIPSUI_MODEL_SCALE);
        m_btnLeftArrow.Clicked.Add(() => SwitchRetainer(-1));
        m_btnRightArrow.Clicked.Add(() => SwitchRetainer(1));
        m_toggleView.Changed.Add(m_viewPage.Show);
        m_toggleUpStar.Changed.Add(m_upStarPage.Show);
    }

    protected override void RegisterEvent()
    {
        AddUIEvent(IMenKe_Event.UpdateMenKeData, Refresh);
        AddUIEvent(IMenKe_Event.UpdateMenKeStationData, Refresh);
        this.OnBelongingsChange(Refresh);
    }

    private void SwitchRetainer(int step)
    {
        // Adding the count keeps the left side from going negative: with 5 ids, a step of -1 from
        // index 0 gives (0 - 1 + 5) % 5 = 4. Max avoids a division by zero for an empty list.
        m_index = (m_index + step + m_ids.Count) % Math.Max(1, m_ids.Count);
        // The station was meant for the retainer shown before. Refresh sets it again if the new
        // one is in battle.
        m_stationId = 0;
        Refresh();
    }

    private void Refresh()
    {
        if (MenKeDataMgr.Instance.GetMenKeInfo(m_ids.ElementAtOrDefault(m_index)) is not { } info)
            return;

        // A retainer who has just been replaced can take his station back.
        if (info.IsInBattle)
            m_stationId = info.StationId;

        m_itemMenKe.Init(info);
        m_viewPage.Init(info, m_stationId);
        m_upStarPage.Init(info);
        m_goBattle.SetActive(info.IsInBattle);
        m_goViewRed.SetActive(MenKeViewPage.HasRedDot(info));
        m_goUpgradeRed.SetActive(info.IsCanUpgrade);
    }
}
