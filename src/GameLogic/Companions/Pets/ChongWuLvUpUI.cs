/*
 * Compares the pet's present level row with the next, once for its own attributes and once for
 * those it gives the player. Raw table values are first scaled by quality in ScaleAttrs, then
 * rounded for display in ShowGains. The step below offers taming, a level upgrade or a message,
 * depending on the pet's state.
 */
using ResDef;

namespace Q9Game;

/// <summary>Page to tame a pet with its fragments, and to upgrade its level.</summary>
public sealed class ChongWuLvUpUI : ChongWuDevelopPage
{
    [Child] private ChongWuSkillRow m_skills;
    [Child] private AttrChangeList m_petAttrs, m_roleAttrs;

    protected override void ShowPet(ChongWuInfo pet)
    {
        m_skills.ShowSkills(pet, showLocks: true);
        var (now, next) = (pet.GetCurLvUpgradeCfg(), pet.GetNextLvUpgradeCfg());
        ShowGains(m_petAttrs, GetPetAttrs(pet, now), GetPetAttrs(pet, next));
        ShowGains(m_roleAttrs, GetRoleAttrs(pet, now), GetRoleAttrs(pet, next));

        var net = ChongWuNetMgr.Instance;
        // Must come before the limit check, because IsLevelLimit is also true for untamed pets and
        // would hide the taming step.
        if (!pet.IsActive)
            m_step.ShowStep(pet.ActivePrice, TextDefine.ID_BTN_PET_TAME, pet.CheckCanActive(), () => net.PetActiveReq(pet.PetID));
        else if (pet.IsLevelLimit)
            m_step.ShowMessage(G.R(TextDefine.ID_TIPS_PET_NOT_ABOVE_MASTER));
        else if (next is null)
            m_step.ShowMessage(G.R(TextDefine.ID_TIPS_PET_HIGHEST_LEVEL));
        else
            m_step.ShowStep(pet.LevelPrice, TextDefine.ID_BTN_LEVEL_UP, pet.CheckCanLvUp(), () => net.PetUpgradeReq(pet.PetID));
    }

    protected override void BindMemberProperty() => m_petAttrs.Next = m_roleAttrs.Next = NextAttr.Gain;

    /// <summary>
    /// Pairs attributes by position, so both rows must list them in the same order. Going from 10.4
    /// to 11.6 shows 10 and a gain of 1, hence 11 as the next value, not 12. Without a next row,
    /// null is passed instead of gains.
    /// </summary>
    private static void ShowGains(AttrChangeList list, List<ResAttrImpactData> now, List<ResAttrImpactData> next)
    {
        // Value and gain are rounded one by one, so that the next value is the sum of what is shown.
        var gains = now.Zip(next, static (attr, then) => attr.WithValue(RoundAmount(attr.Value) + RoundAmount(then.Value - attr.Value)));
        list.ShowAttrs(now.Select(static attr => attr.WithValue(RoundAmount(attr.Value))), next.Count == 0 ? null : gains);
    }

    /// <summary>Rounds amounts, but not percentages, which are below 1.</summary>
    private static float RoundAmount(float value) => MathF.Abs(value) >= 1 ? MathF.Round(value) : value;

    /// <summary>The pet's attributes. Its attack includes a share of the player's.</summary>
    private static List<ResAttrImpactData> GetPetAttrs(ChongWuInfo pet, PetUpgradeConfig? level)
    {
        if (level is null || pet.CurQualityCfg is not { } quality)
            return [];

        var mastersAttack = (float)(DataCenterSys.Instance.m_curPlayerData?.AttrData.Damage ?? 0);
        // The attack shares of level and quality add up before they are applied to the player's
        // attack.
        return ScaleAttrs(level.PetAttr, quality.PetAttrCoefficient, mastersAttack * (level.UpAttackRatio + quality.UpAttackRatio));
    }

    private static List<ResAttrImpactData> GetRoleAttrs(ChongWuInfo pet, PetUpgradeConfig? level) =>
        level is null ? [] : ScaleAttrs(level.RoleAttr, pet.CurQualityCfg?.RoleAttrCoefficient ?? 0, 0);

    /// <summary>
    /// The bonus also multiplies the attack share: with attack 100, share 300 and bonus 0.5 the
    /// result is 1.5 * 400 = 600.
    /// </summary>
    private static List<ResAttrImpactData> ScaleAttrs(ResAttrImpactData[] attrs, float bonus, float attackShare) =>
        [.. attrs.Select(attr => attr.WithValue((1 + bonus) * (attr.Value + (attr.DataType == (int)ActorAttrDataType.Damage ? attackShare : 0))))];
}
