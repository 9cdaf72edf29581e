/*
 * Shows what a level gives the pet and its master, now and after the next upgrade, and offers
 * either taming or training. Fill takes both level rows, has PetAttrs and RoleAttrs scale them by
 * the pet's quality, and then picks one action or message for m_step.
 */
using ResDef;

namespace Q9Game;

/// <summary>Tames a pet with its fragments, and raises its level.</summary>
public sealed class ChongWuLvUpUI : ChongWuDevelopPage
{
    [Child] private ChongWuSkillRow m_skills;
    [Child] private AttrChangeList m_petAttrs, m_roleAttrs;

    protected override void Fill(ChongWuInfo pet)
    {
        m_skills.ShowSkills(pet, true);
        var (now, next) = (pet.GetCurLvUpgradeCfg(), pet.GetNextLvUpgradeCfg());
        m_petAttrs.ShowAttrs(PetAttrs(pet, now), PetAttrs(pet, next));
        m_roleAttrs.ShowAttrs(RoleAttrs(pet, now), RoleAttrs(pet, next));

        var net = ChongWuNetMgr.Instance;
        // The order matters: taming comes before any level check, and the master's limit is
        // reported only while a next level exists.
        if (!pet.IsActive) m_step.Offer(pet.ActivePrice, TextDefine.ID_BTN_PET_TAME, pet.CheckCanActive(), Tame);
        else if (next is null) m_step.Tell(G.R(TextDefine.ID_TIPS_PET_HIGHEST_LEVEL));
        else if (pet.IsLevelLimit) m_step.Tell(G.R(TextDefine.ID_TIPS_PET_NOT_ABOVE_MASTER));
        else m_step.Offer(pet.LevelPrice, TextDefine.ID_BTN_LEVEL_UP, pet.CheckCanLvUp(), Train);

        void Tame() => pet.ActivePrice?.Spend(() => net.PetActiveReq(pet.PetID));

        void Train() => pet.LevelPrice?.Spend(() => net.PetUpgradeReq(pet.PetID));
    }

    /// <summary>A pet fights with a share of its master's attack.</summary>
    private static IEnumerable<ResAttrImpactData>? PetAttrs(ChongWuInfo pet, PetUpgradeConfig? level)
    {
        if (level is null || pet.CurQualityCfg is not { } quality) return null;
        // Missing player data counts as an attack of 0.
        var mastersAttack = (float)(DataCenterSys.Instance.m_curPlayerData?.AttrData.Damage ?? 0);
        // The two ratios are added first: an attack of 1000 with 0.1 and 0.2 gives a share of 300.
        return Scale(level.PetAttr, quality.PetAttrCoefficient, mastersAttack * (level.UpAttackRatio + quality.UpAttackRatio));
    }

    private static IEnumerable<ResAttrImpactData>? RoleAttrs(ChongWuInfo pet, PetUpgradeConfig? level) =>
        level is null ? null : Scale(level.RoleAttr, pet.CurQualityCfg?.RoleAttrCoefficient ?? 0, 0);

    private static IEnumerable<ResAttrImpactData> Scale(ResAttrImpactData[] attrs, float bonus, float attackShare) => attrs.Select(attr =>
    {
        // The share is added before the bonus applies: damage 50, share 300 and bonus 0.2 give
        // 420.
        var value = (1 + bonus) * (attr.Value + (attr.DataType == (int)ActorAttrDataType.Damage ? attackShare : 0));
        // Values below 1 stay unrounded, because rounding would turn 0.05 into 0.
        return new ResAttrImpactData { DataType = attr.DataType, AddType = attr.AddType, Value = value >= 1 ? MathF.Round(value) : value };
    });
}
