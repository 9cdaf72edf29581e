/*
 * Numbers the icon choices for a confirm button; Confirm, being 0, is the default value.
 */
namespace Q9Game;

public enum ConfirmUIBtnIconType
{
    Confirm = 0,
    Cancle = 1,
    Gray = 2,
    Hoary = 3,
    DarkGray = 4,
    Orange = 5,
    Green = 6,
    IsGray = 7,
}
