/*
 * Drives three kinds of crafting through one window, with each tab's rules in a Compounding object
 * and m_now pointing to the current one. A click changes the picks of m_now, and Refresh then
 * redraws tabs, list, slots and result from it, so no view state has to be kept in step by hand.
 * The craft button sends the request and sets m_isPlayEffect. The server's answer comes back as
 * one of three events, all of which end in PlayCompound; it plays the effects, clears the picks
 * and shows the outcome.
 */
using Engine;
using net;

namespace Q9Game;

/// <summary>Crafting window with a tab each for stones, pills and skill books for mounts.</summary>
public sealed class StoneCompoundUI : FullScreenUI
{
    private const int c_slots = 3;

    /// <summary>Ids of the effects on the slots and the result, and of the light that flies between them.</summary>
    private const uint c_slotEffect = 25, c_mainEffect = 26, c_lineEffect = 27, c_mainBgEffect = 28;

    /// <summary>Durations of these effects in seconds.</summary>
    private const float c_slotTime = 0.45f, c_lineTime = 0.5f, c_mainTime = 1.5f;

    /// <summary>
    /// The order here is the order of the tabs: titles, locks, red dots and clicks all use the
    /// index into this array.
    /// </summary>
    private readonly Compounding[] m_tabs = [new StoneCompounding(), new DanYaoCompounding(), new HorseSkillCompounding()];
    private readonly List<CompoundSlot> m_slots = [];
    [Child] private WorkshopTabs m_hlayTap;
    [Child] private UILoopListViewWidget<BagPickItemGroup> m_scrollEquip;
    [Child] private CompoundSlot m_goMainPos;
    private ZorText m_textCompoundName, m_textCompoundDes;
    private Transform m_tfSlots;
    private SceneObject m_goMask, m_textEmpty, m_goPicture;
    private Button m_btnCompound;
    /// <summary>
    /// Null until OnCreate selects the first tab; Refresh and PlayCompound rely on it being set.
    /// </summary>
    private Compounding m_now = null!;

    /// <summary>Whether the player has started crafting in this window. Only then the result is animated, and not for pills from an earlier visit.</summary>
    private bool m_isPlayEffect;

    protected override void RegisterEvent()
    {
        AddUIEvent(IActorLogicEvent_Event.OnMainPlayerEquipChange, Refresh);
        AddUIEvent<uint, uint>(IEquipUI_Event.OnItemComboundSuccess, (before, after) => PlayCompound(() => StoneCompoundResultUI.Open(before, after)));
        AddUIEvent<bool, uint>(IHorseLogic_Event.OnSkillCompoundResult, (isSuccess, itemId) =>
            PlayCompound(() => GameEvent.Get<IHorseUI>().ShowComposeResultUI(isSuccess, itemId)));
        AddUIEvent<CSBootyAwardList>(IDanYaoUI_Event.OnDanYaoCompoundSuccess, received =>
        {
            // The rewards are shown only after the effects, long after this handler has returned,
            // so the action keeps its own copy of the message.
            var pills = ProtoUtil.Copy(received)!;
            PlayCompound(() => GameClient.ShowRewards(pills));
        });
    }

    protected override void OnCreate()
    {
        AdjustIconNum(m_slots, c_slots, m_tfSlots);
        // With |= the request is sent on every click, and one that returns false doesn't erase the
        // mark of an earlier one that is still waiting for its answer.
        m_btnCompound.AddSingleClick(() => m_isPlayEffect |= m_now.SendRequest());
        m_hlayTap.ShowTabs(m_tabs.Select(static (tab, i) => (i, G.R(tab.Title))), i =>
        {
            // Clicking the current tab does nothing, which keeps its picks. A locked tab only
            // shows a tip.
            if (m_tabs[i] != m_now && FuncOpenMgr.Instance.CheckFuncOpen(m_tabs[i].Func, showTips: true))
                SwitchTab(m_tabs[i]);
        });
        SwitchTab(m_tabs[0]);
    }

    private void SwitchTab(Compounding tab)
    {
        m_now = tab;
        // The tab objects live as long as the window, so picks from an earlier look at this tab
        // would otherwise still be there.
        tab.Picked.Clear();
        m_hlayTap.SelectTab(Array.IndexOf(m_tabs, tab));
        Refresh();
    }

