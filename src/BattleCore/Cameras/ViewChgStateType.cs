namespace BattleCore;

/// <summary>The stages of a zoom change.</summary>
public enum ViewChgStateType
{
    Start = 0, // zooming to the new value
    Keep = 1, // staying there
    Revert = 2, // zooming back
    End = 3, // no change
}
