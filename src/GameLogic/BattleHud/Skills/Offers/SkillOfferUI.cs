using System.Numerics;
using BattleCore;
using Engine;
using net;
using ResDef;
using FuncIdDef = ResDef.FuncIdDef;

namespace Q9Game;

/// <summary>
/// Skill choice after a level-up: the player takes a skill, pays for other ones, or lets the game choose when time runs out. One window serves all
/// choices of a battle.
/// </summary>
public abstract class SkillOfferUI<T> : PausingUI where T : SkillOfferCard<T>, new()
{
    /// <summary>Most cards in an offer.</summary>
    private const int c_showNum = 3;
    /// <summary>Scale of a card that the game has chosen, and the duration of its animation in seconds.</summary>
    private const float c_chosenScale = 0.8f, c_chosenTime = 0.1f;

    private readonly List<T> m_listItem = [];
    private SceneObject m_itemSkill, m_reRandomInfo, m_goAutoIcon;
    private RectTransform m_rectContent;
    private ZorText m_textICosttemCnt, m_textPriceItemCnt, m_textAutoTimer;
    private Button m_reRandomBtn, m_btnAutoSelec;
    private GameTimer? m_autoSelecTimer, m_closeTimer;
    private uint m_gid, m_soundId, m_maxRandomNum;
    private uint m_costIhasNum; // owned items that each pay for a reroll
    private uint m_cost;
    private CurrencyType m_costType;

    /// <summary>Seconds until the game chooses.</summary>
    private int m_timeCnt;

    private bool m_isOffering;

    protected static BattleSys Battle => BattleSys.Instance;

    /// <summary>The offer hasn't been answered yet.</summary>
    private bool IsOpen => m_isOffering && m_closeTimer is null;

    public virtual void Init(LevelEventParam eventData)
    {
        if (!m_isOffering)
            AudioSys.GameMgr.SetAllEffectPause(true);

        m_isOffering = true;
        StopTimers();
        m_soundId = AudioSys.GameMgr.PlayUISoundEffect(SysEffectSoundID.SysSoundBattleXuanJiNeng);
        m_maxRandomNum = PrivilegeDataMgr.Instance.GetPrivilegeUIntVal(PrivilegeType.PRIVILEGE_SKILL_RERAND, out _) + (uint)Battle.GetMaxRerandSkillCount();
        m_gid = eventData.GID;
        ShowCards(eventData.SkillList);
        ShowReRandomInfo(Battle.GetUseRerandSkillCount());
        UpdateAutoState(Battle.IsAutoSelec);
    }

    /// <summary>Requests other skills from the simulation, as the server has taken the price.</summary>
    /// <param name="userandNum">Number of such purchases in this level.</param>
    public void RefreshReRandomSkillInfo(int userandNum)
    {
        if (userandNum < 1)
        {
            UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_SKILL_NO_OTHERS_NOW);
            return;
        }

        if (!IsOpen)
            return;

