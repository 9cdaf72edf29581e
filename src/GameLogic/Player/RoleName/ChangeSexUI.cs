/*
 * Offers the free change of body type while its period lasts. OnCreate selects the current body,
 * calculates the end of the period and starts a timer, which calls ShowTime until the time is up.
 * ChangeBodyType sends the choice, and the reply handler in SettingNetMgr closes the dialog.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Dialog to change the hero's body type. New heroes can do so once for free.</summary>
public sealed class ChangeSexUI : ProfileDialog
{
    private ZorText m_textTip;
    private Button m_btnOK;
    private Toggle m_toggleMale, m_toggleFemale;
    private GameTimer? m_timer;
    private long m_endTime;

    public override ModalType GetModalType() => ModalType.NormalType;

    protected override void BindMemberProperty()
    {
        base.BindMemberProperty();
        m_btnOK.Clicked.Add(ChangeBodyType);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        if (DataCenterSys.Instance.m_curPlayerData is not { } player)
            return;

        (player.BodyType == RoleBodyType.ROLE_BODY_FEMALE ? m_toggleFemale : m_toggleMale).IsOn = true;
        m_endTime = player.CreateTime + (long)ParamConfigMgr.Instance.GetIntParam(FuncIdDef.ModifyBodyTypeTime);
        // The timer must exist before the first ShowTime, which destroys it at once if the period
        // is already over.
        GameTimerMgr.Instance.CreateLoopTimer(ref m_timer, nameof(ChangeSexUI), 1, ShowTime);
        ShowTime();
    }

    protected override void OnDestroy()
    {
        GameTimerMgr.Instance.DestroyTimer(ref m_timer);
        base.OnDestroy();
    }

    private void ShowTime()
    {
        // The second that has begun isn't shown.
        var left = m_endTime - TimeUtil.GetServerSeconds() - 1;
        // With the end at 1600, a server time of 1590 shows 9 seconds; 1599 leaves 0, which shows
        // the expired text and ends the timer.
        m_textTip.Text = left > 0
            ? G.R(TextDefine.ID_TIPS_CHANGE_SEX_NUM_LIMIT, TimeUtil.GetFormatTime((int)left, FormatTimeType.DayHourMinSecType, " : "))
            : G.R(TextDefine.ID_TIPS_CHANGE_SEX_INVALID);
        if (left <= 0)
            GameTimerMgr.Instance.DestroyTimer(ref m_timer);
    }

    private void ChangeBodyType()
    {
        if (DataCenterSys.Instance.m_curPlayerData is not { } player)
            return;

        var chosen = m_toggleFemale.IsOn ? RoleBodyType.ROLE_BODY_FEMALE : RoleBodyType.ROLE_BODY_MALE;
        // Choosing the present body only shows a tip, so no request uses up the one free change.
        if (chosen == player.BodyType)
            UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_PROFILE_SAME_BODY);
        else
            SettingNetMgr.Instance.RoleModifyBodyTypeReq(chosen, isUseFreeTime: true);
    }
}
