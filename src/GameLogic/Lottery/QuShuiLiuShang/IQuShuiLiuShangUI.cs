/*
 * Carries the feast's opening, data changes and draw results to listeners.
 */
using net;

namespace Q9Game;

[DEventInterface(DEventGroup.GroupUI)]
public interface IQuShuiLiuShangUI
{
    void ShowQuShuiLiuShangUI();

    void UpdateData();

    void UpdateDrawPrizeData(CSQuShuiDrawPrizeRes res);
}
