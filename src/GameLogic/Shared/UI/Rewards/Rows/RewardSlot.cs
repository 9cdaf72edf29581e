using Engine;
using net;
using ResDef;

namespace Q9Game;

/// <summary>A reward that may be claimable, locked, claimed, or still to be chosen. A rare one glows until it is claimed.</summary>
public sealed class RewardSlot : RewardItemEx
{
    private const float c_takenShade = 0.6f;
    private const uint c_lightEffect = 123, c_frameEffect = 124;

    private SceneObject m_goReady, m_goLock, m_goChoose, m_goChange, m_goSpecial;
    private Transform m_tfEffects;
    private UIEffectGo? m_frame, m_light;

    /// <summary>The lowest quality that glows.</summary>
    public ColorQuality GlowsFrom { get; set; } = ColorQuality.COLOR_CHEN;

    /// <summary>Marks the reward as claimable, with a red dot and a frame of light.</summary>
    public bool IsReady { set => m_goReady.SetActive(IsFramed = value); }

    /// <summary>Shows a frame of light, for a reward that can be claimed.</summary>
    public bool IsFramed { set => ShowEffect(ref m_frame, c_frameEffect, value); }

    /// <summary>Shows sparks, for a reward that is paid for or worth paying for.</summary>
    public bool Twinkles { set => ShowEffect(ref m_light, c_lightEffect, value); }

    /// <summary>Marks the reward with a red star.</summary>
    public bool IsSpecial { set => m_goSpecial.SetActive(value); }

    /// <summary>Shows a sign that a touch chooses another reward.</summary>
    public bool IsChangeable { set => m_goChange.SetActive(value); }

    /// <param name="award">Must not change while the slot is shown: pass a copy.</param>
    /// <param name="claim">Action of a touch on a claimable reward; null opens the item tips.</param>
    public void ShowAward(CSBootyAwardItem? award, bool isTaken = false, bool isLocked = false, Action? claim = null)
    {
        Show(award is not null);
        if (award is null)
            return;

        InitItem(award);
        SetShowHadGetState(isTaken, c_takenShade);
        ShowQualityEffect(!isTaken && GetQuality() >= GlowsFrom);
        ShowMarks(claim is not null, isLocked, isEmpty: false);
        if (claim is null)
            SetDefalutCB(award);
        else
            SetCallBack(_ => claim());
    }

    /// <param name="chosen">Null while nothing is chosen.</param>
    public void ShowChoice(CSBootyAwardItem? chosen, bool isUrgent, Action choose)
    {
        ShowAward(chosen);
        Show(true);
        if (chosen is null)
            ShowQualityEffect(false);

        ShowMarks(isUrgent, isLocked: false, isEmpty: chosen is null);
        IsChangeable = chosen is not null;
        SetCallBack(_ => choose());
    }

    private void ShowEffect(ref UIEffectGo? effect, uint id, bool isOn)
    {
        if (isOn)
            effect ??= CreateUIEffect(id, m_tfEffects);

        effect?.SetActive(isOn);
    }

    private void ShowMarks(bool isReady, bool isLocked, bool isEmpty)
    {
        IsReady = isReady;
        IsChangeable = false;
        IsSpecial = false;
        m_goLock.SetActive(isLocked);
        m_goChoose.SetActive(isEmpty);
    }
}
