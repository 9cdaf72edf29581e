using Engine;

namespace Q9Game;

/// <summary>List row with a framed picture, a name, a description and up to two buttons.</summary>
public sealed class CompanionRow : UIEventItem<CompanionRow>
{
    private Image m_imgFrame, m_imgPicture;
    private ZorText m_textName, m_textDesc, m_textMain, m_textSide, m_textNote, m_textCount;
    private Button m_btnMain, m_btnSide, m_btnPicture;
    [Child("m_sliderFilled/text")] private ZorText m_textFilled;
    private Slider m_sliderFilled;
    private SceneObject m_goRed;
    [Child] private CostRow m_costs;
    private Action? m_onMain, m_onSide, m_onPicture;

    /// <summary>Shows a picture, a name and a description, and hides the buttons, costs and progress of the previous content.</summary>
    public CompanionRow Init(string icon, int quality, string title, string desc, bool isGray = false)
    {
        UICommonCfg.SetSprite(m_imgFrame, UICommonCfg.GetItemQualityImgName(quality));
        UICommonCfg.SetSprite(m_imgPicture, icon);
        UISpriteHelper.Instance.SetGray(m_imgPicture, isGray);
        m_textName.Text = title;
        m_textDesc.Text = desc;
        m_textNote.Text = "";
        m_textCount.Text = "";
        m_onPicture = null;
        m_btnMain.SceneObject.SetActive(false);
        m_btnSide.SceneObject.SetActive(false);
        m_sliderFilled.SceneObject.SetActive(false);
        m_costs.ShowCosts();
        BindClickEvent(static _ => { }); // replaces that of the previous content
        return this;
    }

    /// <summary>Shows an item with the player's amount. A click on the picture opens its details.</summary>
    public CompanionRow InitItem(uint itemId, string desc)
    {
        var item = ItemConfigDataMgr.Instance.GetItemConfig(itemId);
        var count = ActorHelper.GetItemNum(itemId);
        Init(item?.IconName ?? "", item?.Quality ?? 0, item?.ItemName ?? "", desc);
        m_textCount.Text = $"{count}";
        m_onPicture = () => EquipItem.SimpleClickFunc(itemId, count: count);
        return this;
    }

    /// <summary>Shows the main button.</summary>
    public void SetMain(TextDefine caption, Action click, bool isRed = false)
    {
        m_textMain.Text = G.R(caption);
        m_onMain = click;
        m_btnMain.SceneObject.SetActive(true);
        m_goRed.SetActive(isRed);
    }

    /// <summary>Shows the plain button, for a second action.</summary>
    public void SetSide(TextDefine caption, Action click)
    {
        m_textSide.Text = G.R(caption);
        m_onSide = click;
        m_btnSide.SceneObject.SetActive(true);
    }

    /// <summary>Shows a text below the buttons, or in their place.</summary>
    public void SetNote(string note) => m_textNote.Text = note;

    public void AddToName(string text) => m_textName.Text += $"  {text}";

    /// <summary>Shows a progress bar below the description.</summary>
    public void SetProgress(long count, long max)
    {
        m_sliderFilled.SceneObject.SetActive(true);
        m_sliderFilled.Value = max > 0 ? (float)count / max : 0;
        m_textFilled.Text = $"{count}/{max}";
    }

    public void SetCost(Cost cost) => m_costs.ShowCosts(cost);

    protected override void BindMemberProperty()
    {
        m_btnMain.Clicked.Add(() => m_onMain?.Invoke());
        m_btnSide.Clicked.Add(() => m_onSide?.Invoke());
        m_btnPicture.Clicked.Add(() => m_onPicture?.Invoke());
    }
}
