/*
 * Creates the player's figure once, enlarges it and keeps its "Moving" flag set; without player
 * data the model isn't updated.
 */
namespace Q9Game;

/// <summary>The hero, always in his running animation.</summary>
public sealed class TourHero : UIWindowWidget
{
    private const float c_scale = 130;

    private UIActorWidget m_figure = null!;

    protected override void OnCreate()
    {
        m_figure = CreateWidget<UIActorWidget>("m_goFigure");
        m_figure.ChangeScale(c_scale);
        if (DataCenterSys.Instance.m_curPlayerData is not null)
            m_figure.UpdateMainPlayerModel(weaponID: 0);
    }

    /// <summary>
    /// Repeated on each update, so the flag takes hold once an animator exists.
    /// </summary>
    protected override void OnUpdate() => m_figure.UIActor.Animator?.MainAnimator?.SetBool("Moving", true);
}
