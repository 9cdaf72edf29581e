using System.Numerics;
using BattleCore;
using Engine;
using RandomSkillClasifyType = ResDef.RandomSkillClasifyType;

namespace Q9Game;

/// <summary>Skill choice that pauses the battle. Also shows the skills that the hero has learned.</summary>
public sealed class NewLevelUpRandomSkillUI : SkillOfferUI<NewLvUpSkillItem>
{
    /// <summary>Up to this player level, a text explains what partner skills are.</summary>
    private const int c_newcomer = 5;

    /// <summary>Most slots that are shown for the hero's attacks, and for his defences.</summary>
    private const int c_slots = 6;
    private const float c_entryScale = 0.7f, c_entryTime = 0.2f;

    [Child] private SkillTiles m_attacks, m_defences;
    private ZorText m_reRandomtipsNum, m_textPartner;
    private SceneObject m_goPartner;
    private Transform m_scroll;

    public override void Init(LevelEventParam eventData)
    {
        GameEvent.Get<IBattleLogic>().BreakTouchMove();
        base.Init(eventData);
        ShowOwn(m_attacks, RandomSkillClasifyType.RandomSkillFuncATKType);
        ShowOwn(m_defences, RandomSkillClasifyType.RandomSkillFuncDefType);
        ShowPartners();
        m_scroll.LocalScale = new(c_entryScale);
        Tweens.Scale(m_scroll, Vector3.One, c_entryTime).Eased(Ease.OutBack).Unscaled();

        static void ShowOwn(SkillTiles tiles, RandomSkillClasifyType type) =>
            tiles.ShowSkills(BattleUIHelper.GetOwnSkills(type).Take(c_slots), Math.Min(c_slots, BattleUIHelper.GetSlotCount(type)));
    }

    /// <summary>Names the cards that one of the hero's attacks needs for its strongest level. If there are none, explains partners to newcomers.</summary>
    private void ShowPartners()
    {
        var attacks = BattleUIHelper.GetOwnSkills(RandomSkillClasifyType.RandomSkillFuncATKType).Where(static attack => attack.IsSuperWeapon != 1).ToList();
        var pairs = from card in Cards
                    let offer = card.m_libraryConfig
                    where offer is { Level: 1 }
                    from attack in attacks
                    where attack.SkillIDVisual == offer.ID
                    select G.R(TextDefine.ID_LABEL_SKILL_PARTNER_OF, RandomSkillDisplay.Of(offer)?.Name ?? "", RandomSkillDisplay.Of(attack)?.Name ?? "");
        var lines = string.Join('\n', pairs);
        m_textPartner.Text = lines.Length > 0 ? lines : G.R(TextDefine.ID_LABEL_SKILL_PARTNER);
        var isNewcomer = DataCenterSys.Instance.m_curPlayerData is { Level: <= c_newcomer };
        m_goPartner.SetActive(lines.Length > 0 || (isNewcomer && Cards.Any(static card => card.HasPartner)));
    }

    protected override void ShowReRandomLeft(long left) => m_reRandomtipsNum.Text = $"{left}";
}
