/*
 * Builds the list of logic systems, one Regist call after another. Regist reads the singleton's
 * Instance, which makes the system at that point unless earlier code has already touched it, and
 * passes it to AddLogicSys inside a Guard.Run call of its own. Position here thus governs both
 * creation and the turn in each phase, so a new entry belongs below the systems that its
 * constructor or OnInit uses.
 */
using Engine;

namespace Q9Game;

public sealed partial class GameApp
{
    /// <summary>The order is that of every phase: the camera before all, then what the features stand on, then the features.</summary>
    public void RegistAllSystem()
    {
        // Any entry placed above this one would have its late update run ahead of the camera's.
        Regist<CameraFirstLateUpdate>();
        Regist<BehaviourSingleSystem>();
        Regist<LocalizationManager>();
        // May open the frame rate panel in OnInit, before UISys has had its turn. That works
        // because FPSBehaviour builds its own canvas through Overlay.
        Regist<DebugSys>();
        Regist<XGPhysicsSys>();
        Regist<UISys>();
        Regist<DataCenterSys>();
        Regist<AudioSys>();
        Regist<EffectSys>();
        Regist<ActorManager>();
        Regist<CollectItemMgr>();
        Regist<InPutSys>();
        Regist<BattleSys>();
        Regist<BattleCoreSys>();
        // From chat down come the game features. A new one can go at the end, above the skill
        // editor's line, unless an entry higher up needs it earlier.
        Regist<ChatSys>();
        Regist<FriendMgr>();
        Regist<WelfareDataMgr>();
        Regist<UnlockUIController>();
        Regist<HeadDataMgr>();
        Regist<LevelEmjioDataMgr>();
        Regist<HorseSys>();
        Regist<SoulSys>();
        Regist<WorldBossDataMgr>();
        Regist<FireworksDataMgr>();
        Regist<LuckWheelDataMgr>();
        Regist<XianJunBaoKuDataMgr>();
        Regist<DanYaoDataMgr>();
        Regist<DaLiJiangHuDataMgr>();
        // Stands before PvpDataMgr, so its OnInit cannot count on the manager's having run.
        Regist<PvpSys>();
        Regist<PvpDataMgr>();
        Regist<PlayerRankDataMgr>();
        Regist<ZhaoCaiActDataMgr>();
        Regist<SevenDayHappyDataMgr>();
        Regist<MysticalTreasureDataMgr>();
        Regist<BeginnerGuideDataMgr>();
        Regist<TimeLuckDataMgr>();
        Regist<SVIPDataMgr>();
        Regist<StoreCommentDataMgr>();
        Regist<AdPlatformDataMgr>();
        Regist<TourDataMgr>();
        Regist<GuaJiDataMgr>();
        Regist<FrameSpriteManager>();
        Regist<PlotDataMgr>();
        Regist<XiaKeXingDataMgr>();
        Regist<ThemeShopDataMgr>();
        Regist<OfficialWelfareDataMgr>();
        Regist<WuGuanDataMgr>();
        Regist<MysticalGrottoDataMgr>();
        Regist<SuperMonthCardDataMgr>();
        Regist<ChaoZhiLiBaoDataMgr>();
        Regist<FaBaoNewDataMgr>();
        Regist<GreatAdventureDataMgr>();
        Regist<TimeLimitBootyDataMgr>();
        Regist<ShenJiDataMgr>();
        Regist<ZhenFaDataMgr>();
        Regist<WingDataMgr>();
        Regist<GodTreeDataMgr>();
        Regist<ThreeDayDataMgr>();
        Regist<HolidayActDataMgr>();
        Regist<SpringActivityDataMgr>();
        Regist<RedBagDataMgr>();
        Regist<FruitsFeastDataMgr>();
        Regist<QuShuiLiuShangDataMgr>();
        Regist<FuLiZhongXinDataMgr>();
        Regist<ChannelMiniGameEntryDataMgr>();
        Regist<JiangHuSys>();
        Regist<MiniGameActivityDataMgr>();
        Regist<RoyalBattleDataMgr>();
        Regist<ZaiXianQiQianDataMgr>();
        Regist<BountyDataMgr>();
        Regist<ElementTowerDataMgr>();
        Regist<DouYinDataMgr>();
        // Stands below ChannelMiniGameEntryDataMgr, which therefore has its turn first in each
        // phase.
        Regist<ChannelMiniGameEntrySys>();
        Regist<GameClubDataMgr>();
        Regist<JingMaiSys>();
        Regist<LanguageDataMgr>();
        // The flag must be set before this method runs; GameLogicMain.SetUp assigns it ahead of
        // GameApp.Init. In the normal game this system is not registered.
        if (GameRuntime.IsSkillEditor) Regist<SkillEditorCameraMgr>();
    }

    /// <summary>Makes the system only now: its maker may use those that stand before it.</summary>
    private void Regist<T>() where T : BaseLogicSys<T>, new() => Guard.Run(this, static app => app.AddLogicSys(Singleton<T>.Instance));
}
