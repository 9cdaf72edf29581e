using net;

namespace Q9Game;

/// <summary>Events of pills.</summary>
[DEventInterface(DEventGroup.GroupUI)]
public interface IDanYaoUI
{
    void OnDanYaoCompoundSuccess(CSBootyAwardList awardList);

    /// <summary>The player has taken pills.</summary>
    void OnDanYaoDataChange();
}
