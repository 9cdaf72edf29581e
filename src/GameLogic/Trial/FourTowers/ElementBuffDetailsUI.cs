/*
 * Fills the window from a single effect row, whose type decides the label and the background
 * behind it.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Describes an effect of a floor, and whether it helps the player or his enemies.</summary>
public sealed class ElementBuffDetailsUI : UIWindow
{
    private ZorText m_textTitle, m_textBuffType, m_textBuffDes;
    private Image m_imgBuffIcon, m_imgBuffTypeBg;

    public override bool NeedBlur() => true;

    public void Init(ElementTowerEffectConfig effect)
    {
        UICommonCfg.SetSprite(m_imgBuffIcon, effect.EffectIcon);
        m_textTitle.Text = effect.EffectName;
        m_textBuffDes.Text = effect.EffectDesc;
        // Only the enemy buff type counts as help for the enemies; an effect of any other type is
        // shown as helping the player.
        var isEnemys = effect.EffectType == (uint)LevelEffectType.LEVEL_EFFECT_ENEMY_BUFF;
        m_textBuffType.Text = G.R(isEnemys ? TextDefine.ID_LABEL_TOWER_HELPS_ENEMIES : TextDefine.ID_LABEL_TOWER_HELPS_YOU);
        UICommonCfg.SetSprite(m_imgBuffTypeBg, isEnemys ? "jntj_board_itemname_01" : "jntj_board_itemname_02");
    }
}
