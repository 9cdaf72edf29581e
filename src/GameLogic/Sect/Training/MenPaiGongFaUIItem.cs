/*
 * Shows one martial art and asks to learn it. UpdataItem stores the config that IsAllowed and
 * Office read; the click handler is bound once and so acts on the art stored last.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>A martial art with the office that it requires, and the button to learn it.</summary>
public sealed class MenPaiGongFaUIItem : WuXueRow
{
    [Child] private WuXueEquipItem m_itemWuXueEquip;
    private ZorText m_textName, m_textOffice;
    private SceneObject m_goLearned, m_itemGongfaRed;
    private Button m_btnLearn;
    /// <summary>
    /// Starts empty rather than null, because the properties below read it without a check.
    /// </summary>
    private MenPaiWuXueConfig m_cfgCache = new();

    /// <summary>
    /// Worked out at each use, so a click counts the office held at that moment, even if the row
    /// was drawn before a promotion.
    /// </summary>
    private bool IsAllowed => MenPaiDataMgr.Instance.GetCurMenPaiOfficeLv() >= m_cfgCache.NeedOffice;

    private string Office => MenPaiCfgMgr.Instance.GetOfficeName(m_cfgCache.MenPaiID, m_cfgCache.NeedOffice);

    public void UpdataItem(MenPaiWuXueConfig cfg)
    {
        m_cfgCache = cfg;
        var art = WuXueInfo.Create(cfg.WuXueID);
        var isLearned = PlayerWuXueData.Own.CheckIsActive(cfg.WuXueID);
        m_itemWuXueEquip.SetIsAllowLock(false);
        m_itemWuXueEquip.Init(art);
        m_textName.Text = art.WuXueBaseConfigData.WuXueName;
        // Wraps the office in the "not enough" text when, for example, it needs 3 and the player
        // has 2.
        var office = IsAllowed ? Office : G.R(TextDefine.ID_COLOR_MENPAI_GONGFA_LV_NOT_ENOUGH, Office);
        m_textOffice.Text = $"{PlayerWuXueData.GetWuXueTapName(art.WuXueBaseConfigData.WuXueType)} · {office}";
        m_goLearned.SetActive(isLearned);
        m_btnLearn.SceneObject.SetActive(!isLearned);
        m_itemGongfaRed.SetActive(IsAllowed);
    }

    protected override void BindMemberProperty() => m_btnLearn.Clicked.Add(() =>
    {
        if (IsAllowed)
        {
            RequestLearning(m_cfgCache.WuXueID);
            return;
        }

        PlayRefusal();
        UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_MENPAI_WUXUE_NEED_OFFICE, Office);
    });
}
