using System.Numerics;
using Engine;
using net;

namespace Q9Game;

/// <summary>What is earned by reaching a count.</summary>
/// <param name="Rewards">Null when there is nothing to look at.</param>
public sealed record CountBox(uint Need, string Icon, CSBootyAwardList? Rewards, bool IsReached, bool IsTaken, Action Claim)
{
    public string Label { get; init; } = $"{Need}";

    /// <summary>Stands over its rewards.</summary>
    public string Hint { get; init; } = "";

    public bool CanClaim => IsReached && !IsTaken;
}

/// <summary>Boxes along a bar, each at the end of an equal share of it. Lives on a <c>CountBoxes</c> of the template.</summary>
public sealed class CountBoxRow : UIWindowWidget
{
    private readonly List<CountBoxItem> m_items = [];
    private ZorText m_textCount;
    private Slider m_sliderCount;
    private RectTransform m_tfBoxes;
    private SceneObject m_itemBox;

    /// <param name="needs">Ascending.</param>
    public static float FillOf(uint progress, IReadOnlyList<uint> needs)
    {
        var passed = needs.Count(need => need <= progress);
        if (passed == needs.Count) return 1;
        var last = passed == 0 ? 0 : needs[passed - 1];
        return (passed + ((float)(progress - last) / (needs[passed] - last))) / needs.Count;
    }

    public void ShowBoxes(string title, uint progress, IReadOnlyList<CountBox> boxes)
    {
        m_textCount.Text = title;
        m_sliderCount.Value = FillOf(progress, [.. boxes.Select(static box => box.Need).Order()]);
        AdjustIconNum(m_items, boxes.Count, m_tfBoxes, m_itemBox);
        foreach (var (i, box) in boxes.Index())
        {
            m_items[i].transform.AnchoredPosition = new Vector2(m_tfBoxes.Width * (i + 1) / boxes.Count, 0);
            m_items[i].ShowBox(box);
        }
    }
}

/// <summary>A touch claims it, or else shows what is in it.</summary>
public sealed class CountBoxItem : UIEventItem<CountBoxItem>
{
    private Image m_imgBox;
    private ZorText m_textNeed;
    private SceneObject m_goReady, m_goRedDot, m_goTaken;

    public void ShowBox(CountBox box)
    {
        UICommonCfg.SetSprite(m_imgBox, box.Icon);
        UISpriteHelper.Instance.SetGray(m_imgBox, box.IsTaken);
        m_textNeed.Text = box.Label;
        m_goReady.SetActive(box.CanClaim);
        m_goRedDot.SetActive(box.CanClaim);
        m_goTaken.SetActive(box.IsTaken);
        BindClickEvent(_ =>
        {
            if (box.CanClaim) box.Claim();
            else if (box.Rewards is not null) BoxPreviewUI.Open(box.Rewards, box.Hint);
        });
    }
}
