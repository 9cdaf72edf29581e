/*
 * Fills one treasure cell from its configuration and the player's entry, then hands taps to the
 * caller with the treasure's ID. Init works out two flags, active and locked, from which the
 * colours, the stars, the fragment bar and the red dot follow. Outside a set, an active treasure
 * shows stars and an inactive one its fragments.
 */
using Engine;

namespace Q9Game;

/// <summary>A treasure in a list, with its stars or the number of its fragments.</summary>
public sealed class FaBaoNewItem : UIEventItem<FaBaoNewItem>
{
    [Child] private FaBaoPicture m_picture;
    [Child] private FashionStarNode m_stars;
    [Child("m_sliderProgress/text")] private ZorText m_textProgress;
    [Child("m_sliderProgress/Fill")] private Image m_imgFill;
    private Image m_imgSuiPian;
    private Slider m_sliderProgress;
    private ZorText m_textName, m_textType, m_textLevel;
    private SceneObject m_goBattle, m_goRedPoint, m_goSelect;

    /// <param name="inSuit">Whether it is shown in a set: with stars and possible upgrades even if it isn't active, and without fragments.</param>
    public void Init(uint faBaoId, Action<uint>? onClick, bool hasDot = true, bool isSelected = false, bool inSuit = false)
    {
        var data = FaBaoNewDataMgr.Instance;
        var configs = FaBaoNewConfigMgr.Instance;
        // An ID without a configuration leaves the cell as it was, including its old click
        // handler.
        if (configs.GetFaBaoBaseConfig(faBaoId) is not { } cfg)
            return;

        var entry = data.GetEntryOrBlank(faBaoId);
        var isActive = data.IsActive(faBaoId);
        // In a normal list, an inactive treasure loses its grey look as soon as it can be
        // activated. In a set it stays grey until it is active.
        var isLocked = !isActive && (inSuit || !data.CanActive(faBaoId));
        m_picture.Init(cfg, isLocked, isActive);
        UICommonCfg.SetSprite(m_imgSuiPian, ItemConfigDataMgr.Instance.GetItemConfig(cfg.ChipID)?.IconName);
        SetLock(isLocked);
        m_textName.Text = cfg.FaBaoName;
        m_textType.Text = FaBaoTexts.FormatKind(cfg);
        m_textLevel.Text = FaBaoTexts.FormatLevel(entry);
        m_stars.Show(isActive || inSuit);
        m_stars.SetStar((int)entry.Star, configs.GetMaxStar(faBaoId));
        m_sliderProgress.SceneObject.SetActive(!isActive && !inSuit);
        m_textProgress.Text = $"{entry.ChipCnt}/{cfg.ActiveDebrisCnt}";
        // With 30 of 50 fragments the bar stands at 0.6, and a surplus is capped at 1. The lower
        // bound of 1 avoids a division by zero if no fragments are needed.
        m_sliderProgress.Value = Math.Min(1, entry.ChipCnt / Math.Max(1f, cfg.ActiveDebrisCnt));
        m_goBattle.SetActive(data.IsBattle(faBaoId));
        // In a set, only a possible upgrade gives a dot, not a possible activation.
        m_goRedPoint.SetActive(hasDot && ((!inSuit && data.CanActive(faBaoId)) || data.CanUpgrade(faBaoId)));
        m_goSelect.SetActive(isSelected);
        BindClickEvent(_ => onClick?.Invoke(faBaoId));
    }

    private void SetLock(bool isLocked)
    {
        transform.Get<Image>()!.Color = UICommonCfg.ParseColor(isLocked ? "dcdce0" : "ffffff");
        UISpriteHelper.Instance.SetGray(m_imgFill, isLocked);
        UISpriteHelper.Instance.SetGray(m_imgSuiPian, isLocked);
        m_textName.Color = UICommonCfg.ParseColor(isLocked ? "352a1d" : "654c30");
    }
}
