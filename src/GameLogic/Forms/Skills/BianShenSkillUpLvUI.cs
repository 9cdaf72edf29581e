/*
 * Extends the skill details with the price of the next level and a button that requests it. The
 * base class supplies the parameter and the refresh on data changes.
 */
using Engine;

namespace Q9Game;

/// <summary>Lets the player raise the level of a skill.</summary>
public sealed class BianShenSkillUpLvUI : BianShenSkillDetailUI
{
    [Child] private CostRow m_cost;
    private Button m_btnUpLv;

    public override ModalType GetModalType() => ModalType.NormalHaveClose;

    protected override void BindMemberProperty()
    {
        base.BindMemberProperty();
        m_cost.ShowsNames = true;
        m_btnUpLv.Clicked.Add(OnClickUpLvBtn);
    }

    protected override void Refresh()
    {
        base.Refresh();
        // Before Init there is no skill, and a default cost is passed.
        m_cost.ShowCosts(Skill?.Cost ?? default);
    }

    private void OnClickUpLvBtn()
    {
        if (Skill is not { Info: { } info })
            return;

        // The first unmet condition decides the message. The maximum level is tested first because
        // the level requirement is read from the next level's config.
        if (Skill.NextConfig is not { } next)
            UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_STRONGTHEN_MAX_LEVEL);
        else if (info.Level < next.NeedBianShenLv)
            UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_BIANSHEN_UPLV_NEED_LEVEL, next.NeedBianShenLv);
        else if (!Skill.Cost.IsMet)
            UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_FIREWORKS_ITEM_NOT_ENOUGH);
        else
            BianShenNetMgr.Instance.BianShenSkillUpLvReq(info.BianShenType, Skill.SkillPos);
    }
}
