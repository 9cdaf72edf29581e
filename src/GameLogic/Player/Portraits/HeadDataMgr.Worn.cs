using ResDef;

namespace Q9Game;

/// <summary>Queries: which heads, frames, chat frames and titles are worn or can be unlocked, and their order.</summary>
public sealed partial class HeadDataMgr
{
    /// <summary>The heads, followed by the photos.</summary>
    public List<PlayerHeadItemParam> GetPlayerIconList() => m_headIconList;

    public PlayerHeadItemParam? GetHeadFrameParamById(int id) => m_headFrames.Find((ulong)id);

    public PlayerHeadItemParam? GetChatFrameParamById(int id) => m_chatFrames.Find((ulong)id);

    public PlayerHeadItemParam? GetTitleParamById(uint id) => m_titles.Find(id);

    /// <summary>The item of a kind that the player wears. If he wears no title, the list is sorted and its first title returned.</summary>
    public PlayerHeadItemParam? GetCurUseHeadParamByType(HeadUIType type)
    {
        if (m_headInfoRes is not { } worn)
            return null;

        return type switch
        {
            HeadUIType.Head_IconPage when worn.HeadID != 0 => m_DicPlayerHeadIcons.GetValueOrDefault(ResBinUtil.Make64Key(worn.HeadID, worn.Sex)),
            HeadUIType.Head_IconPage => m_DicPlayerCustomHeadIcons.GetValueOrDefault(worn.CurrPhotoGID),
            HeadUIType.head_BorderPage => m_headFrames.Find(worn.HeadFrameID),
            HeadUIType.Chat_IconPage => m_chatFrames.Find(worn.ChatFrameID),
            HeadUIType.Title_IconPage => m_titles.Find(m_wearTitleID) ?? FirstTitle(),
            _ => null,
        };
    }

    public bool IsCurUseHeadIcon(PlayerHeadItemParam? param)
    {
        if (param is null || m_headInfoRes is not { } worn)
            return false;

        return param.m_id == param.m_headImgSelectPageType switch
        {
            HeadUIType.Head_IconPage => param.m_isCustom ? worn.CurrPhotoGID : ResBinUtil.Make64Key(worn.HeadID, worn.Sex),
            HeadUIType.head_BorderPage => worn.HeadFrameID,
            HeadUIType.Chat_IconPage => worn.ChatFrameID,
            _ => m_wearTitleID,
        };
    }

    /// <summary>Puts the worn item first, then what the player owns, then approved photos.</summary>
    public void Sort(List<PlayerHeadItemParam> list) => list.Sort((a, b) =>
        // The flags are compared in reverse, so that true comes first.
        (IsCurUseHeadIcon(b), b.IsActive, b.IsVerified, a.m_id).CompareTo((IsCurUseHeadIcon(a), a.IsActive, a.IsVerified, b.m_id)));

    /// <summary>The items of a tab, without the chat frames for messages of others, which can't be worn.</summary>
    public List<PlayerHeadItemParam> GetList(HeadUIType type) => type switch
    {
        HeadUIType.Head_IconPage => GetPlayerIconList(),
        HeadUIType.head_BorderPage => ListHeadFrame,
        HeadUIType.Chat_IconPage => ListChatFrame.FindAll(static frame => !frame.IsForOthers),
        _ => ListTitleFrame,
    };

    public bool HaveCanActiveIcon() => m_headIconList.Exists(static head => head.IsCanActive);

    public bool HaveCanActiveFrame() => HaveCanActive(m_headFrames, FuncType.FUNC_TYPE_HEAD_CHAT_BOX);

    public bool HaveCanActiveChatIcon() => HaveCanActive(m_chatFrames, FuncType.FUNC_TYPE_HEAD_CHAT_BOX);

    public bool HaveCanActiveTitleIcon() => HaveCanActive(m_titles, FuncType.FUNC_TYPE_TITLE);

    /// <summary>Whether a tab has a red dot: one of its items can be unlocked.</summary>
    public bool HaveCanActive(HeadUIType type) => type switch
    {
        HeadUIType.Head_IconPage => HaveCanActiveIcon(),
        HeadUIType.head_BorderPage => HaveCanActiveFrame(),
        HeadUIType.Chat_IconPage => HaveCanActiveChatIcon(),
        _ => HaveCanActiveTitleIcon(),
    };

    /// <summary>Whether the player's own head has a red dot.</summary>
    public bool HaveCanActiveAny() => Enum.GetValues<HeadUIType>().Any(HaveCanActive);

    /// <summary>The fashion that a head comes with; 0 for other heads.</summary>
    public static int TryGetIconFashionID(HeadConfig? cfg) => cfg?.ActiveType == (int)HeadActiveType.Fashion ? cfg.ActiveCondition.ArrConditionParam[0] : 0;

    /// <inheritdoc cref="TryGetIconFashionID(HeadConfig?)"/>
    public static int TryGetIconFashionID(PlayerHeadItemParam param) => TryGetIconFashionID(param.m_headConfig);

    public static bool FashionIsActive(int fashionId) => DataCenterSys.Instance.m_curPlayerData?.FashionData.CheckFashionActive((uint)fashionId) ?? false;

    public static bool CheckIconFashionIsActvie(PlayerHeadItemParam param) => TryGetIconFashionID(param) is > 0 and var id && FashionIsActive(id);

    private static bool HaveCanActive(HeadItemList items, FuncType func) =>
        FuncOpenMgr.Instance.CheckFuncOpen(func) && items.List.Exists(static item => item.IsCanActive);

    private PlayerHeadItemParam? FirstTitle()
    {
        Sort(m_titles.List);
        return m_titles.List.FirstOrDefault();
    }
}
