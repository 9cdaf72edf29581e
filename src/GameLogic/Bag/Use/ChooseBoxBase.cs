/*
 * Asks the server what a box offers and lets the player choose. Init sends the request, the
 * GetBootyCfgInfo event fills the cells and calls OfferChoice, and the derived OnClickOK passes
 * the choice to OpenBoxes, which uses the boxes and closes the window.
 */
using Engine;
using net;

namespace Q9Game;

/// <summary>Base of the windows to choose the rewards of a box. The server sends what it offers.</summary>
public abstract class ChooseBoxBase : UIWindow
{
    protected readonly List<ChooseBoxItem> m_boxItems = [];
    private Transform m_rectContent;
    private SceneObject m_goBtnNode;
    private Button m_btnOK;

    protected GoodsInfo Box { get; private set; } = new();

    public void Init(GoodsInfo box)
    {
        Box = box;
        // Until the answer arrives there is nothing to choose, so the button node is hidden and
        // the old cells are removed.
        m_goBtnNode.SetActive(false);
        AdjustIconNum(m_boxItems, 0, m_rectContent);
        ShopNetMsgMgr.Instance.GetBootyCfgReq((uint)box.FuncParam);
    }

    protected override void BindMemberProperty() => m_btnOK.AddSingleClick(OnClickOK);

    protected override void RegisterEvent() => AddUIEvent<CSGetBootyCfgRes>(ICommUI_Event.GetBootyCfgInfo, res =>
    {
        AdjustIconNum(m_boxItems, res.BootyConfigList.Count, m_rectContent);
        foreach (var (item, row) in m_boxItems.Zip(res.BootyConfigList))
            item.Init(BootyHelper.GetBaseShowData(row));

        // OfferChoice comes after the cells are filled, as derived classes set them up there.
        m_goBtnNode.SetActive(true);
        OfferChoice();
    });

    protected abstract void OfferChoice();

    protected abstract void OnClickOK();

    /// <param name="choice">The request's parameters; empty if the player hasn't chosen anything.</param>
    protected void OpenBoxes(uint boxes, int[] choice)
    {
        if (choice.Length == 0)
        {
            UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_CHOOSE_BOX_CHOOSE_USE_BOX);
            return;
        }

        GoodsUse.Consume(Box, boxes, choice);
        Close();
    }
}
