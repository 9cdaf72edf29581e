using net;

namespace Q9Game;

/// <summary>Events of the wheel of luck.</summary>
[DEventInterface(DEventGroup.GroupUI)]
public interface ILuckWheelUI
{
    void ShowLuckWheelUI();

    void ReFreshTableCellData();

    void ReFreshBoxData();

    void TurntableTurnSucc(CSTurntableTurnRes res);
}
