using net;
using ResDef;

namespace Q9Game;

/// <summary>A head, photo, frame, chat frame or title: its table row and the server's data, such as whether the player owns it.</summary>
/// <param name="id">The key in its table; the server's id of a photo.</param>
/// <param name="isCustom">A photo, which has no row.</param>
public sealed class PlayerHeadItemParam(HeadUIType type, ulong id, bool isCustom = false)
{
    /// <summary>The <c>ActiveType</c> of titles that the player unlocks with an item. All others are granted by the server.</summary>
    public const int TitleByItem = 1;

    private const uint c_owned = 1, c_canUnlock = 2;

    public readonly ulong m_id = id;
    public readonly HeadUIType m_headImgSelectPageType = type;
    public readonly bool m_isCustom = isCustom;
    public HeadConfig? m_headConfig;
    public HeadFrameConfig? m_headFrameConfig;
    public ChatFrameConfig? m_chatFrameConfig;
    public TitleConfig? m_titleConfig;
    public CSSysHeadEntry? m_headEntry;
    public CSHeadFrameEntry? m_headFrameEntry;
    public CSChatFrameEntry? m_chatFrameEntry;
    public CSPhotoEntry? m_photoEntry;
    public CSTitleEntry? m_titleEntry;

    public string Name =>
        m_headConfig?.Name ?? m_headFrameConfig?.Name ?? m_chatFrameConfig?.Name ?? m_titleConfig?.TitleName ?? G.R(TextDefine.ID_LABEL_HEAD_CUSTOM_DIY);

    public string Desc => m_headConfig?.Desc ?? m_headFrameConfig?.Desc ?? m_chatFrameConfig?.Desc ?? m_titleConfig?.Desc ?? "";

    /// <summary>Text for the player on how to unlock it.</summary>
    public string ActiveDesc => m_headConfig?.ActiveDesc ?? m_headFrameConfig?.ActiveDesc ?? m_chatFrameConfig?.ActiveDesc ?? m_titleConfig?.ActiveDesc ?? "";

    /// <summary>Attribute bonuses while it is worn.</summary>
    public List<ResAttrImpactData> Bonuses =>
        [.. (m_headFrameConfig?.ImpactData ?? m_chatFrameConfig?.ImpactData ?? m_titleConfig?.AttrList ?? []).Where(static bonus => bonus.DataType != 0)];

    /// <summary>Whether the photo has been approved.</summary>
    public bool IsVerified => m_photoEntry?.IsVerified == 1;

    /// <summary>The item that unlocks it, and how many it takes; 0 where none does.</summary>
    public (uint Id, uint Count) UnlockItem
    {
        get
        {
            if (m_titleConfig is { ActiveType: TitleByItem } title)
                return (title.ActiveParam[0], title.ActiveParam[1]);

            return ActiveType == HeadActiveType.Item && Condition is { } condition ? ((uint)condition[0], (uint)condition[1]) : default;
        }
    }

    /// <summary>Price to unlock it; 0 if it isn't sold.</summary>
    public (CurrencyType Type, uint Amount) Price => (ActiveType, Condition) switch
    {
        (HeadActiveType.Currency, [var type, var amount, ..]) => ((CurrencyType)type, (uint)amount),
        (HeadActiveType.Fashion, [_, var type, var amount]) => ((CurrencyType)type, (uint)amount),
        _ => default,
    };

    /// <summary>Whether the player owns it. Always false for photos; they have <see cref="IsVerified"/>.</summary>
    public bool IsActive => c_owned == (m_headEntry?.IsActive ?? m_headFrameEntry?.IsActive ?? m_chatFrameEntry?.IsActive ?? m_titleEntry?.IsUnlock);

    /// <summary>Whether the player can unlock it now.</summary>
    public bool IsCanActive
    {
        get
        {
            if (m_titleConfig is { } title)
                return CanUnlock(title);

            if (IsActive || Condition is not { } condition || DataCenterSys.Instance.m_curPlayerData is not { } player)
                return false;

            return ActiveType switch
            {
                HeadActiveType.Item => player.GetItemNum((uint)condition[0]) >= condition[1],
                HeadActiveType.Fashion => HeadDataMgr.FashionIsActive(condition[0]),
                _ => false,
            };
        }
    }

