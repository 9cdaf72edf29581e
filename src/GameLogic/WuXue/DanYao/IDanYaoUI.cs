using net;

namespace Q9Game;

[DEventInterface(DEventGroup.GroupUI)]
public interface IDanYaoUI
{
    void OnDanYaoCompoundSuccess(CSBootyAwardList awardList);

    /// <summary>What is being cooked, or what has been taken.</summary>
    void OnDanYaoDataChange();
}
