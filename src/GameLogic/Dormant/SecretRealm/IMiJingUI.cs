using net;

namespace Q9Game;

/// <summary>Events of a battle in the secret realm.</summary>
[DEventInterface(DEventGroup.GroupUI)]
public interface IMiJingUI
{
    void ShowMiJingScoreChange(int score);

    void ShowRemainMonsterCnt(int remaining);

    void ShowTipsChange(MiJingTipsType tip);
}
