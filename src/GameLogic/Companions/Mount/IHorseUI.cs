namespace Q9Game;

/// <summary>Events that open the windows of the mount.</summary>
[DEventInterface(DEventGroup.GroupUI)]
public interface IHorseUI
{
    void ShowHorseMainUI(EnumHorseMainUITabType tabType);

    void ShowSelectHorseSkillUI(bool isShow);

    void ShowHorseSkillUpLevelPage(uint skillGid);

    void ShowComposeResultUI(bool bSuccess, uint itemID);
}
