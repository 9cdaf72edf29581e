namespace Q9Game;

/// <summary>Events of outfits: opening their windows, the results of requests, and changes of their data.</summary>
[DEventInterface(DEventGroup.GroupUI)]
public interface IFashionUI
{
    void UpdateFashionData();

    void ActiveFashionSuccessResult(uint fashionId);

    void WearFashionSuccessResult(uint fashionId);

    void UnWearFashionSuccessResult(uint fashionId);

    void UpQualityFashionResult(uint fashionId, bool success);

    void ShowFashionActiveUI(uint fashionId);

    /// <summary>Shows or hides the models in open windows, so that a window on top isn't disturbed by them.</summary>
    void ShowFashionUIModel(bool isShow);

    void ShowFashionUpStarUI(uint fashionId);

    void UpdateFashionYuanFenData();
}
