using Engine;

namespace Q9Game;

/// <summary>Controls the look of a model that is drawn frame by frame.</summary>
public sealed class ActorFrameAnimationWidget : ActorBaseModelWidget
{
    public override void OnTransRotChg(int orientation)
    {
        if (m_modelTrans.OrNull() is { } trans)
            trans.LocalScale = trans.LocalScale with { X = MathF.Abs(trans.LocalScale.X) * orientation };
    }

    public override string GetAnimatorPath() => m_displayInfo?.BodyModelConfig?.FrameConfigFile ?? "";
}