    private void Refresh()
    {
        m_hlayTap.ShowRedDots(i => m_tabs[i].IsRed);
        m_hlayTap.ShowLocks(i => !FuncOpenMgr.Instance.CheckFuncOpen(m_tabs[i].Func));
        var offered = m_now.Offered;
        m_textEmpty.SetActive(offered.Count == 0);
        m_goPicture.SetActive(offered.Count <= BagPickItemGroup.Columns);
        BagPickItemGroup.Fill(m_scrollEquip, offered, (cell, item) =>
        {
            // Barred items stay clickable, so that SelectItem can tell the player why they don't
            // fit, as it does for stones.
            cell.Init(item, m_now.Picked.Contains(item), () => ChangeAndRefresh(() => m_now.SelectItem(item)), isBarred: !m_now.CanCombine(item));
            cell.Icon.SetTextNumString(m_now.CountUnselected(item) is > 0 and var left ? $"{left}" : "");
        });
        var (inputs, output) = (m_now.Inputs, m_now.Output);
        foreach (var (i, slot) in m_slots.Index())
        {
            // A slot beyond the inputs gets the default pair of 0 and null and is drawn empty:
            // with two inputs, that is the third slot.
            var (itemId, count) = inputs.ElementAtOrDefault(i);
            slot.Init(itemId, count ?? "", i < m_now.OpenSlots ? "icon_plus" : "common_lock", () => ChangeAndRefresh(() => m_now.ClickSlot(i)));
        }

        m_goMainPos.Init(output, "", "icon_question", () => EquipItem.SimpleClickFunc(output));
        // Without a result there may be no config row; the name is then blank and quality 1 picks
        // its style.
        var made = ItemConfigDataMgr.Instance.GetItemConfig(output);
        m_textCompoundName.ShowName(made?.ItemName ?? "", made?.Quality ?? 1);
        m_textCompoundDes.Text = m_now.Description;
        m_btnCompound.SceneObject.SetActive(m_now.IsReady);
    }

    private void ChangeAndRefresh(Action change)
    {
        change();
        Refresh();
    }

    /// <summary>Plays the effects of slots, ingredients and result, then runs the action that shows the outcome.</summary>
    private void PlayCompound(Action outcome)
    {
        // An answer that doesn't belong to a craft started here only clears the picks; its outcome
        // is not shown.
        if (!m_isPlayEffect)
        {
            ChangeAndRefresh(m_now.Picked.Clear);
            return;
        }

        // If the window closes during the animation, the outcome is shown at once.
        var showOutcome = HoldRewards(outcome);
        m_goMask.SetActive(true);
        // The slots in use are fixed now, because a change of equipment can call Refresh while the
        // effects run and alter the inputs.
        List<CompoundSlot> slots = [.. m_slots.Take(m_now.Inputs.Length)];
        slots.ForEach(slot => this.PlayOnce(c_slotEffect, slot.Effects));
        // Without the merge, the result lights up at 0.5 s and the outcome follows at 2 s. With
        // it, the lights leave the slots at 0.45 s and arrive at 0.95 s, and the outcome comes at
        // 2.45 s.
        var untilMain = c_lineTime;
        if (m_now.ShowsMergeAnimation)
        {
            this.InvokeAfter(c_slotTime, () => slots.ForEach(PlayFlow));
            untilMain += c_slotTime;
        }

        this.InvokeAfter(untilMain, () =>
        {
            this.PlayOnce(c_mainBgEffect, m_goMainPos.Effects);
            this.PlayOnce(c_mainEffect, m_goMainPos.Effects);
        });
        this.InvokeAfter(untilMain + c_mainTime, () =>
        {
            // The mark is reset before the outcome appears, so the next answer is animated only
            // after a new request.
            m_isPlayEffect = false;
            m_goMask.SetActive(false);
            ChangeAndRefresh(m_now.Picked.Clear);
            showOutcome();
        });
    }

    private void PlayFlow(CompoundSlot slot)
    {
        // If the effect or its transform is missing, just this light is skipped; the timers in
        // PlayCompound run on regardless.
        if (CreateUIEffect(c_lineEffect, slot.Effects.Transform, slot.Effects, forceSync: true) is not { gameObject.Transform: { } flying } ember)
            return;

        Tweens.MoveWorld(flying, m_goMainPos.Effects.Transform.Position, c_lineTime).Then(() => DestroyUIEffect(ember));
    }
}
