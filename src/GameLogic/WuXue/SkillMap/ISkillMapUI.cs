namespace Q9Game;

[DEventInterface(DEventGroup.GroupUI)]
public interface ISkillMapUI
{
    void ShowSkillMapUI();

    void ShowUnlockSkillUI(uint groupId);

    /// <param name="type">What the id names: 1 a skill, 2 a buff, 3 an effect.</param>
    void ShowSkillMapDetailsUI(uint skillId, uint type);

    void ShowSkillMapTipUI();

    void RefreshCutomShow();

    void OnUnlockSkillUIClose();

    /// <summary>A set has been unlocked while playing.</summary>
    void OnSkillUnlockDataChange(uint groupId);
}
