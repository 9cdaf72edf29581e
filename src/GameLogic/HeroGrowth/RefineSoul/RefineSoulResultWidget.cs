/*
 * Tells the outcome of a break-through: SetData splits the configured story at each '|' and lets
 * its lines fade in one after another. The story comes from the config that the caller passes, the
 * realm's name from the player's present data. Leaving raises ShowXiuLianUI.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Shows the result of a break-through as a story, line by line.</summary>
public sealed class RefineSoulResultWidget : UIWindowWidget
{
    private const float c_lineTime = 0.5f;

    private readonly List<RefineSoulTextItem> m_lines = [];
    private RectTransform m_tfText;
    private SceneObject m_itemTipsText;
    private ZorText m_textName1;
    private Button m_btnLeave;

    public void SetData(bool isSucc, DuJieConfig? tribulation)
    {
        AudioSys.GameMgr.PlayUISoundEffect(isSucc ? SysEffectSoundID.SysSoundFerrySuccess : SysEffectSoundID.SysSoundFerryFailed);
        if (tribulation is null || RefineSoulDataMgr.Instance.RefineSoulData.ExpCfg is not { } cfg)
            return;

        m_textName1.Text = G.R(TextDefine.ID_LABEL_REALM, cfg.Name, cfg.StageName);
        // Second argument of the lines: the realm's name after a success, the lost experience
        // after a failure.
        object outcome = isSucc ? $"<color=#F7CC79>{cfg.Name}</color> <color=#3FE68A>{cfg.StageName}</color>" : tribulation.TupoFailSubExp;
        var story = (isSucc ? tribulation.TupoSuccDesc : tribulation.TupoFailDesc).Split('|');
        AdjustIconNum(m_lines, story.Length, m_tfText, m_itemTipsText);
        for (var i = 0; i < story.Length; i++)
            m_lines[i].FadeIn(G.R(story[i], ActorHelper.GetSelfName(), outcome), i * c_lineTime, c_lineTime);
    }

    protected override void BindMemberProperty() => m_btnLeave.Clicked.Add(static () => GameEvent.Get<IRefineSoulUI>().ShowXiuLianUI());
}

/// <summary>A line of the story.</summary>
public sealed class RefineSoulTextItem : UIWindowWidget
{
    public void FadeIn(string line, float delay, float seconds)
    {
        var group = gameObject.GetOrAdd<CanvasGroup>();
        gameObject.Get<ZorText>()!.Text = line;
        group.Alpha = 0;
        Tweens.CancelAll(gameObject);
        // The value starts at -delay, and alpha stays 0 until it passes zero. The third line has a
        // delay of 1, so it runs from -1 to 0.5 in 1.5 s and is visible from 1 s on.
        Tweens.Value(group, from: -delay, to: seconds, delay + seconds, time => group.Alpha = Math.Max(0, time / seconds)).Unscaled();
    }
}
