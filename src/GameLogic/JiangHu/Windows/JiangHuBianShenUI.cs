/*
 * Lists the hero's active forms and lets him take one. The window makes one item per form and
 * hands it Close; the item looks up its end times by form type, shows the matching countdown and,
 * on a click, either explains why the form can't be taken or requests it.
 */
using Engine;

namespace Q9Game;

/// <summary>The forms that the hero can take for a while on the world map.</summary>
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
        m_textTips.SetActive(forms.Count == 0);
        AdjustIconNum(m_bianShenItemList, forms.Count, m_tfBtnContent, m_itemBianShen);
        foreach (var (item, form) in m_bianShenItemList.Zip(forms)) item.Init(form, Close);
    }
}

/// <summary>A form, with the time that it still lasts or rests.</summary>
public sealed class JiangHuBianShenItem : UIEventItem<JiangHuBianShenItem>
{
    [Child] private TimeLeftLabel m_textTime;
    private Image m_imgIcon;
    private ZorText m_textName;
    private SceneObject m_goCD, m_goBianShen;
    private uint m_bianShenType;

    /// <summary>
    /// A form without an entry gives 0 for both times, and so counts as ready.
    /// </summary>
    private (uint Lasts, uint Rests) Until =>
        JiangHuSys.Instance.JiangHuDataMgr.GetBianShenDataByType(m_bianShenType) is { } entry ? (entry.BianShenEndTime, entry.CdEndTime) : default;

    /// <summary>
    /// The type must be set before SetTime, which finds the times by it.
    /// </summary>
    public void Init(BianShenInfo form, Action onTaken)
    {
        (m_bianShenType, m_textName.Text) = (form.BianShenType, form.BianShenName);
        UICommonCfg.SetSprite(m_imgIcon, form.GetBianShenBaseConfig?.BattleSkillIcon);
        SetTime();
        BindClickEvent(_ =>
        {
            // The times are looked up at the click, so an item that has been open for a while
            // still decides by the current state.
            var now = TimeUtil.GetServerSeconds();
            if (now < Until.Lasts) UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_BIANSHEN_IN_IT_ALREADY);
            else if (now < Until.Rests) UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_BIANSHEN_STILL_RESTING);
            else
            {
                JiangHuNetMgr.Instance.OnPlayerBianShenReq(m_bianShenType);
                // Closes the window without waiting for the server's answer.
                onTaken();
            }
        });
    }

    /// <summary>
    /// Passes itself to CountTo to move on to the next phase. With an end at 100 and a rest until
    /// 160, it counts to 100 at time 90, to 160 from 100 on, and stops at 160.
    /// </summary>
    private void SetTime()
    {
        var ((lasts, rests), now) = (Until, TimeUtil.GetServerSeconds());
        m_goBianShen.SetActive(now < lasts);
        m_goCD.SetActive(now >= lasts && now < rests);
        if (now >= Math.Max(lasts, rests)) m_textTime.Stop();
        else m_textTime.CountTo(now < lasts ? lasts : rests, static left => TimeUtil.GetFormatTime(left, FormatTimeType.HourMinSecType, " : "), SetTime);
    }
}
