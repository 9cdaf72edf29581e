namespace Q9Game;

/// <summary>The controllers of all features.</summary>
public sealed partial class UISys
{
    /// <summary>Creates the controllers, in the order in which they register their events.</summary>
    public static IUiController[] MakeControllers() =>
    [
        new LoginUIController(), new InputUIController(), new LoadingUIController(), new WaittingUIController(), new GameMainUIController(),
        new BattleUIController(), new RelayBattleUIController(), new ConfirmUIContrller(), new ShopUIController(),
        new LevelUpUIController(),
        new FashionUIController(), new MenPaiUIController(), new AchieveUIController(), new WuXueUIController(), new ChatUIController(),
        new FriendUIController(), new WelfareUIController(), new QunYingLuUIController(), new TeamUIController(), new LuckWheelUIController(),
        new WelfareDrawsUIController(), new CommonUIController(), new PlayerRankUIController(), new FuncOpenUIController(), new HeadSettingUIController(),
        new XiaKeXingUIController(), new SummonUIController(), new HorseUIController(), new EquipUIController(), new FireworksUIController(),
        new BZMJUIController(), new PlotUIController(),
        new WeChatShareActUIController(), new WingUIController(), new FuLiZhongXinUIController(), new BianShenUIController(), new HolidayActUIController(),
        new SpringActivityUIController(), new ImmortalCelebrationUIController(), new MysticalTreasureMainUIController(), new DiyTreasuryUIController(),
        new ZMLBUIController(), new SuperMonthCardController(), new MobileBindAwardUIController(), new RefineSoulController(), new ChongWuUIController(),
        new SkillMapController(), new XiaKeRoadControll(), new MysticalGrottoUIController(), new OfficialWelfareUIController(),
        new StoreCommentUIController(), new WuGuanUIController(), new FaBaoNewUIController(), new GreatAdventureUIController(), new QYSHUIController(),
        new ShenJiUIController(), new ZhenFaUIController(), new GodTreeUIController(), new XDXDUIController(), new ThreeDayActUIController(),
        new JieMiControll(), new LanguageUIController(), new FruitsFeastUIController(), new ChaoZhiLiBaoUIController(), new ChannelMiniGameUIController(),
        new StarMapUIController(), new MiniGameActivityUIController(), new RoyalBattleUIController(), new JiangHuUIController(),
        new JiangHuTaskUIController(), new MenKeUIController(), new FBActUIController(), new BountyUIController(), new JiangHuEventsUIController(),
        new ZaiXianQiQianUIController(), new DaLiJiangHuUIController(), new QuShuiLiuShangUIController(), new ElementTowerController(),
        new EndlessUIController(), new ExperienceHellUIController(), new GameClubUIController(), new ActivityExchangeUIController(),
        new SevenDayHappyUIController(),
    ];
}
