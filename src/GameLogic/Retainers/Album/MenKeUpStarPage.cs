/*
 * Compares a retainer's present star with the next one and requests the upgrade. Init draws
 * everything from the MenKeInfo it is given and keeps only the id, which the button's handler
 * reads at the click. The page changes no data itself, so a new star appears only when Init is
 * called again.
 */
using Engine;

namespace Q9Game;

/// <summary>Gives a retainer his next star, and shows its attributes and costs.</summary>
public sealed class MenKeUpStarPage : UIWindowWidget
{
    [Child] private FashionStarNode m_curStars, m_nextStars;
    [Child] private AttrChangeList m_attrs;
    [Child] private CostRow m_costs;
    private ZorText m_textSkillDes, m_textHint, m_textCostHint;
    private Button m_btnUpStar;
    private int m_id;

    public void Init(MenKeInfo info)
    {
        m_id = info.ID;
        // False both before recruitment and at the last star. Either way the costs and the button
        // go, and the hint says which case it is.
        var hasNext = info is { IsActive: true, NextStar: not null };
        UICommonCfg.SetFashionStar(info.Level, m_curStars);
        UICommonCfg.SetFashionStar(info.Level + 1, m_nextStars);
        m_nextStars.Show(info.NextStar is not null);
        m_attrs.ShowAttrs(info.Star?.Attr, info.NextStar?.Attr);
        m_textSkillDes.Text = info.Star?.Des ?? "";
        m_costs.ShowCosts(hasNext ? info.StarCosts : []);
        m_textCostHint.SetActive(hasNext);
        m_btnUpStar.SceneObject.SetActive(hasNext);
        m_textHint.Text = hasNext ? "" : G.R(info.IsActive ? TextDefine.ID_LABEL_EQUIP_MAX_UPSTAR : TextDefine.ID_MENKE_RECRUIT_FIRST);
    }

    protected override void BindMemberProperty()
    {
        m_attrs.Next = NextAttr.Gain;
        m_btnUpStar.AddSingleClick(() => MenKeNetMgr.Instance.MenKeUpgradeReq(m_id));
    }
}
