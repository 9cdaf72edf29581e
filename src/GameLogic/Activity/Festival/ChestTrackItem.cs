/*
 * Draws one chest at the place and with the readiness that ChestTrack has computed, and takes the
 * rest from the TrackChest.
 */
using Engine;

namespace Q9Game;

/// <summary>A chest of a <see cref="ChestTrack"/>.</summary>
public sealed class ChestTrackItem : UIEventItem<ChestTrackItem>
{
    private Image m_imgChest;
    private ZorText m_textNeed;
    private SceneObject m_goReady, m_goTaken;

    public void ShowChest(TrackChest chest, bool isReady, float x)
    {
        transform.AnchoredPosition = new(x, 0);
        m_textNeed.Text = $"{chest.Need}";
        UICommonCfg.SetSprite(m_imgChest, chest.Icon);
        UISpriteHelper.Instance.SetGray(m_imgChest, chest.IsTaken);
        // ChestTrack counts a taken chest as not ready, so this mark and the next exclude each
        // other.
        m_goReady.SetActive(isReady);
        m_goTaken.SetActive(chest.IsTaken);
    }
}
