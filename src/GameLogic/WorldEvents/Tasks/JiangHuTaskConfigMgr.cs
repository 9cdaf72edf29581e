/*
 * Looks up tasks and dialogues by id; an unknown id gives null for a task and an empty list for a
 * dialogue.
 */
using ResDef;

namespace Q9Game;

/// <summary>Tables of the world map's tasks and their dialogues.</summary>
public sealed class JiangHuTaskConfigMgr : Singleton<JiangHuTaskConfigMgr>
{
    private readonly ResDictionary<uint, JiangHuTaskConfig> m_dictJiangHuTaskCfg = new(static cfg => cfg.TaskID);
    private readonly ResDictionaryList<uint, JiangHuTaskTalkConfig> m_dictJiangHuTaskTalkCfg = new(static cfg => cfg.TalkID);

    public JiangHuTaskConfig? GetJiangHuTaskCfgByID(uint taskID) => m_dictJiangHuTaskCfg.Data.GetValueOrDefault(taskID);

    /// <summary>
    /// Callers step through the lines by index, so they are sorted here: TalkOrder 3, 1, 2 becomes
    /// 1, 2, 3.
    /// </summary>
    public List<JiangHuTaskTalkConfig> GetJiangHuTaskTalkCfgsByID(uint talkID) =>
        [.. (m_dictJiangHuTaskTalkCfg.Data.GetValueOrDefault(talkID) ?? []).OrderBy(static line => line.TalkOrder)];
}