        BattleCoreSys.Instance.ReRandomSkill(m_gid);
        Show(false);
    }

    protected override void BindMemberProperty()
    {
        base.BindMemberProperty();
        m_itemSkill.SetActive(false);
        m_reRandomBtn.AddSingleClick(OnClickReRandomSkillBtn);
        m_btnAutoSelec.Clicked.Add(() =>
        {
            Battle.IsAutoSelec = !Battle.IsAutoSelec;
            UpdateAutoState(Battle.IsAutoSelec);
        });
    }

    protected override void OnUpdate()
    {
        if (!IsOpen)
            return;

        for (var i = 0; i < m_listItem.Count; i++)
        {
            if (BattleKeys.WasPressed(this, BattleKeys.Cards[i]))
                OnClickSkill(m_listItem[i]);
        }
    }

    protected override void OnLoadingDestroy() => GameEvent.Get<IBattleUI>().OnLvUpRandomSkillUIClose();

    protected override void ReleaseResrouces()
    {
        if (!m_isOffering)
            return;

        m_isOffering = false;
        StopTimers();
        AudioSys.GameMgr.SetAllEffectPause(false);
        GameEvent.Get<IBattleUI>().OnLvUpRandomSkillUIClose();
    }

    /// <param name="left">Number of times that the player can still get other skills.</param>
    protected virtual void ShowReRandomLeft(long left)
    {
    }

    private void ShowCards(List<int> skills)
    {
        AdjustIconNum(m_listItem, Math.Min(c_showNum, skills.Count), m_rectContent, m_itemSkill);
        for (var i = 0; i < m_listItem.Count; i++)
        {
            m_listItem[i].RefreshData(skills[i], m_gid, i);
            m_listItem[i].BindClickEvent(OnClickSkill, skills[i]);
        }
    }

    /// <summary>Shows the price of other skills: an item if the player has one, else always the first step of the price list.</summary>
    private void ShowReRandomInfo(int used)
    {
        m_reRandomInfo.SetActive(used != m_maxRandomNum);
        ShowReRandomLeft(m_maxRandomNum - (long)used);
        var token = (uint)ParamConfigMgr.Instance.GetIntParam(FuncIdDef.RerandomSkillCostItemID);
        m_costIhasNum = (uint)(DataCenterSys.Instance.m_curPlayerData?.GetItemNum(token) ?? 0);
        m_textICosttemCnt.SetActive(m_costIhasNum > 0);
        m_textPriceItemCnt.SetActive(m_costIhasNum == 0);
        m_textICosttemCnt.Text = $"1/{m_costIhasNum}";
        var price = LadderPriceCfgMgr.Instance.GetLadderPriceCfg(ParamConfigMgr.Instance.GetIntParam(FuncIdDef.RerandomSkillLadderPriceID), 1);
        m_costType = (CurrencyType)(price?.CurrencyType ?? 0);
        m_cost = (uint)(price?.CurrencyNum ?? 0);
        m_textPriceItemCnt.Text = $"{m_cost}";
    }

    private void OnClickReRandomSkillBtn()
    {
        var gid = m_gid;
        if (m_costIhasNum != 0)
            BuyOtherSkills(gid);
        else if (ActorHelper.CheckCurrencyEnough(m_costType, m_cost))
            ActorHelper.ShowConfirmUICostDiamond(m_costType, m_cost, () => BuyOtherSkills(gid));
    }

    /// <summary>Pays for other skills, unless the offer was answered or the battle ended while the player confirmed the price.</summary>
    private void BuyOtherSkills(uint gid)
    {
        if (gid != m_gid || !IsOpen || Battle.m_levelMgr.IsDecided)
            return;

        StopCountDown();
        LevelNetMsgMgr.Instance.LevelReRandomSkillReq((int)(Battle.m_curLevelCfg?.LevelID ?? 0), () =>
        {
            if (gid == m_gid && IsOpen)
                UpdateAutoState(Battle.IsAutoSelec);
        });
    }

    /// <summary>Chooses the skill. The window closes a frame later, so that the card is seen pressed.</summary>
    private void OnClickSkill(T item)
    {
        if (!IsOpen)
            return;

        StopCountDown();
        BattleCoreSys.Instance.SelectRandomSkill(m_gid, (int)item.EventParam1!);
        m_closeTimer = GameTimerMgr.Instance.CreateUnscaleOnceTimer("CloseSelecSkillUI", 0, () => Show(false));
    }

    /// <summary>Starts the countdown if the game chooses the skill; stops it otherwise.</summary>
    private void UpdateAutoState(bool isAuto)
    {
        var isOffered = Battle.m_curLevelCfg?.IsAutoSelec == 1;
        m_btnAutoSelec.SceneObject.SetActive(isOffered);
        m_textAutoTimer.SetActive(isOffered && isAuto);
        m_goAutoIcon.SetActive(isAuto);
        StopCountDown();
        if (!isAuto)
            return;

        m_timeCnt = ParamConfigMgr.Instance.GetIntParam(FuncIdDef.BattleChestSkillCloseTime);
        ShowTime();
        GameTimerMgr.Instance.CreateUnscaleLoopTimer(ref m_autoSelecTimer, "RandomAutoSelec", 1, RefreshTime);
    }

    private void ShowTime() => m_textAutoTimer.Text = G.R(TextDefine.ID_LABEL_Battle_AutoSelec, m_timeCnt);

    private void RefreshTime()
    {
        m_timeCnt--;
        if (m_timeCnt > 0)
        {
            ShowTime();
            return;
        }

        StopCountDown();
        AutoSelec();
    }

    /// <summary>Chooses a skill for the player, after its card has shrunk as if it were pressed.</summary>
    private void AutoSelec()
    {
        if (m_listItem.Count == 0 || m_closeTimer is not null)
            return;

        var item = m_listItem[BattleUIHelper.AutoSelectRandomSkillIndex(m_listItem)];
        Tweens.Scale(item.transform, new Vector3(c_chosenScale), c_chosenTime).Unscaled().Then(() => OnClickSkill(item));
    }

    private void StopCountDown() => GameTimerMgr.Instance.DestroyTimer(ref m_autoSelecTimer);

    private void StopTimers()
    {
        StopCountDown();
        GameTimerMgr.Instance.DestroyTimer(ref m_closeTimer);
        foreach (var item in m_listItem)
            Tweens.CancelAll(item.gameObject);

        AudioSys.GameMgr.StopAudioClip(m_soundId);
        m_soundId = 0;
    }
}
