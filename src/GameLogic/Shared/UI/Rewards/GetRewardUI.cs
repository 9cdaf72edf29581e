/*
 * Turns a reward list into display data, sorts it and reveals it item by item in a coroutine. Init
 * can be called again while the window is open: it leads to RevealItems, which stops the running
 * reveal and reuses the items. SetCostBtn is optional; it adds a button that runs the caller's
 * action and ends closing by a tap on the card. Destroying the window runs the close callback
 * first and plays the currency effects afterwards. Subclasses can reveal other item types through
 * RevealItems.
 */
using System.Collections;
using Engine;
using net;
using ResDef;

namespace Q9Game;

/// <summary>Shows the rewards that the player has just received, one after the other.</summary>
public class GetRewardUI : UIWindow
{
    private const uint c_bgEffect = 90;
    private const int c_itemEffect = 91;
    private const float c_itemEffectScale = 1.2f;

    /// <summary>Most rewards in a single row; more are shown in two rows, which scroll.</summary>
    private const int c_oneRow = 5;
    private const float c_rowHeight = 160;

    /// <summary>Seconds of real time until the first reward appears.</summary>
    private const float c_firstDelay = 0.2f;

    /// <summary>Seconds of real time between two rewards.</summary>
    private const float c_interval = 0.1f;

    private readonly List<RewardItemEquip> m_rewardItem = [];
    private SceneObject m_itemReward, m_goCost, m_goTapOn;
    [Child("Dialog")] private SceneObject m_goCard;
    private ScrollView m_scrollRect;
    private RectTransform m_rectRoot, m_tfButtonNode, m_tfBgEffectNode;
    private Button m_btnAgain, m_btnGet;
    private Image m_imgCostType;
    private ZorText m_textCostNum, m_textCostTip;
    private GameCoroutine? m_coro;
    private Action? m_ActionCall;

    /// <summary>Called once, when the window closes.</summary>
    public Action? m_CloseActionCall;

    public override ModalType GetModalType() => ModalType.NormalHaveClose;

    public override bool IsSpecialAlphaUI() => true;

    public override bool NeedBlur() => true;

    public void Init(CSBootyAwardList awardList, bool bShowExp = false) => Init(awardList.Awards(), bShowExp);

    /// <summary>Shows these rewards in place of the previous ones.</summary>
    public void Init(IEnumerable<CSBootyAwardItem> awardList, bool bShowExp = false)
    {
        var rewards = SortByQuality(BootyHelper.GetBootyBaseShowDataList(awardList, bShowExp));
        RevealItems(m_rewardItem, m_itemReward, rewards, Show);
    }

    /// <summary>Shows the button that buys or draws once more, with its price.</summary>
    /// <param name="tip">Text beside the price; null hides it.</param>
    public void SetCostBtn(CurrencyType type, string num, Action? action, string? tip = null, bool isShowCurrencyTypeImg = true) =>
        SetCostBtn(UICommonCfg.GetCurrencyIconName(type), num, action, tip, isShowCurrencyTypeImg);

    /// <inheritdoc cref="SetCostBtn(CurrencyType, string, Action?, string?, bool)"/>
    public void SetCostBtn(uint itemID, string num, Action? action, string? tip = null, bool isShowCurrencyTypeImg = true) =>
        SetCostBtn(ItemConfigDataMgr.Instance.GetItemConfig(itemID)?.IconName, num, action, tip, isShowCurrencyTypeImg);

    public void SetCloseActionCall(Action? action) => m_CloseActionCall = action;

    /// <summary>
    /// Asked once, in OnCreate; a subclass that returns false opens without the reward sound.
    /// </summary>
    protected virtual bool NeedAudio() => true;

    /// <param name="prefab">Object to copy; null uses the template named after the class.</param>
    protected void RevealItems<TItem, T>(List<TItem> items, SceneObject? prefab, T[] entries, Action<TItem, T> show)
        where TItem : UIWindowWidget, new()
    {
        // A reveal still running would go on showing its old entries in the same items, and could
        // index past the end once the list has been resized for fewer entries.
        if (m_coro is not null)
            StopCoroutine(m_coro);

        // Must come before the coroutine starts, because that reads items[i] for each entry and so
        // needs at least as many items as entries.
        AdjustIconNum(items, entries.Length, m_rectRoot, prefab);
        m_coro = StartCoroutine(nameof(RevealItems), ShowOneByOne(items, entries, show));
    }

