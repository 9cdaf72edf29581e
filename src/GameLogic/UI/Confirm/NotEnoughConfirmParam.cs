using Engine;
using ResDef;

namespace Q9Game;

/// <summary>A purchase that the player is asked to confirm.</summary>
public sealed class NotEnoughConfirmParam
{
    /// <summary>Shown where there is no text id.</summary>
    public string? m_title, m_content;

    public Action? m_cancelCallback, m_confirmCallback;
    public TextDefine m_titleId, m_contenId;
    public int m_cost;
    public CurrencyType m_currencyType;

    /// <summary>Stands on the button in place of the price.</summary>
    public string? BtnText;

    /// <summary>Puts more below the text.</summary>
    public Action<NotEnoughConfirmUI, Transform>? CreateExtraAction;

    public bool CloseWhenClickConfirm = true;
}
