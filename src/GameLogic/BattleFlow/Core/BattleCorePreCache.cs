/*
 * Turns the start parameters of a battle into a list of asset paths and loads them ahead of the
 * fight. The constructor gathers ids and paths in m_meta, from the level, the players and special
 * modes, and then resolves them through the config managers into m_preloadList. After that,
 * SyncPreloadAsset loads the list directly, while PreloadWebGLAssetBundle returns a coroutine that
 * downloads it in a browser. Browser downloads share one group, which Clear releases as a whole.
 */
using System.Collections;
using BattleCore;
using ResDef;

namespace Q9Game;

/// <summary>Collects the assets that a battle needs and loads them behind the loading screen.</summary>
public sealed class BattleCorePreCache
{
    private const string c_webGroup = "ZOR_Preload4Level";

    /// <summary>Atlas with the pictures of the skills that battles offer.</summary>
    private const string c_skillAtlas = "Art/Skills";

    /// <summary>Number of assets that a browser downloads at a time.</summary>
    private const int c_webAtOnce = 10;

    /// <summary>
    /// Paths without duplicates, in the order in which they were first added. Filled only through
    /// AddPaths.
    /// </summary>
    private readonly List<string> m_preloadList = [];
    /// <summary>
    /// Holds what is still to be resolved: models, buffs and sounds are ids here and become paths
    /// at the end of the constructor.
    /// </summary>
    private readonly BattleCacheMetaData m_meta = new();

    public BattleCorePreCache(StartLevelParam startParam)
    {
        if (DPlatform.IsWebGLMode())
            BattleCacheHelper.CollectSceneItem(m_meta, startParam.m_levelID);

        BattleCacheHelper.CollectMonsterMeta(m_meta, startParam.m_levelID);
        foreach (var player in startParam.m_playerCreateParam)
        {
            foreach (var move in player.m_zhaoShiList)
                BattleCacheHelper.CollectSkillMeta(m_meta, move.m_skillID);

            BattleCacheHelper.CollectPlayerMeta(m_meta, player);
            CollectHero(player.clothID, player.bodyType, player.weaponID, player.horse.HorseID, player.wingData.WingID);
            CollectCompanions(player);
        }

        // A rival whose RoleID is 0 is skipped, as if there were none.
        if (startParam.m_royalBattleParam is { RivalShowData: { RoleID: not 0 } rival })
            CollectHero(rival.ClothID, rival.BodyType, rival.WeaponID, rival.HorseID, rival.WingID);

        if (startParam.m_godTreeParam is { } tree)
            CollectTowers(tree.ShenJiLibraryID);

        if (MiniGameCfgMgr.Instance.GetTurnSwordConfig(startParam.m_levelID) is { } sword)
            CollectModelAndAnim(sword.PlayerModelID, ResDef.WeaponType.WeaponJian);

        CollectBounty(startParam.m_levelID);

        // From here on m_meta is read, not filled. A collector that adds to it must run above, or
        // its assets miss the list.
        AddPaths(m_meta.m_prefabList);

        // A host app plays the sounds itself.
        if (!MiniGameLib.IsMiniGame())
            AddPaths(m_meta.m_soundList.Concat(AudioConfigMgr.Instance.HitSounds).SelectMany(ClipsOf).Select(static clip => clip.SoundName));

        // Both callbacks write only to m_preloadList, which leaves the lists that are being walked
        // unchanged.
        m_meta.m_buffList.ForEach(CollectBuff);
        m_meta.m_modelIdList.ForEach(CollectModel);
        AddPaths([c_skillAtlas, "Model/FaBao/FaBaoModel"]);

        // A sound without a config yields no clips instead of stopping the collection.
        static IEnumerable<SoundBaseConfig> ClipsOf(int sound) => AudioConfigMgr.Instance.GetSoundItemCfg(sound)?.m_listList ?? [];
    }

    public void SyncPreloadAsset()
    {
        m_preloadList.ForEach(DResources.PreloadResourceAsset);
        UISpriteHelper.Instance.LoadAtlas(c_skillAtlas);
    }

    /// <summary>Downloads the collected assets in a browser.</summary>
    public IEnumerator PreloadWebGLAssetBundle()
    {
        // Map objects join only the browser download, by the first of their resource paths. Ids
        // without a config give null, which OfType drops.
        var obstacles = m_meta.m_obstacleList
            .Select(static id => MonsterCfgMgr.Instance.GetMapItemCfg(id)?.ResPath[0])
            .OfType<string>()
            .Where(static path => path.Length > 0);
        // An iterator: nothing is queued until the caller takes its first step.
        return PreloadInBrowser(m_preloadList.Union(obstacles));
    }

    /// <summary>Downloads assets in a browser, which keeps them for the battle. Completes when all have arrived.</summary>
    public static IEnumerator PreloadInBrowser(IEnumerable<string> paths)
    {
        DWebGLHelper.BeginPreload();
        foreach (var path in paths)
            DWebGLHelper.AddPreloadAsset(c_webGroup, path, useCount: -1, needLoadObject: false);

        // Without an operation there is nothing to wait for, and the coroutine ends at once.
        if (DWebGLHelper.EndPreload(c_webAtOnce, null) is not { } operation)
            yield break;

        while (!operation.fin)
            yield return null;
    }

    /// <summary>Releases the assets that the browser keeps for the battle.</summary>
    public static void Clear()
    {
        // Releases the whole group, including paths that other callers gave to PreloadInBrowser.
        // Does nothing outside a browser.
        if (DPlatform.IsWebGLMode())
            DWebGLHelper.ClearPreloadAsset(c_webGroup);
    }

