/*
 * Checks that an ActorAnimatorAgent keeps the values set on it and passes them to the animators of
 * an actor's parts. One test sets the values before any animator exists, the other destroys one of
 * two animators. Both take their animators from CreateAnimator, which gives each its own scene
 * object.
 */
using Engine;
using GameLogic.Tests.Frame;
using Q9Game;

namespace GameLogic.Tests.Presentation;

public sealed class ActorAnimatorAgentTests : FrameTest
{
    private readonly ActorAnimatorAgent m_agent = new();

    [Fact]
    public void Animator_parameters_apply_to_parts_that_are_added_later()
    {
        m_agent.SetBool(AnimatorParamDefine.Moving, true);
        m_agent.SetInteger(AnimatorParamDefine.SkillIndex, 3);
        m_agent.SetTrigger(AnimatorParamDefine.Show);
        m_agent.SetSpeed(2);
        m_agent.SetLayerWeight((int)ActorAnimLayer.HorseLayer, 1);
        m_agent.SetLayerWeight(7, 1); // No model has so many layers.

        // The animator is created only now, so the values found below can only come from what the
        // agent has stored.
        var animator = CreateAnimator();
        m_agent.AddAnimator(animator);
        m_agent.ReBindAnimator(animator);

        Assert.True(animator.GetBool(AnimatorParamDefine.Moving));
        Assert.Equal(3, animator.GetInteger(AnimatorParamDefine.SkillIndex));
        Assert.False(animator.GetBool(AnimatorParamDefine.Show)); // Triggers aren't stored.
        Assert.Equal(2, animator.Speed);
        Assert.Equal(1, animator.GetLayerWeight((int)ActorAnimLayer.HorseLayer));
    }

    [Fact]
    public void Destroyed_animators_are_skipped()
    {
        var (gone, left) = (CreateAnimator(), CreateAnimator());
        m_agent.AddAnimator(gone);
        m_agent.AddAnimator(left);
        // The agent isn't told, so it still holds this animator and meets it before the remaining
        // one. An exception there would keep ImpactId from reaching the second.
        EngineObject.DestroyNow(gone.SceneObject);
        m_agent.SetInteger(AnimatorParamDefine.ImpactId, 1);
        Assert.Equal(1, left.GetInteger(AnimatorParamDefine.ImpactId));
    }

    private static Animator CreateAnimator()
    {
        var animator = new SceneObject("part").Add<Animator>();
        animator.Controller = Assets.Load<AnimatorController>("Figures/Actor");
        return animator;
    }
}
