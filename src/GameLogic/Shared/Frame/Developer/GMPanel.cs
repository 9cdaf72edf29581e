/*
 * Runs what a tester types through GmLine, line by line, and gathers the output in one label.
 * Output comes in two ways, which both end in ShowText: client commands raise GmCmdHandle.Shown,
 * and the server answers with a CSGMRes message. OnCreate subscribes to both and OnDestroy must
 * undo both, because they outlive the panel. The history is kept in ClientGm, so it is still there
 * when the panel is opened again.
 */
using Engine;
using net;

namespace Q9Game;

/// <summary>The testers' command panel: runs commands and shows their output.</summary>
public sealed partial class GMPanel : UIWindow
{
    [Child("InputText")] private InputField m_input;
    [Child("TextDisplay")] private Label m_labelResult;
    [Child("LeftQuickList")] private Transform m_leftButtons;
    [Child("RightQuickList")] private Transform m_rightButtons;

    /// <summary>Position in the command history for the up key; 0 is the newest command.</summary>
    private int m_gmCommendindex;

    public override ModalType GetModalType() => ModalType.NormalType;

    protected override void BindMemberProperty()
    {
        m_input.Ended.Add(OnEndEditor);
        CreateQuickButton(m_leftButtons, LeftButtons());
        CreateQuickButton(m_rightButtons, RightButtons());
    }

    protected override void OnCreate()
    {
        GmCmdHandle.Shown.Add(ShowText);
        GameClient.Instance.RegCmdHandle(Command<CSGMRes>.Id, HandleGmRes);
        DLogger.UpdateLogLevel();
    }

    protected override void OnVisible() => m_input.Activate();

    protected override void OnUpdate()
    {
        if (!Input.KeyWentDown(Key.Up))
            return;

        // With two commands, the first presses show entries 0 and 1. The third asks for 2, gets
        // the newest with false and sets the index to 1, so the fourth shows entry 1. With an
        // empty history the index stays 0.
        var isThere = ClientGm.Instance.GetCommendByIndex(m_gmCommendindex, out var line);

        // After the oldest command, the key starts again with the newest.
        m_gmCommendindex = isThere ? m_gmCommendindex + 1 : line.Length > 0 ? 1 : 0;
        if (line.Length > 0)
            m_input.Text = line;
    }

    protected override void OnDestroy()
    {
        GmCmdHandle.Shown.Remove(ShowText);
        GameClient.Instance.RmvCmdHandle(Command<CSGMRes>.Id, HandleGmRes);
    }

    private void OnEndEditor(string text)
    {
        if (text.Length == 0)
            return;

        // Text of several lines is stored as one entry, so the up key brings back the whole block.
        ClientGm.Instance.AddCommend(text);
        m_gmCommendindex = 0;
        // Cleared before the loop, because client commands append their output while it runs.
        m_input.Text = m_labelResult.Text = "";
        foreach (var line in text.Split('\n', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries))
            GmLine.Execute(line);
    }

    /// <summary>
    /// A reply without a CSGMRes body also counts as failed, even if the result is NoError.
    /// </summary>
    private void HandleGmRes(CSMsgResult result, CSPkg? pkg) =>
        ShowText(result == CSMsgResult.NoError && pkg?.Body.Find(Command<CSGMRes>.Id) is CSGMRes res ? res.msg : "发送GM失败:" + result);

    private void ShowText(string text) => m_labelResult.Text += "\r\n" + text;

    private static void CreateQuickButton(Transform list, QuickGmButton[] buttons)
    {
        var template = list.Find("ButtonTemp")!.SceneObject;
        foreach (var quick in buttons)
        {
            var go = template.Copy(list);
            go.SetActive(true);
            var label = go.Transform.Find("Text")!.Get<Label>()!;
            label.Text = quick.Name;
            go.Get<Button>()!.Clicked.Add(() =>
            {
                // The action runs before the label is read, so that a toggle shows its new state.
                quick.Action();
                label.Text = quick.Name;
            });
        }
    }
}
