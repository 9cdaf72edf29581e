using net;

namespace Q9Game;

/// <summary>The pages of the book of heroes.</summary>
public enum QunYingLuType
{
    eQunYingPage,
    eQunYingWine,
    eQunYingBag,
    eQunYingChange,
}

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

    /// <summary>Whether draws do without the window that shows their cards.</summary>
    void JumpTackCardAnim(bool skip);

    void RefreshCardChip();
}
