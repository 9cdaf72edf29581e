/*
 * Offers the levels of one kind of item, ticks those that were saved for it, and passes the
 * selection to the caller's callback on OK. Init must be called to fill the window. From then on
 * OnToggled keeps m_curChooseIndexList up to date, and OnDestroy saves it. The save data holds one
 * selection together with its kind, so saving for one kind replaces that of another.
 */
using Engine;

namespace Q9Game;

/// <summary>Lets the player select quality levels, and saves the selection.</summary>
public sealed class CommonChooseUI : UIWindow
{
    private const int c_levels = 6;

    private readonly List<ChooseItem> m_chooseItems = [];
    private ZorText m_textTip;
    [Child("topNode/m_textName")] private ZorText m_textName;
    private Button m_btnOK;
    private Transform m_rectContent;
    private SceneObject m_itemGou;
    /// <summary>
    /// Stays null until Init gets a parameter; until then OK does nothing and closing saves
    /// nothing.
    /// </summary>
    private CommonChooseParam? m_param;
    private List<int> m_curChooseIndexList = [];

    private static CommonChooseSaveData SaveData => ClientSaveData.Instance.GetSaveData<CommonChooseSaveData>();

    public void Init(CommonChooseParam? param)
    {
        if (param is null)
        {
            Close();
            return;
        }

        m_param = param;
        m_textName.Text = param.m_textName;
        m_textTip.Text = param.m_textTip;
        // A selection saved for another kind doesn't apply, so the list then starts empty.
        m_curChooseIndexList = SaveData.ChooseType == param.m_ChooseType ? SaveData.LastChooseIndexs : [];
        AdjustIconNum(m_chooseItems, param.m_ChooseType == CommonChooseType.NoneType ? 0 : c_levels, m_rectContent, m_itemGou);
        for (var i = 0; i < m_chooseItems.Count; i++)
        {
            // Levels count from 1: the items at 0 to 5 stand for levels 1 to 6.
            var level = i + 1;
            m_chooseItems[i].Init(GetName(param.m_ChooseType, level), level, OnToggled);
            m_chooseItems[i].RefreshChoose(m_curChooseIndexList.Contains(level));
        }
    }

    protected override void BindMemberProperty() => m_btnOK.Clicked.Add(OnClickOK);

    /// <summary>Saves the selection, also if the window was closed without confirming.</summary>
    protected override void OnDestroy()
    {
        if (m_param is null)
            return;

        SaveData.ChooseType = m_param.m_ChooseType;
        SaveData.LastChooseIndexs = m_curChooseIndexList;
        SaveData.Save();
    }

    private static string GetName(CommonChooseType type, int level) => type switch
    {
        CommonChooseType.ChoosePet => UICommonCfg.GetColorPetName(level),
        CommonChooseType.ChooseQiYuan => UICommonCfg.GetColorQiYuanName(level),
        _ => UICommonCfg.GetColorFaBaoHunLingName(level),
    };

    private void OnToggled(ChooseItem item)
    {
        // Removing first keeps a level from being listed twice. A newly chosen level goes to the
        // end, so the list isn't sorted by level.
        m_curChooseIndexList.Remove(item.Level);
        if (item.IsChosen)
            m_curChooseIndexList.Add(item.Level);
    }

    private void OnClickOK()
    {
        if (m_param is null)
            return;

        // An empty selection never reaches the callback; the window stays open and shows the
        // caller's tip.
        if (m_curChooseIndexList.Count == 0)
        {
            UISys.Mgr.ShowTipMsg(m_param.m_notChooseTips);
            return;
        }

        m_param.OkBtnCb?.Invoke(m_curChooseIndexList);
        Close();
    }
}
