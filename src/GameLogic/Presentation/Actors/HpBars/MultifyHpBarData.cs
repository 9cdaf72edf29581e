using Engine;

namespace Q9Game;

/// <summary>HP display of an actor with several bars. They lie behind each other, each in another colour than the last.</summary>
public sealed class MultifyHpBarData
{
    private static readonly Color[] s_colors =
    [
        new Color32(255, 55, 55, 255), new Color32(255, 107, 55, 255), new Color32(255, 196, 55, 255), new Color32(75, 209, 90, 255),
        new Color32(69, 225, 244, 255), new Color32(59, 127, 255, 255), new Color32(177, 55, 255, 255),
    ];

    private Image? m_imgHp, m_imgHpBack;
    private Label? m_textHpCount;
    private int m_lastHpIndex = -1, m_curHpCount;

    public static Color InitColor => new Color32(142, 44, 204, 255);

    public void Start(Image imgHp, Image? imgHpBack, Label? textHpCount, int hpCount)
    {
        m_imgHp = imgHp;
        m_imgHpBack = imgHpBack;
        m_textHpCount = textHpCount;
        imgHp.Color = InitColor;
        ShowNext(hpCount);
    }

    /// <summary>Shows the bar behind when the front one is empty.</summary>
    public void SetCurHpCount(int hpCount)
    {
        if (hpCount == m_curHpCount)
            return;

        if (m_imgHpBack is not null)
            m_imgHp!.Color = m_imgHpBack.Color;

        ShowNext(hpCount);
    }

    private void ShowNext(int hpCount)
    {
        m_curHpCount = hpCount;
        if (m_imgHpBack is not null)
            m_imgHpBack.Color = GetRandomColor();

        if (m_textHpCount is not null)
            m_textHpCount.Text = hpCount < 1 ? "" : $"X{hpCount}";
    }

    private Color GetRandomColor()
    {
        // Any colour but the last one: a step around the list that isn't a full round.
        m_lastHpIndex = m_lastHpIndex < 0
            ? GameRandom.Instance.Next(s_colors.Length)
            : (m_lastHpIndex + GameRandom.Instance.Next(1, s_colors.Length)) % s_colors.Length;
        return s_colors[m_lastHpIndex];
    }
}
