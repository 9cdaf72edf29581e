using BattleCore;
using FuncIdDef = ResDef.FuncIdDef;

namespace Q9Game;

/// <summary>
/// Queues skill choices and shows one window at a time. The simulation repeats an offer until it gets the answer, which is then sent again.
/// </summary>
public sealed class BattleLearnSkillCtrl
{
    private readonly Queue<LevelEventParam> m_waitingLvSkillParam = new();
    private readonly Queue<LevelBoxEventParam> m_waitingBoxSkillParam = new();

    /// <summary>The chosen skill of each answered offer, by the offer's id.</summary>
    private readonly Dictionary<uint, int> m_lvSkillCmdCaches = [];

    /// <summary>Ids of the offers that the player has exchanged for other skills.</summary>
    private readonly HashSet<uint> m_reLvSkillCmdCaches = [];

    /// <summary>Ids of the boxes whose skills the player has accepted.</summary>
    private readonly HashSet<uint> m_boxSkillCmdCaches = [];

    private LevelEventParam? m_curLvSkillParam;
    private uint m_curBoxSkillGid;
    private bool m_isShowingLvSkillUI, m_isShowingBoxSkillUI, m_inLevel;

    /// <summary>Delays the window after a level-up.</summary>
    private GameTimer? m_delayShowLvSkillTimer;

    private float m_delayShowTime = 1; // seconds

    private static BattleCoreSys Core => BattleCoreSys.Instance;

    private static bool IsShoppingOver => Core.GetCurrCtrlEntity()?.Context.logic?.CheckIsCompeletedTimeOverEvent() == true;

    private static bool IsIgnored => Core.IsTraceReadyStatus || Core.IsVisitMode || BattleSys.Instance.m_isIgnoreLearnSkill;

    public void Init()
    {
        GameEvent.AddListener(IBattleUI_Event.OnLvUpRandomSkillUIClose, OnLvUpRandomSkillUIClose);
        GameEvent.AddListener(IBattleUI_Event.OnMiJiResultUIClose, OnMiJiResultUIClose);
        GameEvent.AddListener<uint, int>(IBattleLogic_Event.OnSendRandomSkillCmd, OnSendRandomSkillCmd);
        GameEvent.AddListener<uint>(IBattleLogic_Event.OnSendBoxSkillCmd, OnSendBoxSkillCmd);
        GameEvent.AddListener<uint>(IBattleLogic_Event.OnSendReRandomSkillCmd, OnSendReRandomSkillCmd);
    }

    public void OnStartLevel()
    {
        m_delayShowTime = ParamConfigMgr.Instance.GetFloatParam(FuncIdDef.ShowLvUpSelectSkillDelay);
        m_inLevel = true;
    }

    public void OnLeaveLevel()
    {
        m_waitingLvSkillParam.Clear();
        m_waitingBoxSkillParam.Clear();
        m_lvSkillCmdCaches.Clear();
        m_reLvSkillCmdCaches.Clear();
        m_boxSkillCmdCaches.Clear();
        m_curLvSkillParam = null;
        m_curBoxSkillGid = 0;
        m_isShowingLvSkillUI = false;
        m_isShowingBoxSkillUI = false;
        m_inLevel = false;
        GameTimerMgr.Instance.DestroyTimer(ref m_delayShowLvSkillTimer);
    }

    public bool IsShowing() => m_isShowingBoxSkillUI || m_isShowingLvSkillUI;

    /// <summary>Shows or queues the skill choice of a level-up. If it was answered already, the answer is sent again.</summary>
    public void OnLearnRandomSkillEvent(LevelEventParam param)
    {
        if (!m_inLevel || IsIgnored)
            return;

        if (m_lvSkillCmdCaches.TryGetValue(param.GID, out var skillId))
        {
            DLogger.Note("[battle]send lv skill cmd again. gid:{0}. skillId:{1}", param.GID, skillId);
            Core.SelectRandomSkill(param.GID, skillId);
        }
        else if (m_reLvSkillCmdCaches.Contains(param.GID))
        {
            DLogger.Note("[battle]send re random lv skill cmd again. gid:{0}.", param.GID);
            Core.ReRandomSkill(param.GID);
        }
        else if (!IsShowing())
        {
            ShowLvSkill(param);
        }
        else if (m_curLvSkillParam?.GID != param.GID && !m_waitingLvSkillParam.Contains(param))
        {
            m_waitingLvSkillParam.Enqueue(param);
        }
    }

    /// <summary>Shows or queues the skills of an opened box. If they were accepted already, the answer is sent again.</summary>
    public void OnLearnBoxSkillEvent(LevelBoxEventParam param)
    {
        if (!m_inLevel || IsIgnored)
            return;

        if (m_boxSkillCmdCaches.Contains(param.GID))
        {
            DLogger.Note("[battle]send box skill cmd again. gid:{0}.", param.GID);
            Core.SelectBoxSkill(param.GID);
        }
        else if (!IsShowing())
        {
            ShowBoxSkill(param);
        }
        else if (m_curBoxSkillGid != param.GID && !m_waitingBoxSkillParam.Contains(param))
        {
            m_waitingBoxSkillParam.Enqueue(param);
        }
    }

