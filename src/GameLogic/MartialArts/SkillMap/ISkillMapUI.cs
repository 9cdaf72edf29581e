namespace Q9Game;

/// <summary>Events of the skill map: opening its windows, and changes of its groups.</summary>
[DEventInterface(DEventGroup.GroupUI)]
public interface ISkillMapUI
{
    void ShowSkillMapUI();

    void ShowUnlockSkillUI(uint groupId);

    /// <param name="type">Kind of the id, a <see cref="ResDef.GROUPSKILLTYPE"/>.</param>
    void ShowSkillMapDetailsUI(uint skillId, uint type);

    void ShowSkillMapTipUI();

    /// <summary>The unlocked or selected groups have changed.</summary>
    void RefreshCutomShow();

    void OnUnlockSkillUIClose();

    /// <summary>A set has been unlocked since the login.</summary>
    void OnSkillUnlockDataChange(uint groupId);
}
