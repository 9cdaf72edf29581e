namespace Q9Game;

/// <summary>Questions that the player answers with a button.</summary>
[DEventInterface(DEventGroup.GroupUI)]
public interface IConfirmUI
{
    void ShowTipTitleConfirmUI(ButtonTipTitleConfirmUIParam uiParam);

    void CloseTipTitleConfirmUI();
}
