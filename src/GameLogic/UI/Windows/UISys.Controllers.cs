/*
 * Connects game events to the windows they open. RegistAllController takes new controllers from
 * MakeControllers and passes them one by one to AddController, which keeps one of each class in
 * m_listController and has it bind its events through RegUIMessage. The OpenOn helpers tie an
 * event straight to a window: they look up Mgr only when the event is raised, and hand its
 * arguments to init once the window stands. Nothing here takes a listener off again, so binding
 * twice would make one event act twice.
 */
using Engine;

namespace Q9Game;

public sealed partial class UISys
{
    /// <summary>
    /// Holds at most one controller of a class, in the order they were added; AddController
    /// searches it to refuse a second.
    /// </summary>
    private readonly List<IUiController> m_listController = [];

    /// <summary>In the order in which they bind their events.</summary>
    public static IUiController[] MakeControllers() =>
    [
        new LoginUIController(), new InputUIController(), new LoadingUIController(), new WaittingUIController(), new GameMainUIController(),
        new BattleUIController(), new RelayBattleUIController(), new ConfirmUIContrller(), new ShopUIController(), new LevelUpUIController(),
        new FashionUIController(), new MenPaiUIController(), new AchieveUIController(), new WuXueUIController(), new ChatUIController(),
        new FriendUIController(), new WelfareUIController(), new QunYingLuUIController(), new TeamUIController(), new LuckWheelUIController(),
        new WelfareDrawsUIController(), new CommonUIController(), new PlayerRankUIController(), new FuncOpenUIController(), new HeadSettingUIController(),
        new XiaKeXingUIController(), new SummonUIController(), new HorseUIController(), new EquipUIController(), new FireworksUIController(),
        new BZMJUIController(),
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
        new SevenDayHappyUIController(), new UnseenRewards(),
    ];

    /// <summary>Opens the window whenever the event is raised, as long as the game runs.</summary>
    public static void OpenOn<T>(int eventType) where T : UIWindow, new() => GameEvent.AddListener(eventType, static () => Mgr.ShowWindowAsync<T>());

    /// <inheritdoc cref="OpenOn{T}"/>
    /// <param name="init">Hands over what the event tells.</param>
    /// <param name="waits">Shows that something is coming while the window loads.</param>
    public static void OpenOn<T, TArg>(int eventType, Action<T, TArg> init, bool waits = false) where T : UIWindow, new() =>
        GameEvent.AddListener<TArg>(eventType, arg => Mgr.ShowWindowAsync<T>(window => init(window, arg), waits));

    /// <inheritdoc cref="OpenOn{T,TArg}"/>
    public static void OpenOn<T, TArg1, TArg2>(int eventType, Action<T, TArg1, TArg2> init, bool waits = false) where T : UIWindow, new() =>
        GameEvent.AddListener<TArg1, TArg2>(eventType, (one, other) => Mgr.ShowWindowAsync<T>(window => init(window, one, other), waits));

    /// <summary>
    /// The new controller is made before the check for a repeat, so its constructor runs even when
    /// it is then refused.
    /// </summary>
    public void AddController<T>() where T : IUiController, new() => AddController(new T());

    private void AddController(IUiController controller)
    {
        // Compares the runtime class, since controllers from MakeControllers arrive here typed
        // only as the interface. A second ShopUIController is a different object but has the same
        // class, so it is refused before it can bind its events again.
        if (m_listController.Exists(c => c.GetType() == controller.GetType()))
        {
            DLogger.Fatal("repeat controller type: {0}", controller.GetType().Name);
            return;
        }

        // Listed before it binds, so its class counts as taken even if RegUIMessage fails halfway;
        // adding it again is then refused and can't double the events it had already bound.
        m_listController.Add(controller);
        // Run under the guard so that one controller that fails to bind doesn't keep those after
        // it in the loop from being added.
        Guard.Run(controller, static c => c.RegUIMessage());
    }

    /// <summary>
    /// Meant to run once: a second run would make a whole new set, and AddController would log and
    /// drop each of them.
    /// </summary>
    private void RegistAllController()
    {
        foreach (var controller in MakeControllers()) AddController(controller);
    }
}
