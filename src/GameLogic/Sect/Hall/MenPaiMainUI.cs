/*
 * Shows the player's sect with its NPCs, and opens the sect's other windows from the buttons.
 * RefreshAll rebuilds the page from the tables when the base data changes and ends with
 * RefreshState, which the other events call alone to update contribution, button visibility and
 * red dots. OnUpdate lets the NPCs speak in turn: a timer takes one after another from a shuffled
 * pool, and the item that shows this NPC displays the line.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Main page of the player's sect: its NPCs, who speak now and then, and the buttons for members.</summary>
public sealed class MenPaiMainUI : UIWindowWidget
{
    /// <summary>
    /// Most NPCs that the page shows at once. Those with the lowest SortID get the places.
    /// </summary>
    private const int c_places = 5;

    private readonly List<MenPaiMainUINpcItem> m_npcItems = [];

    /// <summary>NPCs that haven't spoken in this round yet.</summary>
    private readonly List<MenPaiNpcConfig> m_talkNpcPool = [];

    private ZorText m_textMenpaiName, m_textGongxian, m_textMenPaiInfoTitle, m_textMenPaiInfo;
    private Button m_btnInfo, m_btnCloseInfo, m_btnDonate, m_btnTask, m_btnFenglu, m_btnXiulian, m_btnLeave, m_btnQiYu, m_btnYourenlu, m_btnRecommendMenPai;
    private Image m_imgHall;
    private SceneObject m_goMenPaiInfo, m_itemNpc;
    private Transform m_tfNpcs;
    /// <summary>
    /// Seconds until the next NPC speaks. At zero or below, the next OnUpdate picks one.
    /// </summary>
    private float m_showLeftTime;

    private static MenPaiDataMgr Data => MenPaiDataMgr.Instance;

    /// <summary>
    /// Also called by MenPaiPage when the home screen centres on another page, so that the info
    /// panel isn't still open when the player comes back.
    /// </summary>
    public void HandleCloseMenPaiInfo() => m_goMenPaiInfo.SetActive(false);

    protected override void BindMemberProperty()
    {
        var ui = GameEvent.Get<IMenPaiUI>();
        m_btnInfo.Clicked.Add(() => m_goMenPaiInfo.SetActive(true));
        m_btnCloseInfo.Clicked.Add(HandleCloseMenPaiInfo);
        m_btnDonate.Clicked.Add(ui.ShowMenPaiDonateUI);
        m_btnTask.Clicked.Add(ui.ShowMenPaiTaskUI);
        m_btnXiulian.Clicked.Add(ui.ShowMenPaiXiulianUI);
        m_btnLeave.Clicked.Add(MenPaiSys.Instance.ReqLeaveMenPai);
        m_btnQiYu.Clicked.Add(ui.ShowMenPaiEncouterUI);
        m_btnYourenlu.Clicked.Add(ui.ShowMenPaiYourenluUI);
        m_btnRecommendMenPai.Clicked.Add(ui.ShowMenPaiRecommendUI);
        m_btnRecommendMenPai.Clicked.Add(Data.OnOpenRecommendMenPaiUI);
        m_btnFenglu.Clicked.Add(() =>
        {
            if (Data.CanGetFenglu())
                ui.ShowMenPaiFengluUI();
            else
                UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_MENPAI_FENGLU_ALREADY_GET);
        });
    }

    protected override void RegisterEvent()
    {
        AddUIEvent(IMenPaiLogic_Event.OnMenPaiBaseDataChange, RefreshAll);
        WatchUIEvents(
            RefreshState,
            IMenPaiLogic_Event.OnMenPaiRedChange,
            IMenPaiLogic_Event.OnMenPaiGongXianChange,
            IMenPaiUI_Event.OnMenPaiEncouterChanged,
            IActorLogicEvent_Event.OnMainPlayerGoldChange,
            IActorLogicEvent_Event.OnMainPlayerEquipChange,
            IFuncOpenLogic_Event.OnFuncOpenDataChange,
            IWuXueUI_Event.UpdateWuXueData);
    }

    protected override void OnCreate() => RefreshAll();

    protected override void OnUpdate()
    {
        if ((m_showLeftTime -= GameTime.deltaTime) > 0)
            return;

        // Restarted before the search, so that a round in which no NPC has a line also waits a
        // full interval instead of searching again on every frame.
        m_showLeftTime = ParamConfigMgr.Instance.GetIntParam(FuncIdDef.MenpaiTalkShowInterval);
        // A new round starts only when the pool is empty, so each NPC of the sect gets one turn
        // before any gets a second.
        if (m_talkNpcPool.Count == 0)
            m_talkNpcPool.AddRange(MenPaiCfgMgr.Instance.GetMenPaiNpcCfgs(Data.GetCurMenPaiId()).Shuffle());

        // Takes NPCs from the end of the shuffled pool. One without a line is dropped and the next
        // is tried at once, while the first with a line ends the method, so at most one speaks per
        // interval. The pattern doesn't match an empty pool, which ends the loop.
        while (m_talkNpcPool is [.., var npc])
        {
            m_talkNpcPool.Remove(npc);
            var lines = MenPaiCfgMgr.Instance.GetMenPaiGroupConfigs(npc.TalkGroupID);
            if (ZorUtil.RandomItem(lines, 1, static talk => talk.Weight, isPutBack: false) is not [var line])
                continue;

            // The pool holds all NPCs of the sect, but only those with a place have an item. For
            // the others Find returns null, and their turn passes in silence.
            m_npcItems.Find(item => item.Npc == npc)?.ShowMsg(line.Text, line.StayTime);
            return;
        }
    }

    /// <summary>
    /// Each button passed in must have a child named m_goRedPoint.
    /// </summary>
    private static void ShowRedDot(Button button, bool isRed) => button.Transform.Find("m_goRedPoint")!.SceneObject.SetActive(isRed);

    private void RefreshAll()
    {
        // Without a current sect the old content stays. MenPaiPage hides this widget while the
        // player is in none.
        if (Data.GetCurMenPaiCfg() is not { } sect)
            return;

        UICommonCfg.SetSprite(m_imgHall, MapBlock.PickForPackage(sect.IconName) + "_hall");
        m_textMenpaiName.Text = sect.Name;
        m_textMenPaiInfoTitle.Text = sect.Name;
        m_textMenPaiInfo.Text = sect.Desc;
        // The order by SortID gives each NPC his place, and the place decides his duty: places 0
        // to 2 have a duty button, 3 and 4 have none.
        var npcs = MenPaiCfgMgr.Instance.GetMenPaiNpcCfgs(sect.MenPaiID).OrderBy(static npc => npc.SortID).Take(c_places).ToList();
        // The loop below indexes the items by place, so their number has to be fitted to the NPCs
        // first.
        AdjustIconNum(m_npcItems, npcs.Count, m_tfNpcs, m_itemNpc);
        for (var i = 0; i < npcs.Count; i++)
            m_npcItems[i].Init(npcs[i], i);

        // The pool may still hold NPCs of a former sect. Once it is empty, OnUpdate refills it for
        // the current one, and the zero timer makes that happen on the next update.
        m_talkNpcPool.Clear();
        m_showLeftTime = 0;
        RefreshState();
    }

    private void RefreshState()
    {
        var sect = MenPaiSys.Instance;
        var gate = FuncOpenMgr.Instance;
        m_textGongxian.Text = $"{Data.GetCurMenPaiGongXian()}";
        m_npcItems.ForEach(static item => item.RefreshRed());
        m_btnQiYu.SceneObject.SetActive(gate.CheckFuncOpen(FuncType.FUNC_TYPE_MEN_PAI_QI_YU) && Data.CheckMenPaiEncouterEntrence());
        m_btnYourenlu.SceneObject.SetActive(gate.CheckFuncOpen(FuncType.FUNC_TYPE_MEN_PAI_YOURENLU));
        m_btnRecommendMenPai.SceneObject.SetActive(Data.GetCommentMenPaiConfigList().Count > 0);
        ShowRedDot(m_btnTask, sect.CheckTaskRedPoint());
        ShowRedDot(m_btnXiulian, sect.CheckXiuLianRedPoint());
        ShowRedDot(m_btnFenglu, sect.CheckFengluRedPoint());
        ShowRedDot(m_btnDonate, sect.CheckDonateRedPoint());
        // Needs no check of its own: the button is only visible while the conditions above hold,
        // and then it carries the dot.
        ShowRedDot(m_btnQiYu, isRed: true);
        ShowRedDot(m_btnYourenlu, Data.CheckMenPaiYourenluRed());
        ShowRedDot(m_btnRecommendMenPai, Data.CheckRecommendMenPaiRedShow());
    }
}
