/*
 * Lists the moves for one slot, marks the chosen one, and sends an install or uninstall request on
 * confirmation. Init stores the slot and the sorted moves, then SelectMove sets the button text
 * and refills the list; each click on a cell runs SelectMove again.
 */
using Engine;
using net;
using ResDef;

namespace Q9Game;

/// <summary>Dialog to select the move for a battle slot, or to empty it.</summary>
public sealed class WuXueZhaoShiUseUI : UIWindow
{
    [Child] private UILoopListViewWidget<WuXueItem> m_list;
    private Button m_btnEquip;
    private ZorText m_textBtn, m_textNoMoves;
    private List<WuXueInfo> m_moves = [];
    private WuXueInfo? m_chosen;
    private WuXueInstallPos m_pos;

    /// <summary>
    /// Read from the player's data each time. Comparisons with it are by reference, so m_moves must
    /// hold the same objects.
    /// </summary>
    private WuXueInfo? Installed => PlayerWuXueData.Own.GetCurEquipZhaoShiWuXueInfo(m_pos);

    public override ModalType GetModalType() => ModalType.NormalType;

    public void Init(WuXueInstallPos pos)
    {
        var arts = PlayerWuXueData.Own;
        m_pos = pos;
        m_moves = [.. arts.GetWuXueInfosByWuXueType(WuXueConfigType.ZhaoShi), .. arts.GetWuXueInfosByWuXueType(WuXueConfigType.DianCang)];
        arts.SortZhaoShiUseList(m_moves);
        m_textNoMoves.SetActive(m_moves.Count == 0);
        SelectMove(m_moves.FirstOrDefault());
    }

    protected override void BindMemberProperty() => m_btnEquip.Clicked.Add(OnClickEquipBtn);

    /// <summary>
    /// Runs Init again, so new data also moves the choice back to the first move.
    /// </summary>
    protected override void RegisterEvent() => AddUIEvent(IWuXueUI_Event.UpdateWuXueData, () => Init(m_pos));

    private void SelectMove(WuXueInfo? chosen)
    {
        m_chosen = chosen;
        m_textBtn.Text = G.R(Installed switch
        {
            null => TextDefine.ID_LABEL_EQUIP,
            _ when Installed == chosen => TextDefine.ID_LABEL_UNLOAD,
            _ => TextDefine.ID_LABEL_WUXUE_EXCHANGE,
        });
        m_list.SetItems(m_moves.Count, (item, index) =>
        {
            var move = m_moves[index];
            var isElsewhere = move != Installed && move.WuXueInstallPos != WuXueInstallPos.WUXUE_INSTALL_POS_NONE;
            item.RefreshDataFromZhaoshi(move, move == Installed, isElsewhere, move == chosen);
            // Bound on each fill, because a reused cell must select the move it shows now.
            item.BindClickEvent(_ => SelectMove(move));
        });
    }

    private void OnClickEquipBtn()
    {
        // Without the null test, an empty slot and an empty list would compare as equal and send
        // an uninstall request.
        if (m_chosen is not null && m_chosen == Installed)
            WuXueNetMgr.Instance.UnInstallWuXueReq(m_pos);
        else if (m_chosen is not null)
            WuXueNetMgr.Instance.InstallWuXueReq(m_chosen.WuXueID, m_pos, Installed?.WuXueID ?? 0);

        Close();
    }
}
