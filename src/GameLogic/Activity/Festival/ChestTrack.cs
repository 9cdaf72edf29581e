using Engine;
using net;

namespace Q9Game;

public sealed record TrackChest(long Need, CSBootyAwardList Rewards, bool IsTaken, string Icon, Action Claim);

/// <summary>Chests along a bar that fills with a score. Lives on a <c>ChestTrack</c> of the template.</summary>
public sealed class ChestTrack : UIWindowWidget
{
    private const float c_leastStep = 90;

    private readonly List<ChestTrackItem> m_chests = [];
    [Child] private ShotArrowBoxDisplayPage m_preview;
    private RectTransform m_tfTrack, m_tfView;
    private Slider m_sliderScore;
    private ZorText m_textScore;

    /// <summary>The chests stand at equal steps, whatever they need.</summary>
    /// <returns>How much of the bar is filled, from 0 to 1.</returns>
    public static float FillOf(long score, IReadOnlyList<long> needs)
    {
        var passed = needs.TakeWhile(need => need <= score).Count();
        if (passed == needs.Count) return 1;
        var from = passed == 0 ? 0 : needs[passed - 1];
        return (passed + ((float)(score - from) / (needs[passed] - from))) / needs.Count;
    }

    /// <param name="chests">The smallest first.</param>
    public void ShowChests(long score, IReadOnlyList<TrackChest> chests)
    {
        var margin = -m_sliderScore.Get<RectTransform>()!.SizeDelta.X;
        var step = Math.Max(c_leastStep, (m_tfView.SizeDelta.X - margin) / Math.Max(1, chests.Count));
        m_tfTrack.SizeDelta = m_tfTrack.SizeDelta with { X = (step * chests.Count) + margin };
        (m_textScore.Text, m_sliderScore.Value) = ($"{score}", FillOf(score, [.. chests.Select(static chest => chest.Need)]));
        AdjustIconNum(m_chests, chests.Count, m_tfTrack);
        foreach (var (i, chest) in chests.Index())
        {
            var isReady = !chest.IsTaken && score >= chest.Need;
            m_chests[i].ShowChest(chest, isReady, step * (i + 1));
            m_chests[i].BindClickEvent(isReady ? _ => chest.Claim() : _ => m_preview.ShowBootyList(chest.Rewards));
        }
    }

    protected override void BindMemberProperty() => m_preview.Show(false);
}
