/*
 * Shows one catalogue entry and reports a click by raising an event with its skill id; the
 * highlight isn't set by the click but through OnSelectState.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>A skill in the catalogue of the immortal path.</summary>
public sealed class SkillDetailItem : UIEventItem<SkillDetailItem>
{
    private Image m_imgQuality, m_imgSkillIcon;
    private SceneObject m_goSelect;
    private XianDaoSkillPicConfig? m_picConfig;

    public void Init(XianDaoSkillPicConfig config)
    {
        m_picConfig = config;
        // The catalogue describes each skill at level 1, whatever level the hero holds.
        BattleUIHelper.SetSkillItemInfo(SkillConfigMgr.Instance.GetRandomSkillLibraryConfigById(config.SkillID, level: 1), m_imgSkillIcon);
        UICommonCfg.SetSprite(m_imgQuality, UICommonCfg.GetXianDaoQualityBg((int)config.SkillQuality));
    }

    /// <summary>
    /// Returns 0 until Init has run.
    /// </summary>
    public uint GetSkillId() => m_picConfig?.SkillID ?? 0;

    public XianDaoSkillPicConfig? GetPicConfig() => m_picConfig;

    public void OnSelectState(bool value) => m_goSelect.SetActive(value);

    protected override void BindMemberProperty() => BindClickEvent(static item => GameEvent.Get<IXDXDUI>().SelectItemHighLight(item.GetSkillId()));
}
