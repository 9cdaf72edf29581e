/*
 * Walks the configuration tables from a level, monster, skill, player or drop pool down to the
 * models, prefabs, buffs and sounds they refer to, and adds these to the BattleCacheMetaData that
 * the caller passes in. The class has no state of its own, so calls that share this object build
 * up one collection. Monsters and the parts of a player lead to CollectSkillMeta, which reads the
 * skill's display data, and that can lead back to CollectMonster through summoned monsters. Only
 * BeginMonster and BeginSkill can break this circle, so they are asked before anything below is
 * collected.
 */
namespace BattleCore;

/// <summary>Collects from the tables which resources a battle will need, so that the host can preload them. Missing rows are skipped.</summary>
public static class BattleCacheHelper
{
    /// <summary>
    /// Obstacles come from the maps of the level's group, but collectable items come from the whole
    /// table, whatever the level. An unknown level or map group returns early and so adds no items
    /// either.
    /// </summary>
    public static void CollectSceneItem(BattleCacheMetaData meta, uint levelId)
    {
        if (LevelCfgMgr.Instance.GetLevelBaseCfg(levelId) is not { } level || LevelCfgMgr.Instance.GetMapGroupCfgs(level.MapGroupID) is not { } maps)
            return;

        foreach (var entry in maps)
        {
            if (LevelCfgMgr.Instance.GetMapCfg(entry.MapId) is not { } map)
                continue;

            // Level data that comes back null counts as a map without obstacles.
            foreach (var obstacle in BattleLevelConfigMgr.Instance.LoadLevelData(map.LevelCfgPath)?.m_Obstacles ?? [])
                CollectObstacle(meta, obstacle.m_Id);
        }

        foreach (var item in CollectItemCfgMgr.Instance.GetAllCollectItemCfgs())
            meta.AddPrefabPath(item.ResPath);
    }

    /// <summary>
    /// Covers only the monsters in waves. Those that skills summon or that stand on the map as
    /// items arrive through CollectSkillDispCache and CollectObstacle.
    /// </summary>
    public static void CollectMonsterMeta(BattleCacheMetaData meta, uint levelId)
    {
        foreach (var monsterId in GetLevelMonsterList(levelId) ?? [])
            CollectMonster(meta, monsterId);
    }

    /// <summary>Returns the ids of all monsters in the level's waves; null for a level without waves.</summary>
    public static List<uint>? GetLevelMonsterList(uint levelId)
    {
        var levels = LevelCfgMgr.Instance;
        // The null test covers the whole chain: a level without waves gives null, while one whose
        // pools are all missing gives an empty list. Waves with the monsters 1, 2 and 2, 3 give 1,
        // 2, 3.
        return levels.GetLevelWaves(levelId)?
            .Select(wave => levels.GetWavePoolConfig(wave.WavePoolID))
            .SelectMany(pool => (pool is null ? null : levels.GetWaveMonsterList(pool.MonsterPoolID)) ?? [])
            .Select(monster => monster.MonsterID)
            .Distinct()
            .ToList();
    }

    public static void CollectMonster(BattleCacheMetaData meta, uint npcId)
    {
        // BeginMonster has to come before the skills, because one of them may summon this same
        // monster. It is asked even for an id that turns out to have no row.
        if (!meta.BeginMonster(npcId) || MonsterCfgMgr.Instance.GetMonsterCfg(npcId) is not { } cfg)
            return;

        meta.AddModelId(cfg.ModelID);
        foreach (var skillId in cfg.Skills)
            CollectSkillMeta(meta, skillId);

        // Phases are stored under the monster's own id, so they are collected here and not by
        // another call of CollectMonster.
        foreach (var phase in MonsterCfgMgr.Instance.GetMonsterTransformConfigs(npcId) ?? [])
            CollectPhase(meta, phase);
    }

    public static void CollectSkillMeta(BattleCacheMetaData meta, uint skillId)
    {
        // A refusal ends the visit before buffs and display data are read. If skill 5 summons
        // monster 8, whose skills include 5, the second call for 5 has to end here.
        if (!meta.BeginSkill(skillId))
            return;

        // Buffs and display data are looked up separately, so a skill without a base row can still
        // add its effects.
        foreach (var buffId in SkillConfigMgr.Instance.GetSkillBaseConfig(skillId)?.BuffID ?? [])
            meta.AddBuff(buffId);

        var dispId = SkillConfigMgr.Instance.GetSkillDispIdBySkillId(skillId);
        if (dispId != 0 && SkillDispConfigMgr.Instance.GetSkillDispData(dispId) is { } dispData)
            CollectSkillDispCache(meta, dispData);
    }

