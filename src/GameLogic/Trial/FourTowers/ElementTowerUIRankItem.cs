using Engine;
using net;

namespace Q9Game;

/// <summary>One of the best players of a tower.</summary>
public sealed class ElementTowerUIRankItem : UIWindowWidget
{
    private static readonly System.Numerics.Vector2 s_firstSize = new(42, 47), s_size = new(39, 39);

    private Image m_imgRankBg, m_imgRankIcon;
    private ZorText m_textPlayerName, m_textFloor;

    /// <param name="best">Null for a vacant place, and until the leaderboard has arrived. Both show a dash.</param>
    public void Refresh(string background, int rank, CSPlayerRankData? best)
    {
        UICommonCfg.SetSprite(m_imgRankBg, background);
        UICommonCfg.SetSprite(m_imgRankIcon, UICommonCfg.GetRankImg(rank));
        m_imgRankIcon.Rect.SizeDelta = rank == 1 ? s_firstSize : s_size;
        m_textPlayerName.Text = best?.BaseData.RoleName ?? G.R(TextDefine.ID_LABEL_VACANT);
        m_textFloor.Text = best is null ? "" : G.R(TextDefine.ID_LABEL_TOWER_FLOOR_SHORT, best.SpecParam.FirstOrDefault());
    }
}
