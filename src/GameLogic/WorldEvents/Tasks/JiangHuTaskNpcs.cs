using ResDef;

namespace Q9Game;

/// <summary>The NPCs of the current task: its publisher, and the one whom the player must visit.</summary>
public sealed class JiangHuTaskNpcs : JiangHuNpcGroup<JiangHuTaskNpc>
{
    protected override int[] Events => [IJiangHuTaskUI_Event.OnUpdateTask];

    protected override void Refresh()
    {
        var task = JiangHuTaskDataMgr.Instance.CurTask;
        JiangHuNpcConfig[] people = [.. new[] { task?.Publisher, task?.Receiver }.OfType<JiangHuNpcConfig>()];
        ShowMembers(people, (JiangHuTaskNpc npc, JiangHuNpcConfig cfg) => npc.InitNpcData(task!, cfg));
    }
}

/// <summary>An NPC of a task. A mark over the publisher shows whether the task is complete.</summary>
public sealed class JiangHuTaskNpc : JiangHuUINpc
{
    public void InitNpcData(JiangHuTask task, JiangHuNpcConfig cfg)
    {
        var isPublisher = cfg.NPCID == task.Cfg.TaskNpcID;
        ShowActor(cfg.ModelID, cfg);
        UpdateActorPos(cfg.StartPosX, cfg.StartPosY);
        Turn(cfg.NavigatePivotPosX < 0);
        ShowQiPao(isPublisher);
        SetQiPaoImg(task.IsComplete ? "img_jhrw_wenhao" : "img_jhrw_tanhao");
        SetCallBack(isPublisher ? task.OpenWindow : task.OpenDialogue);
    }
}
