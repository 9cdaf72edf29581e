namespace Q9Game;

/// <summary>What is worn and chosen among heads, frames and titles.</summary>
[DEventInterface(DEventGroup.GroupUI)]
public interface IHeadSettingUI
{
    void ShowHeadSettingUI();

    void UpdateHeadInfo();

    void ShowPlayerChooseLocalPhotoUI();

    void SelectHeadItem(PlayerHeadItemParam param);

    void HeadInfoChange();

    /// <param name="titleId">0: no title is worn.</param>
    void TitleIdChange(uint titleId);

    /// <summary>The button of the game's circle lies over all windows, so whatever covers the settings hides it.</summary>
    void ShowGameClubButton(bool isShow);

    void ClosePlayerSelectPage();
}
