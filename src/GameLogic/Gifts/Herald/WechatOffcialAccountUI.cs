/*
 * Fills the page from the config in OfficialWelfareDataMgr, and counts as viewed for the day as
 * soon as it is shown with one.
 */
using Engine;

namespace Q9Game;

/// <summary>Shows how to follow the official account, and the reward for it.</summary>
public sealed class WechatOffcialAccountUI() : WelfarePage(activity: null)
{
    [Child] private RewardRow m_rewards;
    private ZorText m_textHow;
    private Image m_imgCode;
    private ImageLoaderCallbackShell? m_loading;

    protected override int[] Events => [];

    protected override void Refresh()
    {
        if (OfficialWelfareDataMgr.Instance.GongZhongHaoActCfg is not { } cfg)
            return;

        // Must come before the event, whose listeners ask CheckGongZhongHaoRedPoint again and
        // would otherwise still find the dot due.
        ActivitySeen.MarkViewed(OfficialWelfareDataMgr.Activity);
        GameEvent.Get<IOfficialWelfareUI>().RefreshGongZhongHaoRed();
        m_banner.Head = cfg.TitleDesc;
        m_banner.Line = cfg.EquityDesc;
        m_textHow.Text = cfg.AttentionDesc;
        m_rewards.ShowRewards(cfg.BootyList);
        if (cfg.QRcodeSrc.Length == 0)
            return;

        // Loads the picture once per page, however often Refresh runs; the image is switched on
        // when it arrives.
        m_loading ??= ImageLoaderMgr.Instance.AddImagePath(cfg.QRcodeSrc, (picture, _) =>
        {
            m_imgCode.Sprite = picture;
            m_imgCode.SceneObject.SetActive(true);
        }, fullPath: true);
    }

    /// <summary>
    /// Null if no picture was ever requested.
    /// </summary>
    protected override void OnDestroy() => m_loading?.Dispose();
}