    /// <summary>
    /// Skips null and empty paths, so callers can pass optional config fields unchecked.
    /// </summary>
    private void AddPaths(IEnumerable<string?> paths)
    {
        foreach (var path in paths)
        {
            if (!string.IsNullOrEmpty(path) && !m_preloadList.Contains(path))
                m_preloadList.Add(path);
        }
    }

    /// <summary>
    /// Model id 0 stands for no model. Callers rely on this when they turn a missing config into 0.
    /// </summary>
    private void AddModel(uint modelId)
    {
        if (modelId != 0)
            m_meta.AddModelId(modelId);
    }

    private void CollectHero(uint clothId, int bodyType, uint weaponId, uint horseId, uint wingId)
    {
        // The body model depends on both clothes and body type. A missing weapon config counts as
        // weapon type 0, and the animation lookup still runs with it.
        var model = ActorHelper.GetActorModelID(clothId, (RoleBodyType)bodyType);
        var weapon = ItemConfigMgr.Instance.GetEquipCfg(weaponId);
        CollectModelAndAnim(model, (ResDef.WeaponType)(weapon?.WeaponType ?? 0));
        AddModel(weapon?.EquipModelID ?? 0);
        AddModel(HorseCfgMgr.Instance.GetHorseFashionExCfg(horseId)?.ModelID ?? 0);
        AddModel(WingCfgMgr.Instance.GetWingModelCfgByFashionID(wingId));
    }

    /// <summary>Collects a model and its animations, which depend on the weapon.</summary>
    private void CollectModelAndAnim(uint modelId, ResDef.WeaponType weapon)
    {
        AddModel(modelId);
        AddPaths([ItemConfigMgr.Instance.GetWeaponConfig(modelId, weapon)?.AnimPath]);
    }

    /// <summary>Collects the towers that can be built at the god tree, with the skills of all their levels.</summary>
    private void CollectTowers(uint libraryId)
    {
        var config = BattleCore.GodTreeConfigMgr.Instance;
        foreach (var row in config.GetShenJiLibraryCfg(libraryId) ?? [])
        {
            AddModel(ShenJiCfgMgr.Instance.GetRefitCfg(row.ShenJiID)?.ModelID ?? 0);
            // Levels are read from 1 up to the first one without a config. With rows for levels 1,
            // 2 and 3, three skills are collected and the loop ends at 4; rows after a gap aren't
            // reached.
            for (uint level = 1; config.GetBuildDevelopCfg(row.ShenJiID, level) is { } step; level++)
                BattleCacheHelper.CollectSkillMeta(m_meta, step.SkillID);
        }
    }

    /// <summary>Collects the escorted car and the effects of checkpoints.</summary>
    private void CollectBounty(uint levelId)
    {
        if (BountyConfigMgr.Instance.GetEscortCarConfigByLevelID(levelId) is { } car)
        {
            AddModel(car.ModelID);
            AddEffects(car.DriveRangeInEffectPath, car.DriveRangeOutEffectPath, car.DriveGuideLine, car.EscortPointRangeEffect);
        }

        if (BountyConfigMgr.Instance.GetJiangHuDemonConfigByLevelID(levelId) is { } demon)
            AddEffects(demon.CheckPointRangeEffect);
    }

    /// <summary>
    /// The paths go to m_meta rather than to m_preloadList, so this has to run before the
    /// constructor copies m_prefabList.
    /// </summary>
    private void AddEffects(params ReadOnlySpan<int> ids)
    {
        foreach (var id in ids)
            m_meta.AddPrefabPath(CommonEffectConfigMgr.Instance.GetCommonEffectConfig((uint)id)?.EffectPath);
    }

    private void CollectCompanions(PlayerCreateParam player)
    {
        foreach (var pet in player.m_petList)
        {
            var pets = ChongWuConfigMgr.Instance;
            // The base model is used only when no row exists for the pair of pet and m_huanHuaId.
            // If both are missing, the result is 0 and AddModel ignores it.
            AddModel(pets.GetPetHuanHuaConfig((uint)pet.m_petID, (uint)pet.m_huanHuaId)?.ModelID ?? pets.GetPetBaseConfig((uint)pet.m_petID)?.ModelID ?? 0);
        }

        foreach (var menKe in player.m_allMenKeList)
            AddModel((uint)(MenKeConfigMgr.Instance.GetMenKeBaseConfig(menKe.m_menKeID)?.ModelID ?? 0));
    }

    private void CollectBuff(int buffId)
    {
        // Looks up the visual for a single stack only; a buff without one adds nothing.
        if (BuffConfigMgr.Instance.GetBuffVisualConfig(buffId, stackNum: 1) is not { } visual)
            return;

        AddPaths(visual.Effect.Append(visual.EndEffect).Select(static effect => effect.Effect));
    }

    private void CollectModel(uint modelId)
    {
        if (ModelConfigMgr.Instance.GetModelConfig(modelId) is not { } model)
            return;

        AddPaths([model.ModelFile, model.HitEffect, model.StepVisualEffect, model.HitScaleCurve]);
        // The check can't be left to AddPaths: with the folder in front, even an empty name would
        // give a path that isn't empty.
        if (!string.IsNullOrEmpty(model.FrameConfigFile))
            AddPaths([$"Config/MonsterSpriteConfig/{model.FrameConfigFile}"]);

        if (model.SelfEffectID == 0)
            return;

        // The lookup asks for the variant used in battle, and a missing config counts as no
        // effects.
        var effects = ModelConfigMgr.Instance.GetFashionKindEffectCfg(model.SelfEffectID, isInBattle: true) ?? [];
        AddPaths(effects.Select(static effect => effect.Path));
    }
}
