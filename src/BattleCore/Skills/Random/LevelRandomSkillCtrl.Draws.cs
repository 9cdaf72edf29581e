namespace BattleCore;

/// <summary>Which skills can be offered to a player, and how they are drawn.</summary>
public sealed partial class LevelRandomSkillCtrl
{
    private readonly List<RandomSkillConfig> m_baseLibrary = [];
    private readonly List<RandomSkillConfig> m_baseSupplyLibrary = [];

    /// <summary>The skills left in the current draw.</summary>
    private readonly List<RandomSkillConfig> m_tempCfgs = [];

    /// <summary>The skills of the level's pool that can be offered to the player now.</summary>
    public List<RandomSkillConfig> GetPlayerSkillLibraryList(ulong roleId) => GetPlayerSkillLibraryList(roleId, isRemoveSuper: false, []);

    /// <inheritdoc cref="GetPlayerSkillLibraryList(ulong)"/>
    /// <param name="isRemoveSuper">Excludes super weapons, which are returned only in <paramref name="superSkill"/>.</param>
    public List<RandomSkillConfig> GetPlayerSkillLibraryList(ulong roleId, bool isRemoveSuper, List<RandomSkillConfig> superSkill)
    {
        if (FindSkills(roleId) is not { } skills)
            return [.. m_baseLibrary];

        var pool = new List<RandomSkillConfig>();
        foreach (var entry in m_baseLibrary)
        {
            if (!IsAvailable(skills, entry))
                continue;

            var next = GetNextLevel(skills, entry);
            if (next is not null && (!HasRoom(skills, next) || !IsDependLearned(skills, next)))
                continue;

            var isSuper = next is { IsSuperWeapon: 1 };
            if (isSuper)
                superSkill.Add(entry);

            if (!isSuper || !isRemoveSuper)
                pool.Add(entry);
        }

        return pool;
    }

    /// <summary>The learned skills that can reach a higher level. Super weapons are returned separately.</summary>
    public List<RandomSkillConfig> GetPlayerLearnSkillList(ulong roleId, List<RandomSkillConfig> superSkill)
    {
        var pool = new List<RandomSkillConfig>();
        if (FindSkills(roleId) is not { } skills)
            return pool;

        foreach (var entry in m_baseLibrary)
        {
            if (!IsAvailable(skills, entry) || !skills.IsLearnSkillByID((uint)entry.RandomSkillLibraryId))
                continue;

            if (GetNextLevel(skills, entry) is { } next && IsDependLearned(skills, next))
                (next.IsSuperWeapon == 1 ? superSkill : pool).Add(entry);
        }

        return pool;
    }

    private static int GetWeight(RandomSkillConfig entry) => entry.LevelUpRandomWeight;

    private static bool CanRepeatSelect(RandomSkillConfig entry) => entry.CanRepeatSelect == 1;

    private static RandomSkillLibraryConfig? GetLibrary(int libSkillId, int level) =>
        SkillConfigMgr.Instance.GetRandomSkillLibraryConfigById((uint)libSkillId, level);

    private static RandomSkillLibraryConfig? GetNextLevel(RandomSkillCmpt skills, RandomSkillConfig entry) =>
        GetLibrary(entry.RandomSkillLibraryId, skills.GetSkillLv((uint)entry.RandomSkillLibraryId) + 1);

    /// <summary>Whether the skill is in the player's handbook if it must be, is below its maximum level and hasn't been replaced.</summary>
    private static bool IsAvailable(RandomSkillCmpt skills, RandomSkillConfig entry)
    {
        var id = (uint)entry.RandomSkillLibraryId;
        return (entry.IsDependHandbook != 1 || skills.IsDependPlayerSkillHandBook(id))
            && skills.GetSkillData(id) is not { m_isMaxLv: true }
            && !skills.IsSkillLearned(id);
    }

    /// <summary>
    /// Whether the limits for this class of skills allow it. Supplies need full attack and defence slots and all attack skills at
    /// their maximum level.
    /// </summary>
    private static bool HasRoom(RandomSkillCmpt skills, RandomSkillLibraryConfig config)
    {
        var type = (RandomSkillClasifyType)config.ClasifyType;
        if (skills.IsMaxLearnSkillByType(type) && !skills.IsLearnSkillByID(config.ID))
            return false;

        return type != RandomSkillClasifyType.RandomSkillFuncSupplyType
            || (skills.IsMaxLearnSkillByType(RandomSkillClasifyType.RandomSkillFuncATKType)
                && skills.IsMaxLearnSkillByType(RandomSkillClasifyType.RandomSkillFuncDefType)
                && skills.IsMaxLevelLearnSkillByType(RandomSkillClasifyType.RandomSkillFuncATKType));
    }

