using System.Numerics;
using BattleCore;

namespace Q9Game;

/// <summary>Handles events of the simulation's entity.</summary>
public sealed partial class ActorDisplayCmpt
{
    /// <summary>Rotation of the actor, which is also given to parts that are added later.</summary>
    private Quaternion? m_rotation;

    private void BindEntity(ActorEntity entity)
    {
        // All but players move only every few steps of the simulation.
        var smoothTime = BattleCoreUtil.SmoothDeltaTime * (entity.ActorType == ActorEntityType.eGamePlayer ? 1 : BattleCoreUtil.SkipFrameRatio);
        m_binder.Create(entity.transform, smoothTime);
        m_binder.SetPosChgCallBack(m_actor.OnPosChg);
        m_binder.SetRotChgCallBack(OnRotChg);
        m_binder.AddTrans(m_actor.LogicTrans);

        // The feet stand at the front of the circle that the actor takes up.
        var feet = new Vector3(0, 0, -entity.ConfigData.RuntimeWalkRadius.AsFloat());
        m_actor.DisplayRoot!.LocalPosition = feet;
        m_actor.ShadowRoot!.LocalPosition = feet;

        // Only in battles: actors on the world map make no sound.
        AddEventListener(ActorEventType.AnimRun, PlayStepSound);
        AddEntityEventListener(EntityVisualEvent.BASE_TRANSFROM_CHANGE, _ => m_binder.Sync());
        AddEntityEventListener(EntityVisualEvent.BASE_TRANSFROM_INIT_POS, _ => m_binder.SyncInit());
        AddEntityEventListener(EntityVisualEvent.ACTOR_SELF_ACTIVE, _ => OnSelfActive(entity.ActiveSelf));
        AddEntityEventListener(EntityVisualEvent.ACTOR_MODEL_CHANGE, OnModelChange);
        if (m_actor.GetActorType() != ActorType.eGamePlayer)
            return;

        AddEntityEventListener(EntityVisualEvent.PLAYER_ENTITY_MP_CHG, OnMPChg);
        AddEntityEventListener(EntityVisualEvent.PLAYER_ENTITY_ZHAOSHI_CHG, OnZhaoShiChg);
        AddEntityEventListener(EntityVisualEvent.ACTOR_COLLECT_GOLD, OnCollectGold);
        AddEntityEventListener(EntityVisualEvent.ACTOR_COLLECT_KUANGSHI, OnCollectKuangShi);
    }

    private void OnRotChg(Quaternion rotation)
    {
        m_rotation = rotation;
        foreach (var model in m_allModel)
            model.OnTransRotChg(rotation);
    }

    private void OnSelfActive(bool active)
    {
        foreach (var model in m_allModel)
            model.Enable(active);
    }

    private void OnModelChange(EntityVisualEvent eventId)
    {
        if (GetEventParam(eventId) is not uint modelId || ModelConfigMgr.Instance.GetModelConfig(modelId) is null)
            return;

        DisplayInfo.SetMonsterDisplay(modelId);
        if (MonsterCfgMgr.Instance.GetMonsterTransformConfig(m_actor.GetActorConfigId(), modelId) is { } phase)
            GameEvent.Get<IBattleUI>().ShowModelTranslataEffect(phase.EffectID, m_actor.Position);
    }

    private void OnMPChg(EntityVisualEvent eventId)
    {
        if (!m_actor.IsCtrlActor)
            return;

        GameEvent.Get<IBattleUI>().MainPlayerMPChg();
        // The parameter is true if the hero has spent MP, which the server records.
        if (GetEventParam(eventId) is true)
            LevelNetMsgMgr.Instance.ReportLevelRunDataReq(m_actor.BindEntity!.ActorData);
    }

    private void OnZhaoShiChg(EntityVisualEvent eventId)
    {
        if (m_actor.IsCtrlActor)
            GameEvent.Get<IBattleUI>().MainPlayerZhaoShiChg();
    }

    private void OnCollectGold(EntityVisualEvent eventId)
    {
        if (m_actor.IsCtrlActor)
            GameEvent.Get<IBattleUI>().RefreshCollectGoldNum(Convert.ToUInt64(GetEventParam(eventId)));
    }

    private void OnCollectKuangShi(EntityVisualEvent eventId)
    {
        if (m_actor.IsCtrlActor)
            GameEvent.Get<IBattleUI>().RefreshCollectKuangShiNum(Convert.ToInt64(GetEventParam(eventId)));
    }

    private void PlayStepSound()
    {
        var config = DisplayInfo.IsMount() ? DisplayInfo.HorseModelConfig : DisplayInfo.BodyModelConfig;
        // The table's effect isn't shown, but a model without one makes no sound.
        if (config is not { StepVisualEffect.Length: > 0, StepSoundID: not 0 } || m_actor.LogicTrans is null)
            return;

        AudioSys.GameMgr.Play2DSoundEffect(GameAudioMixType.SceneSound, config.StepSoundID);
    }

    private object? GetEventParam(EntityVisualEvent eventId) => m_actor.BindEntity?.EventParam.GetCurrentParam(eventId);
}
