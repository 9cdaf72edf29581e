using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Shows the present and next effect of an art, or where it is learned.</summary>
public sealed class WuXueDetailUI : UIWindow
{
    [Child] private WuXueEquipItem m_icon;
    private SceneObject m_goNext;
    private ZorText m_textTitle, m_textTap, m_textCurTab, m_textCurEffect, m_textNextTab, m_textNextEffect;

    /// <param name="info">Null for the player's own art with this id.</param>
    public void Init(uint wuxueId, WuXueInfo? info = null)
    {
        info ??= PlayerWuXueData.Own.GetWuXueInfoByWuXueID(wuxueId) ?? WuXueInfo.Create(wuxueId);
        var cfg = info.WuXueBaseConfigData;
        var step = info.WuXueLevelUpConfigData;
        m_icon.Init(info);
        m_textTitle.Text = cfg.WuXueName;
        m_textTap.Text = PlayerWuXueData.GetWuXueTapName(cfg.WuXueType);
        m_textCurTab.Text = G.R(TextDefine.ID_WUXUE_NOW);
        m_textCurEffect.Text = FormatEffect(step.LevelUpConfig);
        m_textNextTab.Text = G.R(info.IsMaxLevel ? TextDefine.ID_LABEL_COMM_LV_MAX : TextDefine.ID_WUXUE_NEXT);
        m_textNextEffect.Text = FormatEffect(step.Next);
        m_goNext.SetActive(true);
        m_textNextEffect.SetActive(!info.IsMaxLevel);

        string FormatEffect(WuXueLevelUpConfig? level) =>
            cfg.IsMove ? SkillConfigMgr.Instance.GetSkillBaseConfig((uint)(level?.SkillID ?? 0))?.SkillDesc ?? "" : ImpactText.FormatLines(level?.ImpactData);
    }

    /// <summary>Shows the effect of an art, and where it is learned.</summary>
    public void ShowFrom(uint wuxueId)
    {
        Init(wuxueId);
        m_goNext.SetActive(false);
        m_textCurTab.Text = G.R(TextDefine.ID_LABEL_WUXUE_SKILL_EFFECT);
        m_textTap.Text = WuXueConfigMgr.Instance.GetWuXueConfigByWuXueID(wuxueId)?.FromDesc ?? "";
    }
}
