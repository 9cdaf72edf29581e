using net;

namespace Q9Game;

/// <summary>A row of the best times that a bounty battle shows.</summary>
public sealed class EscortRankItem : UIWindowWidget
{
    private const int c_minute = 60;

    private ZorText m_textPlayerName, m_textLeftTime;

    /// <param name="rankIndex">1 is the best.</param>
    public void Init(int rankIndex, CSPlayerRankData data)
    {
        m_textPlayerName.Text = G.R(TextDefine.ID_LABEL_BOUNTY_RANK_NAME, rankIndex, data.BaseData.RoleName);
        // The second parameter of this leaderboard is the time in seconds.
        var (minutes, seconds) = Math.DivRem(data.SpecParam.ElementAtOrDefault(1), c_minute);
        m_textLeftTime.Text = minutes > 0
            ? G.R(TextDefine.ID_LABEL_BOUNTY_MINUTES, $"{minutes:00}", $"{seconds:00}")
            : $"{seconds:00}{G.R(TextDefine.ID_LABEL_COMM_SECOND)}";
    }
}