    private static bool IsDependLearned(RandomSkillCmpt skills, RandomSkillLibraryConfig config) =>
        Array.TrueForAll(config.DependSkills, depend => depend.ID == 0 || skills.IsLearnSkillByLevel(depend.ID, depend.Lv));

    private RandomSkillCmpt? FindSkills(ulong roleId) => Context.actorMgr.FindPlayerEntityByRoleId(roleId)?.RandomSkillCmpt;

    /// <summary>Draws skills that the player can learn, and adds their ids to <paramref name="offer"/>.</summary>
    /// <param name="isBox">For a skill box: learned skills are preferred, and a skill can be drawn several times.</param>
    private void UpdateRandomSkillParam(ulong roleId, int count, bool isBox, List<int> offer)
    {
        if (FindSkills(roleId) is not { } skills)
            return;

        var offered = new Dictionary<int, int>();
        var superSkill = new List<RandomSkillConfig>();
        if (isBox)
        {
            var learned = GetPlayerLearnSkillList(roleId, superSkill);
            var learnCount = Math.Min(learned.Count + superSkill.Count, count);
            Draw(skills, offered, learned, superSkill, learnCount, isBox, offer);
            count -= learnCount;
            superSkill.Clear();
        }

        if (count < 1)
            return;

        var pool = GetPlayerSkillLibraryList(roleId, isRemoveSuper: true, superSkill);
        superSkill.RemoveAll(entry => offer.Contains(entry.RandomSkillLibraryId));
        Draw(skills, offered, pool, superSkill, count, isBox, offer);
    }

    private void Draw(
        RandomSkillCmpt skills, Dictionary<int, int> offered, List<RandomSkillConfig> pool, List<RandomSkillConfig> superSkill,
        int count, bool canRepeat, List<int> offer)
    {
        var superCount = Math.Min(superSkill.Count, count);
        var supers = LevelBootyHelper.RandomItem(
            Context, superSkill, (uint)superCount, static entry => (uint)GetWeight(entry), static _ => false);
        offer.AddRange(supers.Select(entry => entry.RandomSkillLibraryId));
        if (supers.Count > 0)
            count -= superCount;

        m_tempCfgs.Clear();
        m_tempCfgs.AddRange(pool);
        var isRefilled = false;
        while (count > 0)
        {
            // Refill only once until a skill was added, because otherwise skills that can't be offered would be refilled forever.
            if (m_tempCfgs.Count == 0)
            {
                if (isRefilled)
                    return;

                isRefilled = true;
                m_tempCfgs.AddRange(m_baseSupplyLibrary);
            }

            if (DrawOne(m_tempCfgs, GetWeight) is not { } entry)
            {
                count--;
            }
            else if (TryOffer(skills, offered, entry.RandomSkillLibraryId, canRepeat))
            {
                offer.Add(entry.RandomSkillLibraryId);
                count--;
                isRefilled = false;
            }
        }
    }

    private RandomSkillConfig? DrawOne(List<RandomSkillConfig> pool, Func<RandomSkillConfig, int> getWeight) =>
        LevelBootyHelper.RandomItem(Context, pool, 1, entry => (uint)getWeight(entry), CanRepeatSelect).FirstOrDefault();

    /// <summary>Adds a skill to the offer if possible, also repeatedly with canRepeat. Removes it from the draw when it can't be offered again.</summary>
    private bool TryOffer(RandomSkillCmpt skills, Dictionary<int, int> offered, int id, bool canRepeat)
    {
        if (GetLibrary(id, 1) is { ClasifyType: (byte)RandomSkillClasifyType.RandomSkillFuncSupplyType })
        {
            offered[id] = 0;
            return true;
        }

        var isAgain = offered.TryGetValue(id, out var times);
        var isTaken = !isAgain
            || (canRepeat && GetLibrary(id, skills.GetSkillLv((uint)id) + times + 1) is { } next && IsDependLearned(skills, next));
        if (isTaken)
            offered[id] = times + 1;

        if (!isTaken || !canRepeat)
            m_tempCfgs.RemoveAll(entry => entry.RandomSkillLibraryId == id);

        return isTaken;
    }
}
