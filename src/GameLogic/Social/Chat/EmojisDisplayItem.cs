namespace Q9Game;

/// <summary>What a player tells the others on the world map without words, in a bubble over his head.</summary>
public sealed class EmojisDisplayItem : UIWindowWidget
{
    private RichTextItem m_richTextEmoji;
    private GameTimer? m_timer;

    /// <summary>An unknown one changes nothing; a new one has its full time.</summary>
    public void HandEmojis(int emojisId, float seconds, Action onHidden)
    {
        if (ChatConfigMgr.Instance.GetBattleEmoji(emojisId) is not { } emoji) return;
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
