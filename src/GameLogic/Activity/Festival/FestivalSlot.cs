using Engine;
using net;

namespace Q9Game;

/// <summary>A reward that may be taken, locked, waiting, or still to be chosen.</summary>
public sealed class FestivalSlot : RewardItemEx
{
    private SceneObject m_goReady, m_goLock, m_goChoose;

    /// <param name="claim">While it waits to be taken; else a touch tells about it.</param>
    public void ShowAward(CSBootyAwardItem? award, bool isTaken = false, bool isLocked = false, Action? claim = null)
    {
        const float takenShade = 0.6f;
        Show(award is not null);
        if (award is null) return;
        InitItem(award);
        SetShowHadGetState(isTaken, takenShade);
        ShowMarks(claim is not null, isLocked, isEmpty: false);
        if (claim is null) SetDefalutCB(award);
        else SetCallBack(_ => claim());
    }

    /// <param name="chosen">Null while the player hasn't.</param>
    public void ShowChoice(CSBootyAwardItem? chosen, bool isUrgent, Action choose)
    {
        ShowAward(chosen);
        Show(true);
        ShowMarks(isUrgent, isLocked: false, isEmpty: chosen is null);
        SetCallBack(_ => choose());
    }

    private void ShowMarks(bool isReady, bool isLocked, bool isEmpty)
    {
        m_goReady.SetActive(isReady);
        m_goLock.SetActive(isLocked);
        m_goChoose.SetActive(isEmpty);
    }
}
