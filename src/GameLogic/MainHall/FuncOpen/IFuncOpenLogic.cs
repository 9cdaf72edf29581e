using ResDef;

namespace Q9Game;

[DEventInterface(DEventGroup.GroupLogic)]
public interface IFuncOpenLogic
{
    /// <param name="changeList">What has opened since the last time; after the login all that is open.</param>
    void OnFuncOpenDataChange(FuncOpenTypeList changeList);

    /// <summary>Opened while playing, not before.</summary>
    void OnFuncOpen(FuncType type);

    /// <summary>Asks the entries of a function to look at their red dots again.</summary>
    void UpdateEnterRedNote(FuncType type);
}

public sealed record FuncOpenTypeList(IReadOnlyList<uint> Data);
