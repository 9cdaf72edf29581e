namespace Q9Game;

/// <summary>An emoticon in a speech bubble above a player on the world map.</summary>
public sealed class EmojisDisplayItem : UIWindowWidget
{
    private RichTextItem m_richTextEmoji;
    private GameTimer? m_timer;

    /// <summary>Shows an emoticon for some seconds. Does nothing for an unknown id.</summary>
    public void HandEmojis(int emojisId, float seconds, Action onHidden)
    {
        if (ChatConfigMgr.Instance.GetBattleEmoji(emojisId) is not { } emoji)
            return;

        Show(true);
        m_richTextEmoji.UpdateLabel(emoji.FormatStr);
        GameTimerMgr.Instance.DestroyTimer(ref m_timer);
        m_timer = GameTimerMgr.Instance.CreateUnscaleOnceTimer("JiangHuEmojis", seconds, () =>
        {
            Show(false);
            onHidden();
        });
    }

    protected override void OnDestroy() => GameTimerMgr.Instance.DestroyTimer(ref m_timer);
}
