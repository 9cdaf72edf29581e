using net;

namespace Q9Game;

/// <summary>What goes on in a battle of the secret realm.</summary>
[DEventInterface(DEventGroup.GroupUI)]
public interface IMiJingUI
{
    void ShowMiJingScoreChange(int score);

    void ShowRemainMonsterCnt(int remaining);

    void ShowTipsChange(MiJingTipsType tip);
}
