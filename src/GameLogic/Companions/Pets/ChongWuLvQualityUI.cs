/*
 * Puts the present quality row beside the next one, as cards and as two percentages with their
 * gains. Both rows come from ChongWuInfo, and the absence of a next row marks the highest quality
 * throughout the page.
 */
using System.Globalization;
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Page to upgrade a pet's quality, with a comparison of the present and the next one.</summary>
public sealed class ChongWuLvQualityUI : ChongWuDevelopPage
{
    private readonly List<CompanionCard> m_cards = [];
    private Transform m_tfSteps;
    private SceneObject m_goArrow;
    [Child] private ChongWuSkillRow m_skills;
    [Child] private AttrChangeList m_attrs;

    protected override void ShowPet(ChongWuInfo pet)
    {
        m_skills.ShowSkills(pet, showLocks: true);
        // The skills are already drawn by now, since they don't depend on this row.
        if (pet.CurQualityCfg is not { } now)
            return;

        var next = pet.NextQualityCfg;
        // At the highest quality only one card remains, and the arrow and gains go with the
        // second.
        this.ShowCards<PetUpQualityConfig>(m_cards, m_tfSteps, next is null ? [now] : [now, next], step => GetCardContent(pet, step), static _ => { });
        m_goArrow.SetActive(next is not null);
        m_attrs.ShowLines(
            (G.R(TextDefine.ID_LABEL_PET_ATTACK_SHARE), FormatPercent(now.UpAttackRatio), FormatGain(now.UpAttackRatio, next?.UpAttackRatio)),
            (G.R(TextDefine.ID_LABEL_PET_FOR_HERO), FormatPercent(now.RoleAttrCoefficient), FormatGain(now.RoleAttrCoefficient, next?.RoleAttrCoefficient)));
        m_step.ShowStep(pet.QualityPrice, TextDefine.ID_BTN_PET_QUALITY, pet.CheckCanLvQuality(), () => ChongWuNetMgr.Instance.PetUpQualityReq(pet.PetID));
    }

    protected override void BindMemberProperty() => m_attrs.Next = NextAttr.Gain;

    private static CardContent GetCardContent(ChongWuInfo pet, PetUpQualityConfig step)
    {
        var config = pet.BaseConfig!;
        var quality = (int)step.Quality;
        var name = $"<color=#{UICommonCfg.GetHasOutlineColorText(quality)}>{step.QualityName}</color>";
        return new(config.Icon, quality, UICommonCfg.GetColorDesc(config.PetName, quality), Tag: name);
    }

    /// <summary>
    /// Whole percents only: a share of 0.25 gives "25%".
    /// </summary>
    private static string FormatPercent(float share) => $"{MathF.Round(share * 100)}%";

    /// <summary>
    /// Two decimals keep small steps visible: from 0.25 to 0.2625 gives "+1.25%". The invariant
    /// culture fixes the point as decimal separator.
    /// </summary>
    private static string? FormatGain(float now, float? next) =>
        next is null ? null : string.Create(CultureInfo.InvariantCulture, $"+{(next - now) * 100:0.00}%");
}
