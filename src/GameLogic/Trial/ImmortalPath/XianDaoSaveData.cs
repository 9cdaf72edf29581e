namespace Q9Game;

/// <summary>When the player last opened the immortal path.</summary>
public sealed class XianDaoSaveData : BaseClientData
{
    [SaveKey("XianDao_LastClickTime")] public int LastClickTime;
    /// <summary>1 if the player has opened it in this period, else 0.</summary>
    [SaveKey("XianDao_IsOnClick")] public int IsOnClick;
}
