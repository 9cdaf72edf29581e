using net;

namespace Q9Game;

/// <summary>Events of the river feast.</summary>
[DEventInterface(DEventGroup.GroupUI)]
public interface IQuShuiLiuShangUI
{
    void ShowQuShuiLiuShangUI();

    void UpdateData();

    void UpdateDrawPrizeData(CSQuShuiDrawPrizeRes res);
}
