/*
 * Lists the frames for the slot of the current piece and reports the one that the player picks.
 * The owner sets Picked and OnPreview; a click on a row stores its id in Picked and then calls
 * OnPreview.
 */
using ResDef;

namespace Q9Game;

/// <summary>Forge tab with the decorative frames for the piece's slot.</summary>
public sealed class ForgeSoulPanel : ForgePanel
{
    [Child] private UILoopListViewWidget<FashionItem> m_tfFashionNode;

    public override TextDefine Title => TextDefine.ID_LABEL_EQUIP_FORGE_TAB_SOUL;

    public override bool IsOffered => FuncOpenMgr.Instance.CheckFuncOpen(FuncType.FUNC_TYPE_EQUIP_FARAME_FASHION);

    /// <summary>Id of the frame in the preview; 0 for none.</summary>
    public uint Picked { get; set; }

    public Action? OnPreview { get; set; }

    /// <summary>
    /// Static, so it can be asked without a panel. Without a player the comparison with true gives
    /// false.
    /// </summary>
    public static bool HasRedDotFor(GoodsInfo piece) => FuncOpenMgr.Instance.CheckFuncOpen(FuncType.FUNC_TYPE_EQUIP_FARAME_FASHION)
        && Player?.FashionData.HasRedDot(GoodsInfo.GetEquipRangeFashionType(piece.EquipPos)) == true;

    public override bool HasRedDot(GoodsInfo piece) => HasRedDotFor(piece);

    protected override void Refresh()
    {
        var frames = Player?.FashionData.GetListedFashions(GoodsInfo.GetEquipRangeFashionType(Piece.EquipPos)) ?? [];
        m_tfFashionNode.SetItems(frames.Count, (row, i) => row.RefreshData(frames[i], frames[i].m_fashionId == Picked, PreviewFrame));
    }

    private void PreviewFrame(uint fashionId)
    {
        // Set before the callback, so that a listener reading Picked gets the new frame.
        Picked = fashionId;
        OnPreview?.Invoke();
    }
}
