/*
 * Extends the common mode entry with a position and scale from the config, colours that depend on
 * tab and state, a reward button and an advertising bubble. Init may run again on the same item,
 * for the same or another mode. The reward preview belongs to the page, which receives the request
 * through ShowRewards.
 */
using System.Numerics;
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>A mode in the play hub's landscape.</summary>
public sealed class MainPlayActivityPageItem : PlayModeItem
{
    private Button m_btnTips;
    private Image m_imgTitlebg;
    private RectTransform m_tfTitle, m_tfHint;
    private Transform m_tfBubble;
    private MainPlayActPopTips? m_tips;

    /// <summary>Called with the rewards to preview and the vertical position of this item.</summary>
    public Action<uint, float>? ShowRewards { get; set; }

    public override void Init(ChallengeActivityCfg cfg)
    {
        // Must run before base.Init replaces Cfg. When the item is reused for another mode, the
        // old bubble and its queue go; a refresh with the same row leaves them running.
        if (cfg != Cfg)
            m_tips?.Close();

        base.Init(cfg);
        m_btnTips.SceneObject.SetActive(cfg.PreviewRewardId != 0);
        // A scale of 0 counts as not set and becomes 1, since the picture would otherwise vanish.
        m_imgBanner.Transform.LocalScale = new(cfg.IconScale == 0 ? 1 : cfg.IconScale);
        m_tfTitle.AnchoredPosition = new(cfg.titleOffsetX, cfg.titleOffsetY);
        m_tfHint.AnchoredPosition = new Vector2(cfg.textOffsetX, cfg.textOffsetY);
        if (gameObject.ActiveInHierarchy && MainActivityDataMgr.Instance.GetItemShowTip(Func))
            (m_tips ??= CreateWidgetByType<MainPlayActPopTips>(m_tfBubble, visible: false)).ShowPopPlayTips([cfg]);
    }

    protected override void SetGray(bool isGray)
    {
        // Runs from base.Init and again on each timer tick, so Cfg is already the current row
        // here.
        base.SetGray(isGray);
        // The first value is the tab, the second the grey state: a locked WuLinBaZhu mode gives
        // (true, true) and so wf_board_rukou_04.
        var (plate, words, rim) = (Cfg.TableType == (int)ChallengeTableType.WuLinBaZhu, isGray) switch
        {
            (false, false) => ("wf_board_rukou_01", "fff9ef", "346563"),
            (false, true) => ("wf_board_rukou_02", "a9b6b0", "4d5955"),
            (true, false) => ("wf_board_rukou_03", "fff6ad", "6b2a10"),
            (true, true) => ("wf_board_rukou_04", "b6afa9", "42403f"),
        };
        UICommonCfg.SetSprite(m_imgTitlebg, plate);
        m_textTitle.Color = UICommonCfg.ParseColor(words);
        DUIUitl.SetOutLineColor(m_textTitle.Transform, UICommonCfg.ParseColor(rim));
    }

    /// <summary>Describes the time left until the mode opens or ends. While it isn't on, its opening hours follow.</summary>
    protected override string Describe(ModeTime time) =>
        time is { IsOn: false, Seconds: > 0 } ? $"{base.Describe(time)}\n{Cfg.ActivityOpenDesc}" : base.Describe(time);

    protected override void BindMemberProperty()
    {
        base.BindMemberProperty();
        m_btnTips.Clicked.Add(() => ShowRewards?.Invoke(Cfg.PreviewRewardId, transform.AnchoredPosition.Y));
    }
}
