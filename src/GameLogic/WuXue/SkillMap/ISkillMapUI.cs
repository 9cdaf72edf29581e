namespace Q9Game;

[DEventInterface(DEventGroup.GroupUI)]
public interface ISkillMapUI
{
    void ShowSkillMapUI();

    void ShowUnlockSkillUI(uint groupId);

    /// <param name="type">Kind of the id, a <see cref="ResDef.GROUPSKILLTYPE"/>.</param>
    void ShowSkillMapDetailsUI(uint skillId, uint type);

    void ShowSkillMapTipUI();

    void RefreshCutomShow();

    void OnUnlockSkillUIClose();

    /// <summary>A set has been unlocked since the login.</summary>
    void OnSkillUnlockDataChange(uint groupId);
}
