namespace BattleCore;

/// <summary>A battle in the grotto. The player starts with the buffs, skills and weapon upgrade that he has found there.</summary>
public sealed class BattleMysticalGrottoLevelLogic : NormalLevelLogic
{
    public BattleMysticalGrottoLevelLogic(BattleContext context)
        : base(context) => m_levelLogicType = LevelLogicType.MysticalGrottoLevelType;

    /// <summary>Does nothing: the attribute has no effect in this mode.</summary>
    public override void SyncPlayerSkillByInitSkillCntAttr(PlayerEntity playerEntity)
    {
    }

    protected override void OnPlayersReady()
    {
        if (m_startParam.m_mysticalGrottoCsParam is not { } param || Context.actorMgr.FindPlayerEntityByRoleId(m_curPlayer.roleId) is not { } player)
            return;

        foreach (var buffId in param.BuffList)
            player.BuffMgr?.AddBuff((int)buffId, null);

        LearnSkills(player.m_roleId, param.SkillList);
        player.LearnWeaponSkillAtLevel((int)param.WeaponLevel);
        player.SkillCaster?.SubSkillMgr?.ApplyAllSubSkill();
    }
}
