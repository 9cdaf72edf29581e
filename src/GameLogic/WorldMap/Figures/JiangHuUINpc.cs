/*
 * Adds tapping and a speech bubble to a map figure, for NPC classes to build on. A subclass
 * overrides Init, which runs on creation, and sets model, bubble and tap action through the
 * methods here.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>An NPC on the world map. It can be tapped, and may have a speech bubble.</summary>
public abstract class JiangHuUINpc : JiangHuUIFigure
{
    private SceneObject m_goQiPao, m_goQiPaoWords;
    private Image m_imgQiPao;
    private ZorText m_textQiPao;
    private Action? m_clickCallBack;

    public void SetCallBack(Action action) => m_clickCallBack = action;

    public void ShowActor(uint modelID, JiangHuNpcConfig? cfg)
    {
        ShowModel(modelID);
        // Without a row, the model alone changes; scale and name keep their earlier values.
        if (cfg is null)
            return;

        ChangeScale(cfg.ModelScale);
        SetName(cfg.NpcName);
    }

    public void ShowQiPao(bool isShown) => m_goQiPao.SetActive(isShown);

    public void SetQiPaoText(string text)
    {
        m_goQiPaoWords.SetActive(text.Length > 0);
        m_textQiPao.Text = text;
    }

    public void SetQiPaoImg(string sprite) => UICommonCfg.SetSprite(m_imgQiPao, sprite);

    protected virtual void Init()
    {
    }

    protected override void BindMemberProperty()
    {
        gameObject.Name = GetType().Name; // tours find it by this name
        m_btn.SceneObject.SetActive(true);
        // The action is looked up at the time of the tap, so SetCallBack may replace it at any
        // time, and a tap without one does nothing.
        m_btn.Clicked.Add(() => m_clickCallBack?.Invoke());
    }

    protected override void OnCreate() => Init();
}
