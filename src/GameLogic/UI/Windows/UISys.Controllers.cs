using Engine;

namespace Q9Game;

public sealed partial class UISys
{
    /// <summary>All controllers by name, in the order in which they bind their events. One that isn't written yet is passed over.</summary>
    private const string c_controllers = """
        LoginUIController InputUIController LoadingUIController WaittingUIController GameMainUIController BattleUIController
        RelayBattleUIController ConfirmUIContrller ShopUIController LevelUpUIController FashionUIController MenPaiUIController
        AchieveUIController WuXueUIController ChatUIController FriendUIController WelfareUIController QunYingLuUIController
        TeamUIController LuckWheelUIController WelfareDrawsUIController CommonUIController PlayerRankUIController FuncOpenUIController HeadSettingUIController
        XiaKeXingUIController SummonUIController HorseUIController EquipUIController FireworksUIController
        WeChatShareActUIController WingUIController FaBaoUIController FuLiZhongXinUIController BianShenUIController
        HolidayActUIController SpringActivityUIController ImmortalCelebrationUIController MysticalTreasureMainUIController
        DiyTreasuryUIController ZMLBUIController SuperMonthCardController MobileBindAwardUIController RefineSoulController
        ChongWuUIController SkillMapController XiaKeRoadControll MysticalGrottoUIController OfficialWelfareUIController
        StoreCommentUIController WuGuanUIController FaBaoNewUIController GreatAdventureUIController QYSHUIController ShenJiUIController
        ZhenFaUIController GodTreeUIController XDXDUIController ThreeDayActUIController JieMiControll LanguageUIController
        FruitsFeastUIController ChaoZhiLiBaoUIController ChannelMiniGameUIController CrossServerAllRankUIContorller
        CrossServerRankUIContorller StarMapUIController MiniGameActivityUIController RoyalBattleUIController JiangHuUIController
        JiangHuTaskUIController MenKeUIController FBActUIController BountyUIController JiangHuEventsUIController ZaiXianQiQianUIController
        DaLiJiangHuUIController QuShuiLiuShangUIController ElementTowerController EndlessUIController ExperienceHellUIController BZMJUIController GameClubUIController
        ActivityExchangeUIController SevenDayHappyUIController
        """;

    private readonly List<IUiController> m_listController = [];

    /// <summary>Their names in the order in which they are called.</summary>
    public static string[] ControllerNames => c_controllers.Split([' ', '\r', '\n'], StringSplitOptions.RemoveEmptyEntries);

    /// <summary>Opens the window whenever the event is raised, as long as the game runs.</summary>
    public static void OpenOn<T>(int eventType) where T : UIWindow, new() => GameEvent.AddListener(eventType, static () => Mgr.ShowWindowAsync<T>());

    public void AddController<T>() where T : IUiController, new() => AddController(new T());

    private void AddController(IUiController controller)
    {
        if (m_listController.Exists(c => c.GetType() == controller.GetType()))
        {
            DLogger.Fatal("repeat controller type: {0}", controller.GetType().Name);
            return;
        }

        m_listController.Add(controller);
        Guard.Run(controller, static c => c.RegUIMessage());
    }

    private void RegistAllController()
    {
        foreach (var name in ControllerNames)
        {
            var type = GetType().Assembly.GetType($"{GetType().Namespace}.{name}");
            if (typeof(IUiController).IsAssignableFrom(type)) AddController((IUiController)Activator.CreateInstance(type!)!);
        }
    }
}
