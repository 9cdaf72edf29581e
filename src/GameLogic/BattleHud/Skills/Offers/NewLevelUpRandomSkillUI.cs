using System.Numerics;
using BattleCore;
using Engine;
using RandomSkillClasifyType = ResDef.RandomSkillClasifyType;

namespace Q9Game;

/// <summary>Skill choice that pauses the battle. Also shows the skills that the hero has learned.</summary>
public sealed class NewLevelUpRandomSkillUI : SkillOfferUI<NewLvUpSkillItem>
{
    /// <summary>Most slots that are shown for the hero's attacks, and for his defences.</summary>
    private const int c_slots = 6;
    private const float c_entryScale = 0.7f, c_entryTime = 0.2f;

    [Child] private SkillTiles m_attacks, m_defences;
    private ZorText m_reRandomtipsNum;
    private Transform m_scroll;

    public override void Init(LevelEventParam eventData)
    {
        GameEvent.Get<IBattleLogic>().BreakTouchMove();
        base.Init(eventData);
        ShowOwn(m_attacks, RandomSkillClasifyType.RandomSkillFuncATKType);
        ShowOwn(m_defences, RandomSkillClasifyType.RandomSkillFuncDefType);
        m_scroll.LocalScale = new(c_entryScale);
        Tweens.Scale(m_scroll, Vector3.One, c_entryTime).Eased(Ease.OutBack).Unscaled();

        static void ShowOwn(SkillTiles tiles, RandomSkillClasifyType type) =>
            tiles.ShowSkills(BattleUIHelper.GetOwnSkills(type).Take(c_slots), Math.Min(c_slots, BattleUIHelper.GetSlotCount(type)));
    }

    protected override void ShowReRandomLeft(long left) => m_reRandomtipsNum.Text = $"{left}";
}
