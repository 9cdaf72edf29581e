using Engine;
using ResDef;
using ActorOperateType = BattleCore.ActorOperateType;

namespace Q9Game;

/// <summary>Battle button that builds the player's machines, one after the other and each once. Its cooldown runs by the battle's clock.</summary>
public sealed class BattleSummonBtnWidget : UIEventItem<BattleSummonBtnWidget>
{
    private readonly OrderLog m_orders = new(ActorOperateType.CreateShenJi);
    private readonly HashSet<uint> m_built = [];
    private Image m_imgIcon;
    private SceneObject m_goCD;
    private ZorText m_textCD, m_textKey;
    private int m_index, m_shownSeconds = -1;
    private float m_readyTime;

    private static float Now => BattleCoreSys.Instance.GetBattleTime();

    private ShenJiData? Next => ShenJiDataMgr.Instance.GetUnLockShenJiDataByIndex(m_index);

    protected override void BindMemberProperty()
    {
        m_textKey.Text = Input.NameOf(BattleKeys.Machine);
        BindClickEvent(_ => BuildNext());
        ShowNext();
    }

    protected override void RegisterEvent() => AddUIEvent<uint, bool>(IShenJiUI_Event.SendCreateShenJiInBattle, (id, _) => OnBuilt(id, Now));

    protected override void OnUpdate()
    {
        while (m_orders.TryRead(out var id, out var time))
            OnBuilt(id, time);

        if (BattleKeys.WasPressed(this, BattleKeys.Machine))
            BuildNext();

        // Rounded first, because the sum of the times may be a little more than whole seconds.
        var seconds = Math.Max(0, (int)MathF.Ceiling(MathF.Round(m_readyTime - Now, 2)));
        if (seconds == m_shownSeconds)
            return;

        m_shownSeconds = seconds;
        m_goCD.SetActive(seconds > 0);
        m_textCD.Text = $"{seconds}";
    }

    /// <summary>Shows the next machine and starts the cooldown. Called when a machine is ordered, and again when the battle has built it.</summary>
    private void OnBuilt(uint id, float time)
    {
        m_built.Add(id);
        while (Next is { } machine && m_built.Contains(machine.ID))
            m_index++;

        if (Next is not null)
            m_readyTime = Math.Max(m_readyTime, time + ShenJiCfgMgr.Instance.GetShenJiFuncParam(ShenJiFuncID.SHENJI_FUNC_CREATE_CD));

        ShowNext();
    }

    private void ShowNext()
    {
        if (Next is { } machine)
            UICommonCfg.SetSprite(m_imgIcon, machine.BattleIcon);

        UISpriteHelper.Instance.SetGray(gameObject, Next is null);
    }

    private void BuildNext()
    {
        if (Next is not { } machine || Now < m_readyTime || ActorManager.Instance.CtrlActor is null)
            return;

        if (!BattleCoreSys.Instance.ActorOperateOrder(machine.ID, (byte)ActorOperateType.CreateShenJi, 0))
            return;

        AudioSys.GameMgr.PlayUISoundEffect(SysEffectSoundID.SysSoundShenJiBuild);
    }
}
