/*
 * Fills the panel for one kind of draw from its config. The buttons are set up first and need only
 * the type; the text and the token need a config row and stay as they are without one.
 */
using net;
using ResDef;

namespace Q9Game;

/// <summary>One of the two kinds of draw, with buttons for one and for several cards.</summary>
public sealed class QunYingWineItem : UIWindowWidget
{
    [Child] private CardDrawButton m_drawOne, m_drawFive;
    [Child] private OwnedAmount m_token;
    private ZorText m_textTip;

    public void Init(TakeCardType type)
    {
        m_drawOne.Init((int)type, isMulti: false);
        m_drawFive.Init((int)type, isMulti: true);
        if (CardConfigMgr.Instance.GetTakeCardCfgById((int)type) is not { } config)
            return;

        var bonus = PrivilegeDataMgr.Instance.GetPrivilegeFloatVal(PrivilegeType.PRIVILEGE_TAKE_CARD, out var hasBonus);
        // The privilege raises the chips by its share, and the cast drops fractions: a bonus of
        // 0.5 on 5 chips gives 7.5 and shows 7.
        m_textTip.Text = G.R(TextDefine.ID_LABEL_QYL_WINE_SHILI_TIP, (int)((hasBonus ? 1 + bonus : 1) * config.AddCardChipNum)) + "\n"
            + G.R(type == TakeCardType.TAKE_CARD_TYPE_LOW ? TextDefine.ID_LABEL_QUNYING_ONE_OF_FIVE_BLUE : TextDefine.ID_LABEL_QUNYING_ONE_OF_FIVE_PURPLE);
        m_token.Init(Cost.Item(config.CostItemID, 0));
    }
}
