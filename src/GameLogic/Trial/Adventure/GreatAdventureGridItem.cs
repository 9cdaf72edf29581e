using Engine;
using net;

namespace Q9Game;

/// <summary>A field of the board with its reward.</summary>
public sealed class GreatAdventureGridItem : UIEventItem<GreatAdventureGridItem>
{
    private Image m_imgIcon;
    private SceneObject m_goTaken;
    private CSBootyAwardItem? m_award;

    /// <param name="isFresh">A new lap has begun, so no reward counts as taken.</param>
    public void Init(CSChessboardGridEntry? grid, bool isFresh)
    {
        m_award = grid?.BootyList.FirstAward();
        var isTaken = m_award is not null && grid!.IsGet != 0 && !isFresh;
        m_goTaken.SetActive(isTaken);
        m_imgIcon.SceneObject.SetActive(m_award is not null);
        if (m_award is null)
            return;

        UICommonCfg.SetSprite(m_imgIcon, BootyHelper.GetBaseShowData(m_award).Icon);
        UISpriteHelper.Instance.SetGray(m_imgIcon, isTaken);
    }

    protected override void BindMemberProperty() => BindClickEvent(_ =>
    {
        if (m_award is not null)
            EquipItem.ClickItemFunc(null, m_award);
    });
}
