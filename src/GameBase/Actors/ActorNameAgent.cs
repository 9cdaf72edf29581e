using System.Numerics;
using Engine;

namespace Q9Game;

/// <summary>A name plate that follows an object and has the same size on the screen at any distance. The game creates none yet.</summary>
public sealed class ActorNameAgent
{
    /// <summary>Scale beyond which a plate doesn't grow: far away it gets smaller on the screen.</summary>
    private const float c_maxScale = 0.16f;

    private RectTransform? m_rootTrans;
    private Transform? m_followTrans;
    private bool m_visible = true, m_inited;

    /// <summary>Height above the followed object.</summary>
    public float m_hpPosY;

    internal bool IsDestroyed { get; private set; }

    public bool Visible
    {
        get => m_visible;
        set
        {
            if (m_visible == value)
                return;

            m_visible = value;
            m_rootTrans.OrNull()?.SceneObject.SetActive(value);
        }
    }

    public void Init(RectTransform rootTrans, Transform followTrans)
    {
        m_rootTrans = rootTrans;
        m_followTrans = followTrans;
        if (m_inited)
            return;

        m_inited = true;
        ActorNameAgentPool.AddAgent(this);
    }

    public void Destroy()
    {
        m_rootTrans = null;
        IsDestroyed = true;
    }

    public void LateUpdate(Camera camera)
    {
        if (m_rootTrans == null || m_followTrans == null)
            return;

        m_rootTrans.Position = m_followTrans.Position + new Vector3(0, m_hpPosY, 0);
        m_rootTrans.Rotation = camera.Transform.Rotation;
        var scale = DTransform.CalUIScale(camera, camera.Transform, m_rootTrans, c_maxScale);
        m_rootTrans.LocalScale = new(scale, scale, 1);
    }
}
