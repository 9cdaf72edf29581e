/*
 * Opens MessageBoxUI and fills it through Init; a button without a callback only closes it.
 */
namespace Q9Game;

public static class MessageBox
{
    public static void Show(string title, string content, string textOk, string textCancel, Action? okCb = null, Action? cancelCb = null) =>
        UISys.Mgr.ShowWindowAsync<MessageBoxUI>(window => window.Init(title, content, textOk, textCancel, okCb, cancelCb));
}