    /// <summary>Whether it is listed. Some items are hidden until the player owns them or can unlock them.</summary>
    public bool CanShow => IsActive
        || IsCanActive
        || !(m_titleConfig?.DisplayType == 1 || m_chatFrameConfig?.ShowType == 1 || m_headFrameConfig?.ShowType == 1);

    /// <summary>Whether it is the chat frame for the messages of other players, which can't be worn.</summary>
    public bool IsForOthers => m_chatFrameConfig is { ActiveType: (int)HeadActiveType.Default, SelfDefaultFrame: 0 };

    /// <summary>Whether the player's time with it is over.</summary>
    public bool OutTime => IsActive && EndTime is > 0 and var end && end <= TimeUtil.GetServerSeconds();

    /// <summary>When it expires, in server seconds; 0 for never.</summary>
    public long EndTime
    {
        get
        {
            if (m_titleEntry is not null)
                return m_titleEntry.ExpireTimestamp;

            var start = m_headEntry?.ActiveTime ?? m_headFrameEntry?.ActiveTime ?? m_chatFrameEntry?.ActiveTime ?? 0;
            return ValidTime == 0 ? 0 : start + ValidTime;
        }
    }

    /// <summary>Seconds from unlocking it until it expires; 0 for never.</summary>
    public long ValidTime =>
        Math.Max(0, m_titleConfig?.Duration ?? m_headConfig?.ValidTime ?? m_headFrameConfig?.ValidTime ?? m_chatFrameConfig?.ValidTime ?? 0L);

    public HeadActiveType ActiveType => (HeadActiveType)(m_headConfig?.ActiveType ?? m_headFrameConfig?.ActiveType ?? m_chatFrameConfig?.ActiveType ?? 0);

    /// <summary>Parameters of <see cref="ActiveType"/>, such as item and count. Null for photos and titles.</summary>
    public int[]? Condition => m_headConfig?.ActiveCondition.ArrConditionParam
        ?? m_headFrameConfig?.ActiveCondition.ArrConditionParam
        ?? m_chatFrameConfig?.ActiveCondition.ArrConditionParam;

    public static PlayerHeadItemParam Of(HeadFrameConfig cfg, CSHeadFrameEntry? entry = null) =>
        new(HeadUIType.head_BorderPage, (ulong)cfg.HeadFrameID) { m_headFrameConfig = cfg, m_headFrameEntry = entry };

    public static PlayerHeadItemParam Of(ChatFrameConfig cfg, CSChatFrameEntry? entry = null) =>
        new(HeadUIType.Chat_IconPage, (ulong)cfg.ChatFrameID) { m_chatFrameConfig = cfg, m_chatFrameEntry = entry };

    public static PlayerHeadItemParam Of(TitleConfig cfg, CSTitleEntry? entry = null) =>
        new(HeadUIType.Title_IconPage, cfg.TitleID) { m_titleConfig = cfg, m_titleEntry = entry };

    /// <summary>Copies the server's data from another instance of the same item.</summary>
    public void UpdateEntry(PlayerHeadItemParam other)
    {
        m_headFrameEntry = other.m_headFrameEntry ?? m_headFrameEntry;
        m_chatFrameEntry = other.m_chatFrameEntry ?? m_chatFrameEntry;
        m_titleEntry = other.m_titleEntry ?? m_titleEntry;
    }

    private bool CanUnlock(TitleConfig title)
    {
        if (title.ActiveType != TitleByItem || DataCenterSys.Instance.m_curPlayerData is not { } player)
            return m_titleEntry?.IsUnlock == c_canUnlock;

        return !IsActive && player.GetItemNum(title.ActiveParam[0]) >= title.ActiveParam[1];
    }
}
