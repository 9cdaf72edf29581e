/*
 * Displays one currency and reports touches to the bar that owns it. InitUI derives from the type
 * which parts are visible and whether touches count; the bar then supplies icon, texts and
 * progress through the setters. The type checks are ranges, so they depend on the numbers in
 * TopDisplayItemType.
 */
using Engine;

namespace Q9Game;

/// <summary>An entry of a currency bar: an icon with an amount, and for some a progress bar.</summary>
public class CurrencyDisplayBlockItem : UIWindowWidget
{
    private Image m_imgProgress, m_imgIcon;
    private ZorText m_textVal, m_textIcon;
    private SceneObject m_imgCanBuy, m_tfRedNode;
    /// <summary>
    /// Width of the full progress bar, read from the template before SetProgress changes it.
    /// </summary>
    private float m_progressMaxWidth;
    private TopDisplayItemType m_type;

    /// <summary>Called when the entry is touched.</summary>
    public Action<TopDisplayItemType>? m_clickCB;

    public void InitUI(TopDisplayItemType type)
    {
        m_type = type;
        var isExp = type == TopDisplayItemType.TOP_DIS_ITEM_TYPE_EXP;
        // Covers stamina, gold and diamonds (2 to 4), the entries that can get a plus sign.
        var isMoney = type is > TopDisplayItemType.TOP_DIS_ITEM_TYPE_EXP and <= TopDisplayItemType.TOP_DIS_ITEM_TYPE_DIAMOND;
        var isNeverSold = type is >= TopDisplayItemType.TOP_DIS_ITEM_TYPE_QIYUAN_ZHENQI and <= TopDisplayItemType.TOP_DIS_ITEM_TYPE_FABAO_HUNLING_JIEJING;
        var isTouchable = !isExp && !isNeverSold;
        // Most touches lead to the shop, so all are off where it is hidden.
        var canBuy = isTouchable && !WelfareDataMgr.IsShieldCharge && !DataCenterSys.Instance.DirMgr.IsShopHidden;
        SetCanBuy(canBuy && isMoney);
        if (canBuy)
        {
            ClickEventListener.Get(gameObject).SetClickEventHandler(_ => m_clickCB?.Invoke(m_type));
            Touchable.AddClickSound(gameObject);
        }

        // Only experience and stamina have a progress bar.
        m_imgProgress.SceneObject.SetActive(type <= TopDisplayItemType.TOP_DIS_ITEM_TYPE_STMA);
        m_textVal.SetActive(!isExp);
        m_textIcon.SetActive(isExp);
    }

    public void SetIcon(string iconName) => UICommonCfg.SetSprite(m_imgIcon, iconName);

    public void SetIconText(string text) => m_textIcon.Text = text;

    public void SetVal(string text) => m_textVal.Text = text;

    /// <summary>
    /// With a full width of 200, 25 of 100 gives 50, and 150 of 100 stays at 200. A maximum of 0
    /// gives an empty bar instead of a division by zero.
    /// </summary>
    public void SetProgress(uint val, uint maxVal) => m_imgProgress.Rect.Width = maxVal == 0 ? 0 : Math.Min(1, (float)val / maxVal) * m_progressMaxWidth;

    public void SetCanBuy(bool canBuy) => m_imgCanBuy.SetActive(canBuy);

    public void ShowRedNode(bool isShow) => m_tfRedNode.SetActive(isShow);

    protected override void BindMemberProperty() => m_progressMaxWidth = m_imgProgress.Rect.Width;
}
