/*
 * Draws the hero's MP as a bar and a number, and hands the same MP to two skill slots so that each
 * can update its state. BindMemberProperty makes both slots from one hidden template, and
 * RefreshSkillInfo relies on them. It runs once on creation and again on each event for changed MP
 * or changed moves, and reads everything anew from the hero.
 */
using Engine;

namespace Q9Game;

/// <summary>The hero's two ultimate skills and his MP.</summary>
public sealed class WuXueSkillWidget : UIWindowWidget
{
    /// <summary>Size of the full MP bar.</summary>
    private const float c_barWidth = 670, c_barHeight = 16;

    private BattleSkillItem m_leftSkillItem, m_rightSkillItem;
    private SceneObject m_itemSkillTemplate, m_goMpNode;
    private RectTransform m_tfLeftSkill, m_tfRightSkill;
    private Image m_imgMp;
    private ZorText m_textMpCount;

    public void RefreshSkillInfo()
    {
        if (BattleSys.Instance.GetMainPlayerEntity() is not { } hero)
            return;

        var mp = hero.ActorData.MP.AsFloat();
        var most = hero.ActorData.AttrData.MaxMP.AsFloat();
        // With 150 of 600 MP the bar is 0.25 * 670 = 167.5 wide. A maximum of 0 gives an empty bar
        // instead of a division by zero, and MP above the maximum don't stretch the bar.
        m_imgMp.Rect.SizeDelta = new(most > 0 ? Math.Clamp(mp / most, 0, 1) * c_barWidth : 0, c_barHeight);
        m_textMpCount.Text = $"{(int)mp}/{most:0.##}";
        var moves = hero.CreateData.m_playerParam?.m_zhaoShiList;
        // A missing list or an empty place in it gives skill ID 0.
        m_leftSkillItem.RefreshState(moves?.ElementAtOrDefault(0)?.m_skillID ?? 0, mp);
        m_rightSkillItem.RefreshState(moves?.ElementAtOrDefault(1)?.m_skillID ?? 0, mp);
    }

    /// <summary>Shows the MP, which are hidden while the hero is transformed.</summary>
    public void SetMpState(bool value) => m_goMpNode.SetActive(value);

    protected override void BindMemberProperty()
    {
        m_itemSkillTemplate.SetActive(false);
        m_leftSkillItem = CreateWidgetByPrefab<BattleSkillItem>(m_itemSkillTemplate, m_tfLeftSkill);
        m_rightSkillItem = CreateWidgetByPrefab<BattleSkillItem>(m_itemSkillTemplate, m_tfRightSkill);
        m_leftSkillItem.SetKeys(BattleKeys.Moves[0]);
        m_rightSkillItem.SetKeys(BattleKeys.Moves[1]);
    }

    protected override void RegisterEvent()
    {
        AddUIEvent(IBattleUI_Event.MainPlayerMPChg, RefreshSkillInfo);
        AddUIEvent(IBattleUI_Event.MainPlayerZhaoShiChg, RefreshSkillInfo);
    }

    protected override void OnCreate() => RefreshSkillInfo();
}
