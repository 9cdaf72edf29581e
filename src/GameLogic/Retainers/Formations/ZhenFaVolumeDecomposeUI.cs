/*
 * Splits the held scrolls into stacks, lets the player choose among them and sends the totals for
 * decomposition. RefreshView rebuilds the stacks and applies the star filter, while RefreshStacks
 * only redraws, so a tap keeps the rest of the selection. The selection is a set of indexes into
 * m_stacks and is valid only for the list it was made from. After a decomposition the window waits
 * for ZhenFaDataChange to rebuild itself.
 */
using Engine;
using net;
using ResDef;

namespace Q9Game;

/// <summary>Decomposes scrolls into chips. The player selects them in stacks of ten, one by one or all up to a number of stars.</summary>
public sealed class ZhenFaVolumeDecomposeUI : UIWindow
{
    private const int c_stack = 10, c_maxKinds = 50, c_maxStars = 5;

    private readonly List<ZhenFaDecomposeItem> m_items = [];
    private readonly HashSet<int> m_chosen = [];
    private List<(ZhenFaVolumeBaseConfig Volume, uint Count)> m_stacks = [];
    private RectTransform m_tfContent;
    private SceneObject m_itemStack, m_goNone;
    private DropDown m_ddChooseStar;
    private Button m_btnDecompose;
    private ZorText m_textGain;
    private Image m_imgChip;

    private static ActorSaveData Saved => ClientSaveData.Instance.GetSaveData<ActorSaveData>();

    /// <summary>
    /// Evaluated anew on each use, so it follows later changes to m_chosen and m_stacks.
    /// </summary>
    private IEnumerable<(ZhenFaVolumeBaseConfig Volume, uint Count)> Chosen => m_chosen.Select(index => m_stacks[index]);

    protected override void BindMemberProperty()
    {
        m_btnDecompose.AddSingleClick(Decompose);
        UICommonCfg.SetSprite(m_imgChip, UICommonCfg.GetCurrencyIconName(CurrencyType.CURRENCY_VOLUME_CHIP));
        var upToStars = Enumerable.Range(1, c_maxStars).Select(static star => G.R(TextDefine.ID_LABEL_ZHENFA_UP_TO_STARS, star));
        // Option 0 is none and option n means up to n stars, so the index of an option can be
        // compared directly with StarLevel.
        m_ddChooseStar.SetOptions([G.R(TextDefine.ID_LABEL_COMM_NONE), .. upToStars]);
        // The saved value is clamped to the existing options. The handler is added afterwards, so
        // restoring the choice neither saves it again nor refreshes the view early.
        m_ddChooseStar.SetSilently(Math.Clamp(Saved.ZhenFaDecomposeDropDown, 0, c_maxStars));
        m_ddChooseStar.Changed.Add(stars =>
        {
            Saved.ZhenFaDecomposeDropDown = stars;
            Saved.Save();
            RefreshView();
        });
    }

    protected override void RegisterEvent() => AddUIEvent(IZhenFaUI_Event.ZhenFaDataChange, RefreshView);

    protected override void OnCreate() => RefreshView();

    /// <summary>
    /// Yields full stacks and then the rest: 23 scrolls become 10, 10 and 3. A scroll without
    /// configuration yields nothing and so does not appear in the window.
    /// </summary>
    private static IEnumerable<(ZhenFaVolumeBaseConfig Volume, uint Count)> SplitIntoStacks(CSVolumeEntry held)
    {
        if (ZhenFaConfigMgr.Instance.GetZhenFaVolumeBaseConfig(held.VolumeID) is not { } volume)
            yield break;

        // The signed long lets the count drop below zero and end the loop: 3 goes to -7, where an
        // unsigned value would wrap around.
        for (long left = held.VolumeNum; left > 0; left -= c_stack)
            yield return (volume, (uint)Math.Min(left, c_stack));
    }

    private void RefreshView()
    {
        var stacks = ZhenFaDataMgr.Instance.VolumeList.SelectMany(SplitIntoStacks);
        // Larger stacks come first, and stacks of equal size are ordered by scroll ID.
        m_stacks = [.. stacks.OrderByDescending(static stack => stack.Count).ThenBy(static stack => stack.Volume.VolumeID)];
        // The old indexes would point to other stacks in the new list. Clearing them also makes
        // each ToggleStack call below a selection.
        m_chosen.Clear();
        for (var i = 0; i < m_stacks.Count; i++)
        {
            if (m_ddChooseStar.Value > 0 && m_stacks[i].Volume.StarLevel <= m_ddChooseStar.Value)
                ToggleStack(i);
        }

        RefreshStacks();
    }

    /// <summary>
    /// Removes a chosen stack, or adds it if the limit on different scrolls allows. Callers have to
    /// call RefreshStacks afterwards to show the result.
    /// </summary>
    private void ToggleStack(int index)
    {
        if (m_chosen.Remove(index))
            return;

        // Stacks of the same scroll count once. With 50 kinds chosen, another stack of one of them
        // still fits, while a stack of a 51st kind is refused with a tip.
        var kinds = Chosen.Append(m_stacks[index]).DistinctBy(static stack => stack.Volume).Count();
        if (kinds > c_maxKinds)
            UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_ZHENFA_MOST_KINDS, c_maxKinds);
        else
            m_chosen.Add(index);
    }

    private void RefreshStacks()
    {
        m_goNone.SetActive(m_stacks.Count == 0);
        // DecomposeObtainChipNum is the yield of one scroll, so stacks of 10 and 3 at 2 chips each
        // give 26.
        var gain = Chosen.Sum(static stack => stack.Volume.DecomposeObtainChipNum * stack.Count);
        m_textGain.Text = G.R(TextDefine.ID_ZHENFA_GAIN, gain, ZhenFaDataMgr.Instance.VolumeChip);
        AdjustIconNum(m_items, m_stacks.Count, m_tfContent, m_itemStack);
        foreach (var (index, item) in m_items.Index())
        {
            item.Init(m_stacks[index].Volume, m_stacks[index].Count, m_chosen.Contains(index));
            item.BindClickEvent(_ =>
            {
                ToggleStack(index);
                RefreshStacks();
            });
        }
    }

    /// <summary>
    /// Merges the chosen stacks by scroll ID, so 10, 10 and 3 of the same scroll are sent as one
    /// entry of 23.
    /// </summary>
    private void Decompose()
    {
        var totals = Chosen.GroupBy(static stack => stack.Volume.VolumeID)
            .Select(static same => new CSDecomposeEntry { VolumeID = same.Key, VolumeNum = (int)same.Sum(static stack => stack.Count) }).ToArray();
        if (totals.Length == 0)
            UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_ZHENFA_CHOOSE_SCROLLS);
        else
            ZhenFaNetMgr.Instance.ZhenFaDecomposeReq(totals);
    }
}

/// <summary>A stack of scrolls that can be selected.</summary>
public sealed class ZhenFaDecomposeItem : UIEventItem<ZhenFaDecomposeItem>
{
    [Child] private ZhenFaVolumeIcon m_volume;
    private SceneObject m_goSelect;

    public void Init(ZhenFaVolumeBaseConfig volume, uint count, bool isChosen)
    {
        m_volume.Init(volume, count);
        m_goSelect.SetActive(isChosen);
    }
}
