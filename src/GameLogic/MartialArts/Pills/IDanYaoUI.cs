using net;

namespace Q9Game;

/// <summary>Events of pills.</summary>
[DEventInterface(DEventGroup.GroupUI)]
public interface IDanYaoUI
{
    void OnDanYaoCompoundSuccess(CSBootyAwardList awardList);

    /// <summary>The pills that are being cooked or have been taken have changed.</summary>
    void OnDanYaoDataChange();
}
