/*
 * Draws one award of a level, or the token in its place, and decides what a tap does. SetData and
 * SetSpecial are the two alternatives, and both go through ShowState to reset the marks. As an
 * item can be filled again at any refresh, each path sets visibility, marks and callback anew.
 */
using Engine;
using net;
using ResDef;

namespace Q9Game;

/// <summary>An award of the hero pass. A tap collects it when it is available.</summary>
public sealed class XiaKeXingMainUIItem : RewardItemEx
{
    private const float c_takenShade = 0.6f;
    private const uint c_lightsEffect = 123, c_frameEffect = 124;

    [Child] private EffectSpot m_lights, m_frame;
    private SceneObject m_goDue, m_goLocked, m_goSpecial;
    private ZorText m_textSpecial;

    public void SetData(uint level, XiaKeXingAwardType type, CSBootyAwardList awards)
    {
        // An empty award hides the item and returns before AwardItem[0] is read. Only the first
        // award of the list is displayed.
        Show(awards.AwardItemCnt > 0);
        if (!Visible)
            return;

        var data = XiaKeXingDataMgr.Instance;
        InitItem(awards.AwardItem[0]);
        ShowState(type == XiaKeXingAwardType.XIAKEXING_AWARD_LINGPAI, data.CheckHadGetAward(level, type), data.CanGetAward(level, type));
        if (data.CanGetAward(level, type))
            SetCallBack(_ => XiaKeXingNetMgr.Instance.ReqGetAward(level, type));
        else
            SetDefalutCB(awards.AwardItem[0]);
    }

    /// <summary>Shows the token itself in place of an award, with a mark that tells whether the player has it.</summary>
    public void SetSpecial()
    {
        // Needed because an earlier SetData may have hidden the item.
        Show(true);
        ShowPicture("xkl_icon_bx", UICommonCfg.GetItemQualityImgName((int)ColorQuality.COLOR_HONG));
        ActiveNum(false);
        // Must precede the next step, as ShowState hides m_goSpecial.
        ShowState(needsToken: false, isTaken: false, isDue: false);
        m_goSpecial.SetActive(true);
        m_textSpecial.Text = G.R(XiaKeXingDataMgr.Instance.HaveBuyXiaKeLing() ? TextDefine.ID_LABEL_BOUGHT : TextDefine.ID_BTN_UNLOCK);
        SetCallBack(static _ => GameEvent.Get<IXiaKeXingUI>().ShowBuyXiaKeLingUI());
    }

    /// <summary>
    /// The lock depends on owning the token, not on the level. An untaken token award keeps its
    /// lights even when locked, while the frame appears only when it can be collected.
    /// </summary>
    private void ShowState(bool needsToken, bool isTaken, bool isDue)
    {
        SetShowHadGetState(isTaken, c_takenShade);
        m_goSpecial.SetActive(false);
        m_goDue.SetActive(isDue);
        m_goLocked.SetActive(needsToken && !XiaKeXingDataMgr.Instance.HaveBuyXiaKeLing());
        m_lights.Play(needsToken && !isTaken ? c_lightsEffect : 0);
        m_frame.Play(isDue ? c_frameEffect : 0);
    }
}
