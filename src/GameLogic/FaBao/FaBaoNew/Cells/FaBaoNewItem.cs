/*
 * Fills one list cell from a treasure's table row and the player's entry for it. Init does all the
 * work and subscribes to no data events, so the owner of the list has to call it again when the
 * treasure changes.
 */
using Engine;

namespace Q9Game;

/// <summary>A treasure in a list: its stars, or how many of its fragments the player has.</summary>
public sealed class FaBaoNewItem : UIEventItem<FaBaoNewItem>
{
    [Child] private FaBaoPicture m_picture;
    [Child] private FashionStarNode m_stars;
    [Child("m_sliderProgress/text")] private ZorText m_textProgress;
    private Slider m_sliderProgress;
    private ZorText m_textName, m_textType, m_textLevel;
    private SceneObject m_goBattle, m_goRedPoint, m_goSelect;

    public void Init(uint faBaoId, Action<uint>? onClick, bool hasDot = true, bool isSelected = false)
    {
        var (data, configs) = (FaBaoNewDataMgr.Instance, FaBaoNewConfigMgr.Instance);
        // An id without a table row leaves the cell as it was, its old click handler included.
        if (configs.GetFaBaoBaseConfig(faBaoId) is not { } cfg) return;
        // A treasure the player lacks still gets an entry to read from, so the lines below need no
        // null checks.
        var (entry, isActive) = (data.GetEntryOrBlank(faBaoId), data.IsActive(faBaoId));
        m_picture.Init(cfg, !isActive && !data.CanActive(faBaoId), isActive);
        (m_textName.Text, m_textType.Text, m_textLevel.Text) = (cfg.FaBaoName, FaBaoTexts.Kind(cfg), FaBaoTexts.Level(entry));
        m_stars.Show(isActive);
        m_stars.SetStar((int)entry.Star, configs.GetMaxStar(faBaoId));
        // The bar is for treasures not yet activated. It is capped at full, and the divisor is at
        // least 1: 30 of 50 fragments give 0.6, 80 of 50 give 1, and a cost of 0 doesn't divide by
        // zero.
        m_sliderProgress.SceneObject.SetActive(!isActive);
        (m_textProgress.Text, m_sliderProgress.Value) = ($"{entry.ChipCnt}/{cfg.ActiveDebrisCnt}", Math.Min(1, entry.ChipCnt / Math.Max(1f, cfg.ActiveDebrisCnt)));
        m_goBattle.SetActive(data.IsBattle(faBaoId));
        // A list that passes hasDot as false hides the dot even when the treasure can be activated
        // or grown.
        m_goRedPoint.SetActive(hasDot && (data.CanActive(faBaoId) || data.CanGrow(faBaoId)));
        m_goSelect.SetActive(isSelected);
        BindClickEvent(_ => onClick?.Invoke(faBaoId));
    }
}
