/*
 * Lists the skills of the selected transformation that have a config, with a BianShenSkillItem for
 * each. An item shows either the price of the next level and a button, or a text saying why there
 * is none. The button opens BianShenSkillUpLvUI, which makes the remaining checks and sends the
 * request.
 */
using Engine;

namespace Q9Game;

/// <summary>The page with the five skills of a transformation.</summary>
public sealed class BianShenSkillPageUI : BianShenPage
{
    private readonly List<BianShenSkillItem> m_bianShenSkillItems = [];
    private RectTransform m_rectSkillItem;
    private SceneObject m_itemSkill;

    public override void RefreshCurrentChildPage() => UpdateSelection();

    protected override void Refresh(BianShenInfo info)
    {
        // Skill positions count from 1, not 0.
        var skills = Enumerable.Range(1, (int)BianShenInfo.SkillSlots).Select(pos => new BianShenSkillParam(info.BianShenType, (uint)pos))
            .Where(static skill => skill.Config is not null).ToList();
        AdjustIconNum(m_bianShenSkillItems, skills.Count, m_rectSkillItem, m_itemSkill);
        foreach (var (item, skill) in m_bianShenSkillItems.Zip(skills))
            item.Init(skill);
    }
}

/// <summary>A skill, with the price of its next level or the star level that unlocks it.</summary>
public sealed class BianShenSkillItem : UIEventItem<BianShenSkillItem>
{
    private ZorText m_textName, m_textDes, m_textNeedStarLv;
    private Button m_btnLevelUp;
    [Child] private CostRow m_cost;
    private BianShenSkillParam m_param = null!;

    public void Init(BianShenSkillParam param)
    {
        m_param = param;
        // Says only that a next level exists. The player's level and the cost are checked later,
        // in the window that the button opens.
        var canLevelUp = param is { IsActive: true, NextConfig: not null };
        var rank = BianShenConfigMgr.Instance.GetBianShenSkillActivateConfig(param.SkillPos, param.BianShenType)?.NeedBianShenStarLv ?? 0;
        m_textName.Text = param.Title;
        // Needs a skill with a config; the page filters out the others before calling Init.
        m_textDes.Text = param.Config!.SKillDesc;
        m_textNeedStarLv.Text = param.IsActive ? G.R(TextDefine.ID_LABEL_BIANSHEN_MAX_SKILL_LV) : G.R(TextDefine.ID_LABEL_BIANSHEN_JIE_OPEN, rank);
        // An active skill shows the text only at its maximum level. An inactive one shows it if a
        // star level is set: a rank of 3 is displayed, a rank of 0 hides the text.
        m_textNeedStarLv.SetActive(param.IsActive ? !canLevelUp : rank > 0);
        m_btnLevelUp.ShowWithDot(canLevelUp, BianShenData.CheckSkillCanLvUp(param.Info, param.SkillPos));
        m_cost.ShowCosts(canLevelUp ? [param.Cost] : []);
    }

    protected override void BindMemberProperty()
    {
        m_btnLevelUp.Clicked.Add(() => UISys.Mgr.ShowWindowAsync<BianShenSkillUpLvUI>(window => window.Init(m_param)));
        // Reads m_param at the click, so one binding serves each later Init. Inactive skills do
        // not react.
        BindClickEvent(_ =>
        {
            if (m_param.IsActive)
                GameEvent.Get<IBianShenUI>().ShowBianShenSkillDetailUI(m_param);
        });
    }
}
