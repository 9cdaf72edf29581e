using System.Numerics;
using net;

namespace Q9Game;

[DEventInterface(DEventGroup.GroupUI)]
public interface IFullRiceUI
{
    void UpdateActCfg();

    void UpdateActData();

    void OnClickCellItem(CSBootyAwardList bootyList, Vector3 position);

    void OnRedStateChange();
}
