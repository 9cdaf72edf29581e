/*
 * Names the pages of the treasure hall and declares the events through which treasure windows are
 * opened and told of changes. Senders call the interface through GameEvent.Get, while windows
 * listen by the matching ids of IFaBaoNewUI_Event.
 */
using net;

namespace Q9Game;

/// <summary>The tabs of <see cref="FaBaoNewMainUI"/>.</summary>
public enum FaBaoNewPageType
{
    /// <summary>
    /// The values run from 0 to 4 and are cast to int as page ids, so a new page needs its own
    /// BindPage call in FaBaoNewMainUI.
    /// </summary>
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

    /// <summary>
    /// Carries no treasure id, so listeners such as the hall and its pages read everything again.
    /// </summary>
    void FaBaoDataChange();

    void FaBaoRecordChange();

    void FaBaoXunBaoEnsureCountChange();

    void PlayXunBaoAnimation(CSBootyAwardList awardList);

    void ShowFaBaoNewGongMingSelectUI(uint faBaoId);

    void ShowSuiPianChangeUI();

    void ShowSkillVideoUI(string videoPath);

    void ShowFaBaoEffectInfo(uint faBaoId);

    void ShowFaBaoBattleTipsUI(byte slot);
}
