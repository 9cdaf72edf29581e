/*
 * Fills both item nodes, the name and the attribute lines at once in Init, then hides the outcome
 * behind a short merge animation. Open creates the window asynchronously and runs Init when it is
 * there. PlayMerge moves three copies of the old stone together and, after the same time, swaps
 * them for the outcome through ShowOutcome. The close button is hidden until that swap.
 */
using System.Numerics;
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Result of crafting a stone, compared with the stones that were used.</summary>
public sealed class StoneCompoundResultUI : UIWindow
{
    private const float c_mergeSeconds = 0.6f, c_growSeconds = 0.35f;
    private const float c_firstScale = 0.2f, c_lastScale = 1.3f;

    [Child] private EquipItem m_goPreEquipNode, m_goCurEquipNode, m_goLeftShowNode, m_goMainShowNode, m_goRightShowNode;
    [Child] private AttrChangeList m_vlayProperty;
    private ZorText m_textEquipName, m_textEquipQuality;
    private CanvasGroup m_goOutcome, m_goBottomNode;
    private SceneObject m_goMerge;
    private Button m_btnClose;

    public static void Open(uint before, uint after) => UISys.Mgr.ShowWindowAsync<StoneCompoundResultUI>(window => window.Init(before, after));

    public override ModalType GetModalType() => ModalType.NormalType;

    public void Init(uint oldItemId, uint newItemId)
    {
        var (old, made) = (ItemTips.MakeInfo(oldItemId, 0), ItemTips.MakeInfo(newItemId, 0));
        m_goPreEquipNode.RefreshData(old);
        m_goCurEquipNode.RefreshData(made);
        m_textEquipName.ShowName(made.ItemName, made.Quality);
        m_textEquipQuality.ShowName(UICommonCfg.GetEquipQualityName(made.Quality), made.Quality);
        // A stone without a config row counts as having no attributes: no old row makes each line
        // a new attribute, and no new row leaves the list empty.
        ShowStonePro(ItemConfigMgr.Instance.GetStoneCfg(oldItemId)?.ImpactData ?? [], ItemConfigMgr.Instance.GetStoneCfg(newItemId)?.ImpactData ?? []);
        PlayMerge(old);
    }

    /// <summary>
    /// Yields name, old value and new value. If the old stone has no positive value at this place,
    /// the name and value merge into one highlighted text, and the null tells the list that there
    /// is no new value to set beside it.
    /// </summary>
    private static (string, string, string?) CreateLine(AttrDisplayInfo now, ResAttrImpactData? before) =>
        before is { Value: > 0 } && AttrHelper.GetAttrDisplayInfo(before) is { } old
            ? (now.attrName, G.R(TextDefine.ID_LABEL_PLUS, old.strVal), G.R(TextDefine.ID_LABEL_PLUS, now.strVal))
            : (G.R(TextDefine.ID_LABEL_EQUIP_COMPBOUND_NEW_PRO_RGB, $"{now.attrName} {now.strVal}"), "", null);

    /// <summary>
    /// Old and new attributes are paired by their place in the arrays, not by DataType. The index
    /// is taken before the filter, so if entry 0 is dropped, entry 1 is still compared with the old
    /// entry 1. A place past the end of the old array gives null and so a new attribute.
    /// </summary>
    private void ShowStonePro(ResAttrImpactData[] before, ResAttrImpactData[] after) => m_vlayProperty.ShowLines(
    [
        .. after.Index().Where(static attr => attr.Item is { DataType: not 0, Value: > 0 })
            .Select(attr => CreateLine(AttrHelper.GetAttrDisplayInfo(attr.Item)!, before.ElementAtOrDefault(attr.Index))),
    ]);

    /// <summary>Animates three old stones into one, then shows the result.</summary>
    private void PlayMerge(GoodsInfo old)
    {
        ShowOutcome(false);
        foreach (var stone in (ReadOnlySpan<EquipItem>)[m_goLeftShowNode, m_goMainShowNode, m_goRightShowNode])
        {
            stone.RefreshData(old);
            Tweens.MoveAnchored(stone.transform, Vector2.Zero, c_mergeSeconds).Eased(Ease.OutCubic);
        }

        // The delay equals the length of the moves, so the swap comes as the stones arrive. The
        // small scale must be set before the tween, which grows from it; OutBack overshoots 1.3 a
        // little before settling there.
        this.InvokeAfter(c_mergeSeconds, () =>
        {
            ShowOutcome(true);
            m_goCurEquipNode.SetItemScale(c_firstScale);
            Tweens.Scale(m_goCurEquipNode.transform, new Vector3(c_lastScale), c_growSeconds).Eased(Ease.OutBack);
        });
    }

    private void ShowOutcome(bool isShown)
    {
        m_goMerge.SetActive(!isShown);
        m_btnClose.SceneObject.SetActive(isShown);
        // Alpha hides these two without deactivating them, unlike the merge node and the button.
        m_goOutcome.Alpha = m_goBottomNode.Alpha = isShown ? 1 : 0;
    }
}
