using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Tells what a skill of the library does. A battle waits until the player has read it.</summary>
public sealed class SkillMapDetailsUI : UIWindow
{
    private Image m_imgSkillTypeBg, m_imgSkilllItemBg, m_imgSkillIcon;
    private ZorText m_textTitle, m_textSkillType, m_textSkillDes;

    public override bool NeedBlur() => true;

    /// <param name="type">What the id names: 1 a skill, 2 a buff, 3 an effect.</param>
    public void Init(uint skillId, uint type)
    {
        if (SkillConfigMgr.Instance.GetRandomSkillLibraryConfigById(skillId, type) is { } entry) Init(entry);
    }

    public void Init(RandomSkillLibraryConfig entry)
    {
        var isAttack = entry.ClasifyType == (int)RandomSkillClasifyType.RandomSkillFuncATKType;
        m_textSkillType.Text = G.R(isAttack ? TextDefine.ID_SkillMap_Initiative : TextDefine.ID_SkillMap_Passivity);
        UICommonCfg.SetSprite(m_imgSkillTypeBg, isAttack ? "bar_red" : "bar_green");
        UICommonCfg.SetSprite(m_imgSkilllItemBg, isAttack ? ItemSkill.SuperBg : ItemSkill.NormalBg);
        BattleUIHelper.SetSkillItemInfo(entry, m_imgSkillIcon, m_textTitle, m_textSkillDes);
    }

    protected override void OnCreate() => HoldPause();
}
