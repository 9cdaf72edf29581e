/*
 * Offers the machine at m_index and orders it by click or key. BuildNext only sends the order; the
 * index moves on when the SendCreateShenJiInBattle event comes, which also starts the cooldown and
 * shows the next machine. Past the last one, Next is null and the button turns grey.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Battle button that builds the player's machines, one after the other and each once.</summary>
public sealed class BattleSummonBtnWidget : UIEventItem<BattleSummonBtnWidget>
{
    private Image m_imgIcon;
    private SceneObject m_goCD;
    private ZorText m_textCD;
    /// <summary>
    /// -1 matches no countdown value, so the first update writes the label even at 0.
    /// </summary>
    private int m_index, m_shownSeconds = -1;
    private float m_readyTime;
    private SeeThroughGround m_ground = null!;

    private ShenJiData? Next => ShenJiDataMgr.Instance.GetUnLockShenJiDataByIndex(m_index);

    protected override void BindMemberProperty()
    {
        var ground = gameObject.Get<Image>()!;
        m_ground = new(transform, alpha => ground.Color = ground.Color with { A = alpha });
        BindClickEvent(_ => BuildNext());
        ShowNext();
    }

    protected override void RegisterEvent() => AddUIEvent<uint, bool>(IShenJiUI_Event.SendCreateShenJiInBattle, (_, _) =>
    {
        m_index++;
        // No cooldown starts after the last machine, as nothing is left to wait for.
        if (Next is not null) m_readyTime = GameTime.time + ShenJiCfgMgr.Instance.GetShenJiFuncParam(ShenJiFuncID.SHENJI_FUNC_CREATE_CD);
        ShowNext();
    });

    protected override void OnUpdate()
    {
        m_ground.Update();
        if (BattleKeys.WasPressed(this, BattleKeys.Machine)) BuildNext();
        // Rounded up, so 0.2 s left still shows 1, and 0 appears only once the wait is over.
        var seconds = Math.Max(0, (int)MathF.Ceiling(m_readyTime - GameTime.time));
        if (seconds == m_shownSeconds) return;
        m_shownSeconds = seconds;
        m_goCD.SetActive(seconds > 0);
        m_textCD.Text = $"{seconds}";
    }

    private void ShowNext()
    {
        if (Next is { } machine) UICommonCfg.SetSprite(m_imgIcon, machine.BattleIcon);
        UISpriteHelper.Instance.SetGray(gameObject, Next is null);
    }

    private void BuildNext()
    {
        if (Next is not { } machine || GameTime.time < m_readyTime || ActorManager.Instance.CtrlActor is null) return;
        // An order that is not accepted ends here, without the build sound.
        if (!BattleCoreSys.Instance.ActorOperateOrder(machine.ID, (byte)BattleCore.ActorOperateType.CreateShenJi, 0)) return;
        AudioSys.GameMgr.PlayUISoundEffect(SysEffectSoundID.SysSoundShenJiBuild);
    }
}
