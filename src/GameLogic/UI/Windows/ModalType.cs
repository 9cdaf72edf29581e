namespace Q9Game;

/// <summary>What lies behind a window. It takes every touch beside the window, and may close it.</summary>
public enum ModalType
{
    NormalType = 0,
    TransparentType = 1,
    NormalHaveClose = 2,
    TransparentHaveClose = 3,

    /// <summary>Nothing: what is below can be touched.</summary>
    NoneType = 4,
}
