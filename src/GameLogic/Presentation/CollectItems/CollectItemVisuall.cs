/*
 * Shows one item on the ground from its drop until it is taken, driven by events of its entity.
 * The constructor builds a root object with the displayed item below it, starts the born effects
 * and hands the root to a CollectItemAnimAgent, which moves it by timer. OnEntityEvent follows the
 * entity's position until StartCollect begins the flight to the actor; the Collected state plays
 * sound and effect and hides the root. Destroy stops the timer and releases effects and objects.
 */
using System.Numerics;
using BattleCore;
using Engine;
using CollectItemConfig = ResDef.CollectItemConfig;
using FuncIdDef = ResDef.FuncIdDef;

namespace Q9Game;

/// <summary>
/// View of an item on the ground. It flies to its position from where it was dropped. When taken, it first moves back a little, then flies to the actor.
/// </summary>
public class CollectItemVisuall : IEntityVisual
{
    private readonly SceneObject m_model;
    private readonly CollectItemAnimAgent m_animAgent;
    private ulong m_bronEffectGoID, m_bronTopEffectGoID, m_collectEffectGoID;
    private long m_lastTipsTime;

    /// <summary>The animation of taking it has started; changes of the entity's position are ignored.</summary>
    private bool m_isCollectAnim;

    public CollectItemVisuall(CollectItemEntity entity, CollectItemConfig cfg)
    {
        // Set first, as FuncType, SyncPlace, GetSortingLayer and CreateBornEffect read them.
        m_entity = entity;
        m_itemConfig = cfg;
        m_model = new SceneObject(nameof(CollectItemVisuall), BattleSys.Instance.TransCollectItemRoot);
        m_displayItem = DResources.AllocGameObject(cfg.ResPath, m_model.Transform);
        m_displayItem?.Transform.LocalPosition = Vector3.Zero;
        m_srIcon = m_displayItem?.Transform.Find("item")?.Get<SpriteRenderer>();
        // With MergeSize 0.5 and SpriteIconSize 0.8, experience gets 0.5 and other items 0.8. If
        // the chosen size is 0 the scale becomes 1, as the icon would vanish at 0.
        var size = FuncType == CollectItemFuncType.AddExp && cfg.MergeSize != 0 ? cfg.MergeSize : cfg.SpriteIconSize;
        m_srIcon?.Transform.LocalScale = new Vector3(size != 0 ? size : 1);
        SyncPlace();
        ActorSortingHelper.InitActorModelSorting(m_model, GetSortingLayer());
        UISpriteHelper.Instance.SetSprite(m_srIcon, cfg.Icon);
        m_bronEffectGoID = CreateBornEffect(cfg.BornEffectID);
        m_bronTopEffectGoID = CreateBornEffect(cfg.BornTopEffectID);
        m_animAgent = new(m_model.Transform);
        m_animAgent.Appear(BattleCoreUtil.TsToVec(entity.FromActorPos), BattleCoreUtil.TsToVec(entity.m_dropPos), cfg.AppearTime);
    }

    protected CollectItemEntity m_entity { get; }

    protected CollectItemConfig m_itemConfig { get; }

    protected SceneObject? m_displayItem { get; }

    protected SpriteRenderer? m_srIcon { get; }

    protected SceneObject Model => m_model;

    private CollectItemFuncType FuncType => (CollectItemFuncType)m_itemConfig.FuncType;

    public virtual void OnEntityEvent(EntityVisualEvent eventId)
    {
        switch (eventId)
        {
            // The guard holds for both events. During the flight the agent sets the position, and
            // SyncPlace would pull the item back to the entity.
            case EntityVisualEvent.BASE_TRANSFROM_CHANGE or EntityVisualEvent.BASE_TRANSFROM_INIT_POS when !m_isCollectAnim:
                SyncPlace();
                break;
            case EntityVisualEvent.LEVEL_COLLECTITEM_DATA_CHG when m_entity.ItemState == CollectItemState.Collected:
                OnCollected();
                break;
            // The flag is never reset, so this flight starts once per view. It needs no callback,
            // as the Collected state hides the item.
            case EntityVisualEvent.LEVEL_COLLECTITEM_DATA_CHG when m_entity.ItemState == CollectItemState.StartCollect && !m_isCollectAnim:
                m_isCollectAnim = true;
                FlyTo(m_entity.CurTouchActor, null);
                break;
            case EntityVisualEvent.LEVEL_CANT_GET_COLLECTITEM
                when m_entity.EventParam.GetCurrentParam(eventId) is ActorEntity actor && actor == BattleSys.Instance.GetMainPlayerEntity():
                ShowCantGetTip();
                break;
        }
    }

