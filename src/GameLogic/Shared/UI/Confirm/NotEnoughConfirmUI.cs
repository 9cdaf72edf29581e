/*
 * Shows a purchase and reports the answer through the callbacks of its parameter. Init stores the
 * parameter and fills the window; the buttons then lead to Confirm or Cancel, which read the
 * stored m_param.
 */
using Engine;

namespace Q9Game;

/// <summary>Asks whether the player wants to buy, with the price on the button.</summary>
public sealed class NotEnoughConfirmUI : UIWindow
{
    private ZorText m_textTitle, m_textContent, m_textCost, m_textConfirm;
    private Button m_btnMask, m_btnClose, m_btnComfirm;
    private Image m_imgCost;
    private Transform m_tfExtra;
    private NotEnoughConfirmParam m_param = new();

    public override bool NeedBlur() => true;

    public void Init(NotEnoughConfirmParam? param)
    {
        if (param is null)
            return;

        m_param = param;
        // A text id above 0 wins over the plain text; without either, the text is empty.
        m_textTitle.Text = param.m_titleId > 0 ? G.R(param.m_titleId) : param.m_title ?? "";
        m_textContent.Text = param.m_contenId > 0 ? G.R(param.m_contenId) : param.m_content ?? "";
        // The button shows either the price or BtnText, never both.
        var showsPrice = string.IsNullOrEmpty(param.BtnText);
        m_imgCost.SceneObject.SetActive(showsPrice);
        m_textCost.SetActive(showsPrice);
        m_textCost.Text = $"x{param.m_cost}";
        m_textConfirm.SetActive(!showsPrice);
        m_textConfirm.Text = param.BtnText ?? "";
        UICommonCfg.SetSprite(m_imgCost, UICommonCfg.GetCurrencyIconName(param.m_currencyType));
        param.CreateExtraAction?.Invoke(this, m_tfExtra);
    }

    protected override void BindMemberProperty()
    {
        m_btnMask.Clicked.Add(Cancel);
        m_btnClose.Clicked.Add(Cancel);
        m_btnComfirm.Clicked.Add(Confirm);
    }

    private void Confirm()
    {
        // Closes before the callback, so that the callback can open the next window after this one
        // is dismissed. If CloseWhenClickConfirm is false, the window stays and a further click
        // runs the callback again.
        if (m_param.CloseWhenClickConfirm)
            Close();

        m_param.m_confirmCallback?.Invoke();
    }

    private void Cancel()
    {
        Close();
        m_param.m_cancelCallback?.Invoke();
    }
}
