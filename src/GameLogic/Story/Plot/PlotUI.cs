using Engine;

namespace Q9Game;

/// <summary>Intro of a new role: a few animated pictures, then his first battle.</summary>
public sealed class PlotUI : UIWindow
{
    /// <summary>Pauses in seconds: before the first picture, between two pictures, and after the last.</summary>
    private const float c_startWait = 0.1f, c_nextWait = 0.2f, c_endWait = 0.3f;

    /// <summary>Seconds for which the last picture waits for the battle.</summary>
    private const float c_battleWait = 3;

    private static readonly uint[] s_pictures = [1302, 1303];

    private RectTransform m_tfItemLayout;
    private Button m_btnSkip, m_btnSkipAndSkipBattle;
    private UIEffectGo? m_picture;
    private int m_shownCount;
    private bool m_isOver;
    private float m_waitLeft = c_startWait;

    public override bool AvoidsNotch => true;

    public override bool IsFixedUI() => true;

    public override void Dismiss() => LoginSys.Instance.AskToLeave();

    protected override void CustomAddPreloadResource()
    {
        foreach (var id in s_pictures)
        {
            if (CommonEffectConfigMgr.Instance.GetCommonEffectConfig(id) is { } effect)
                AddPreloadResource(effect.EffectPath);
        }
    }

    protected override void BindMemberProperty()
    {
        // The pictures cover the whole screen, also on tall phones and beside a notch.
        var height = transform.Height + (2 * UISys.TopOffset);
        m_tfItemLayout.LocalScale = new(Math.Max(transform.Width / m_tfItemLayout.Width, height / m_tfItemLayout.Height));
        m_btnSkipAndSkipBattle.SceneObject.SetActive(DPlatform.IsPcOrEditorPlatform());
        m_btnSkip.Clicked.Add(() => Skip(toBattle: true));
        m_btnSkipAndSkipBattle.Clicked.Add(() => Skip(toBattle: false));
    }

    protected override void RegisterEvent() => AddUIEvent<Action?>(ICommUI_Event.ShowLoadingUI, _ => Close());

    protected override void OnUpdate()
    {
        if ((m_waitLeft -= GameTime.deltaTime) > 0)
            return;

        if (m_isOver)
        {
            GoHome();
            return;
        }

        if (m_shownCount == s_pictures.Length)
        {
            End(toBattle: true);
            return;
        }

        DestroyUIEffect(m_picture);
        m_picture = CreateUIEffect(s_pictures[m_shownCount++], m_tfItemLayout, forceSync: true);
        m_waitLeft = (m_picture?.gameObject?.GetInChildren<ClipPlayer>()?.Length ?? 0) + (m_shownCount == s_pictures.Length ? c_endWait : c_nextWait);
    }

    protected override void OnDestroy() => PlotDataMgr.Instance.IsNewRoleNeedWatchPlot = false;

    private void Skip(bool toBattle)
    {
        if (m_isOver)
            return;

        End(toBattle);
        DZorLib.DealMessage(SdkMessage.GuideFinished, "");
    }

    /// <summary>
    /// Ends the intro. The last picture stays until the battle's loading screen; if the battle doesn't start, the home screen opens after a few seconds.
    /// </summary>
    private void End(bool toBattle)
    {
        m_isOver = true;
        m_waitLeft = c_battleWait;
        if (toBattle)
            PlotDataMgr.Instance.EnterLevel();
        else
            GoHome();
    }

    private void GoHome()
    {
        m_waitLeft = float.MaxValue;
        GameEvent.Get<ICommUI>().ShowGameMainUI(Close);
    }
}
