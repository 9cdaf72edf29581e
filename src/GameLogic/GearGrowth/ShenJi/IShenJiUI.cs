/*
 * Names the tabs of the machine window and declares the events around machines, among them
 * SendCreateShenJiInBattle, which moves the battle button on to its next machine.
 */
namespace Q9Game;

public enum ShenJiTabType
{
    Base,
    Stage,
    Refit,
}

[DEventInterface(DEventGroup.GroupUI)]
public interface IShenJiUI
{
    void UpdateShenJiData();

    void ShowShenJiMainUI(ShenJiTabType type);

    void ShowShenJiJiBanUI();

    void ShowShenJiUpStarUI(uint refitId);

    void ShowShenJiActiveUI(uint refitId, uint star);

    void HandelSelectRefitItemShowModel(uint modelId);

    void SendCreateShenJiInBattle(uint shenJiId, bool startUse);

    void ShowSkillVideoUI(string videoPath);
}
