using Engine;
using net;

namespace Q9Game;

/// <summary>Base of the reward windows with a tab for ranks and one for levels. Their template is a <c>ModeAwardSheet</c>.</summary>
public abstract class ModeAwardUI(CSRankIDCommonList board) : RankPrizesUI(board)
{
    private Toggle m_toggleLevels;

    protected abstract IEnumerable<RankPrize> LevelPrizes { get; }

    protected override bool IsRanking => !m_toggleLevels.IsOn;

    protected override void BindMemberProperty()
    {
        base.BindMemberProperty();
        m_toggleLevels.Changed.Add(isOn => ShowPrizes(isOn ? LevelPrizes : Prizes));
    }
}
