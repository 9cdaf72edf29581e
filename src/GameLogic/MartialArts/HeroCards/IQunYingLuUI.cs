using net;

namespace Q9Game;

/// <summary>Pages of the window of hero cards.</summary>
public enum QunYingLuType
{
    eQunYingPage,
    eQunYingWine,
    eQunYingBag,
    eQunYingChange,
}

/// <summary>Events of hero cards: opening their windows, and changes of their data.</summary>
[DEventInterface(DEventGroup.GroupUI)]
public interface IQunYingLuUI
{
    void ShowQunYingLuUI(QunYingLuType page);

    void UpdateQunYingChapeterData();

    void ShowQunYingLevelInfoUI(uint chapterId);

    void ShowQunYingWineAwardUI(CSTakeCardTakeRes res);

    void UpdateQunYingBagUI();

    void ShowCardInfoTipUI(uint cardId, bool showResolve);

    void ShowCardResolveUI(uint cardId);

    void UpdateTakeCardData(CSTakeCardDataRes res);

    void UpdateTakeCardDataByType(CSTakeCardBaseData state);

    /// <summary>Sets whether the window with the drawn cards is skipped.</summary>
    void JumpTackCardAnim(bool skip);

    void RefreshCardChip();
}
