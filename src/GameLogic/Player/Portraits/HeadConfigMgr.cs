using ResDef;

namespace Q9Game;

/// <summary>Times of the titles over heroes' heads, in seconds.</summary>
public enum TitleParam
{
    TitleShowTime = 1,
    TitleIntermissionTime = 2,
    TitleFadeOutTime = 3,
    TitleFadeInTime = 4,
}

/// <summary>Tables of heads, head frames, chat frames and titles.</summary>
public sealed class HeadConfigMgr : Singleton<HeadConfigMgr>
{
    private readonly ResDictionary<uint, TitleParamConfig> m_dicTitleParamCfg = new(static cfg => cfg.FuncID);

    /// <summary>By head and body type, see <see cref="ResBinUtil.Make64Key"/>.</summary>
    public ResDictionary<ulong, HeadConfig> DicHeadCfg { get; } = new(static cfg => ResBinUtil.Make64Key((uint)cfg.HeadID, cfg.Sex));

    public ResDictionary<int, HeadFrameConfig> DicHeadFrameCfg { get; } = new(static cfg => cfg.HeadFrameID);

    public ResDictionary<int, ChatFrameConfig> DicChatFrameCfg { get; } = new(static cfg => cfg.ChatFrameID);

    public ResDictionary<uint, TitleConfig> DicTitleFrameCfg { get; } = new(static cfg => cfg.TitleID);

    public HeadConfig? GetHeadCfg(ulong key) => DicHeadCfg.Data.GetValueOrDefault(key);

    /// <summary>The head for the body type, or the one that is the same for all.</summary>
    public HeadConfig? GetHeadCfg(int head, int bodyType) =>
        GetHeadCfg(ResBinUtil.Make64Key((uint)head, (uint)bodyType)) ?? GetHeadCfg(ResBinUtil.Make64Key((uint)head, 0));

    public HeadFrameConfig? GetHeadFrameCfg(int id) => DicHeadFrameCfg.Data.GetValueOrDefault(id);

    public ChatFrameConfig? GetChatFrameCfg(int id) => DicChatFrameCfg.Data.GetValueOrDefault(id);

    public TitleConfig? GetTitleFrameCfg(uint id) => DicTitleFrameCfg.Data.GetValueOrDefault(id);

    public HeadConfig? GetDefHeadCfg(int bodyType) =>
        DicHeadCfg.RawList.Find(cfg => cfg.ActiveType == (int)HeadActiveType.Default && cfg.Sex == (byte)bodyType);

    public int GetHeadDefaultFrameId() => DicHeadFrameCfg.RawList.Find(static cfg => cfg.ActiveType == (int)HeadActiveType.Default)?.HeadFrameID ?? 0;

    /// <param name="getSelfDefault">True for the player's own messages, false for those of others.</param>
    public ChatFrameConfig? GetChatSelfDefaultFrameCfg(bool getSelfDefault) =>
        DicChatFrameCfg.RawList.Find(cfg => cfg.ActiveType == (int)HeadActiveType.Default && cfg.SelfDefaultFrame == (getSelfDefault ? 1 : 0));

    /// <summary>The frame that an item unlocks.</summary>
    public HeadFrameConfig? GetHeadFrameConfigByActiveID(int activeId) =>
        DicHeadFrameCfg.RawList.Find(cfg => cfg.ActiveType == (int)HeadActiveType.Item && cfg.ActiveCondition.ArrConditionParam[0] == activeId);

    /// <inheritdoc cref="GetHeadFrameConfigByActiveID"/>
    public ChatFrameConfig? GetChatFrameConfigByActiveID(int activeId) =>
        DicChatFrameCfg.RawList.Find(cfg => cfg.ActiveType == (int)HeadActiveType.Item && cfg.ActiveCondition.ArrConditionParam[0] == activeId);

    /// <summary>The title that an item unlocks.</summary>
    public TitleConfig? GetTitleConfigByActiveId(int activeId) =>
        DicTitleFrameCfg.RawList.Find(cfg => cfg.ActiveType == PlayerHeadItemParam.TitleByItem && cfg.ActiveParam[0] == activeId);

    public float GetFloatParam(TitleParam paramID) => m_dicTitleParamCfg.Data.GetValueOrDefault((uint)paramID)?.FuncParam ?? 0;
}
