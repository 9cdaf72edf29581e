using net;

namespace Q9Game;

[DEventInterface(DEventGroup.GroupUI)]
public interface ILuckWheelUI
{
    void ShowLuckWheelUI();

    void ReFreshTableCellData();

    void ReFreshBoxData();

    void TurntableTurnSucc(CSTurntableTurnRes res);
}
