/*
 * Declares the fashion events that windows listen to; FashionNetMgr raises the result events from
 * its reply handlers, and FigureCover hides and shows models through ShowFashionUIModel.
 */
namespace Q9Game;

[DEventInterface(DEventGroup.GroupUI)]
public interface IFashionUI
{
    void UpdateFashionData();

    void ActiveFashionSuccessResult(uint fashionId);

    void WearFashionSuccessResult(uint fashionId);

    void UnWearFashionSuccessResult(uint fashionId);

    void UpQualityFashionResult(uint fashionId, bool success);

    void ShowFashionActiveUI(uint fashionId);

    void ShowFashionUIModel(bool isShow);

    void ShowFashionUpStarUI(uint fashionId);

    void UpdateFashionYuanFenData();
}
