using Engine;

namespace Q9Game;

/// <summary>An item that a tester can request.</summary>
public readonly record struct GMItem(uint ItemID, string Name, string Desc);

/// <summary>Searchable list of all items of a kind. Testers request items here.</summary>
public abstract class GMItemUI : UIWindow
{
    private Button m_btnSearch;
    [Child("bkg/m_inputField")] private InputField m_inputField;
    private SceneObject m_itemGood;
    [Child("m_goScrollRect")] private UILoopListViewWidget<GMItemUIItem> m_loopListViewWidget;
    private List<GMItem> m_dataCache = [];

    public override ModalType GetModalType() => ModalType.NormalType;

    /// <summary>Lists the items that match a key.</summary>
    /// <param name="key">The first digits of the id, or a part of the name.</param>
    public void Search(string key)
    {
        var isId = int.TryParse(key, out _);
        m_dataCache = [.. GetItems().Where(item => isId ? item.ItemID.ToString().StartsWith(key) : item.Name.Contains(key))];
        m_loopListViewWidget.SetItems(m_dataCache.Count, (row, index) => row.UpdateUI(m_dataCache[index]), resetPos: true);
    }

    protected abstract IEnumerable<GMItem> GetItems();

    protected override void BindMemberProperty()
    {
        m_btnSearch.Clicked.Add(() => Search(m_inputField.Text));
        m_loopListViewWidget.ItemTemplate = m_itemGood;
    }

    protected override void OnCreate() => Search("");
}
