/*
 * Shows one box of the video rewards as locked, claimable or taken. AdVideoStageUI calls Init
 * again on each refresh, which redraws the box from WelfareDataMgr. The tap handler is bound just
 * once and reads the current entry, so a reused box acts for its latest content.
 */
using Engine;
using net;

namespace Q9Game;

/// <summary>A reward box that opens after a number of videos.</summary>
public sealed class AdVideoStageBoxItem : UIWindowWidget
{
    private const uint c_glow = 40;

    private Image m_imgBox;
    private Button m_btnBox;
    private ZorText m_textProgress;
    private SceneObject m_goRedNode, m_goTaken;
    private RectTransform m_tfEffectRoot;
    private Action<AdVideoStageBoxItem>? m_action;

    public CSAdVideoProgressAwardCfgEntry? Entry { get; private set; }

    /// <param name="action">Called when the player taps a box that can't be claimed.</param>
    public void Init(CSAdVideoProgressAwardCfgEntry entry, Action<AdVideoStageBoxItem> action)
    {
        // Stored together with the action, so whoever receives the callback can rely on Entry
        // being set.
        Entry = entry;
        m_action = action;
        var (canTake, isTaken) = (WelfareDataMgr.Instance.CanTakeBox(entry.Progress), WelfareDataMgr.Instance.AdVideoPgBoxIsGet(entry.Progress));
        // The red dot and the glow mark the same state, a box that can be claimed now.
        m_goRedNode.SetActive(canTake);
        m_tfEffectRoot.SceneObject.SetActive(canTake);
        m_goTaken.SetActive(isTaken);
        m_imgBox.Color = isTaken ? Color.Grey : Color.White;
        m_textProgress.Text = $"{entry.Progress}";
        // Without rewards it keeps the template's picture.
        if (entry.BootyAwardList.AwardItemCnt > 0)
            UISpriteHelper.Instance.SetSprite(m_imgBox, entry.IconPath);
    }

    protected override void BindMemberProperty()
    {
        CreateUIEffect(c_glow, m_tfEffectRoot, m_tfEffectRoot.SceneObject.GetOrAdd<UIEffectSortingLayer>());
        m_btnBox.Clicked.Add(() =>
        {
            // A tap before the first Init has no box to act on.
            if (Entry is null)
                return;

            // Checked again at the tap, since the state may have changed since the box was drawn.
            if (WelfareDataMgr.Instance.CanTakeBox(Entry.Progress))
                WelfareNetMgr.Instance.AdVideoProgressAwardReq(Entry.Progress);
            else
                m_action?.Invoke(this);
        });
    }
}