    /// <summary>Opens the skill shop over any other window. The simulation sends its offer again after each purchase, and needs no answer.</summary>
    public void OnRandomSkillShopEvent(LevelSkillShopEventParam param)
    {
        if (!m_inLevel || IsIgnored)
            return;

        // A paused battle answers purchases and refreshes only when it goes on. The player may have left the shop by then.
        if (!m_isShowingLvSkillUI && IsShoppingOver)
            return;

        m_isShowingLvSkillUI = true;
        GameEvent.Get<IXDXDUI>().ShowXDXDSkillShopUI(param);
    }

    private static void ReportError(string title, string text)
    {
        DLogger.Warning("{0}", text);
        DCrashReport.ReportException(title, "", Environment.StackTrace);
    }

    private void ShowLvSkill(LevelEventParam param)
    {
        if (m_curLvSkillParam is { } lost)
            DLogger.Warning("[battle]lose skillParam. curSkillParam != null. oldGid:{0}. newGid:{1}", lost.GID, param.GID);

        m_curLvSkillParam = param;
        m_isShowingLvSkillUI = true;
        GameTimerMgr.Instance.DestroyTimer(ref m_delayShowLvSkillTimer);
        m_delayShowLvSkillTimer = GameTimerMgr.Instance.CreateUnscaleOnceTimer("check learn skill timer", m_delayShowTime, OpenLvSkillWindow);
    }

    private void OpenLvSkillWindow()
    {
        GameTimerMgr.Instance.DestroyTimer(ref m_delayShowLvSkillTimer);
        if (m_curLvSkillParam is { canLearnNum: 1 } param)
        {
            GameEvent.Get<IBattleUI>().ShowRandomSkillUI(param);
        }
        else
        {
            var error = m_curLvSkillParam is null ? "[learnSkill]LvSkillParam is null." : "[learnSkill]canLearnNum != 1.";
            ReportError(error, error);
        }
    }

    /// <summary>Opens the turntable for a box. Multiplayer battles don't wait for it and show the skills at once.</summary>
    private void ShowBoxSkill(LevelBoxEventParam param)
    {
        m_isShowingBoxSkillUI = true;
        m_curBoxSkillGid = param.GID;
        if (BattleSys.Instance.IsMulti())
        {
            Core.SelectBoxSkill(param.GID);
            GameEvent.Get<IBattleUI>().ShowChooseMiJiResultUI(BattleUIHelper.GetResultRandomSkillDatas(param.RoleId, param.WillLearnSkillList));
        }
        else
        {
            GameEvent.Get<IBattleUI>().ShowBattleTurnTable(param);
        }
    }

    private void OnLvUpRandomSkillUIClose()
    {
        if (!m_inLevel || !m_isShowingLvSkillUI || m_delayShowLvSkillTimer is not null)
            return;

        m_isShowingLvSkillUI = false;
        ShowNext();
    }

    private void OnMiJiResultUIClose()
    {
        if (!m_inLevel || !m_isShowingBoxSkillUI)
            return;

        m_isShowingBoxSkillUI = false;
        ShowNext();
    }

    private void ShowNext()
    {
        if (IsShowing())
            return;

        var levels = m_waitingLvSkillParam.Count;
        var boxes = m_waitingBoxSkillParam.Count;
        if (levels > 0 && boxes > 0)
            ReportError("[learnSkill] waiting cnt error", $"m_waitingLvSkillParam.Count:{levels}. m_waitingBoxSkillParam.Count:{boxes}");

        while (m_waitingLvSkillParam.TryDequeue(out var level))
        {
            if (m_lvSkillCmdCaches.ContainsKey(level.GID) || m_reLvSkillCmdCaches.Contains(level.GID))
                continue;

            ShowLvSkill(level);
            return;
        }

        while (m_waitingBoxSkillParam.TryDequeue(out var box))
        {
            if (m_boxSkillCmdCaches.Contains(box.GID))
                continue;

            ShowBoxSkill(box);
            return;
        }
    }

    private void OnSendRandomSkillCmd(uint gid, int skillId)
    {
        if (!m_inLevel)
            return;

        if (m_curLvSkillParam?.GID == gid)
            m_curLvSkillParam = null;

        m_lvSkillCmdCaches.TryAdd(gid, skillId);
    }

    private void OnSendBoxSkillCmd(uint gid)
    {
        if (!m_inLevel)
            return;

        m_curBoxSkillGid = 0;
        m_boxSkillCmdCaches.Add(gid);
    }

    private void OnSendReRandomSkillCmd(uint gid)
    {
        if (!m_inLevel)
            return;

        if (m_curLvSkillParam?.GID == gid)
            m_curLvSkillParam = null;

        m_reLvSkillCmdCaches.Add(gid);
    }
}
