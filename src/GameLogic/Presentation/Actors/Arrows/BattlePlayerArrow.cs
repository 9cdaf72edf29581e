using System.Numerics;
using Engine;

namespace Q9Game;

/// <summary>Points to a teammate who is off the screen, with his head and how far away he is.</summary>
public sealed class BattlePlayerArrow : IMemPoolObject
{
    private static readonly PerRun<Transform> s_root = new(static () =>
    {
        var root = DResources.AllocGameObject("UI/PlayerArrowRoot", UISys.Mgr.CanvasTrans)!.Transform;
        root.SetFirst();
        return root;
    });

    private SceneObject? m_go;
    private Transform? m_tfInfo;
    private Label? m_textDistance;

    public void Init(GamePlayer player)
    {
        var param = player.BindEntity!.CreateData.m_playerParam!;
        var head = HeadConfigMgr.Instance.GetHeadCfg(ResBinUtil.Make64Key((uint)param.Head, param.HeadSex));
        UISpriteHelper.Instance.SetSprite(m_tfInfo!.Find("HeadBg/m_imgHeadIcon")?.Get<Image>(), head?.Icon);
    }

    /// <param name="anchor">The player who looks for him.</param>
    public void ShowArrow(GamePlayer player, GameActor anchor)
    {
        var edge = ScreenEdge.Find(player.Position, anchor.Position);
        m_go!.Transform.Position = edge.Position;
        m_go.Transform.LocalEuler = new(0, 0, edge.Angle);
        m_tfInfo!.LocalEuler = new(0, 0, -edge.Angle);
        m_textDistance!.Text = $"{(int)Vector3.Distance(player.Position, anchor.Position)}{G.R(TextDefine.LabelId21180006)}";
        m_go.SetActive(true);
    }

    public void Hide() => m_go!.SetActive(false);

    public void InitFromPool()
    {
        if (m_go != null) return;
        m_go = DResources.AllocGameObject("UI/PlayerArrow", s_root.Value)!;
        m_tfInfo = m_go.Transform.Find("m_tfInfo")!;
        m_textDistance = m_tfInfo.Find("m_textDistance")!.Get<Label>();
        Hide();
    }

    public void Destroy() => m_go.OrNull()?.SetActive(false);
}
