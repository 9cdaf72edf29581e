namespace Q9Game;

/// <summary>When the player last opened the immortal path.</summary>
public sealed class XianDaoSaveData : BaseClientData
{
    [SaveKey("XianDao_LastClickTime")] public int LastClickTime;
    [SaveKey("XianDao_IsOnClick")] public int IsOnClick;
}