    public virtual void Destroy()
    {
        // The timer goes before the model that it moves, and the displayed item before its parent.
        m_animAgent.Stop();
        DestroyBornEffects();
        EffectSys.Instance.DestroyEffect(m_collectEffectGoID);
        ZorUtil.SafeDestroy(m_displayItem, bDetach: true);
        ZorUtil.SafeDestroy(m_model);
    }

    protected virtual string GetSortingLayer() => FuncType is CollectItemFuncType.AddExp or CollectItemFuncType.AddKuangShi
        ? CollectItemConfigMgr.Instance.GetExpItemSortingLayer(m_itemConfig)
        : SceneLayers.Actors;

    /// <param name="arrived">Called when it has arrived.</param>
    protected void FlyTo(ActorEntity? actor, Action? arrived)
    {
        // If this fails, nothing moves and arrived is never called. With CollectTime 0.2 and
        // FlySpeed 0.3 the item moves back for 0.2 seconds and arrives after 0.5. The flight
        // replaces a drop animation that is still running, and starts from the item's present
        // position.
        if (m_itemConfig.CollectTime > 0 && ActorManager.Instance.GetActorByEntity(actor)?.LogicTrans is { } target)
        {
            // FlySpeed is no speed, but the duration of the flight in seconds.
            m_animAgent.PickUp(target, m_itemConfig.CollectTime, m_itemConfig.FlySpeed, arrived);
        }
    }

    /// <summary>Moves to the entity's position. Height is added to the depth, as everything is seen from above.</summary>
    private void SyncPlace()
    {
        var place = BattleCoreUtil.TsToVec(m_entity.transform.position);
        // An entity at (2, 1, 5) is shown at (2, 0, 6).
        m_model.Transform.Position = new(place.X, 0, place.Y + place.Z);
        m_model.Transform.LocalScale = BattleCoreUtil.TsToVec(m_entity.transform.Scale);
    }

    private void OnCollected()
    {
        DestroyBornEffects();
        AudioSys.GameMgr.Play2DSoundEffect(GameAudioMixType.SceneSound, m_itemConfig.PickUpSound);
        // The effect is given a place instead of the model, which is hidden next. Its id is kept
        // for Destroy.
        m_collectEffectGoID = EffectSys.Instance.CreateCommonEffect(
            (uint)m_itemConfig.CollectEffectID, m_model.Transform.Position, m_model.Transform.Forward,
            numLimitParam: new(EffectNumLimitType.CollectSuccEffect));
        m_model.SetActive(false);
        if (FuncType == CollectItemFuncType.AddMenKe)
            GameEvent.Get<IMenKe>().TriggerEventRule(isTrigger: true);
    }

    private ulong CreateBornEffect(int effectId)
    {
        // An id without a config yields 0, which stands for no effect.
        if (CommonEffectConfigMgr.Instance.GetCommonEffectConfig((uint)effectId) is not { } effect)
            return 0;

        EffectNumLimitParam limit = FuncType == CollectItemFuncType.AddExp ? new(EffectNumLimitType.CollectEffect) : default;
        return EffectSys.Instance.CreateFollowingEffect(
            effect.EffectPath, new EffectPosEx(m_model, new(DummyPoint.DM_NONE, Vector3.Zero)), m_model.Transform.Forward, effect.Scale, effect.DurTime,
            effect.DelayDestroyTime, syncRot: false, (SkillEffectSortlayer)effect.SortlayerType, limit);
    }

    /// <summary>
    /// Runs on collection and again in Destroy; clearing the ids keeps the second run from passing
    /// the old ones again.
    /// </summary>
    private void DestroyBornEffects()
    {
        EffectSys.Instance.DestroyEffect(m_bronEffectGoID);
        EffectSys.Instance.DestroyEffect(m_bronTopEffectGoID);
        m_bronEffectGoID = 0;
        m_bronTopEffectGoID = 0;
    }

    private void ShowCantGetTip()
    {
        var now = TimeUtil.GetServerSeconds();
        // The interval counts per item, as each view keeps its own time. With an interval of 3, a
        // tip at second 100 blocks others up to and including 103.
        if (now - m_lastTipsTime <= ParamConfigMgr.Instance.GetFloatParam(FuncIdDef.LevelCollectTipsIntervalTime))
            return;

        m_lastTipsTime = now;
        UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_SKILL_LV_MAX);
    }
}
