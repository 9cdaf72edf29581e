namespace BattleCore;

/// <summary>Draws a set of skills for the start of a level, by the same rules as if they were learned one after the other.</summary>
public sealed partial class LevelRandomSkillCtrl
{
    /// <summary>Draws a set that begins with the skill of the player's weapon. The player doesn't learn it yet.</summary>
    /// <param name="randomNum">Number of skills or levels to draw for the set.</param>
    /// <param name="needSupplySkill">Adds supplies when the pool is empty.</param>
    public BattleRollSkillEventParam SpecialLevelRandomSkillParam(ulong roleID, int randomNum, Func<RandomSkillConfig, int> getWeight, bool needSupplySkill)
    {
        var result = new BattleRollSkillEventParam { RollSkillEventGID = m_idCnt++ };
        if (Context.actorMgr.FindPlayerEntityByRoleId(roleID) is not { } player)
            return result;

        var build = result.SkillList;
        build.Add(new LevelBoxSkillData { SkillID = (int)player.WeaponSkillId, SkillLv = 1 });
        var working = GetPlayerSkillLibraryList(roleID);
        var deferred = new List<RandomSkillConfig>();
        var accepted = PickSkills(build, working, deferred, randomNum, getWeight, needSupplySkill);
        PickDeferred(build, deferred, randomNum - accepted, getWeight);
        return result;
    }

    /// <summary>Removes skills from the pool for which the set has no slot left.</summary>
    public void HandleEndlessSkillPool(List<LevelBoxSkillData> cacheSkills, List<RandomSkillConfig> poolList)
    {
        if (cacheSkills.Count > 0)
            poolList.RemoveAll(entry => !CanGrow(cacheSkills, entry.RandomSkillLibraryId));
    }

    /// <summary>Number of skills of a class in the set.</summary>
    public int GetSkillTypeCount(List<LevelBoxSkillData> cachePool, byte type) =>
        cachePool.Count(skill => GetLibrary(skill.SkillID, skill.SkillLv)?.ClasifyType == type);

    private static int GetLevel(List<LevelBoxSkillData> build, int id) => build.Find(skill => skill.SkillID == id)?.SkillLv ?? 0;

    private static bool IsDependInBuild(List<LevelBoxSkillData> build, RandomSkillLibraryConfig config) =>
        Array.TrueForAll(config.DependSkills, depend => depend.ID == 0
            || build.Exists(skill => skill.SkillID == depend.ID && skill.SkillLv >= depend.Lv));

    private static void AddOrLevelUp(List<LevelBoxSkillData> build, RandomSkillLibraryConfig config, int level)
    {
        foreach (var depend in config.DependSkills)
        {
            if (depend.ID != 0 && depend.IsRemove == 1)
                build.RemoveAll(skill => skill.SkillID == depend.ID);
        }

        if (build.Find(skill => skill.SkillID == config.ID) is { } present)
            present.SkillLv = level;
        else
            build.Add(new LevelBoxSkillData { SkillID = (int)config.ID, SkillLv = level });
    }

    private bool CanGrow(List<LevelBoxSkillData> build, int id)
    {
        if (build.Find(skill => skill.SkillID == id) is { } present)
            return GetLibrary(id, present.SkillLv) is not { IsMaxLevel: 1 };

        return GetLibrary(id, 1) is not { } config || GetSkillTypeCount(build, config.ClasifyType) < owner.GetMaxLearnSkillCount(config.ClasifyType);
    }

    /// <summary>Draws skills into the set and returns their number. Skills whose required skills are missing are deferred.</summary>
    private int PickSkills(
        List<LevelBoxSkillData> build, List<RandomSkillConfig> working, List<RandomSkillConfig> deferred,
        int count, Func<RandomSkillConfig, int> getWeight, bool needSupplySkill)
    {
        var accepted = 0;
        var isRefilled = false;
        while (count > 0)
        {
            if (working.Count == 0 && needSupplySkill && !isRefilled)
            {
                isRefilled = true;
                working.AddRange(m_baseSupplyLibrary);
            }

            if (DrawOne(working, getWeight) is not { } entry)
            {
                count--;
                continue;
            }

            var level = GetLevel(build, entry.RandomSkillLibraryId) + 1;
            var config = GetLibrary(entry.RandomSkillLibraryId, level);
            if (config is null || !IsDependInBuild(build, config))
            {
                working.Remove(entry);
                if (config is not null)
                    deferred.Add(entry);

                continue;
            }

            AddOrLevelUp(build, config, level);
            accepted++;
            count--;
            isRefilled = false;
            HandleEndlessSkillPool(build, working);
        }

        return accepted;
    }

    /// <summary>Spends the remaining picks on deferred skills that the set already has. Others are skipped.</summary>
    private void PickDeferred(List<LevelBoxSkillData> build, List<RandomSkillConfig> deferred, int count, Func<RandomSkillConfig, int> getWeight)
    {
        for (; count > 0 && DrawOne(deferred, getWeight) is { } entry; count--)
        {
            var present = GetLevel(build, entry.RandomSkillLibraryId);
            var level = present > 0 ? present + 1 : 0; // level 0 has no row
            if (GetLibrary(entry.RandomSkillLibraryId, level) is not { } config)
            {
                deferred.Remove(entry);
                continue;
            }

            AddOrLevelUp(build, config, level);
            HandleEndlessSkillPool(build, deferred);
        }
    }
}
