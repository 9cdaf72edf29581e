/*
 * Copies the server's base record of the logged-in player into PlayerData and tells the rest of
 * the game what differs. UpdateRoleBaseData is the entry and calls the private Update methods in a
 * fixed order. Each compares the old value with the new one, stores it and then raises its event,
 * mostly with the help of SetField. The isDirty flag separates login data from later changes: only
 * the latter report milestones or show a rise in fight value.
 */
using net;
using ResDef;

namespace Q9Game;

/// <summary>Applies the server's updates of level, experience, money, stamina and fight value.</summary>
public sealed partial class PlayerData
{
    /// <summary>Reaching this level on the role's first day is reported to some channels.</summary>
    private const int c_firstDayLevel = 10;
    /// <summary>
    /// Serves both as the event name and as the key of its SDK setting.
    /// </summary>
    private const string c_firstDayEvent = "Day1_level10";

    /// <summary>
    /// Ascending thresholds for ReportMilestones, compared with the level before and after a
    /// change.
    /// </summary>
    private static readonly (string Event, uint Value)[] s_levelMilestones =
        [("level_achieved", 5), ("level_achieved15", 15), ("level_achieved20", 20), ("level_achieved30", 30), ("level_achieved60", 60)];

    private static readonly (string Event, uint Value)[] s_fightMilestones =
        [("power_1w", 10000), ("power_5w", 50000), ("power_20w", 200000), ("power_50w", 500000)];

    private static IActorLogicEvent Event => GameEvent.Get<IActorLogicEvent>();

    /// <summary>
    /// Applies the record value by value and raises an event for each change. Handlers still see the old values of what comes later.
    /// </summary>
    /// <param name="isDirty">False for the data that comes with the login, true for later changes.</param>
    public void UpdateRoleBaseData(CSRoleBaseData roleBaseData, bool isDirty)
    {
        var role = roleBaseData;
        roleid = role.RoleID;
        WorldID = role.WorldID;
        CreateTime = role.CreateTime;
        TotalRmb = role.TotalRmb;
        // An empty name raises the event even if it hasn't changed.
        if (SetField(ref roleName, role.RoleName) || roleName.Length == 0)
            Event.OnMainPlayerNameChange();

        roleNo = role.RoleNO;
        UpdateLevel(role.Level, isDirty);
        UpdateExp(role.Exp, isDirty);
        UpdateMoney(role);
        UpdateStaminaAndTokens(role);
        UpdateFightVal(role.FightVal, isDirty);
        if (SetField(ref Sign, role.Sign))
            Event.OnMainPlayerSignDataChange();

        FreeRenameTimes = role.FreeRenameTimes;
        UpdataPlayerHeadInfo(role);
        FreeReliveCnt = role.FreeRelive;
        IsFinGuide = role.IsFinGuide == 1;
        DailyRoleRenameCount = role.DailyRoleRenameCount;
        // Not ||, as both fields have to be set.
        if (SetField(ref IsModifyBodyType, role.IsModifyBodyType) | SetField(ref BodyType, (RoleBodyType)role.BodyType))
            Event.OnMainPlayerChangeSex();

        // Set after the events above, so during the first update their handlers run before this
        // line marks the data as initialised.
        m_inited = true;
        TitleID = role.TitleID;
        LastLoginTime = role.LastLoginTime;
    }

    public void UpdataPlayerHeadInfo(CSRoleBaseData role)
    {
        if (HeadInfo.Update(role))
            GameEvent.Get<IHeadSettingUI>().HeadInfoChange();
    }

    /// <returns>False if the field already had the value.</returns>
    private static bool SetField<T>(ref T field, T value)
    {
        // Strings are compared by content, so a new string with the same text doesn't count as a
        // change.
        if (EqualityComparer<T>.Default.Equals(field, value))
            return false;

        field = value;
        return true;
    }

    private static void ReportToSdk(int message, uint value) => DZorLib.DealMessage(message, $"{value}");

    private static void ReportMilestones((string Event, uint Value)[] steps, uint old, uint now)
    {
        foreach (var step in steps)
        {
            // The old value is excluded and the new one included. A rise from level 14 to 21
            // reports 15 and 20, but not 5 or 30; a fall reports nothing.
            if (old < step.Value && step.Value <= now)
                DealMessageUtil.Instance.DealMessageKR(step.Event);
        }
    }

