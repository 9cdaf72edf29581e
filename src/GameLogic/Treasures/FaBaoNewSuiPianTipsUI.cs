/*
 * Shows the tips of an item that stands for a treasure. Init looks up the item, takes the
 * treasure's ID from its parameters and fills in the parts that stay fixed while the window is
 * open. ShowEffects writes the remaining text from the stored config, at the end of Init and again
 * on each change of treasure data.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Item tips of a treasure: its attributes when activated, its effects and the set that it belongs to.</summary>
public sealed class FaBaoNewSuiPianTipsUI : UIWindow
{
    /// <summary>
    /// Number of names that the set's text takes; FormatSuit pads its list by as many blanks.
    /// </summary>
    private const int c_suitSize = 4;

    /// <summary>Names of the qualities from purple on.</summary>
    private static readonly TextDefine[] s_colourNames =
        [
            TextDefine.ID_LABEL_FABAO_SHARD_PURPLE, TextDefine.ID_LABEL_FABAO_SHARD_GOLD, TextDefine.ID_LABEL_FABAO_SHARD_RED,
            TextDefine.ID_LABEL_FABAO_SHARD_RAINBOW,
        ];

    [Child] private FaBaoPicture m_picture;
    [Child] private FashionStarNode m_stars;
    [Child] private RewardItemNew m_itemIcon;
    [Child] private AttrChangeList m_attrs;
    private ZorText m_textTitle, m_textFacts, m_textDescribe, m_textEffects;
    private Image m_imgBg;
    private Button m_btnVideo;
    /// <summary>
    /// Null until Init has found the treasure; ShowEffects does nothing before that.
    /// </summary>
    private FaBaoNewBaseConfig? m_faBaoConfig;
    private string m_videoPath = "";

    private static FaBaoNewConfigMgr Configs => FaBaoNewConfigMgr.Instance;

    public override UIWindowType GetWindowType() => UIWindowType.WindowTop;

    public void Init(uint itemId)
    {
        // For an unknown item, or one without a treasure, Init returns before it changes anything
        // in the window.
        if (ItemConfigMgr.Instance.GetGoodsConfig((int)itemId) is not { } goods)
            return;

        if (Configs.GetFaBaoBaseConfig((uint)goods.Func.ArrFuncParam[0]) is not { FaBaoID: var id } cfg)
            return;

        // Index into s_colourNames, counted from purple: an item two qualities above COLOR_ZI gets
        // index 2, the red name. Qualities outside the array get an empty name.
        var colour = goods.Quality - (int)ColorQuality.COLOR_ZI;
        var colourName = colour >= 0 && colour < s_colourNames.Length ? G.R(s_colourNames[colour]) : "";
        m_videoPath = goods.VideoPath;
        m_btnVideo.SceneObject.SetActive(!string.IsNullOrEmpty(m_videoPath));
        m_faBaoConfig = cfg;
        m_picture.Init(cfg);
        m_itemIcon.InitItem(itemId, 0);
        m_itemIcon.ActiveNum(false);
        m_textTitle.Color = UICommonCfg.GetHasOutlineQualityColor((int)cfg.Quality);
        UICommonCfg.SetSprite(m_imgBg, UICommonCfg.GetEquipTipQualityImgName((int)cfg.Quality));
        SetStarsCount((int)Configs.InitStar, Configs.GetMaxStar(id));
        m_textTitle.Text = cfg.FaBaoName;
        m_textDescribe.Text = cfg.Desc;
        m_textFacts.Text = $"{FaBaoTexts.FormatKind(cfg)}\n{G.R(TextDefine.ID_LABEL_FABAO_SHARD_QUALITY, colourName)}\n"
            + G.R(TextDefine.ID_LABEL_FABAO_SHARD_FROM_LEVEL, goods.UseLevel);
        // Taken straight from the level's row, so the star percentage that GetAttrs would add
        // isn't included.
        m_attrs.ShowAttrs(Configs.GetFaBaoUpgradeConfig(id, Configs.InitLevel)?.FaBaoAttr);
        ShowEffects();
    }

    public void SetStarsCount(int count, int max) => m_stars.SetStar(count, max);

    /// <summary>
    /// The path is read at the click, so the handler can be bound before Init sets it.
    /// </summary>
    protected override void BindMemberProperty() => m_btnVideo.Clicked.Add(() => GameEvent.Get<IFaBaoNewUI>().ShowSkillVideoUI(m_videoPath));

    protected override void RegisterEvent() => AddUIEvent(IFaBaoNewUI_Event.FaBaoDataChange, ShowEffects);

    /// <summary>Shows the effects, which depend on the player's progress with the treasure.</summary>
    private void ShowEffects()
    {
        if (m_faBaoConfig is not { FaBaoID: var id } cfg)
            return;

        // Always the bonus of the initial star level, whatever star the player has reached.
        var starBonus = FaBaoTexts.FormatStarBonus(Configs.GetFaBaoStarUpConfig(id, Configs.InitStar));
        m_textEffects.Text = $"{FaBaoTexts.FormatEffects(id)}\n{starBonus}\n{FormatSuit(cfg)}";
    }

    private static string FormatSuit(FaBaoNewBaseConfig cfg)
    {
        if (Configs.GetSuitConfig(cfg.SuitID, 1) is not { } suit)
            return FaBaoTexts.None;

        // This treasure comes first, even if hidden, and is removed from the members so that it
        // isn't named twice. With two other members the list starts with three names and a blank,
        // so indexes 0 to 3 exist; a fifth member wouldn't be shown.
        var names = Configs.GetShownMembers(suit).Where(member => member != cfg).Prepend(cfg).Select(static member => member.FaBaoName)
            .Concat(Enumerable.Repeat("", c_suitSize)).ToList();
        return G.R(TextDefine.ID_LABEL_FABAO_SHARD_SET, names[0], names[1], names[2], names[3]);
    }
}
