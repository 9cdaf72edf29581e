using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Functions about skills and damage for the windows of battles.</summary>
public static class BattleUIHelper
{
    /// <summary>Number of skills from a box that are spread around the turntable. Other numbers lie side by side.</summary>
    private const int c_boxOfThree = 3;

    /// <summary>Of fewer cards than this, the game chooses the first.</summary>
    private const int c_minChoice = 3;

    private static BattleSys Battle => BattleSys.Instance;

    /// <summary>Shows a skill's icon and, if the controls are given, its name and description.</summary>
    /// <param name="showRichText">Styles the name by whether the skill is a super weapon.</param>
    public static void SetSkillItemInfo(RandomSkillLibraryConfig? config, Image icon, ZorText? name = null, ZorText? desc = null, bool showRichText = false)
    {
        if (config is null || RandomSkillDisplay.Of(config) is not { } display)
            return;

        UICommonCfg.SetSprite(icon, display.Icon);
        if (name is not null && display.Name is { } text)
            name.Text = showRichText ? GetRichName(config, text) : text;

        if (desc is not null && display.Desc is { } about)
            desc.Text = about;
    }

    /// <summary>The skill's library row for the level that the local player has reached.</summary>
    public static RandomSkillLibraryConfig? GetOwnSkill(uint skill) => SkillConfigMgr.Instance.GetRandomSkillLibraryConfigById(
        skill, Battle.LogicVisual.GetPlayerSkillLevel(DataCenterSys.Instance.m_curPlayerData?.roleid ?? 0, skill));

    /// <summary>The skills of a type that the local player has learned, the oldest first.</summary>
    public static List<uint> GetLearnedSkills(RandomSkillClasifyType type) =>
        Battle.GetRunData(0)?.m_skillList.FindAll(skill => SkillConfigMgr.Instance.GetRandomSkillLibraryConfigById(skill, 1)?.ClasifyType == (int)type) ?? [];

    /// <inheritdoc cref="GetLearnedSkills"/>
    public static IEnumerable<RandomSkillLibraryConfig> GetOwnSkills(RandomSkillClasifyType type) =>
        GetLearnedSkills(type).Select(GetOwnSkill).OfType<RandomSkillLibraryConfig>();

    /// <summary>How many skills of a kind the level lets a hero have.</summary>
    public static int GetSlotCount(RandomSkillClasifyType type)
    {
        if (Battle.m_curLevelCfg is not { } level)
            return 0;

        return type switch
        {
            RandomSkillClasifyType.RandomSkillFuncATKType => (int)level.LearnAtkRandomSkillCount,
            RandomSkillClasifyType.RandomSkillFuncDefType => (int)level.LearnDefRandomSkillCount,
            _ => 0,
        };
    }

    /// <summary>Total damage: the simulation counts multiples of RecordMaxDamage and a remainder, as its integers are too small.</summary>
    public static ulong GetDamage(int fullCnt, int remainder) =>
        ((ulong)fullCnt * (ulong)ParamConfigMgr.Instance.GetIntParam(FuncIdDef.RecordMaxDamage)) + (ulong)remainder;

    /// <summary>The skills from a box, each with its new level. A skill that comes twice gains two levels; supplies gain none.</summary>
    public static List<SkillItemCfg> GetResultRandomSkillDatas(ulong roleId, List<int>? willLearnSkillList)
    {
        List<SkillItemCfg> cards = [];
        foreach (var skill in willLearnSkillList ?? [])
        {
            var level = GetNextLevel(roleId, skill);
            if (SkillConfigMgr.Instance.GetRandomSkillLibraryConfigById((uint)skill, level) is not { } config)
                continue;

            if (config.ClasifyType != (int)RandomSkillClasifyType.RandomSkillFuncSupplyType)
                level += cards.Count(card => card.m_skillID == skill);

            cards.Add(new(skill, level, 0));
        }

        return cards;
    }

    /// <summary>Distributes skills over the turntable's slots: first those that the player wins, then others from his library.</summary>
    /// <param name="targetIndex">Slot of the first skill that he wins.</param>
    /// <param name="threeInterval">Slots between skills when he wins three of them.</param>
    public static List<SkillItemCfg> GetOthersSlotData(out int targetIndex, ulong RoleId, List<int>? willLearnSkillList, int maxSkillItemNum, int threeInterval)
    {
        targetIndex = GameRandom.Instance.Next(maxSkillItemNum);
        var index = targetIndex;
        List<SkillItemCfg> cards = [];
        if (willLearnSkillList is null)
            return cards;

        foreach (var skill in willLearnSkillList)
        {
            if (cards.Count > 0)
                index = GetNextSlot(index, willLearnSkillList.Count == c_boxOfThree ? threeInterval : -1, maxSkillItemNum);

            cards.Add(new(skill, GetNextLevel(RoleId, skill), index));
        }

        var library = Battle.LogicVisual.GetPlayerSkillLibraryList(RoleId) ?? [];
        AddFromLibrary(cards, RoleId, library, maxSkillItemNum);
        if (library.Count < maxSkillItemNum)
            AddSupplies(cards, maxSkillItemNum);

        return cards;
    }

