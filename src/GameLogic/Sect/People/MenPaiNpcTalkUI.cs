/*
 * Holds a conversation with the NPC given to InitUI: RefreshFuncs builds his buttons, and the text
 * grows by a line for each talk, greeting or thanks for a gift. OnClickFunc checks the limits,
 * adds a line from GetTalkString and passes the function on to MenPaiSys. AddOneMsg appends the
 * line and starts the scroll that OnUpdate carries out over the next frames. Events for red dots
 * and martial arts rebuild the buttons.
 */
using Engine;
using net;
using ResDef;

namespace Q9Game;

/// <summary>Dialogue with an NPC of the sect, with a button for each of his functions.</summary>
public sealed class MenPaiNpcTalkUI : MenPaiWindow
{
    private const float c_scrollTime = 0.2f;

    /// <summary><see cref="MenPaiNpcConfig.XiaLvType"/> of an NPC who becomes the companion of men and women. Other values are a body type.</summary>
    private const uint c_forBothBodies = 3;

    private readonly List<MenPaiNpcFuncButton> m_funcBtns = [];
    /// <summary>
    /// Lines already said, by ID. InitUI doesn't clear it, and GetTalkString takes out only the IDs
    /// of the lines it is choosing from.
    /// </summary>
    private readonly HashSet<uint> m_hasUseTalkIdList = [];
    [Child] private MenPaiNpcHead m_head;
    private ZorText m_textTitle, m_textMsg;
    private ScrollView m_scrollMsg;
    private Transform m_rectFuncBtnRoot;
    private SceneObject m_itemFunc;
    private MenPaiNpcConfig? m_npcCfg;

    /// <summary>Seconds until the scroll to the newest line ends.</summary>
    private float m_scrollLeft;

    public void InitUI(uint npcId)
    {
        // Stored even when null, so that RefreshFuncs does nothing after an unknown NPC.
        m_npcCfg = Cfg.GetNpcCfg(npcId);
        if (m_npcCfg is not { } npc)
            return;

        m_textTitle.Text = Cfg.GetMenPaiBaseCfg(npc.MenPaiID)?.Name ?? "";
        m_textMsg.Text = "";
        m_head.ShowNpc(npc);
        RefreshFuncs();
    }

    protected override void RegisterEvent()
    {
        WatchUIEvents(RefreshFuncs, IMenPaiLogic_Event.OnMenPaiRedChange, IWuXueUI_Event.UpdateWuXueData);
        AddUIEvent<uint, uint, CSMenPaiSendNpcGiftRes>(IMenPaiLogic_Event.OnSendNpcGiftSucc, ShowThanks);

        void ShowThanks(uint item, uint npc, CSMenPaiSendNpcGiftRes res) => AddOneMsg(MenPaiSys.Instance.GetGiftLine(npc, item, res.BootyList));
    }

    protected override void OnUpdate()
    {
        // Ends the automatic scroll, which would otherwise pull against the player's hand.
        if (m_scrollMsg.IsHeld)
            m_scrollLeft = 0;

        if (m_scrollLeft <= 0)
            return;

        // Moves evenly to 0 by keeping the share of time that remains. With 0.2 seconds left and
        // frames of 0.05 it keeps 3/4, then 2/3, 1/2 and 0. Max stops a long frame from
        // overshooting below 0. The time must be reduced afterwards, because the share is taken
        // from the time before this frame.
        m_scrollMsg.VerticalPosition *= Math.Max(0, 1 - (GameTime.deltaTime / m_scrollLeft));
        m_scrollLeft -= GameTime.deltaTime;
    }

    private void RefreshFuncs()
    {
        if (m_npcCfg is not { } npc)
            return;

        // Without player data the companion button stays, since there is no body type to compare.
        var canBeCompanion = npc.XiaLvType == c_forBothBodies
            || DataCenterSys.Instance.m_curPlayerData is not { } player
            || npc.XiaLvType == (uint)player.BodyType;
        // OfType drops functions for which the tables gave null. Only the companion function
        // depends on the body type.
        var funcs = npc.FuncBtn
            .Select(Cfg.GetNpcFuncCfg)
            .OfType<MenPaiNpcFuncConfig>()
            .Where(func => canBeCompanion || func.FuncType != (uint)MenPaiNpcFuncType.MENPAI_NPC_FUNC_TYPE_XIALV)
            .ToList();
        AdjustIconNum(m_funcBtns, funcs.Count, m_rectFuncBtnRoot, m_itemFunc);
        foreach (var (button, func) in m_funcBtns.Zip(funcs))
        {
            var type = (MenPaiNpcFuncType)func.FuncType;
            button.BindClickEvent(_ => OnClickFunc(npc, type));
            button.Init(func, type switch
            {
                MenPaiNpcFuncType.MENPAI_NPC_FUNC_TYPE_GONGFA => MenPaiSys.Instance.CheckGongFaRedPoint(),
                MenPaiNpcFuncType.MENPAI_NPC_FUNC_TYPE_QINGAN => Data.IsCanQingAn(),
                MenPaiNpcFuncType.MENPAI_NPC_FUNC_TYPE_TALK => Data.CheckTalkRedPoint(npc.NpcID),
                _ => false,
            });
        }
    }

    private void OnClickFunc(MenPaiNpcConfig npc, MenPaiNpcFuncType type)
    {
        var isTalk = type == MenPaiNpcFuncType.MENPAI_NPC_FUNC_TYPE_TALK;
        var isGreeting = type == MenPaiNpcFuncType.MENPAI_NPC_FUNC_TYPE_QINGAN;
        // Only talks and greetings are limited here; other functions go straight to RunNpcFunc.
        if ((isTalk && !Data.IsCanTalk(npc.NpcID)) || (isGreeting && !Data.IsCanQingAn()))
        {
            UISys.Mgr.ShowTipMsg(isTalk ? TextDefine.ID_TIPS_MENPAI_TALK_CNT_LIMIT : TextDefine.ID_LABEL_MENPAI_CAN_NOT_QINGAN);
            return;
        }

        if (isTalk || isGreeting)
            AddOneMsg(GetTalkString(npc, type));

        MenPaiSys.Instance.RunNpcFunc(npc.NpcID, type);
        if (isTalk)
            Data.CountNpcTalk(npc.NpcID);
    }

    /// <summary>Picks a random line. None repeats before all were said.</summary>
    private string? GetTalkString(MenPaiNpcConfig npc, MenPaiNpcFuncType type)
    {
        var lines = Cfg.GetNpcTalkCfgs(npc.NpcID, type);
        var ids = lines.ConvertAll(static line => line.TalkID);
        // Once all of these lines were said, they are released together, so the line said last may
        // come again at once. With an empty list this changes nothing.
        if (m_hasUseTalkIdList.IsSupersetOf(ids))
            m_hasUseTalkIdList.ExceptWith(ids);

        var unusedLines = lines.Where(line => !m_hasUseTalkIdList.Contains(line.TalkID));
        // No pick, as for an NPC without lines, gives null. AddOneMsg skips that, and the function
        // still runs.
        if (ZorUtil.RandomItem(unusedLines, 1, static line => line.Weight, isPutBack: false) is not [var said])
            return null;

        m_hasUseTalkIdList.Add(said.TalkID);
        return G.R(TextDefine.ID_LABEL_NAMED, npc.Name, said.Text);
    }

    private void AddOneMsg(string? line)
    {
        if (line is not null)
        {
            // TrimStart removes the line break that would stand before the first line.
            m_textMsg.Text = $"{m_textMsg.Text}\n{line}".TrimStart('\n');
            m_scrollLeft = c_scrollTime;
        }
    }
}
