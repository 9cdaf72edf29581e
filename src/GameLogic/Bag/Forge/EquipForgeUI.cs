/*
 * Shows the worn pieces, the chosen piece and one ForgePanel per tab. Init, a picked piece, a
 * changed tab and the subscribed events lead to Refresh, which redraws everything from
 * m_curChooseGoodsInfo and m_curChooseType. The soul tab's Picked value is shared state: it makes
 * the selected cell preview a look, and is cleared when the piece or tab changes.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Tabs of the forge.</summary>
public enum EquipForgeType
{
    /// <summary>
    /// The values are used as indexes into Panels and as tab ids, so a new tab needs the same
    /// position in both.
    /// </summary>
    LevelUp = 0,
    ReForge = 1,
    Inlay = 2,
    Soul = 3,
    UpStar = 4,
}

/// <summary>Forge window: upgrades one worn piece at a time, with a tab for each kind of upgrade.</summary>
public sealed class EquipForgeUI : FullScreenUI
{
    private const uint c_sparksEffect = 26;

    private readonly List<BagPickItem> m_worn = [];
    [Child] private ForgeLevelPanel m_goLevelUp;
    [Child] private ForgeReforgePanel m_goReforge;
    [Child] private ForgeInlayPanel m_goInlay;
    [Child] private ForgeSoulPanel m_goEquipSoul;
    [Child] private ForgeStarPanel m_goUpStar;
    [Child] private WorkshopTabs m_hlayTap;
    [Child] private EquipItem m_goEquipNode;
    [Child] private ForgeBadges m_goSuits;
    private ZorText m_textEquipName, m_textEquipDes;
    private Transform m_gridEquipContent;
    private UIEffectSortingLayer m_tfEffectRoot;
    /// <summary>
    /// If this is a slot's object from PlayerEquipData, it is refilled when equipment changes, so
    /// the window follows the slot rather than the item.
    /// </summary>
    private GoodsInfo? m_curChooseGoodsInfo;
    private EquipForgeType m_curChooseType;

    protected override TopDisplayItemType[] Money => [.. base.Money, TopDisplayItemType.TOP_DIS_ITEM_TYPE_QIHUN];

    /// <summary>The pages of the tabs, by <see cref="EquipForgeType"/>.</summary>
    private ForgePanel[] Panels => [m_goLevelUp, m_goReforge, m_goInlay, m_goEquipSoul, m_goUpStar];

    public void Init(GoodsInfo info, EquipForgeType type = EquipForgeType.LevelUp)
    {
        m_curChooseGoodsInfo = info;
        // Ids are assigned before filtering, so they remain panel indexes: without the second tab
        // they are 0, 2, 3, 4.
        m_hlayTap.ShowTabs(
            Panels.Select(static (panel, i) => (Id: i, G.R(panel.Title))).Where(tab => Panels[tab.Id].IsOffered), id => ShowChooseTapInfo((EquipForgeType)id));
        // Draws first, because ShowChooseTapInfo returns without drawing if the wanted tab is
        // locked or not offered. The current tab then stays open.
        Refresh();
        ShowChooseTapInfo(type);
    }

    protected override void OnCreate() => m_goEquipSoul.OnPreview = Refresh;

    protected override void RegisterEvent()
    {
        this.OnBelongingsChange(Refresh);
        AddUIEvent(IFashionUI_Event.UpdateFashionData, Refresh);
        AddUIEvent<uint, bool>(IEquipUI_Event.OnEquipLevelUpResult, (_, isSuccess) => PlayResult(isSuccess, SysEffectSoundID.SysSoundEquipLvUp));
        AddUIEvent(IEquipUI_Event.OnEquipReforgeSuccess, () => PlayResult(true, SysEffectSoundID.SysSoundEquipReforge));
        AddUIEvent<bool>(IEquipUI_Event.UpStarResult, isSuccess =>
        {
            if (isSuccess)
                this.PlayOnce(c_sparksEffect, m_tfEffectRoot);
        });
    }

    private static bool IsLocked(EquipForgeType type, bool showTips) =>
        type == EquipForgeType.UpStar && !FuncOpenMgr.Instance.CheckFuncOpen(FuncType.FUNC_TYPE_EQUIP_REFINEMENT, showTips);

    /// <summary>
    /// A failure plays only the click sound, without sparks.
    /// </summary>
    private void PlayResult(bool isSuccess, SysEffectSoundID sound)
    {
        AudioSys.GameMgr.PlayUISoundEffect(isSuccess ? sound : SysEffectSoundID.SysSoundClick);
        if (isSuccess)
            this.PlayOnce(c_sparksEffect, m_tfEffectRoot);
    }

    private void ShowChooseTapInfo(EquipForgeType type)
    {
        // The type may come from a jump as any number, so it is checked before it serves as an
        // index.
        if (!Enum.IsDefined(type) || !Panels[(int)type].IsOffered)
            return;

        if (IsLocked(type, showTips: true))
            return;

        m_curChooseType = type;
        m_goEquipSoul.Picked = 0;
        Refresh();
    }

    private void SelectPiece(GoodsInfo piece)
    {
        // Clicking the same piece again keeps the previewed look.
        if (piece != m_curChooseGoodsInfo)
            m_goEquipSoul.Picked = 0;

        m_curChooseGoodsInfo = piece;
        Refresh();
    }

    private void Refresh()
    {
        // With an emptied slot or no player, the last drawn content stays.
        if (m_curChooseGoodsInfo is not { } piece || !GoodsInfo.IsEquip(piece) || DataCenterSys.Instance.m_curPlayerData?.EquipData is not { } equips)
            return;

        ShowWorn(equips);
        m_goEquipNode.RefreshData(piece);
        m_goEquipNode.SetStarState(false);
        m_textEquipName.ShowName(piece.FullName, piece.Quality);
        m_textEquipDes.Text = piece.ConfigData!.Desc;
        m_goSuits.Refresh(equips);
        m_hlayTap.SelectTab((int)m_curChooseType);
        m_hlayTap.ShowLocks(static id => IsLocked((EquipForgeType)id, showTips: false));
        // The piece is passed along because only the open panel receives it through ShowPiece
        // below.
        m_hlayTap.ShowRedDots(id => Panels[id].HasRedDot(piece));
        foreach (var (i, panel) in Panels.Index())
            panel.Show(i == (int)m_curChooseType);

        Panels[(int)m_curChooseType].ShowPiece(piece);
    }

    private void ShowWorn(PlayerEquipData equips)
    {
        var worn = equips.GetEquippedData();
        AdjustIconNum(m_worn, worn.Count, m_gridEquipContent);
        foreach (var (cell, piece) in m_worn.Zip(worn))
        {
            cell.Init(piece, piece.ItemGID == m_curChooseGoodsInfo?.ItemGID, () => SelectPiece(piece), isRed: equips.CheckCanInlayByData(piece));
            cell.Icon.ShowType(EquipItemShowType.Forge);
            // 0 means that no look is being previewed; otherwise only the selected piece's cell
            // shows it.
            if (cell.IsSelected && m_goEquipSoul.Picked != 0)
                cell.Icon.SetEquipFashionRange(m_goEquipSoul.Picked);
        }
    }
}
