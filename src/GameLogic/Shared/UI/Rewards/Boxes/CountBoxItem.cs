/*
 * Draws one reward box from a CountBox and handles its touches. ShowBox sets the picture, texts
 * and markers and binds a click handler that keeps the same CountBox, so it has to be called again
 * when the box's state changes.
 */
using Engine;

namespace Q9Game;

/// <summary>A box of a <see cref="CountBoxRow"/>. A touch claims its rewards or shows their preview.</summary>
public sealed class CountBoxItem : UIEventItem<CountBoxItem>
{
    private const uint c_readyEffect = 40;

    private Image m_imgBox;
    private ZorText m_textNeed, m_textAmount;
    private SceneObject m_goReady, m_goRedDot, m_goTaken, m_goChosen;

    /// <summary>Scales the picture; the texts keep their size.</summary>
    public float BoxScale { set => m_imgBox.Transform.LocalScale = new(value); }

    public void ShowBox(CountBox box, Func<bool> mayTouch)
    {
        UICommonCfg.SetSprite(m_imgBox, box.Icon);
        UISpriteHelper.Instance.SetGray(m_imgBox, box.IsTaken || (box.IsGreyUntilReached && !box.IsReached));
        m_textNeed.Text = box.Label;
        m_textAmount.Text = box.Count;
        m_goReady.SetActive(box.CanClaim);
        m_goRedDot.SetActive(box.CanClaim);
        m_goTaken.SetActive(box.IsTaken);
        m_goChosen.SetActive(box.IsChosen);
        BindClickEvent(_ =>
        {
            // Asked at the moment of the touch, not when the box is drawn, so the answer reflects
            // the current state.
            if (mayTouch())
                OnTouched(box);
        });
    }

    protected override void OnCreate() => CreateUIEffect(c_readyEffect, m_goReady.Transform);

    /// <summary>
    /// The first match wins: Touch replaces everything else, claiming goes before the preview, and
    /// a box with none of these ignores the touch.
    /// </summary>
    private void OnTouched(CountBox box)
    {
        if (box.Touch is not null)
            box.Touch();
        else if (box.CanClaim)
            box.Claim();
        else if (box.Rewards is not null)
            BoxPreviewUI.Open(box.Rewards, transform, box.Hint);
    }
}
