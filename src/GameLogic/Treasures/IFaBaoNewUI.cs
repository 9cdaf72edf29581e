using net;

namespace Q9Game;

/// <summary>The tabs of <see cref="FaBaoNewMainUI"/>.</summary>
public enum FaBaoNewPageType
{
    FaBaoGe,
    XunBao,
    SuiPian,
    Suit,
    Battle,
}

/// <summary>Events of magic treasures: opening their windows, and changes of their data.</summary>
[DEventInterface(DEventGroup.GroupUI)]
public interface IFaBaoNewUI
{
    void ShowFaBaoNewMainUI(FaBaoNewPageType type);

    void ShowFaBaoNewBattleSelectUI(byte slot);

    void ShowFaBaoNewActiveUI(uint faBaoId);

    void ShowFaBaoNewDevelopUI(uint faBaoId);

    void ShowFaBaoNewSuitTipsUI(uint faBaoId);

    void ShowFaBaoNewLotteryExplainUI();

    void ShowFaBaoNewRecordUI();

    void FaBaoDataChange();

    void FaBaoRecordChange();

    void FaBaoXunBaoEnsureCountChange();

    /// <summary>Reveals the rewards of a hunt.</summary>
    void PlayXunBaoAnimation(CSBootyAwardList awardList);

    void ShowFaBaoNewGongMingSelectUI(uint faBaoId);

    void ShowSuiPianChangeUI();

    void ShowSkillVideoUI(string videoPath);

    /// <summary>Opens the list of the effects at each star level.</summary>
    void ShowFaBaoEffectInfo(uint faBaoId);

    /// <summary>Asks whether to put the selected treasure into the slot, although another one has the same effect.</summary>
    void ShowFaBaoBattleTipsUI(byte slot);
}
