using System.Numerics;
using Engine;
using net;

namespace Q9Game;

/// <summary>A fruit on the screen. Physics moves it; <see cref="UpdatePos"/> copies its position to the board's data.</summary>
public sealed class FruitsItem : UIWindowWidget
{
    private const uint c_changeEffect = 2002, c_flyEffect = 2004;
    private const float c_clearSeconds = 2, c_changeSeconds = 1;

    private RectTransform m_rectLine, m_goFruits, m_goSeletImg, m_tfgsEffRoot, m_tfEffRoot;
    private Image m_imgIcon;
    private UIEffectGo? m_effectIdel;
    private FruitsItem? m_lineItem;

    public XianGuoFruitItemEntry Entry { get; private set; } = null!;

    private static FruitsFeastDataMgr Data => FruitsFeastDataMgr.Instance;

    public void Init(XianGuoFruitItemEntry fruit)
    {
        Entry = fruit;
        EndLine();
        Show(true);
        m_goFruits.SceneObject.SetActive(true);
        var cfg = fruit.GetCfg();
        UICommonCfg.SetSprite(m_imgIcon, cfg?.Icon ?? "");
        DestroyUIEffect(m_effectIdel);
        m_effectIdel = cfg is { PermanentEffectID: not 0 } ? PlayEffect((uint)cfg.PermanentEffectID, m_tfgsEffRoot) : null;
        var size = Data.GetParamConfig(FruitsFeastParam.IconSize);
        if (size <= 0)
            return;

        ((RectTransform)m_imgIcon.Transform).SizeDelta = new(size);
        m_goSeletImg.SizeDelta = new(size);
    }

    /// <summary>Links the fruit to the next one of the chain.</summary>
    public void UpdateLineItem(FruitsItem next)
    {
        Entry.State = FruitState.Linked;
        m_lineItem = next;
    }

    /// <summary>Takes the fruit out of the chain.</summary>
    public void EndLine()
    {
        Entry.State = FruitState.Idle;
        m_lineItem = null;
        ShowLinked(false);
    }

    /// <summary>Draws the line to the next fruit of the chain, or from the chain's end to the pointer.</summary>
    public void SetLine(Vector3 pointer)
    {
        var toEnd = m_goFruits.WorldToLocal(Entry.State == FruitState.Linked && m_lineItem is { } next ? next.m_goFruits.Position : pointer).AsVector2();
        ShowLinked(true);
        m_rectLine.Position = m_goFruits.Position;
        m_rectLine.SizeDelta = m_rectLine.SizeDelta with { X = toEnd.Length() };
        m_rectLine.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, MathF.Atan2(toEnd.Y, toEnd.X));
    }

    /// <summary>Moves the cell to where physics has moved its fruit, and copies the position to the board's data.</summary>
    public void UpdatePos()
    {
        transform.Position = m_goFruits.Position;
        m_goFruits.LocalPosition = default;
        Entry.Position = transform.LocalPosition.AsVector2();
    }

    /// <summary>Hides the fruit, and frees the cell for another one.</summary>
    /// <param name="bursts">Whether to play the clear effect of the fruit's kind.</param>
    /// <param name="onGone">Called when the cell can be used again.</param>
    public void Recycle(bool bursts, Action onGone)
    {
        DestroyUIEffect(m_effectIdel);
        ShowLinked(false);
        m_goFruits.SceneObject.SetActive(false);
        m_goFruits.LocalPosition = default;
        if (bursts && Entry.GetCfg() is { ClearEffectID: not 0 } cfg)
            PlayEffectFor((uint)cfg.ClearEffectID, c_clearSeconds, onGone);
        else
            Tweens.Value(m_tfEffRoot, 0, 1, Data.GetParamConfig(FruitsFeastParam.FlightSeconds), static _ => { }).Then(onGone); // only waits
    }

    public void PlayFlyEffect(Vector3 target, Action onArrival)
    {
        var seconds = Data.GetParamConfig(FruitsFeastParam.FlightSeconds);
        if (PlayEffectFor(c_flyEffect, seconds, onArrival)?.gameObject is { } spark)
            Tweens.MoveWorld(spark.Transform, target, seconds);
    }

    public void PlayItemEffect() => PlayEffectFor(c_changeEffect, c_changeSeconds, then: null);

    protected override void BindMemberProperty()
    {
        var touch = m_goFruits.SceneObject.Add<FruitTouch>();
        touch.Down = OnPointerDown;
        touch.Enter = OnPointerEnter;
        touch.Up = OnPointerUp;
    }

    private static void OnPointerUp()
    {
        if (!Data.IsLine)
            return;

        Data.IsLine = false;
        GameEvent.Get<IFruitsFeastUI>().EndLine();
    }

    private void OnPointerDown()
    {
        if (!GameClient.Instance.IsEntered)
        {
            UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_FEAST_OFFLINE);
            return;
        }

        if (Data.IsLine)
            return;

        Data.IsLine = true;
        OnPointerEnter();
    }

    private void OnPointerEnter()
    {
        if (Data.IsLine)
            GameEvent.Get<IFruitsFeastUI>().FruitsLineItem(this);
    }

    private void ShowLinked(bool isLinked)
    {
        m_rectLine.SceneObject.SetActive(isLinked);
        m_goSeletImg.SceneObject.SetActive(isLinked);
    }

    private UIEffectGo? PlayEffect(uint effectId, Transform parent) =>
        CreateUIEffect(effectId, parent, parent.SceneObject.Get<UIEffectSortingLayer>(), forceSync: true);

    /// <summary>Plays an effect for a time, and then removes it.</summary>
    private UIEffectGo? PlayEffectFor(uint effectId, float seconds, Action? then)
    {
        var effect = PlayEffect(effectId, m_tfEffRoot);
        Tweens.Value(m_tfEffRoot, 0, 1, seconds, static _ => { }).Then(() =>
        {
            DestroyUIEffect(effect);
            then?.Invoke();
        });
        return effect;
    }

    private sealed class FruitTouch : Component, IPointerDown, IPointerEnter, IPointerUp
    {
        public Action? Down, Enter, Up;

        public void OnPointerDown(PointerEvent e) => Down?.Invoke();

        public void OnPointerEnter(PointerEvent e) => Enter?.Invoke();

        public void OnPointerUp(PointerEvent e) => Up?.Invoke();
    }
}