    /// <summary>Collects the resources of a player, except those that only the host's own tables know.</summary>
    public static void CollectPlayerMeta(BattleCacheMetaData meta, PlayerCreateParam param)
    {
        foreach (var libraryId in param.SelectSkillList)
            CollectSkillByLibraryId(meta, libraryId);

        // The SkillID of these entries is used as a library id, unlike that of the skills in
        // GodTreeData below, which go straight to CollectSkillMeta.
        foreach (var skill in param.WorldBossSelectSkillList)
            CollectSkillByLibraryId(meta, (uint)skill.SkillID);

        foreach (var treasure in param.m_fabaoList)
        {
            // The star selects the set of effects, so a treasure with star 3 and resonance star 1
            // needs two lookups under the same id.
            CollectPlayerFabaoMeta(meta, treasure.FaBaoID, treasure.Star);

            // Of the treasure in resonance only the star counts here: its own effects load when they are first seen.
            CollectPlayerFabaoMeta(meta, treasure.FaBaoID, treasure.ResonanceStar);
        }

        foreach (var entry in param.m_allBianShenList)
            CollectPlayerBianShenMeta(meta, entry);

        foreach (var entry in param.m_allShenJiList)
            CollectPlayerShenJiMeta(meta, entry);

        foreach (var skill in param.GodTreeData.SkillList)
            CollectSkillMeta(meta, (uint)skill.SkillID);

        foreach (var entry in param.GodTreeData.ShenJiList)
            CollectPlayerShenJiMeta(meta, entry);

        CollectPlayerWeaponMeta(meta, param.weaponID);
    }

    public static void CollectSkillByLibraryId(BattleCacheMetaData meta, uint libId)
    {
        // Goes through all rows of the library id, not just one level. FuncType decides whether a
        // row's skill or its buff counts; a row of another type adds nothing.
        foreach (var level in SkillConfigMgr.Instance.GetRandomSkillLibrarysById(libId) ?? [])
        {
            if ((RandomSkillType)level.FuncType is RandomSkillType.AttachSkillIDType or RandomSkillType.SubSkillIDType)
                CollectSkillMeta(meta, (uint)level.SkillID);
            else if ((RandomSkillType)level.FuncType == RandomSkillType.BuffIDType)
                meta.AddBuff(level.BuffID);
        }
    }

    public static void CollectPlayerFabaoMeta(BattleCacheMetaData meta, uint faBaoId, uint star)
    {
        var skills = SkillConfigMgr.Instance;
        // Treasure and star together give one effect id, and each row found under it adds both a
        // skill and a buff.
        foreach (var effect in skills.GetSkillEffectFuncCfgs(skills.GetSkillEffectId(faBaoId, star)) ?? [])
        {
            CollectSkillMeta(meta, effect.SkillID);
            meta.AddBuff((int)effect.BuffID);
        }
    }

    public static void CollectPlayerBianShenMeta(BattleCacheMetaData meta, BianShenEntry entry)
    {
        // A missing row or a ModelID of 0 skips only the model; the skills below are still
        // collected.
        if (BianShenCfgMgr.Instance.GetBianShenBaseConfig((uint)entry.m_bianShenType) is { ModelID: not 0 } cfg)
            meta.AddModelId(cfg.ModelID);

        foreach (var skillId in entry.m_allSkillIdList)
        {
            // The listed ids are keys of a separate table, not skill ids. Each row leads to two
            // skills and a buff.
            if (BianShenCfgMgr.Instance.GetBianShenSkillIDConfig(skillId) is not { } skill)
                continue;

            CollectSkillMeta(meta, skill.SkillID);
            meta.AddBuff((int)skill.BuffID);
            CollectSkillMeta(meta, skill.ActiveSkillID);
        }
    }

    /// <summary>A refitted machine has another model, and from its first star on another skill.</summary>
    public static void CollectPlayerShenJiMeta(BattleCacheMetaData meta, ShenJiEntry entry)
    {
        var machines = ShenJiCfgMgr.Instance;
        var cfg = machines.GetBaseCfg(entry.ShenJiID);
        // The fallback depends on missing rows, not on zeros: a refit row with a ModelID of 0
        // hides the base model, and then no model is added.
        var modelId = machines.GetRefitCfg(entry.RefitID)?.ModelID ?? cfg?.ModelID ?? 0;
        if (modelId != 0)
            meta.AddModelId(modelId);

        // Chosen independently of the model: a machine with a refit row but no row for its star
        // level gets the refit's model and the base skill. With neither row, 0 is passed on.
        CollectSkillMeta(meta, machines.GetRefitUpStarCfg(entry.RefitID, entry.RefitStarLv)?.SkillID ?? cfg?.SkillID ?? 0);
    }

