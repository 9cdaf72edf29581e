/*
 * Fills the sections of the tips that depend on the kind of item. Refresh calls ShowSections once
 * the item and options are set, and each section hides itself when it has nothing to show, so
 * nothing of the previous item remains. The contents of a random box may arrive later: GetDrops
 * then sends a request and returns an empty list for now. StyleHeight and SetStyleHeight let the
 * window give two compared tips the same text height.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Sections that only some items have: stars, holes, set, contents.</summary>
public sealed partial class EquipPropertyTipsWidget
{
    private const string c_activeColor = "3d6b4b", c_idleColor = "7a6f60";

    private readonly List<EquipItem> m_desItemList = [];
    private readonly List<EquipProStoneItem> m_stoneProList = [];
    [Child] private FashionStarNode m_itemStars;
    private ZorText m_textWeaCharacter, m_textSuitPro, m_textContents;
    private SceneObject m_goStar, m_itemStone;
    private Transform m_goDes, m_goStonePro;

    /// <summary>Height that the text about a weapon's style needs.</summary>
    public float StyleHeight => m_textWeaCharacter.PreferredHeight;

    /// <summary>Sets the minimum height of the text about a weapon's style.</summary>
    public void SetStyleHeight(float height) => m_textWeaCharacter.SceneObject.GetOrAdd<LayoutElement>().MinHeight = height;

    private static string Tint(string text, bool isActive) => $"<color=#{(isActive ? c_activeColor : c_idleColor)}>{text}</color>";

    /// <summary>
    /// An empty sequence and a single empty string both give an empty text, which hides the label.
    /// </summary>
    private static void ShowSection(ZorText label, IEnumerable<string> lines)
    {
        label.Text = string.Join('\n', lines);
        label.SetActive(label.Text.Length > 0);
    }

    private void ShowSections()
    {
        var equip = m_goodsInfo.ConfigData?.EquipCfg;
        m_goStar.SetActive(equip is not null);
        if (equip is not null)
            UICommonCfg.SetEquipStar(m_goodsInfo, m_itemStars);

        // Relies on every item in the weapon position having an equipment configuration. Other
        // items pass no lines, which hides the label.
        ShowSection(m_textWeaCharacter, m_goodsInfo.EquipPos == EquipPosDefine.EquipWeapon ? [equip!.TendencyDescription] : []);
        ShowStoneInfo();
        ShowSection(m_textSuitPro, GetSuitLines());
        ShowContents();
    }

    private void ShowStoneInfo()
    {
        var holes = m_goodsInfo.Holes.ToArray();
        m_goStonePro.SceneObject.SetActive(holes.Length > 0);
        AdjustIconNum(m_stoneProList, holes.Length, m_goStonePro, m_itemStone);
        foreach (var (row, hole) in m_stoneProList.Zip(holes))
            row.Init(hole);
    }

    private IEnumerable<string> GetSuitLines()
    {
        if (m_goodsInfo.GetEquipSuitConfig is not { } suit)
            yield break;

        // Counts the pieces worn by the given wearer, or else by the player; without either the
        // count is 0 and the header shows no progress.
        var worn = (m_options.Wearer?.EquipData ?? Player?.EquipData)?.GetEquippedSuitNum(m_goodsInfo) ?? 0;
        var count = worn == 0 ? "" : G.R(TextDefine.ID_LABEL_EQUIP_HAS_ACTIVE_SUIT_CNT_RGB, worn, suit.SuitActiveList.Max(static tier => tier.Num));
        yield return $"<b>{suit.SuitName}</b> {count}";
        // Tiers that need no pieces are skipped. With 2 pieces worn and tiers at 2 and 4, the
        // first gets the active colour and the second the idle one.
        foreach (var tier in suit.SuitActiveList.Where(static tier => tier.Num > 0))
            yield return Tint(G.R(TextDefine.ID_LABEL_EQUIP_JIAN, tier.Num) + AttrWords.Join([tier.ImpactData], ""), worn >= tier.Num);
    }

    private void ShowContents()
    {
        var isRandom = m_goodsInfo.FuncValue == GoodsFuncType.GOODS_FUNCTYPE_BOOTY;
        // Packages and choice boxes have their contents in the configuration, under FuncParam.
        // Random boxes depend on the server's drop list, and other items have no contents.
        var contents = m_goodsInfo.FuncValue switch
        {
            GoodsFuncType.GOODS_FUNCTYPE_BOOTY => GetDrops(),
            GoodsFuncType.GOODS_FUNCTYPE_ITEM_PACKAGE or GoodsFuncType.GOODS_FUNCTYPE_MULTI_CHOOSE =>
                BootyConfigMgr.Instance.GetBootyConfigByBootyID(m_goodsInfo.FuncParam) ?? [],
            _ => [],
        };
        m_textContents.Text = G.R(isRandom ? TextDefine.ID_LABEL_BOX_MAY_HOLD : TextDefine.ID_LABEL_CHOOSE_BOX_CHOOSE_SUB_ITEM);
        m_textContents.SetActive(contents.Count > 0);
        m_goDes.SceneObject.SetActive(contents.Count > 0);
        AdjustIconNum(m_desItemList, contents.Count, m_goDes);
        // The cells were adjusted to the number of contents just before, so each reward meets its
        // own cell.
        foreach (var (item, reward) in m_desItemList.Zip(contents.Select(BootyHelper.GetBaseShowData)))
        {
            item.RefreshData(reward, (uint)reward.Num);
            // hasRemain: these tips stay open beside the new ones.
            item.BindClickEvent(_ => EquipItem.SimpleClickBootyFunc(reward, hasRemain: true));
        }
    }

    /// <summary>The possible contents of a random box. They are requested from the server if necessary; its answer refreshes the tips.</summary>
    private List<BootyConfig> GetDrops()
    {
        // A null result means that no answer is stored for this box yet. Drops without a
        // configuration are left out.
        if (ItemConfigDataMgr.Instance.GetCsClickBoxItemRes(m_goodsInfo.ItemID) is { } drops)
        {
            // Each drop is one item.
            return [.. drops.ItemShowRateList
                .Select(static drop => BootyConfigMgr.Instance.GetBootyConfigByBootyID((int)drop.BootyID)?.FirstOrDefault()).OfType<BootyConfig>()];
        }

        // Without player data nothing is requested, and the section simply stays hidden.
        if (Player is not null)
            EquipNetMgr.Instance.ClickBoxItemReq(m_goodsInfo.ItemID);

        return [];
    }
}
