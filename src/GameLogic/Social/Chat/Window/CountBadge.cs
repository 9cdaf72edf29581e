namespace Q9Game;

/// <summary>Badge with the number of unread messages. Hidden for 0.</summary>
public sealed class CountBadge : UIWindowWidget
{
    private const int c_max = 99;

    private ZorText m_textRedNum;

    public void SetCount(int count)
    {
        gameObject.SetActive(count > 0);
        m_textRedNum.Text = count > c_max ? $"{c_max}+" : $"{count}";
    }
}
