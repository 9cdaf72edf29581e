/*
 * Compares the pet's current quality with the next one, as cards and as attribute lines, and
 * offers the upgrade on the inherited m_step. A null next row means one card, no arrow and no
 * second value in the lines.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>A pet as it is, beside what the next quality makes of it.</summary>
public sealed class ChongWuLvQualityUI : ChongWuDevelopPage
{
    private readonly List<CompanionCard> m_cards = [];
    private Transform m_tfSteps;
    private SceneObject m_goArrow;
    [Child] private ChongWuSkillRow m_skills;
    [Child] private AttrChangeList m_attrs;

    protected override void Fill(ChongWuInfo pet)
    {
        m_skills.ShowSkills(pet, true);
        // The skills are drawn before this exit, so a pet without a quality row still shows them.
        if (pet.CurQualityCfg is not { } now) return;
        var next = pet.NextQualityCfg;
        this.ShowCards<PetUpQualityConfig>(
            m_cards, m_tfSteps, next is null ? [now] : [now, next],
            step => new(pet.GetCurPetIcon(), (int)step.Quality, UICommonCfg.GetColorDesc(step.QualityName, (int)step.Quality)), static _ => { });
        m_goArrow.SetActive(next is not null);
        m_attrs.ShowLines(
            (G.R(TextDefine.ID_LABEL_PET_ATTACK_SHARE), Percent(now.UpAttackRatio)!, Percent(next?.UpAttackRatio)),
            (G.R(TextDefine.ID_LABEL_PET_FOR_HERO), Percent(now.RoleAttrCoefficient)!, Percent(next?.RoleAttrCoefficient)));
        m_step.Offer(pet.QualityPrice, TextDefine.ID_BTN_PET_QUALITY, pet.CheckCanLvQuality(), Improve);
        if (!pet.IsActive) m_step.Tell(G.R(TextDefine.ID_TIPS_PET_TAME_FIRST));

        // The request goes out only from Spend's callback, and not at all when there is no price.
        void Improve() => pet.QualityPrice?.Spend(() => ChongWuNetMgr.Instance.PetUpQualityReq(pet.PetID));
    }

    /// <summary>
    /// 0.15 becomes "+15%". Halves round to even, so 0.125 gives "+12%".
    /// </summary>
    private static string? Percent(float? share) => share is null ? null : $"+{MathF.Round(share.Value * 100)}%";
}