    private void UpdateLevel(uint level, bool isDirty)
    {
        // Set even when the level is the same. After a rise from 9 to 10 LastLevel is 9, and the
        // next update with level 10 makes it 10, so the rise isn't seen twice.
        LastLevel = Level;
        if (Level == level)
            return;

        if (isDirty)
        {
            ReportMilestones(s_levelMilestones, Level, level);
            if (level == c_firstDayLevel)
                DealMessageUtil.Instance.DealMessageVnFunc(DZorLib.GetSdkCfg(c_firstDayEvent), c_firstDayEvent, isFirstDay: true);
        }

        Level = level;
        // Login data has no previous level. Both values must match before the event, or handlers
        // would take the login for a level-up.
        if (!isDirty)
            LastLevel = level;

        Event.OnMainPlayerLevelChange();
    }

    private void UpdateExp(uint exp, bool isDirty)
    {
        // Works as LastLevel does: the previous experience after a change, the present one after
        // login or an unchanged update.
        LastExp = Exp;
        if (!SetField(ref Exp, exp))
            return;

        if (!isDirty)
            LastExp = exp;

        Event.OnMainPlayerExpChange();
    }

    private void UpdateMoney(CSRoleBaseData role)
    {
        // Kept because both events need the old amount after the new one is stored.
        var diamond = Diamond;
        if (diamond != role.Diamond)
        {
            Diamond = role.Diamond;
            Event.OnMainPlayerDiamondChange(diamond, Diamond);
            Event.OnMainPlayerCurrencyChange(CurrencyType.CURRENCY_DIAMOND, diamond, Diamond);
        }

        var gold = Gold;
        // Returns early if gold is unchanged, so steps for other currencies have to go above this.
        if (!SetField(ref Gold, role.Gold))
            return;

        Event.OnMainPlayerGoldChange(gold, Gold);
        Event.OnMainPlayerCurrencyChange(CurrencyType.CURRENCY_GOLD, gold, Gold);
    }

    private void UpdateStaminaAndTokens(CSRoleBaseData role)
    {
        var stma = Stma;
        if (SetField(ref Stma, role.Stma))
        {
            Event.OnMainPlayerSTMAChange();
            Event.OnMainPlayerCurrencyChange(CurrencyType.CURRENCY_STMA, stma, Stma);
        }

        if (SetField(ref ExtraStma, role.ExtraStma))
            Event.OnMainPlayerExtraSTMAChange();

        if (SetField(ref GongXun, role.Merit))
            Event.OnMainPlayerGongXunCntChange();

        // All three tokens are stored before the event, so its handlers see them all renewed. Only
        // XianJunBaoJing raises one here; a change of the other two is silent.
        var coins = XianJunBaoJing;
        XianJunBaoJing = role.XianJunBaoJing;
        FeiCuiLing = role.JadeiteToken;
        ScoreLing = role.ScoreToken;
        if (coins != XianJunBaoJing)
            Event.OnMainPlayerCurrencyChange(CurrencyType.CURRENCY_XIANJUN_BAOJIN, coins, XianJunBaoJing);

        if (SetField(ref LastAddStmaTime, role.LastAddStmaTime))
            Event.OnMainPlayerLastAddStmaTimeChange();

        if (SetField(ref DailyBuyStmaCount, role.DailyBuyStmaCount))
            Event.OnMainPlayerBuyStmaCntChange();
    }

    private void UpdateFightVal(uint fightVal, bool isDirty)
    {
        if (FightVal == fightVal)
            return;

        // Login data and falls skip this block but still store the value and raise the event
        // below. A rise from 48000 to 210000 reports the steps 50000 and 200000. It has to run
        // before FightVal is overwritten, as it needs the old value.
        if (isDirty && fightVal > FightVal)
        {
            // The first value isn't a rise.
            if (FightVal != 0)
                ReportMilestones(s_fightMilestones, FightVal, fightVal);

            GameEvent.Get<IBattleUI>().OnShowFigthChange(FightVal, fightVal);
        }

        FightVal = fightVal;
        Event.OnMainPlayerFightValChange();
        // Sent for each change, including login data and falls, unlike the milestones.
        ReportToSdk(SdkMessage.FightVal, fightVal);
    }
}
