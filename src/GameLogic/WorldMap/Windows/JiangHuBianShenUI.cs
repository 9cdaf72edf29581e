/*
 * Lists the forms that the hero can take and requests the one clicked. OnCreate makes an item for
 * each active form and gives it Close to call after the request. An item stores only its form's
 * type: EndTimes looks up the current times in JiangHuDataMgr whenever the label is set or the
 * item is clicked.
 */
using Engine;

namespace Q9Game;

/// <summary>Transforms the hero on the world map for a while.</summary>
public sealed class JiangHuBianShenUI : UIWindow
{
    private readonly List<JiangHuBianShenItem> m_bianShenItemList = [];
    private ZorText m_textTips;
    private Transform m_tfBtnContent;
    private SceneObject m_itemBianShen;

    public override ModalType GetModalType() => ModalType.TransparentHaveClose;

    protected override void OnCreate()
    {
        var forms = BianShenData.Current.GetBianShenActiveInfos();
        // The tip takes the place of an empty list.
        m_textTips.SetActive(forms.Count == 0);
        AdjustIconNum(m_bianShenItemList, forms.Count, m_tfBtnContent, m_itemBianShen);
        foreach (var (item, form) in m_bianShenItemList.Zip(forms))
            item.Init(form, Close);
    }
}

/// <summary>A form with the time for which it still lasts, or its cooldown.</summary>
public sealed class JiangHuBianShenItem : UIEventItem<JiangHuBianShenItem>
{
    [Child] private TimeLeftLabel m_textTime;
    private Image m_imgIcon;
    private ZorText m_textName;
    private SceneObject m_goCD, m_goBianShen;
    private uint m_bianShenType;

    /// <summary>
    /// A form without an entry gets 0 for both times. These have passed, so it counts as free to
    /// take.
    /// </summary>
    private (uint Form, uint Cooldown) EndTimes =>
        JiangHuSys.Instance.JiangHuDataMgr.GetBianShenDataByType(m_bianShenType) is { } entry ? (entry.BianShenEndTime, entry.CdEndTime) : default;

    public void Init(BianShenInfo form, Action onTaken)
    {
        m_bianShenType = form.BianShenType;
        m_textName.Text = form.BianShenName;
        UICommonCfg.SetSprite(m_imgIcon, form.GetBianShenBaseConfig?.BattleSkillIcon);
        SetTime();
        BindClickEvent(_ =>
        {
            var now = TimeUtil.GetServerSeconds();
            // The form is tested before the cooldown, so if both still run, the player is told
            // that he has this form already. The times are read at the click, since they may have
            // changed while the window was open.
            if (now < EndTimes.Form)
            {
                UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_BIANSHEN_IN_IT_ALREADY);
            }
            else if (now < EndTimes.Cooldown)
            {
                UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_BIANSHEN_STILL_RESTING);
            }
            else
            {
                JiangHuNetMgr.Instance.OnPlayerBianShenReq(m_bianShenType);
                // Doesn't wait for the server's reply.
                onTaken();
            }
        });
    }

    private void SetTime()
    {
        var (formEnd, cooldownEnd) = EndTimes;
        var now = TimeUtil.GetServerSeconds();
        m_goBianShen.SetActive(now < formEnd);
        m_goCD.SetActive(now >= formEnd && now < cooldownEnd);
        // If the form ends at 160 and the cooldown at 400, a call at 100 counts to 160 and one at
        // 160 shows the cooldown and counts to 400. From 400 on, both marks are hidden and the
        // label stops. SetTime passes itself to the countdown to move on to the next stage.
        var end = now < formEnd ? formEnd : cooldownEnd;
        if (now >= end)
            m_textTime.Stop();
        else
            m_textTime.CountTo(end, static left => TimeUtil.GetFormatTime(left, FormatTimeType.HourMinSecType, " : "), SetTime);
    }
}
