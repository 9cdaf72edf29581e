/*
 * Shows one picture at a time with its repair progress, the reward boxes of all pictures and the
 * top givers. Refresh redraws the page from QYSHDataMgr when the picture data or the bag changes,
 * and ShowStage draws the picture that Refresh or an arrow selects. Giving fragments only sends a
 * request and plays an effect; the numbers change when new data arrives.
 */
using Engine;

namespace Q9Game;

/// <summary>The pictures that all players of the server repair together with fragments, one after the other.</summary>
public sealed class QYSHPicturePage : ChildPageBase
{
    private const uint c_barEffect = 12, c_flyEffect = 13; // ids in CommonEffectConfig
    private const uint c_batchSize = 10;
    private const float c_flySeconds = 0.5f; // and for as long it stays at the button first
    private const float c_tornEdge = 32;

    [Child] private CountBoxRow m_boxes;
    [Child] private TextPairList m_ranks;
    private Image m_imgPicture, m_imgMask;
    private Slider m_sliderFix;
    private ZorText m_textTitle, m_textFixPro, m_textMineScore, m_textMineGoodsCnt;
    private Button m_btnLeftArr, m_btnRightArr, m_btnFix, m_btnTenCommit, m_btnPersonalReward, m_btnGoods;
    private SceneObject m_goGou, m_tfFixRedNode, m_tfContributeRedNode;
    private Transform m_tfFlyEffectNode;
    /// <summary>
    /// The effect now under m_tfFlyEffectNode. PlayEffect destroys it before creating the next, so
    /// the page holds one at most.
    /// </summary>
    private UIEffectGo? m_effect;
    /// <summary>
    /// Index in Data.Stages of the picture on view, from which the arrows count.
    /// </summary>
    private int m_shown;

    private static QYSHDataMgr Data => QYSHDataMgr.Instance;

    /// <summary>Stops the effect that was playing when the player left the page.</summary>
    public override void OnPageShowed(int oldShowType, int newShowType)
    {
        // Without this, a flight still under way could go on to play the bar effect and its sound
        // on the page shown anew.
        Tweens.CancelAll(m_tfFlyEffectNode.SceneObject);
        DestroyUIEffect(m_effect);
        m_effect = null;
    }

    protected override void BindMemberProperty()
    {
        m_btnLeftArr.Clicked.Add(() => ShowStage(m_shown - 1));
        m_btnRightArr.Clicked.Add(() => ShowStage(m_shown + 1));
        m_btnFix.AddSingleClick(OnClickFixBtn, static () => !Data.IsTenCommit);
        m_btnTenCommit.Clicked.Add(OnClickTenCommitBtn);
        m_btnPersonalReward.Clicked.Add(GameEvent.Get<IQYSHUI>().ShowIndividualContributionUI);
        m_btnGoods.Clicked.Add(static () => EquipItem.SimpleClickFunc(Data.FragmentId, isShowNum: false));
    }

    protected override void RegisterEvent()
    {
        // The equipment event is raised for the bag as well, so it keeps the number of fragments
        // owned up to date.
        WatchUIEvents(Refresh, IQYSHUI_Event.OnQYSHPictureDataChanged, IActorLogicEvent_Event.OnMainPlayerEquipChange);
        WatchUIEvents(ShowTopThree, IPlayerRankUI_Event.OnPlayerRankChangedByType);
    }

    protected override void OnCreate() => Refresh();

    private void Refresh()
    {
        // Leaves the page as it is until both the pictures and the server's total have arrived.
        if (Data.GetCurAllSvrRepairStageCfg() is not { } current || Data.CurProgress is not { } given)
            return;

        // Each refresh returns to the picture under repair, even if the player has turned to
        // another.
        ShowStage(Array.IndexOf(Data.Stages, current));
        m_boxes.ShowBoxes(G.R(TextDefine.ID_LABEL_QYSH_ALL_GIVEN, given), (uint)given, Array.ConvertAll(Data.Stages, stage => new CountBox(
            (uint)stage.DrawFragment, "icon_chest", stage.BootyList, given >= stage.DrawFragment, Data.IsAllSvrBoxTaken(stage.RepairStage),
            () => QYSHNetMgr.Instance.GetGlobalDrawFragmentAwardReq(stage.RepairStage)) { Label = stage.Title }));
        ShowTopThree();
        UICommonCfg.SetSprite(m_btnGoods.Get<Image>(), ItemConfigMgr.Instance.GetGoodsConfig((int)Data.FragmentId)?.IconName_Man);
        m_textMineGoodsCnt.Text = $"{Cost.Item(Data.FragmentId, 1).Have}";
        // When all rewards are claimed, the first one is shown again.
        var next = Data.GetIsNotGetRewardEntry() ?? Data.OwnTiers.FirstOrDefault();
        if (next is not null)
            m_textMineScore.Text = $"{Data.Picture.CommitCnt}/{next.DrawFragment}";

        m_tfFixRedNode.SetActive(Data.CheckCanFixRedPoint());
        m_tfContributeRedNode.SetActive(Data.CheckCanGetContributeRewardRedPoint());
        m_goGou.SetActive(Data.IsTenCommit);
    }

