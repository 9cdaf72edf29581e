using Engine;

namespace Q9Game;

/// <summary>A monster that stands in a window.</summary>
public sealed class UIMonsterModel : UIModelActor
{
    public UIMonsterModel(Transform parent)
        : base(parent) => Display.AddModel(ModelType.MainModelType);

    /// <summary>Chosen by the first body that it gets.</summary>
    public override ActorAnimator? Animator => base.Animator ??= Display.DisplayInfo.BodyModelConfig is not { } body
        ? null
        : body.ShowType == 0 ? AddCmpt<FrameAnimator>() : AddCmpt<ActorAnimator>();

    public override ActorType GetActorType() => ActorType.eUIMonster;

    /// <param name="showIdle1">Strikes a pose.</param>
    public void UpdateDisplayInfo(uint modelID, bool showIdle1)
    {
        Display.DisplayInfo.SetMonsterDisplay(modelID);
        Animator?.SetBool(AnimatorParamDefine.Show, showIdle1);
    }
}
