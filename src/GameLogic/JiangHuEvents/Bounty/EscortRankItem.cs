using net;

namespace Q9Game;

/// <summary>One of the best times, beside the battle for a new one.</summary>
public sealed class EscortRankItem : UIWindowWidget
{
    private ZorText m_textPlayerName, m_textLeftTime;

    /// <param name="rankIndex">From 1.</param>
    public void Init(int rankIndex, CSPlayerRankData data)
    {
        m_textPlayerName.Text = G.R(TextDefine.LabelId21180639, rankIndex, data.BaseData.RoleName);
        m_textLeftTime.Text = RankTexts.Value(CSRankIDCommonList.RANKID_PLAYER_CROSS_SVR_JIANGHU_BIAO, data);
    }
}
