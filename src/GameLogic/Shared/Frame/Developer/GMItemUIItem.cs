/*
 * Shows one item of the searchable list and turns a click on its button into an additem command
 * with the amount typed into the row.
 */
using Engine;

namespace Q9Game;

/// <summary>A row of <see cref="GMItemUI"/>.</summary>
public sealed class GMItemUIItem : UILoopItemWidget
{
    [Child("m_itemReward")] private RewardItemNew m_rewardItem;
    private Label m_textName, m_textDesc, m_textId;
    private InputField m_inputField;
    private Button m_btnGet;
    private GMItem m_cfg;

    public void UpdateUI(GMItem cfg)
    {
        m_cfg = cfg;
        m_rewardItem.InitItem(cfg.ItemID, 1);
        m_textName.Text = cfg.Name;
        m_textDesc.Text = cfg.Desc;
        m_textId.Text = "ID:" + cfg.ItemID;
    }

    protected override void BindMemberProperty() => m_btnGet.Clicked.Add(OnClickGetBtn);

    private void OnClickGetBtn()
    {
        // An empty field requests one piece. Text that is no int, such as "abc", sends nothing.
        var count = 1;
        if (m_inputField.Text.Length == 0 || int.TryParse(m_inputField.Text, out count))
            GmLine.Execute($"additem {m_cfg.ItemID} {count}");
    }
}
