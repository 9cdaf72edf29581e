using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Dialogue of a task, line by line. All answers lead to the same next line, and the last line completes the task.</summary>
public sealed class JiangHuTaskTalkUI : JiangHuTaskWindow
{
    /// <summary><see cref="JiangHuTaskTalkConfig.TalkCharcter"/> of lines that the NPC says. The hero says the others.</summary>
    private const int c_npcSpeaks = 1;

    private readonly List<JiangHuTaskTalkChooseItem> m_choices = [];
    private Button m_btnBkg;
    private SceneObject m_goOtherTalk, m_goSelfTalk, m_imgNext, m_goTaskTitle, m_itemChoose;
    private Transform m_tfChooseNode;
    private Image m_imgOtherNpc, m_imgSelf, m_imgTaskType, m_imgSheet;
    private ZorText m_textOtherName, m_textSelfName, m_textTalk, m_textTitle, m_textTaskType;
    private List<JiangHuTaskTalkConfig> m_talkCfg = [];

    private static Dictionary<uint, int> Dialogs => JiangHuTaskDataMgr.Instance.Dialogs;

    public override ModalType GetModalType() => ModalType.TransparentType;

    private bool HasNextLine => m_talkCfg.Count > 0 && m_choices.Count == 0;

    // Who still clicks on the lines hasn't read the question, which a click closes.
    protected override void BindMemberProperty() => m_btnBkg.AddSingleClick(
        () =>
        {
            if (HasNextLine)
                NextOrEnd();
            else
                Close();
        },
        () => HasNextLine);

    protected override void RegisterEvent() => CloseOn(IJiangHuTaskUI_Event.OnCompleteTask);

    protected override void ShowTask(JiangHuTask task)
    {
        m_textTitle.Text = task.Cfg.TaskName;
        ShowCategory(task, m_imgTaskType, m_textTaskType);
        m_talkCfg = task.IsComplete ? [] : JiangHuTaskConfigMgr.Instance.GetJiangHuTaskTalkCfgsByID((uint)task.Cfg.TaskEvent.Param[0]);
        if (m_talkCfg.Count > 0)
            ShowLine(Math.Min(Dialogs.GetValueOrDefault(TaskId), m_talkCfg.Count - 1));
    }

    private void ShowLine(int index)
    {
        Dialogs[TaskId] = index;
        var line = m_talkCfg[index];
        var player = DataCenterSys.Instance.m_curPlayerData;
        m_goOtherTalk.SetActive(line.TalkCharcter == c_npcSpeaks);
        m_goSelfTalk.SetActive(line.TalkCharcter != c_npcSpeaks);
        if (line.TalkCharcter == c_npcSpeaks)
            UICommonCfg.SetSprite(m_imgOtherNpc, line.DrawingResources);

        UICommonCfg.SetSprite(m_imgSelf, player?.BodyType == RoleBodyType.ROLE_BODY_MALE ? "mp_img_banshen_00_nan" : "mp_img_banshen_00_nv");
        m_textOtherName.Text = line.NpcName;
        m_textSelfName.Text = player?.roleName ?? "";
        m_textTalk.Text = line.TalkContent;
        string[] options = line.TalkType == (int)JiangHuTaskTalkType.Choose ? [.. line.TalkOptions.Where(static option => !string.IsNullOrEmpty(option))] : [];
        AdjustIconNum(m_choices, options.Length, m_tfChooseNode, m_itemChoose);
        foreach (var (item, option) in m_choices.Zip(options))
            item.Init(option, NextOrEnd);

        m_goTaskTitle.SetActive(options.Length > 0);
        m_imgNext.SetActive(options.Length == 0);

        // A click on the background continues the dialogue, or closes the window while there are answers. The sheet then catches clicks on itself.
        m_imgSheet.CatchesPointer = options.Length > 0;
    }

    private void NextOrEnd()
    {
        var next = Dialogs.GetValueOrDefault(TaskId) + 1;
        if (next < m_talkCfg.Count)
            ShowLine(next);
        else
            JiangHuTaskNetMgr.Instance.OnCompleteJiangHuTaskReq(TaskId);
    }
}

/// <summary>An answer that the player can give.</summary>
public sealed class JiangHuTaskTalkChooseItem : UIEventItem<JiangHuTaskTalkChooseItem>
{
    private ZorText m_textTaskTitle;

    public void Init(string text, Action onChosen)
    {
        m_textTaskTitle.Text = text;
        BindClickEvent(_ => onChosen());
    }
}
