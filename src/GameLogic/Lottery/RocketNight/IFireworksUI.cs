using net;

namespace Q9Game;

/// <summary>Events of the rocket night.</summary>
[DEventInterface(DEventGroup.GroupUI)]
public interface IFireworksUI
{
    void FireworksDataChange();

    void ShowFireworksGetGoodsUI();

    void ShowFireworksUI();

    void ChouJiangSuccess(CSYanHuaActChouJiangRes res);
}
