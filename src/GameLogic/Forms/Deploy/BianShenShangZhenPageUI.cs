/*
 * Shows the cards of all transformations and keeps the centred card and the selection the same.
 * Arrows, card clicks and the end of a scroll all lead to SelectForm, whose event comes back
 * through the base class to Refresh. Refresh rebuilds the cards, centres the selected one and
 * shows the buttons that fit its state. The two scroll helpers need OnUpdate to keep running.
 */
using Engine;

namespace Q9Game;

/// <summary>All transformations in a row that snaps to the chosen one, which can be activated, deployed or withdrawn.</summary>
public sealed class BianShenShangZhenPageUI : BianShenPage
{
    private const float c_centerScale = 1.4f, c_cardWidth = 170;

    private readonly List<BianShenItem> m_bianShenItems = [];
    private readonly UICenterOnChild m_centerOnChild = new();
    private readonly UIScrollScale m_scrollScale = new();
    private List<BianShenInfo> m_allDataList = [];
    private ScrollView m_scrollViewItem;
    private RectTransform m_hlayItem;
    private SceneObject m_goActiveNode;
    private Button m_btnTip, m_btnLeft, m_btnRight, m_btnActive, m_btnShangZhen, m_btnXiaZhen;
    [Child] private CostRow m_cost;

    /// <summary>
    /// -1 if the selected type is not in the list.
    /// </summary>
    private int SelectedIndex => m_allDataList.FindIndex(info => info.BianShenType == SelectedType);

    protected override void BindMemberProperty()
    {
        m_btnTip.Clicked.Add(static () => CommonRuleUI.Open(TextDefine.ID_LABEL_BIANSHEN_RULE));
        // No check of the ends is needed, since SelectAt ignores an index outside the list.
        m_btnLeft.Clicked.Add(() => SelectAt(SelectedIndex - 1));
        m_btnRight.Clicked.Add(() => SelectAt(SelectedIndex + 1));
        BindClick(m_btnActive, RequestActivation);
        BindClick(m_btnShangZhen, ShowSlots);
        BindClick(m_btnXiaZhen, ShowSlots);
        m_centerOnChild.Init(m_scrollViewItem, 0);
        m_centerOnChild.SetCallback(SelectAt);
        // No card is framed during a drag; the one where the movement ends gets the frame.
        m_centerOnChild.SetOnStartDragCallback(() => FrameCard(-1));
        m_centerOnChild.SetOnEndMovingCallback(FrameCard);
        m_scrollScale.Init(m_scrollViewItem, c_centerScale, 1, c_cardWidth);
        // The helper reports only the transform of a card, so the item that owns it is looked up.
        m_scrollScale.SetCallback((card, scale) => m_bianShenItems.Find(item => item.transform == card)?.SetScale(scale));
    }

    protected override void OnUpdate()
    {
        m_centerOnChild.Update();
        m_scrollScale.Update();
    }

    protected override void Refresh(BianShenInfo info)
    {
        // Has to be read before the list is replaced, as an empty list is the sign of the first
        // drawing.
        var isFirst = m_allDataList.Count == 0;
        m_allDataList = BianShenData.SortBianShenUI(Data.GetBianShenShowInfos());
        AdjustIconNum(m_bianShenItems, m_allDataList.Count, m_hlayItem);
        foreach (var (card, shown) in m_bianShenItems.Zip(m_allDataList))
        {
            card.Init(shown, shown == info, Data.CheckCanDeploy(shown));
            card.BindClickEvent(_ => SelectForm(shown.BianShenType));
        }

        // SelectedIndex searches the new list, so centring has to follow the assignment and the
        // creation of the cards.
        m_centerOnChild.CenterOnChild(SelectedIndex, isFirst);
        m_goActiveNode.SetActive(!info.IsActive);
        m_cost.ShowCosts(Cost.Item(info.ActiveOrLvUpItemID, info.ActiveOrLvUpItemNum));
        // An inactive transformation offers activation, an active one deployment, and a deployed
        // one withdrawal.
        m_btnActive.SceneObject.SetActive(!info.IsActive);
        m_btnShangZhen.SceneObject.SetActive(info is { IsActive: true, IsWear: false });
        m_btnXiaZhen.SceneObject.SetActive(info.IsWear);
    }

    /// <summary>
    /// Both buttons open the same slot window, where the player picks the slot.
    /// </summary>
    private static void ShowSlots(BianShenInfo info) => GameEvent.Get<IBianShenUI>().ShowBianShenFightUI(info.BianShenType, info.IsWear);

    /// <summary>Marks a card as selected, and no other; -1 marks none.</summary>
    private void FrameCard(int index)
    {
        for (var i = 0; i < m_bianShenItems.Count; i++)
            m_bianShenItems[i].SetSelected(i == index);
    }

    private void SelectAt(int index)
    {
        // Skipping the type already selected ends the circle in which a selection centres a card
        // and the centring reports it back.
        if (m_allDataList.ElementAtOrDefault(index) is { BianShenType: var type } && type != SelectedType)
            SelectForm(type);
    }
}
