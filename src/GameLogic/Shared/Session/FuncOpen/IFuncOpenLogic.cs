using ResDef;

namespace Q9Game;

/// <summary>Events of the functions that unlock as the player progresses.</summary>
[DEventInterface(DEventGroup.GroupLogic)]
public interface IFuncOpenLogic
{
    /// <param name="changeList">The functions unlocked since the last event; after the login, all unlocked ones.</param>
    void OnFuncOpenDataChange(FuncOpenTypeList changeList);

    /// <summary>Raised when a function is unlocked, but not for those at the login.</summary>
    void OnFuncOpen(FuncType type);

    /// <summary>Requests a refresh of the red dots on a function's buttons.</summary>
    void UpdateEnterRedNote(FuncType type);
}

/// <summary>The numbers of functions that were unlocked.</summary>
public sealed record FuncOpenTypeList(IReadOnlyList<uint> Data);
