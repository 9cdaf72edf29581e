namespace Q9Game;

[DEventInterface(DEventGroup.GroupUI)]
public interface ISkillMapUI
{
    void ShowSkillMapUI();

    void ShowUnlockSkillUI(uint groupId);

    /// <param name="type">What the id is of: 1 skill, 2 buff, 3 effect.</param>
    void ShowSkillMapDetailsUI(uint skillId, uint type);

    void ShowSkillMapTipUI();

    void RefreshCutomShow();

    void OnUnlockSkillUIClose();

    /// <summary>A set has been unlocked since the login.</summary>
    void OnSkillUnlockDataChange(uint groupId);
}
