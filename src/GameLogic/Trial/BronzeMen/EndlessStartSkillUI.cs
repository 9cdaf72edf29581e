using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Shows the random skills for a run from a later wave, which can be redrawn for a price. The battle starts by itself when the time is up.</summary>
public sealed class EndlessStartSkillUI : UIWindow
{
    /// <summary>Seconds until the start if the tables set none.</summary>
    private const int c_defaultCountdown = 99;

    [Child] private SkillTiles m_attacks, m_defences;
    [Child] private PriceTag m_price;
    private ZorText m_textAutoStartTime, m_textMaxNum, m_textNowNum;
    private Button m_btnRefresh, m_btnRestart, m_btnStart;
    private GameTimer? m_gameTimer;
    private int m_autoTimerNum;

    private static EndlessDataMgr Endless => EndlessDataMgr.Instance;

    private static Cost? Price => PriceStep is { } step ? Cost.Money(step.CurrencyType, step.CurrencyNum) : null;

    private static LadderPriceConfig? PriceStep => LadderPriceCfgMgr.Instance.GetLadderPriceCfg(
        ParamConfigMgr.Instance.GetIntParam(FuncIdDef.XyRandSkillLadderPriceID), Endless.RandomSkillCount + 1);

    public override bool AvoidsNotch => true;

    /// <summary>No backdrop: the template has its own background, which blocks touches beside the dialog.</summary>
    public override ModalType GetModalType() => ModalType.NoneType;

    public override bool IsFixedUI() => true;

    public void Init(BattleCore.BattleRollSkillEventParam offer)
    {
        var skills = offer.SkillList.Select(static skill => SkillConfigMgr.Instance.GetRandomSkillLibraryConfigById((uint)skill.SkillID, skill.SkillLv))
            .OfType<RandomSkillLibraryConfig>().ToLookup(static skill => (RandomSkillClasifyType)skill.ClasifyType);
        m_attacks.ShowSkills(skills[RandomSkillClasifyType.RandomSkillFuncATKType]);
        m_defences.ShowSkills(skills[RandomSkillClasifyType.RandomSkillFuncDefType]);
    }

    protected override void BindMemberProperty()
    {
        m_btnStart.Clicked.Add(() => StartRun(fromFirstWave: false));
        m_btnRestart.Clicked.Add(() => StartRun(fromFirstWave: true));
        m_btnRefresh.AddSingleClick(static () =>
        {
            if (Price?.Check() == true)
                LevelNetMsgMgr.Instance.EndlessReRandomSkillReq();
        });
    }

    protected override void RegisterEvent()
    {
        WatchUIEvents(Close, IBattleLogic_Event.ShowMonsterWaveInfo);
        AddUIEvent(IXiangYangUI_Event.OnNotifyEndlessReRandomSkillSuccess, () =>
        {
            ShowPrice();
            BattleCoreSys.Instance.ReSelectRandomSkill(Endless.RandomSkillCount);
        });
    }

    protected override void OnCreate()
    {
        m_textMaxNum.Text = G.R(TextDefine.ID_LABEL_ENDLESS_WAVE, Endless.Data.HistoryBestWave);
        m_textNowNum.Text = G.R(TextDefine.ID_LABEL_ENDLESS_WAVE, Endless.CurrentEnterWave);
        ShowPrice();
        m_autoTimerNum = ParamConfigMgr.Instance.GetIntParam(FuncIdDef.EndlessCountTime) is > 0 and var seconds ? seconds : c_defaultCountdown;
        m_textAutoStartTime.Text = G.R(TextDefine.ID_TIPS_WUJIN_AUTO_START_TIMER, m_autoTimerNum);
        GameTimerMgr.Instance.CreateLoopTimer(ref m_gameTimer, nameof(EndlessStartSkillUI), 1, CountDown);
    }

    protected override void OnDestroy() => GameTimerMgr.Instance.DestroyTimer(ref m_gameTimer);

    private void ShowPrice()
    {
        m_btnRefresh.SceneObject.SetActive(Price is not null);
        if (Price is { } price)
            m_price.ShowPrice(price);
    }

    /// <summary>Closes the window when the time is up. The battle starts by its own timer; a start command from here would restart the waves.</summary>
    private void CountDown()
    {
        if (--m_autoTimerNum > 0)
            m_textAutoStartTime.Text = G.R(TextDefine.ID_TIPS_WUJIN_AUTO_START_TIMER, m_autoTimerNum);
        else
            Close();
    }

    private void StartRun(bool fromFirstWave)
    {
        if (fromFirstWave)
        {
            Endless.CurrentEnterWave = 0;
            GameEvent.Get<IBattleUI>().RefreshWaveCount(0);
        }

        Close();
        BattleCoreSys.Instance.ReSetWaveStartPlay(fromFirstWave ? (byte)1 : (byte)0);
    }
}
