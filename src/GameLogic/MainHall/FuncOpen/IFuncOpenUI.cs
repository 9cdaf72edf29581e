using ResDef;

namespace Q9Game;

/// <summary>Events of the window that announces a newly unlocked function.</summary>
[DEventInterface(DEventGroup.GroupUI)]
public interface IFuncOpenUI
{
    void ShowFuncOpenUI(FuncType funcType);

    void OnFuncOpenUIClose();
}
