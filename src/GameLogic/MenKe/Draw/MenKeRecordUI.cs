/*
 * Lists the draw records held by MenKeDataMgr, one MenKeRecordItem for each. Refresh runs on
 * creation and at every MenKeRecordChange, and shows m_goNone when there are no records.
 */
using Engine;

namespace Q9Game;

/// <summary>The rare cards that players have found lately.</summary>
public sealed class MenKeRecordUI : UIWindow
{
    [Child] private UILoopListViewWidget<MenKeRecordItem> m_list;
    private SceneObject m_goNone;
    private Button m_btnClose;

    public override ModalType GetModalType() => ModalType.NormalHaveClose;

    protected override void BindMemberProperty() => m_btnClose.Clicked.Add(Close);

    protected override void RegisterEvent() => AddUIEvent(IMenKe_Event.MenKeRecordChange, Refresh);

    protected override void OnCreate() => Refresh();

    private void Refresh()
    {
        var records = MenKeDataMgr.Instance.MenKeRecordList;
        m_goNone.SetActive(records.Count == 0);
        // Odd indexes are shaded, so the second, fourth and sixth rows stand out.
        m_list.SetItems(records.Count, (item, index) => item.SetValue(records[index], index % 2 == 1));
    }
}

/// <summary>Who has found what.</summary>
public sealed class MenKeRecordItem : UILoopItemWidget
{
    private SceneObject m_goBg;
    private ZorText m_textName, m_textValue;

    public void SetValue(net.CSMenKeDrawRecordEntry record, bool isShaded)
    {
        m_goBg.SetActive(isShaded);
        m_textName.Text = G.R(TextDefine.LabelId21180135, record.RoleName);
        // A count of 0 or an item missing from the table leaves the value blank while the name
        // still shows. Otherwise 3 of an item named Sword read "Sword *3" in the colour of its
        // quality.
        m_textValue.Text = record.ItemCnt > 0 && ItemConfigDataMgr.Instance.GetItemConfig(record.ItemID) is { } item
            ? UICommonCfg.GetColorDesc($"{item.ItemName} *{record.ItemCnt}", item.Quality)
            : "";
    }
}