    protected override void BindMemberProperty()
    {
        m_btnGet.Clicked.Add(Close);
        // The action is read at the click, so a later SetCostBtn replaces it. The click itself
        // doesn't close the window; that is up to the action.
        m_btnAgain.AddSingleClick(() => m_ActionCall?.Invoke());
        var card = m_goCard.GetOrAdd<Button>();
        card.Transition = Transition.None;
        card.Clicked.Add(() =>
        {
            // A tap on the card closes the window only while the tap hint is visible. SetCostBtn
            // hides the hint, and a stray tap beside the buttons then does nothing.
            if (m_goTapOn.ActiveSelf)
                Close();
        });
        CreateUIEffect(c_bgEffect, m_tfBgEffectNode, m_tfBgEffectNode.SceneObject.GetOrAdd<UIEffectSortingLayer>());
    }

    protected override void OnCreate()
    {
        if (NeedAudio())
            AudioSys.GameMgr.PlayUISoundEffect(SysEffectSoundID.SysSoundGetRewardUI);
    }

    protected override void OnDestroy()
    {
        // The scroll tween writes to the scroll view in its callback, so it must not outlive the
        // window.
        Tweens.CancelAll(m_scrollRect.SceneObject);
        m_CloseActionCall?.Invoke();
        // The name is fixed to this class, so listeners get the same one when a subclass closes.
        GameEvent.Get<ICommUI>().DispatchDestroyUI(typeof(GetRewardUI).FullName!);
        CurrencyDiplayBlockMgr.Instance.PlayAllCurrencyEffect();
        CurrencyDiplayBlockMgr.Instance.CurrencyEffectType = CurrencyEffectType.Show;
    }

    /// <summary>Sorts by the items' quality in the tables, the highest first. Items that aren't there come last.</summary>
    private static BootyBaseShowData[] SortByQuality(List<BootyBaseShowData> rewards) =>
        [.. rewards.OrderByDescending(static data => ItemConfigDataMgr.Instance.GetItemConfig((uint)data.ItemId) is { } item ? item.Quality : -1)];

    private void SetCostBtn(string? icon, string num, Action? action, string? tip, bool isShowCurrencyTypeImg)
    {
        m_ActionCall = action;
        m_tfButtonNode.SceneObject.SetActive(true);
        // Also turns off closing by a tap, since the card's click handler checks this object.
        m_goTapOn.SetActive(false);
        m_btnAgain.SceneObject.SetActive(true);
        // An empty price hides the whole cost display, while the button stays usable.
        m_goCost.SetActive(num.Length > 0);
        m_imgCostType.SceneObject.SetActive(isShowCurrencyTypeImg);
        UICommonCfg.SetSprite(m_imgCostType, icon);
        m_textCostNum.Text = num;
        m_textCostTip.SetActive(tip is not null);
        m_textCostTip.Text = tip ?? "";
    }

    private IEnumerator ShowOneByOne<TItem, T>(List<TItem> items, T[] entries, Action<TItem, T> show)
        where TItem : UIWindowWidget
    {
        // Five rewards fit one row of height 160; a sixth makes the view 320 high and lets it
        // scroll.
        var scrolls = entries.Length > c_oneRow;
        m_scrollRect.Vertical = scrolls;
        m_scrollRect.Rect.Height = scrolls ? 2 * c_rowHeight : c_rowHeight;
        // Items reused from an earlier reveal may still be visible, so all are hidden before the
        // first delay.
        foreach (var item in items)
            item.Show(false);

        yield return Wait.RealSeconds(c_firstDelay);
        // Reward i appears after about 0.2 + 0.1 * i seconds, so the third one comes at roughly
        // 0.4.
        for (var i = 0; i < entries.Length; i++)
        {
            items[i].Show(true);
            show(items[i], entries[i]);
            yield return Wait.RealSeconds(c_interval);
            // Moves the view to position 0 within one interval, the time until the next reward is
            // due, so that scrolling keeps pace with the reveal.
            if (scrolls)
                Tweens.Value(m_scrollRect, m_scrollRect.VerticalPosition, 0, c_interval, value => m_scrollRect.VerticalPosition = value);
        }
    }

    private static void Show(RewardItemEquip item, BootyBaseShowData reward)
    {
        item.RefreshData(reward, (uint)reward.Num);
        item.GetRewardItemObject().CreateEffect(c_itemEffect);
        item.GetRewardItemObject().SetEffectScale(c_itemEffectScale);
        // Rewards missing from the item table, such as hero cards, get no callback that opens item
        // tips.
        if (ItemConfigDataMgr.Instance.GetItemConfig((uint)reward.ItemId) is null)
            return;

        item.SetCallBack(_ => ItemTips.Open(ItemTips.MakeInfo(reward), new(IsOtherPlayer: true, IsPlain: true)));
    }
}
