namespace Q9Game;

/// <summary>Events of the totem game.</summary>
[DEventInterface(DEventGroup.GroupUI)]
public interface IPPTuTengUI
{
    void RefreshBattlePPTTScore(int score);

    void RefreshPPTTModel(OtherPlayerData playerData);
}
