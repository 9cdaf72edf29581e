using Engine;
using net;

namespace Q9Game;

/// <summary>What the ranks of a mode earn, and on a second tab what its levels do. Its template is a <c>ModeAwardSheet</c>.</summary>
public abstract class ModeAwardUI(CSRankIDCommonList board) : RankPrizesUI(board)
{
    private Toggle m_toggleLevels;

    protected abstract IEnumerable<RankPrize> LevelPrizes { get; }

    protected override void BindMemberProperty()
    {
        base.BindMemberProperty();
        m_toggleLevels.Changed.Add(isOn => ShowPrizes(isOn ? LevelPrizes : Prizes));
    }
}
