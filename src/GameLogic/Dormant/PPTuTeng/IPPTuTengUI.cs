/*
 * Brings UI listeners a battle score or another player's data.
 */
namespace Q9Game;

[DEventInterface(DEventGroup.GroupUI)]
public interface IPPTuTengUI
{
    void RefreshBattlePPTTScore(int score);

    void RefreshPPTTModel(OtherPlayerData playerData);
}
