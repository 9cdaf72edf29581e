using Engine;
using GameLogic.Tests.Frame;
using Q9Game;

namespace GameLogic.Tests.Presentation;

public sealed class ActorAnimatorAgentTests : FrameTest
{
    private readonly ActorAnimatorAgent m_agent = new();

    [Fact]
    public void What_was_told_counts_for_parts_that_come_later()
    {
        m_agent.SetBool(AnimatorParamDefine.Moving, true);
        m_agent.SetInteger(AnimatorParamDefine.SkillIndex, 3);
        m_agent.SetTrigger(AnimatorParamDefine.Show);
        m_agent.SetSpeed(2);
        m_agent.SetLayerWeight((int)ActorAnimLayer.HorseLayer, 1);
        m_agent.SetLayerWeight(7, 1); // no figure has as many

        var animator = Make();
        m_agent.AddAnimator(animator);
        m_agent.ReBindAnimator(animator);

        Assert.True(animator.GetBool(AnimatorParamDefine.Moving));
        Assert.Equal(3, animator.GetInteger(AnimatorParamDefine.SkillIndex));
        Assert.False(animator.GetBool(AnimatorParamDefine.Show)); // triggers are forgotten
        Assert.Equal(2, animator.Speed);
        Assert.Equal(1, animator.GetLayerWeight((int)ActorAnimLayer.HorseLayer));
    }

    [Fact]
    public void Parts_that_are_gone_are_passed_over()
    {
        var (gone, left) = (Make(), Make());
        m_agent.AddAnimator(gone);
        m_agent.AddAnimator(left);
        EngineObject.DestroyNow(gone.SceneObject);
        m_agent.SetInteger(AnimatorParamDefine.ImpactId, 1);
        Assert.Equal(1, left.GetInteger(AnimatorParamDefine.ImpactId));
    }

    private static Animator Make()
    {
        var animator = new SceneObject("part").Add<Animator>();
        animator.Controller = Assets.Load<AnimatorController>("Figures/Actor");
        return animator;
    }
}