    public static void CollectPlayerWeaponMeta(BattleCacheMetaData meta, uint weaponId)
    {
        if (ItemConfigMgr.Instance.GetEquipCfg(weaponId) is not { } equip)
            return;

        // EquipModelID, not the weapon's id, is the key for both the config and the model table.
        if (ItemConfigMgr.Instance.GetWeaponConfig(equip.EquipModelID) is { } weapon)
        {
            CollectSkillMeta(meta, weapon.ActiveSkillID);
            CollectSkillMeta(meta, weapon.AttackSkillID);
        }

        // Stands outside the block above, so a weapon without a config row still has its bullet
        // looked up. The path is null if there is no model row.
        meta.AddPrefabPath(ModelConfigMgr.Instance.GetWeaponModelConfig(equip.EquipModelID)?.WeaponBullet);
    }

    /// <summary>
    /// Follows one pool, whereas CollectSceneItem takes the whole item table. An entry without an
    /// item row passes on a null path.
    /// </summary>
    public static void CollectDropItem(BattleCacheMetaData meta, uint dropPoolID)
    {
        foreach (var entry in CollectItemCfgMgr.Instance.GetCollectPoolsCfgs(dropPoolID))
            meta.AddPrefabPath(CollectItemCfgMgr.Instance.GetItemCfg(entry.ItemID)?.ResPath);
    }

    /// <summary>Collects what a monster turns into when it has lost some of its HP.</summary>
    private static void CollectPhase(BattleCacheMetaData meta, MonsterTransformConfig phase)
    {
        // A phase with a ModelID of 0 adds no model, but its skills and buffs still count.
        if (phase.ModelID != 0)
            meta.AddModelId(phase.ModelID);

        foreach (var skillId in phase.Skills)
            CollectSkillMeta(meta, skillId);

        foreach (var buffId in phase.Buffs)
            meta.AddBuff((int)buffId);
    }

    /// <summary>Collects a map item. Some of them are monsters.</summary>
    private static void CollectObstacle(BattleCacheMetaData meta, uint itemId)
    {
        if (MonsterCfgMgr.Instance.GetSceneItemCfg(itemId) is not { } item)
            return;

        // For these two types the first parameter is a monster id, so the item brings a model,
        // skills and phases like any other monster. Such a row needs at least one parameter, as
        // the index is read without a test.
        if ((MapItemType)item.Type is MapItemType.DestructibleItem or MapItemType.SpecialFence)
            CollectMonster(meta, (uint)item.param[0].AsInt());
        else
            meta.AddObstacle(itemId);
    }

    /// <summary>
    /// Takes the elements kind by kind; a null list counts as empty. A kind without a loop here
    /// adds nothing, so a new kind that refers to resources needs its own.
    /// </summary>
    private static void CollectSkillDispCache(BattleCacheMetaData meta, SkillDispData dispData)
    {
        foreach (var elem in dispData.m_allElemEffect ?? [])
        {
            // Nothing here decides which of the effects will be shown, so the paths of all five
            // are handed over.
            meta.AddPrefabPath(
                elem.m_effectInfo.m_prefabPath,
                elem.m_effectInfo2.m_prefabPath,
                elem.m_effectInfo3.m_prefabPath,
                elem.m_effectInfo4.m_prefabPath,
                elem.m_effectInfo5.m_prefabPath);
        }

        foreach (var elem in dispData.m_allElemBullet ?? [])
        {
            var bullet = elem.m_bulletData;
            meta.AddPrefabPath(
                bullet.m_bulletEffect.m_prefabPath,
                bullet.m_bulletEffect2.m_prefabPath,
                bullet.m_bulletEffect3.m_prefabPath,
                bullet.m_bulletEffect4.m_prefabPath);
        }

        foreach (var elem in dispData.m_allElemLightChain ?? [])
            meta.AddPrefabPath(elem.m_chainData.m_startEffect.m_prefabPath, elem.m_chainData.m_lightingEffect.m_prefabPath);

        foreach (var elem in dispData.m_allElemLineEffect ?? [])
            meta.AddPrefabPath(elem.m_effectInfo.m_prefabPath);

        foreach (var elem in dispData.m_allElemShootPoint ?? [])
            meta.AddPrefabPath(elem.m_effectInfo.m_prefabPath);

        foreach (var elem in dispData.m_allElemSound ?? [])
            meta.AddSound(elem.m_audioConfig.m_soundResId);

        foreach (var elem in dispData.m_allElemBuff ?? [])
        {
            // m_buffId is read only for this source type; an element with another one adds no buff
            // here.
            if (elem.m_buffIdSourceType == SKillBuffIdSourceType.SpecBuffId)
                meta.AddBuff(elem.m_buffId);
        }

        // Closes the circle back to CollectMonster: a summoned monster brings its own skills and
        // whatever these summon in turn.
        foreach (var elem in dispData.m_allElemSummonNpc ?? [])
            CollectMonster(meta, elem.m_npcResID);

        foreach (var elem in dispData.m_allElemSummonDropItem ?? [])
            CollectDropItem(meta, elem.m_dropPoolID);
    }
}
