/*
 * Events that ask for the mount's windows; HorseUIController listens and opens or closes them.
 */
namespace Q9Game;

[DEventInterface(DEventGroup.GroupUI)]
public interface IHorseUI
{
    void ShowHorseMainUI(EnumHorseMainUITabType tabType);

    void ShowSelectHorseSkillUI(bool isShow);

    void ShowHorseSkillUpLevelPage(uint skillGid);

    void ShowComposeResultUI(bool bSuccess, uint itemID);
}
