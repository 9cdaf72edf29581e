namespace Q9Game;

/// <summary>Shows the model of a transformation in a window. It first plays its appearance animation.</summary>
public sealed class BianShenFigure : UIWindowWidget
{
    private UIActorWidget m_figure = null!;
    private GameTimer? m_appearTimer;
    private uint m_modelId;

    /// <param name="scale">UI units for one unit of the model.</param>
    public void ShowModel(uint modelId, float scale, float posY)
    {
        if (ModelConfigMgr.Instance.GetModelConfig(modelId) is not { } model)
            return;

        m_figure.ChangeScale(model.UIScale * scale);
        m_figure.ChangeLocalPos(0, posY, 0);
        if (modelId == m_modelId)
            return;

        m_modelId = modelId;
        m_figure.UpdateMonsterModel(modelId, showIdle1: true);
        GameTimerMgr.Instance.DestroyTimer(ref m_appearTimer);
        SetAppear(model.AppearAnimaTime > 0);
        m_appearTimer = GameTimerMgr.Instance.CreateOnceTimer(nameof(BianShenFigure), model.AppearAnimaTime, () => SetAppear(false));
    }

    /// <summary>Hides the model. When it is shown again, it plays its appearance animation again.</summary>
    public void Reset()
    {
        Show(false);
        m_modelId = 0;
    }

    protected override void BindMemberProperty() => m_figure = CreateWidget<UIActorWidget>("figure");

    protected override void OnDestroy() => GameTimerMgr.Instance.DestroyTimer(ref m_appearTimer);

    private void SetAppear(bool isOn) => m_figure.UIActor.Animator?.SetBool(AnimatorParamDefine.Appear, isOn);
}
