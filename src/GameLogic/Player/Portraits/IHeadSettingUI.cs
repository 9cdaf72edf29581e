namespace Q9Game;

/// <summary>Windows, selection and changes of heads, frames and titles.</summary>
[DEventInterface(DEventGroup.GroupUI)]
public interface IHeadSettingUI
{
    void ShowHeadSettingUI();

    /// <summary>Raised when the server has sent what the player owns and wears.</summary>
    void UpdateHeadInfo();

    void ShowPlayerChooseLocalPhotoUI();

    void SelectHeadItem(PlayerHeadItemParam param);

    /// <summary>Raised when the player wears another head, frame or chat frame.</summary>
    void HeadInfoChange();

    /// <param name="titleId">0: no title is worn.</param>
    void TitleIdChange(uint titleId);

    /// <summary>Shows or hides the game circle's button. The host draws it over all windows, so dialogs over the settings hide it.</summary>
    void ShowGameClubButton(bool isShow);

    void ClosePlayerSelectPage();
}
