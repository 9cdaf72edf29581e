using Engine;
using net;
using ResDef;

namespace Q9Game;

/// <summary>A level of the hero pass.</summary>
public sealed class XiaKeXingMainUIItemGroup : UILoopItemWidget
{
    [Child] private XiaKeXingMainUIItem m_leftItem, m_rightItem;
    private Image m_imgMark, m_imgRow;
    private SceneObject m_goReached;
    private ZorText m_textLv;

    public void SetData(CSXiaKeXingConfigEntry cfg)
    {
        var own = XiaKeXingDataMgr.Instance.GetSelfXiaKeXingLv();
        m_textLv.Text = $"{cfg.XiaKeLevel}";
        m_goReached.SetActive(own >= cfg.XiaKeLevel);
        UICommonCfg.SetSprite(m_imgMark, own >= cfg.XiaKeLevel ? "xkl_img_ydd" : "xkl_img_wdc");
        UICommonCfg.SetSprite(m_imgRow, own == cfg.XiaKeLevel ? "panel_row_on" : "panel_row");
        m_leftItem.SetData(cfg.XiaKeLevel, XiaKeXingAwardType.XIAKEXING_AWARD_NORMAL, cfg.NormalBootyList);
        if (cfg.XiaKeLevel == 1) m_rightItem.SetSpecial();
        else m_rightItem.SetData(cfg.XiaKeLevel, XiaKeXingAwardType.XIAKEXING_AWARD_LINGPAI, cfg.LingPaiBootyList);
    }
}

/// <summary>An award of the hero pass. A touch takes it when it is due.</summary>
public sealed class XiaKeXingMainUIItem : RewardItemEx
{
    private const float c_takenShade = 0.6f;

    private SceneObject m_goDue, m_goLocked;

    public void SetData(uint level, XiaKeXingAwardType type, CSBootyAwardList awards)
    {
        Show(awards.AwardItemCnt > 0);
        if (!Visible) return;
        var data = XiaKeXingDataMgr.Instance;
        InitItem(awards.AwardItem[0]);
        Mark(data.CheckHadGetAward(level, type), data.CanGetAward(level, type), type == XiaKeXingAwardType.XIAKEXING_AWARD_LINGPAI && !data.HaveBuyXiaKeLing());
        if (data.CanGetAward(level, type)) SetCallBack(_ => XiaKeXingNetMgr.Instance.ReqGetAward(level, type));
        else SetDefalutCB(awards.AwardItem[0]);
    }

    /// <summary>Stands for the token itself.</summary>
    public void SetSpecial()
    {
        Show(true);
        ShowPicture("xkl_icon_bx", UICommonCfg.GetItemQualityImgName((int)ColorQuality.COLOR_HONG));
        ActiveNum(false);
        Mark(false, false, false);
        SetCallBack(static _ => GameEvent.Get<IXiaKeXingUI>().ShowBuyXiaKeLingUI());
    }

    private void Mark(bool isTaken, bool isDue, bool isLocked)
    {
        SetShowHadGetState(isTaken, c_takenShade);
        m_goDue.SetActive(isDue);
        m_goLocked.SetActive(isLocked);
    }
}
