using System.Numerics;
using Engine;

namespace Q9Game;

/// <summary>Arrow to a teammate outside the screen, with his portrait, distance and emoji.</summary>
public sealed class BattlePlayerArrow : IMemPoolObject
{
    /// <summary>From this share of the screen's height on, the bubble is shown below the portrait.</summary>
    private const float c_flipHeight = 0.8f;

    /// <summary>Distance from the portrait to the bubble. Below, it includes the text between them.</summary>
    private const float c_bubbleAbove = 76, c_bubbleBelow = 96;

    private static readonly ArrowLayer s_layer = new("UI/PlayerArrowRoot");

    private SceneObject? m_go;
    private Transform? m_tfInfo, m_tfEmoji, m_tfEmojiHeight;
    private RichTextItem? m_richTextEmoji;
    private int? m_emoji;
    private Label? m_textDistance;

    public void Init(GamePlayer player)
    {
        var param = player.BindEntity!.CreateData.m_playerParam!;
        var head = HeadConfigMgr.Instance.GetHeadCfg(param.Head, param.bodyType) ?? HeadConfigMgr.Instance.GetDefHeadCfg(param.bodyType);
        UISpriteHelper.Instance.SetSprite(m_tfInfo!.Find("HeadBg/m_imgHeadIcon")?.Get<Image>(), head?.Icon);
        ShowEmoji(null);
    }

    /// <param name="anchor">The local player's hero, from whom the arrow points.</param>
    public void ShowArrow(GamePlayer player, GameActor anchor)
    {
        var edge = ScreenEdge.Find(player.Position, anchor.Position);
        m_go!.Transform.Position = edge.Position;
        m_go.Transform.LocalEuler = new(0, 0, edge.Angle);
        m_tfInfo!.LocalEuler = new(0, 0, -edge.Angle);
        m_textDistance!.Text = $"{(int)Vector3.Distance(player.Position, anchor.Position)}{G.R(TextDefine.ID_LABEL_METRES)}";
        m_go.SetActive(true);
        PlaceEmoji(edge.Viewport.Y >= c_flipHeight);
    }

    /// <summary>Shows or hides the player's emoji when he has sent another one or its time is over.</summary>
    public void CheckIsShowEmoji(GamePlayer player)
    {
        if (player.ShownEmoji != m_emoji)
            ShowEmoji(player.ShownEmoji);
    }

    public void Hide() => m_go!.SetActive(false);

    public void InitFromPool()
    {
        s_layer.Sort();
        if (m_go != null)
            return;

        m_go = DResources.AllocGameObject("UI/PlayerArrow", s_layer.Root)!;
        m_tfInfo = m_go.Transform.Find("m_tfInfo")!;
        m_textDistance = m_tfInfo.Find("m_textDistance")!.Get<Label>();
        m_tfEmoji = m_tfInfo.Find("m_tfEmoji")!;
        m_tfEmojiHeight = m_tfEmoji.Find("m_tfEmojiHeight")!;
        m_richTextEmoji = m_tfEmojiHeight.Find("m_richTextEmoji")!.Get<RichTextItem>();
        Hide();
    }

    public void Destroy() => m_go.OrNull()?.SetActive(false);

    private void ShowEmoji(int? id)
    {
        m_emoji = id;
        var config = id is null ? null : ChatConfigMgr.Instance.GetBattleEmoji(id.Value);
        m_tfEmoji!.SceneObject.SetActive(config is not null);
        if (config is not null)
            m_richTextEmoji!.UpdateLabel(config.FormatStr);
    }

    private void PlaceEmoji(bool isFlipped)
    {
        // The bubble's tip points to the portrait, and its text stays upright.
        m_tfEmoji!.LocalEuler = m_richTextEmoji!.Transform.LocalEuler = new(0, 0, isFlipped ? 180 : 0);
        m_tfEmojiHeight!.LocalPosition = new(0, isFlipped ? c_bubbleBelow : c_bubbleAbove, 0);
    }
}
