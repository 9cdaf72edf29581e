/*
 * Events of the fireworks draw: opening its windows, changed data and a draw's result.
 */
using net;

namespace Q9Game;

[DEventInterface(DEventGroup.GroupUI)]
public interface IFireworksUI
{
    void FireworksDataChange();

    void ShowFireworksGetGoodsUI();

    void ShowFireworksUI();

    void ChouJiangSuccess(CSYanHuaActChouJiangRes res);
}
