namespace Q9Game;

/// <summary>Backgrounds of the buttons in questions. <see cref="UICommonCfg.GetConfirmUIBtnIcon(ConfirmUIBtnIconType)"/> has their sprites.</summary>
public enum ConfirmUIBtnIconType
{
    Confirm = 0,
    Cancle = 1,
    Gray = 2,
    Hoary = 3,
    DarkGray = 4,
    Orange = 5,
    Green = 6,
    IsGray = 7, // the yellow of a disabled button, which is drawn in gray
}
