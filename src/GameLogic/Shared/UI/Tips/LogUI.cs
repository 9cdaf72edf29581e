/*
 * Puts the message given to Init into a window that a touch beside it closes.
 */
namespace Q9Game;

/// <summary>Shows error messages to developers.</summary>
public sealed class LogUI : UIWindow
{
    private ZorText m_textLog;

    public override ModalType GetModalType() => ModalType.NormalHaveClose;

    public void Init(string msg) => m_textLog.Text = msg;
}
