namespace BattleCore;

/// <summary>Learning of skills during the battle.</summary>
public abstract partial class BattleLevelLogic
{
    /// <summary>Number of times that the initial skills were redrawn.</summary>
    protected int m_reRandomSkillCount;

    /// <summary>Teaches a player the next level of a skill. False without such a player or level.</summary>
    public bool SyncPlayerSkillImpl(ulong roleID, uint skillID)
    {
        if (Context.actorMgr.FindPlayerEntityByRoleId(roleID) is not { } player)
            return false;

        var learned = player.LearnSkill(skillID);
        player.SkillCaster?.SubSkillMgr?.ApplyAllSubSkill();
        return learned;
    }

    /// <summary>Teaches a player a skill at the given level.</summary>
    public void SyncPlayerSkillImpllevel(ulong roleID, uint skillID, int level) =>
        SyncPlayerSkillsImpl(roleID, [new SkillData(skillID, level)]);

    /// <summary>Teaches a player several skills at the given levels.</summary>
    public void SyncPlayerSkillsImpl(ulong roleId, List<SkillData> skillList)
    {
        if (Context.actorMgr.FindPlayerEntityByRoleId(roleId) is not { } player)
            return;

        player.LearnSkills(skillList);
        player.SkillCaster?.SubSkillMgr?.ApplyAllSubSkill();
    }

    /// <summary>Teaches a player the skills of the game mode.</summary>
    protected void LearnSkills(ulong roleId, List<LevelBoxSkillData> skills) =>
        SyncPlayerSkillsImpl(roleId, skills.ConvertAll(skill => new SkillData((uint)skill.SkillID, skill.SkillLv)));

    /// <summary>The level of a player's skill; 0 if the skill or the player is missing. Also works for dead players.</summary>
    public int GetPlayerSkillLevel(ulong roleID, uint skillID) =>
        Context.actorMgr.FindPlayerEntityByRoleId(roleID)?.RandomSkillCmpt?.GetPlayerSkillLevel(skillID) ?? 0;

    /// <summary>Maximum number of skills of a class that a player can learn.</summary>
    public virtual int GetMaxLearnSkillCount(uint type) => 0;

    /// <summary>The library skills that can still be offered to the player.</summary>
    public virtual List<int>? GetPlayerSkillLibraryList(ulong roleId) => null;

    /// <summary>Offers the player as many skills as his InitSkillCount attribute gives him at the start.</summary>
    public virtual void SyncPlayerSkillByInitSkillCntAttr(PlayerEntity playerEntity)
    {
    }

    /// <summary>Teaches a player a skill that he has chosen.</summary>
    public virtual void ClientLearnSkill(ulong roleId, int skillId)
    {
    }

    /// <summary>Offers the player a choice of skills.</summary>
    public virtual void TriggerRandomSkillEvent(ulong roleID)
    {
    }

    /// <summary>Gives the player the skills of a box.</summary>
    public virtual void TriggerBoxRandomSkillEvent(ulong roleID, uint learnNum)
    {
    }

    /// <summary>Opens the skill shop for all players.</summary>
    public virtual void TriggerRandomSkillShopEvent()
    {
    }

    /// <summary>Shows a player the goods of his skill shop.</summary>
    public virtual void SendSkillShopEvent(LevelSkillShopEventParam eventParam)
    {
    }

    /// <summary>Handles the choice of a skill from an offer.</summary>
    /// <param name="gid">The offer's id.</param>
    public virtual void SelectClientRandomSkill(ActorEntity actor, uint gid, int skillId)
    {
    }

    /// <summary>Handles the opening of a skill box.</summary>
    /// <param name="skillCount">Not used: the offer contains the skills.</param>
    public virtual void SelectClientBoxRandomSkill(ActorEntity actor, uint boxGid, int skillCount)
    {
    }

    /// <summary>Replaces an offer by another one.</summary>
    /// <param name="gid">The offer's id; in lineup modes the skill's index.</param>
    public virtual void ClientReRandomSkill(ActorEntity actor, uint gid)
    {
    }

    /// <summary>Called after every skill that a player casts by command.</summary>
    public virtual void OnCmdSkill(ActorEntity actor, uint skillID)
    {
    }

    /// <summary>Redraws the initial skills.</summary>
    public virtual void RandomStartSkillList()
    {
    }

    public virtual int GetCurReRandomSkillCount() => 0;

    public virtual void RecordReRandomSkillCount(int value)
    {
    }
}
