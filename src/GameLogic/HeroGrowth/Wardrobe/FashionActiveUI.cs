using Engine;

namespace Q9Game;

/// <summary>Popup for a newly unlocked outfit.</summary>
public sealed class FashionActiveUI : UIWindow
{
    [Child] private FashionPreview m_goModelNode;
    private ZorText m_textActiveName, m_textProVal;
    private Button m_btnMask;

    public override bool IsSpecialAlphaUI() => true;

    public override bool NeedBlur() => true;

    /// <summary>Shows the outfit. A decorative frame is shown around the worn piece that it fits; without one the window closes.</summary>
    public void Init(uint fashionId)
    {
        var fashion = new FashionConfigData(fashionId);
        if (ItemConfigMgr.CheckFashionIsRange(fashion.FashionType) && FashionPreview.GetFramedPiece(fashion.FashionType) is null)
        {
            Close();
            return;
        }

        m_goModelNode.OffersSet = false;
        m_goModelNode.TryOn(fashionId);
        m_textActiveName.Text = fashion.FashionName;
        m_textProVal.Text = AttrWords.Join(fashion.ImpactData, "\n");
    }

    protected override void OnCreate() => this.HideBackgroundModels();

    protected override void BindMemberProperty() => m_btnMask.Clicked.Add(Close);
}