    private void ShowTopThree()
    {
        // The list ends at the first entry without a score. Vacant lines are then added and the
        // surplus cut off, so the number of lines is the same however many players have given.
        var best = PlayerRankDataMgr.Instance.GetCurTypeRankList(QYSHDataMgr.Board).TakeWhile(static entry => entry.SpecParam is [not 0, ..]);
        var nobody = Enumerable.Repeat(new TextPair(G.R(TextDefine.ID_LABEL_VACANT), " "), RankPodium.Places);
        m_ranks.ShowLines(best.Select(static entry => new TextPair(entry.BaseData.RoleName, $"{entry.SpecParam[0]}")).Concat(nobody).Take(RankPodium.Places));
    }

    private void ShowStage(int index)
    {
        // An index before the first or after the last picture changes nothing.
        if (Data.Stages.ElementAtOrDefault(index) is not { } stage)
            return;

        // DrawFragment counts from the very beginning, so a picture's own share is the difference
        // from the one before. With limits of 100 and 250, the second picture needs 150, and a
        // total of 180 shows as 80/150. The minimum of 1 keeps the division below valid when two
        // limits are equal.
        var before = Data.Stages.ElementAtOrDefault(index - 1)?.DrawFragment ?? 0;
        var span = Math.Max(1, stage.DrawFragment - before);
        // The last picture also counts what is given beyond its end.
        var most = index == Data.Stages.Length - 1 ? int.MaxValue : span;
        // Pictures still to come show 0 and finished ones their full span. If the limit of 250 is
        // the last, a total of 300 shows as 200/150, while the slider stops at 1.
        var repaired = Math.Clamp((Data.CurProgress ?? 0) - before, 0, most);
        m_shown = index;
        m_textTitle.Text = stage.Title;
        m_textFixPro.Text = $"{repaired}/{span}";
        m_sliderFix.Value = Math.Min(1, (float)repaired / span);
        // Moves the mask to the right as the progress grows. Its torn left edge reaches beyond the picture.
        m_imgMask.Rect.AnchoredPosition = new(m_sliderFix.Value * m_imgMask.Rect.SizeDelta.X - c_tornEdge, 0);
        UICommonCfg.SetSprite(m_imgPicture, stage.Icon);
        m_btnLeftArr.SceneObject.SetActive(index > 0);
        m_btnRightArr.SceneObject.SetActive(index < Data.Stages.Length - 1);
    }

    private void OnClickTenCommitBtn()
    {
        // Null means that the parameters haven't arrived, so the switch can't be used yet.
        if (Data.TenCommitCondition is not { } need)
            return;

        // Compares with what the player has given himself, not with the server's total.
        if (need > Data.Picture.CommitCnt)
        {
            UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_GATHERING_GIVE_ONE_BY_ONE, need);
            return;
        }

        Data.IsTenCommit = !Data.IsTenCommit;
        // Setting IsTenCommit raises no event, so the tick must be updated here.
        m_goGou.SetActive(Data.IsTenCommit);
    }

    private void OnClickFixBtn()
    {
        // Sent even without a fragment, since the server's answer is what informs the player. The
        // return below skips only the effect.
        QYSHNetMgr.Instance.CommitDrawFragmentReq(Data.IsTenCommit ? c_batchSize : 1);
        QYSHNetMgr.Instance.RequestTopThree();
        if (!Data.CheckCanFixRedPoint())
            return; // the server tells him that he has no fragment

        // A quick second click ends the flight before, so that two tweens don't move the same
        // node.
        Tweens.CancelAll(m_tfFlyEffectNode.SceneObject);
        // The last flight left the node at the bar, so it must go back to the button before the
        // effect starts.
        m_tfFlyEffectNode.Position = m_btnFix.Transform.Position;
        PlayEffect(c_flyEffect);
        // Half a second of waiting and half a second of flight put the bar effect and the sound
        // one second after the click.
        Tweens.MoveWorld(m_tfFlyEffectNode, m_sliderFix.Transform.Position, c_flySeconds).After(c_flySeconds).Then(() =>
        {
            PlayEffect(c_barEffect);
            AudioSys.GameMgr.PlayUISoundEffect(SysEffectSoundID.SysSoundSoulEnd);
        });
    }

    private void PlayEffect(uint effectId)
    {
        DestroyUIEffect(m_effect);
        m_effect = CreateUIEffect(effectId, m_tfFlyEffectNode, m_tfFlyEffectNode.SceneObject.Get<UIEffectSortingLayer>());
    }
}
