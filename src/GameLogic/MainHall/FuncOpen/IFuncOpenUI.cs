using ResDef;

namespace Q9Game;

[DEventInterface(DEventGroup.GroupUI)]
public interface IFuncOpenUI
{
    void ShowFuncOpenUI(FuncType funcType);

    void OnFuncOpenUIClose();
}
