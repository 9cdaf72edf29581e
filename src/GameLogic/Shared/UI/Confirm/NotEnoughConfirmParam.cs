using Engine;
using ResDef;

namespace Q9Game;

/// <summary>A purchase that the player is asked to confirm.</summary>
public sealed class NotEnoughConfirmParam
{
    /// <summary>Used if the text id is 0.</summary>
    public string? m_title, m_content;

    public Action? m_cancelCallback, m_confirmCallback;
    public TextDefine m_titleId, m_contenId;
    public int m_cost;
    public CurrencyType m_currencyType;

    /// <summary>Text on the button in place of the price.</summary>
    public string? BtnText;

    /// <summary>Creates further content below the text.</summary>
    public Action<NotEnoughConfirmUI, Transform>? CreateExtraAction;

    public bool CloseWhenClickConfirm = true;
}
