/*
 * Registers the game's systems one by one, in a fixed order that is also their order of start and
 * update. Each line goes through Register, which takes the type's singleton and hands it to
 * AddLogicSys inside Guard.Run. Only types derived from BaseLogicSys with a public parameterless
 * constructor fit; plain singletons such as BianShenConfigMgr don't belong here. A new system goes
 * below those that its constructor uses.
 */
using Engine;

namespace Q9Game;

/// <summary>The systems of the game.</summary>
public sealed partial class GameApp
{
    /// <summary>Systems start and update in this order: the camera first, then what the features build on, then the features.</summary>
    public void RegistAllSystem()
    {
        // This stays at the top, ahead of the systems that follow in the same round of updates.
        Register<CameraFirstLateUpdate>();
        Register<BehaviourSingleSystem>();
        Register<LocalizationManager>();
        Register<DebugSys>();
        Register<XGPhysicsSys>();
        // From here on, constructors may use the windows' system; the three lines above it and
        // those before can't count on it.
        Register<UISys>();
        // This system calls the modules of DataModules.All, which have an order of their own
        // there. Moving a line in this method doesn't change that order.
        Register<DataCenterSys>();
        Register<AudioSys>();
        Register<EffectSys>();
        Register<ActorManager>();
        Register<CollectItemMgr>();
        Register<InPutSys>();
        Register<BattleSys>();
        Register<BattleCoreSys>();
        // This system and the two below also stand in DataModules.LoginModules, as do HeadDataMgr
        // and FireworksDataMgr further down. Registering gives them start and update; the request
        // after login depends on that other list.
        Register<ChatSys>();
        Register<FriendMgr>();
        Register<WelfareDataMgr>();
        Register<UnlockUIController>();
        Register<HeadDataMgr>();
        Register<LevelEmjioDataMgr>();
        Register<HorseSys>();
        Register<SoulSys>();
        Register<WorldBossDataMgr>();
        Register<FireworksDataMgr>();
        Register<LuckWheelDataMgr>();
        Register<XianJunBaoKuDataMgr>();
        Register<DanYaoDataMgr>();
        Register<DaLiJiangHuDataMgr>();
        Register<PvpSys>();
        Register<PvpDataMgr>();
        Register<PlayerRankDataMgr>();
        Register<ZhaoCaiActDataMgr>();
        Register<SevenDayHappyDataMgr>();
        Register<MysticalTreasureDataMgr>();
        Register<BeginnerGuideDataMgr>();
        Register<TimeLuckDataMgr>();
        Register<SVIPDataMgr>();
        Register<StoreCommentDataMgr>();
        Register<AdPlatformDataMgr>();
        Register<TourDataMgr>();
        Register<GuaJiDataMgr>();
        Register<FrameSpriteManager>();
        Register<PlotDataMgr>();
        Register<XiaKeXingDataMgr>();
        Register<ThemeShopDataMgr>();
        Register<OfficialWelfareDataMgr>();
        Register<WuGuanDataMgr>();
        Register<MysticalGrottoDataMgr>();
        Register<SuperMonthCardDataMgr>();
        Register<ChaoZhiLiBaoDataMgr>();
        // The treasures' data manager is a system, whereas its FaBaoNewNetMgr is reached through
        // DataModules.All. Other features are split in the same way, so a new one may need a line
        // in both places.
        Register<FaBaoNewDataMgr>();
        Register<GreatAdventureDataMgr>();
        Register<TimeLimitBootyDataMgr>();
        Register<ShenJiDataMgr>();
        Register<ZhenFaDataMgr>();
        Register<WingDataMgr>();
        Register<GodTreeDataMgr>();
        Register<ThreeDayDataMgr>();
        Register<HolidayActDataMgr>();
        Register<SpringActivityDataMgr>();
        Register<RedBagDataMgr>();
        Register<FruitsFeastDataMgr>();
        Register<QuShuiLiuShangDataMgr>();
        Register<FuLiZhongXinDataMgr>();
        Register<ChannelMiniGameEntryDataMgr>();
        Register<JiangHuSys>();
        Register<MiniGameActivityDataMgr>();
        Register<RoyalBattleDataMgr>();
        Register<ZaiXianQiQianDataMgr>();
        Register<BountyDataMgr>();
        Register<ElementTowerDataMgr>();
        Register<DouYinDataMgr>();
        Register<ChannelMiniGameEntrySys>();
        Register<GameClubDataMgr>();
        Register<JingMaiSys>();
        Register<LanguageDataMgr>();
        // The editor's camera is added only when the game runs as the skill editor. It comes last,
        // so no system above may rely on it in its constructor.
        if (GameRuntime.IsSkillEditor)
            Register<SkillEditorCameraMgr>();
    }

    /// <summary>Creates the system and registers it. Its constructor may use the systems registered before it.</summary>
    private void Register<T>() where T : BaseLogicSys<T>, new() => Guard.Run(this, static app => app.AddLogicSys(Singleton<T>.Instance));
}
