using Engine;

namespace Q9Game;

/// <summary>A retainer's skills, and the button that recruits or places him.</summary>
public sealed class MenKeViewPage : UIWindowWidget
{
    [Child] private CostRow m_costs;
    private ZorText m_textSkillDes, m_textMain;
    private Button m_btnMain;
    private SceneObject m_goRed;
    private MenKeInfo? m_info;
    private int m_stationId;

    public static bool HasRedDot(MenKeInfo info)
    {
        if (info.IsCanActive)
            return true;

        return info is { IsActive: true, IsInBattle: false } && MenKeDataMgr.Instance.GetFreeStationId() != 0;
    }

    /// <param name="stationId">Station that the button fills while no other is free; 0 for none.</param>
    public void Init(MenKeInfo info, int stationId)
    {
        m_info = info;
        m_stationId = stationId;
        m_textSkillDes.Text = info.SkillLines;
        m_costs.ShowCosts(info.IsActive ? [] : [info.ActivateCost]);
        m_textMain.Text = G.R(info switch
        {
            { IsActive: false } => TextDefine.ID_BTN_RECRUIT,
            { IsInBattle: true } => TextDefine.ID_BTN_MENKE_REPLACE,
            _ => TextDefine.ID_BTN_MENKE_DEPLOY,
        });
        // The colour of the price tells whether he can be recruited.
        m_goRed.SetActive(info.IsActive && HasRedDot(info));
    }

    protected override void BindMemberProperty() => m_btnMain.Clicked.Add(() =>
    {
        if (m_info is null)
            return;

        var free = MenKeDataMgr.Instance.GetFreeStationId();
        if (!m_info.IsActive)
            MenKeNetMgr.Instance.MenKeActivateReq(m_info.ID);
        else if (free != 0 && !m_info.IsInBattle)
            MenKeNetMgr.Instance.MenKeSetStationReq(m_info.ID, free);
        else
            GameEvent.Get<IMenKe>().ShowBattleFightUI(m_stationId, m_info.ID);
    });
}
