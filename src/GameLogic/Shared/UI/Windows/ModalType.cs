namespace Q9Game;

/// <summary>The backdrop of a window. It blocks touches beside the window; with a HaveClose type such a touch closes the window.</summary>
public enum ModalType
{
    NormalType = 0,
    TransparentType = 1,
    NormalHaveClose = 2,
    TransparentHaveClose = 3,
    NoneType = 4, // no backdrop: the windows below can be touched
}
