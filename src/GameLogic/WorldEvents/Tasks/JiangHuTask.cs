using net;
using ResDef;

namespace Q9Game;

/// <summary>A task of the world map: its state, and the navigation to the places that it names.</summary>
public sealed record JiangHuTask(CSJHTaskEntry Entry, JiangHuTaskConfig Cfg)
{
    /// <summary>Types of tasks.</summary>
    private const int c_talk = 1, c_handIn = 2;

    /// <summary>Types of navigation: what the button of a task leads to.</summary>
    private const int c_toBuilding = 1, c_toSystem = 2, c_toNpc = 3, c_toLevel = 4, c_talkAtOnce = 5;

    public uint Id => Entry.TaskID;

    public bool IsComplete => Entry.IsComplete != 0;

    public bool CanDraw => IsComplete && Entry.DrawTime == 0;

    public string DoneIcon => IsComplete ? "img_jhrw_ywc" : "img_jhrw_wwc";

    public JiangHuNpcConfig? Publisher => Places.GetJiangHuNpcCfgByID(Cfg.TaskNpcID);

    /// <summary>The NPC whom the player must visit for the task; null if there is none besides the publisher.</summary>
    public JiangHuNpcConfig? Receiver => Cfg.NavType == c_toNpc && !IsComplete && Target != Cfg.TaskNpcID ? Places.GetJiangHuNpcCfgByID(Target) : null;

    /// <summary>The items that the player must hand in.</summary>
    public Cost Goods => Cost.Item(Cfg.TaskEvent.Param[0], Cfg.TaskEvent.Param[1]);

    private static IJiangHuTaskUI Screens => GameEvent.Get<IJiangHuTaskUI>();

    private static JiangHuConfigMgr Places => JiangHuConfigMgr.Instance;

    private uint Target => (uint)Cfg.NavParamList[0];

    /// <summary>Opens the publisher's window for the task's current state.</summary>
    public void OpenWindow()
    {
        if (Entry.TaskType == c_handIn)
            Screens.ShowJiangHuTaskCommitThingUI(Id);
        else if (IsComplete)
            Screens.ShowJiangHuTaskFinishUI(Id);
        else if (Cfg.NavType == c_talkAtOnce && JiangHuTaskDataMgr.Instance.Dialogs.ContainsKey(Id))
            OpenDialogue();
        else
            Screens.ShowJiangHuTaskGetUI(Id);
    }

    public void OpenDialogue()
    {
        if (Cfg.TaskType != c_talk)
            return;

        Screens.CloseTaskUI();
        Screens.ShowJiangHuTaskTalkUI(Id);
    }

    /// <summary>Walks the hero to the publisher, whose window then shows the task that is current on arrival.</summary>
    public void GoToPublisher() => WalkTo(Publisher, static () => JiangHuTaskDataMgr.Instance.CurTask?.OpenWindow());

    public void GoToTarget()
    {
        switch (Cfg.NavType)
        {
            case c_toBuilding when Places.GetJiangHuBuildingCfgByBuildingID(Target) is { } building:
                JiangHuSys.Instance.HostActorStartMoveToTargetPos(new(building.NavigatePosX, building.NavigatePosY), OpenTargetSystem);
                break;
            case c_toSystem: JumpToSys(Target); break;
            case c_toNpc: WalkTo(Places.GetJiangHuNpcCfgByID(Target), Cfg.TaskType == c_talk ? OpenDialogue : OpenTargetSystem); break;
            case c_toLevel: LevelNetMsgMgr.Instance.StartLevelReq((int)Target, levelDiffclut: 1); break;
            case c_talkAtOnce: OpenDialogue(); break;
        }
    }

    /// <summary>Opens the market if it sells the goods, else the building or system that the task names.</summary>
    public void GoForGoods()
    {
        if (ShopDataMgr.Instance.GetQuickBuyItemData(Goods.ItemId) is not null)
        {
            Screens.CloseTaskUI();
            GameEvent.Get<IShopUI>().JumpMainShop(ShopGroupType.TYPE_MARKET);
        }
        else if (Cfg.NavType is c_toBuilding or c_toSystem)
        {
            GoToTarget();
        }
    }

    private static void WalkTo(JiangHuNpcConfig? npc, Action onArrival)
    {
        if (npc is null)
            return;

        JiangHuSys.Instance.HostActorStartMoveToTargetPos(
            new(npc.StartPosX + npc.NavigatePivotPosX, npc.StartPosY + npc.NavigatePivotPosY), onArrival);
    }

    private static void JumpToSys(uint jumpID)
    {
        if (ItemConfigMgr.Instance.GetGetGoodsWayConfig(jumpID) is not { } way)
            return;

        if (FuncOpenMgr.Instance.CheckFuncOpen((FuncType)way.FuncID, showTips: true))
            UIJumpMsg.Instance.JiangHuTaskJumpUI(way.ParameterList);
    }

    private void OpenTargetSystem() => JumpToSys((uint)Cfg.NavParamList[1]);
}
