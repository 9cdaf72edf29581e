using System.Numerics;
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Base of the figures on the world map. The lower ones are drawn over those behind. Belongs on a <c>MapFigure</c> of the template.</summary>
public abstract class JiangHuUIFigure : UIWindowWidget
{
    /// <summary>Map units for each unit of a model.</summary>
    private const float c_scale = 100;

    [Child("m_goUIModelRoot")] protected UIActorWidget m_model;
    [Child("plates")] protected Canvas m_plates;
    [Child("bubbles")] private Canvas m_bubbles;
    protected ZorText m_textTitleName;
    protected Button m_btn;
    private SceneObject m_goBody, m_goNameRoot, m_goShadow;
    private Transform m_tfEffectNode;
    private UIEffectGo? m_effect;
    private float m_scale = 1;
    private bool m_facesLeft = true, m_isMoving;

    public Vector2 Place => new(transform.LocalPosition.X, transform.LocalPosition.Y);

    public SortingGroup Sorting { get; private set; } = null!;

    /// <summary>Whether the model plays its window pose while it stands.</summary>
    protected virtual bool PlaysShowPose => false;

    /// <param name="x">Relative to the middle of the floor, as is <paramref name="y"/>.</param>
    public void UpdateActorPos(float x, float y)
    {
        transform.LocalPosition = new(x, y, 0);
        Sorting.SortingOrder = (int)-y;
    }

    public void ChangeScale(float scale)
    {
        m_scale = scale;
        ApplyScale();
    }

    public void Turn(bool isLeft)
    {
        if (isLeft == m_facesLeft)
            return;

        m_facesLeft = isLeft;
        ApplyScale();
    }

    public void SetMoving(bool isMoving)
    {
        if (isMoving == m_isMoving)
            return;

        m_isMoving = isMoving;
        UpdateAnimator();
    }

    /// <summary>Sets the text of the name plate. An empty text hides the plate.</summary>
    public void SetName(string text)
    {
        m_goNameRoot.SetActive(text.Length > 0);
        m_textTitleName.Text = text;
    }

    /// <summary>Replaces the current effect; 0 removes it.</summary>
    public UIEffectGo? ShowEffect(uint effectId)
    {
        DestroyUIEffect(m_effect);
        return m_effect = effectId == 0 ? null : CreateUIEffect(effectId, m_tfEffectNode, m_tfEffectNode.SceneObject.Get<UIEffectSortingLayer>());
    }

    protected override void ScriptGenerator()
    {
        base.ScriptGenerator();
        Sorting = m_goBody.GetOrAdd<SortingGroup>();
        var order = OwnerWindow?.SortingOrder ?? 0;
        m_plates.SortingOrder = order + JiangHuMapOrder.BodyPlates;
        m_bubbles.SortingOrder = order + JiangHuMapOrder.Bubbles;
        m_tfEffectNode.SceneObject.Get<UIEffectSortingLayer>()!.m_sortOrder = JiangHuMapOrder.BodyEffect;
        m_model.SetModelModelShowCallBack(_ => UpdateAnimator());
        ApplyScale();
        m_goNameRoot.Transform.LocalPosition = new(0, JiangHuConfigMgr.Instance.GetFloatParam(JiangHuFuncID.ACTORNAMEOFFSETY), 0);
        m_goShadow.Transform.LocalScale = new(JiangHuConfigMgr.Instance.GetFloatParam(JiangHuFuncID.SHADOWSCALE));
    }

    protected void ShowModel(uint modelId) => m_model.UpdateMonsterModel(modelId, showIdle1: false);

    protected void SetBodyShown(bool isShown)
    {
        m_model.SetActive(isShown);
        m_goShadow.SetActive(isShown);
    }

    private void ApplyScale() => m_model.GoModelRootTrans.LocalScale = new Vector3(m_facesLeft ? 1 : -1, 1, 1) * m_scale * c_scale;

    private void UpdateAnimator()
    {
        if (m_model.UIActor.Animator is not { } animator)
            return;

        animator.SetFloat(AnimatorParamDefine.MoveSpeedScale, 1);
        animator.SetBool(AnimatorParamDefine.Show, PlaysShowPose && !m_isMoving);
        animator.SetBool(AnimatorParamDefine.Moving, m_isMoving);
    }
}