    /// <summary>Chooses a card for the player: an attack, preferably the only one that he already has; else one that strengthens his attacks.</summary>
    /// <returns>The card's index.</returns>
    public static int AutoSelectRandomSkillIndex<T>(List<T>? items) where T : ILvUpSkillItem
    {
        if (items is null || items.Count < c_minChoice || items.Exists(static item => item.m_libraryConfig is null))
            return 0;

        var owned = Battle.GetRunData(0)?.m_skillList ?? [];
        var attacks = items.FindAll(static item => IsAttack(item.m_libraryConfig!));
        return attacks.Count switch
        {
            0 => FindCompanion(items, owned) ?? GameRandom.Instance.Next(items.Count),
            1 => attacks[0].m_index,
            _ when owned.Count == 0 => attacks[0].m_index,
            _ => attacks.FindAll(item => owned.Contains(item.m_libraryConfig!.ID)) is [var known]
                ? known.m_index
                : attacks[GameRandom.Instance.Next(attacks.Count)].m_index,
        };
    }

    /// <summary>Background of the banner for an ultimate skill.</summary>
    public static string GetJueJiShowBg(int quality) => $"zd_jueji_{GetJueJiColor(quality)}01";

    public static string GetJueJiShowFrame(int quality) => $"zd_jueji_{GetJueJiColor(quality)}02";

    private static string GetJueJiColor(int quality) => (ColorQuality)quality switch
    {
        ColorQuality.COLOR_CHEN => "cheng",
        ColorQuality.COLOR_HONG => "hong",
        ColorQuality.COLOR_GOLD => "cai",
        _ => "zi",
    };

    private static string GetRichName(RandomSkillLibraryConfig config, string name) =>
        G.R(config.IsSuperWeapon == 1 ? TextDefine.ID_LABEL_SKILL_SUPER_WEAPON : TextDefine.ID_LABEL_SKILL_PLAIN_NAME, name);

    private static bool IsAttack(RandomSkillLibraryConfig config) => config.ClasifyType == (int)RandomSkillClasifyType.RandomSkillFuncATKType;

    /// <summary>The level that the skill would have after being learned once more.</summary>
    private static int GetNextLevel(ulong roleId, int skill) => Math.Max(0, Battle.LogicVisual.GetPlayerSkillLevel(roleId, (uint)skill)) + 1;

    /// <summary>Returns a slot some steps further round the ring. Past the last slot it skips the first, so that three skills never lie side by side.</summary>
    private static int GetNextSlot(int index, int step, int count)
    {
        index += step;
        return index < 0 ? count - 1 : index > count - 1 ? index - (count - 1) : index;
    }

    private static void AddFromLibrary(List<SkillItemCfg> cards, ulong roleId, List<int> library, int count)
    {
        for (var slot = 0; slot < Math.Min(count, library.Count); slot++)
        {
            if (cards.Exists(card => card.m_index == slot))
                continue;

            var skill = library[slot];
            var level = GetNextLevel(roleId, library[slot]);
            if (SkillConfigMgr.Instance.GetRandomSkillLibraryConfigById((uint)skill, level) is not { } config)
                continue;

            if (config.IsMaxLevel != 1 || !cards.Exists(card => card.m_skillID == skill))
                cards.Add(new(skill, level, slot));
        }
    }

    private static void AddSupplies(List<SkillItemCfg> cards, int count)
    {
        if (Battle.m_curLevelCfg is not { } level)
            return;

        if (SkillConfigMgr.Instance.GetRandomSkillConfigById(level.RandomSupplySkiilPoolID) is not { Count: > 0 } pool)
            return;

        for (var slot = 0; slot < count; slot++)
        {
            if (!cards.Exists(card => card.m_index == slot))
                cards.Add(new((int)pool[GameRandom.Instance.Next(pool.Count)].RandomSkillLibraryId, 1, slot));
        }
    }

    /// <summary>Index of the first card that strengthens an attack of the player's; null if there is none.</summary>
    private static int? FindCompanion<T>(List<T> items, List<uint> owned) where T : ILvUpSkillItem
    {
        foreach (var item in items)
        {
            foreach (var skill in owned)
            {
                if (SkillConfigMgr.Instance.GetRandomSkillLibraryConfigById(skill, 1) is not { } config)
                    return 0;

                if (IsAttack(config) && config.SkillIDVisual == item.m_libraryConfig!.ID)
                    return item.m_index;
            }
        }

        return null;
    }
}
