/*
 * Draws one row of the tower's list and handles its buttons. UpdateUI receives a floor, asks
 * ElementTowerDataMgr for its state and derives from it which parts are visible. Rows are reused
 * for other floors, so each update sets every part's visibility again, and the click handlers,
 * bound once, read the floor from a field. Challenge and sweep check the tower again before they
 * act.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>A floor with its enemies, or with a seal once it is passed.</summary>
public sealed class ElementTowerUIFloorItem : UILoopItemWidget
{
    /// <summary>Heights of a floor, and of the ground below the first one.</summary>
    private const float c_height = 300, c_groundHeight = 100;

    private readonly List<UIActorWidget> m_modelList = [];
    private Image m_imgBgIcon, m_imgFinish, m_imgTextFloor, m_imgLock1, m_imgLock2;
    private Transform m_tfMonsterModelRoot;
    private SceneObject m_goModel, m_goMask, m_goLock, m_goBtnRoot, m_goPower;
    private ZorText m_textFloor, m_textPower, m_textFinish;
    private Button m_btnDetail, m_btnChallenge, m_btnSaoDang;
    /// <summary>
    /// Starts as an empty config, so the click handlers never meet null before the first update.
    /// </summary>
    private ElementTowerLevelConfig m_floorConfig = new();

    private static ElementTowerDataMgr Towers => ElementTowerDataMgr.Instance;

    public void UpdateUI(ElementTowerLevelConfig floor)
    {
        m_floorConfig = floor;
        var state = Towers.GetFloorState(floor);
        var look = ElementTowerLook.Of(floor.ElementType);
        // The ground row has no floor id and counts as no floor: it is lower, and its look isn't
        // set.
        var isFloor = state != ElementTowerFloorState.None;
        var isPassed = state is ElementTowerFloorState.Pass or ElementTowerFloorState.CanSaoDang;
        transform.Height = isFloor ? c_height : c_groundHeight;
        m_imgBgIcon.SceneObject.SetActive(isFloor);
        m_imgTextFloor.SceneObject.SetActive(isFloor);
        if (isFloor)
            ShowLook(floor, look);

        m_imgFinish.SceneObject.SetActive(isPassed);
        m_goMask.SetActive(isPassed);
        m_goLock.SetActive(state == ElementTowerFloorState.Lock);
        m_goPower.SetActive(state == ElementTowerFloorState.Fighting);
        // The buttons need an unlocked floor and an open tower. Which of challenge and sweep
        // appears then depends on the state alone.
        m_goBtnRoot.SetActive(isFloor && state != ElementTowerFloorState.Lock && Towers.TowerIsOpen(floor.ElementType));
        m_btnChallenge.SceneObject.SetActive(state == ElementTowerFloorState.Fighting);
        m_btnSaoDang.SceneObject.SetActive(state == ElementTowerFloorState.CanSaoDang);
        // A passed floor gets an empty list rather than no call, so that models from the row's
        // previous floor don't remain.
        ShowGuards(isPassed ? [] : ElementTowerConfigMgr.Instance.GetElementTowerWaveConfigs(floor.FloorID));
    }

    protected override void BindMemberProperty()
    {
        m_btnDetail.Clicked.Add(() => GameEvent.Get<IElementTowerUI>().ShowElementTowerLevelUI(m_floorConfig.FloorID));
        m_btnChallenge.Clicked.Add(OnClickChallengeBtn);
        m_btnSaoDang.Clicked.Add(OnClickSaoDangBtn);
    }

    private void ShowLook(ElementTowerLevelConfig floor, ElementTowerLook look)
    {
        UICommonCfg.SetSprite(m_imgBgIcon, floor.SceneIcon);
        UICommonCfg.SetSprite(m_imgFinish, floor.PassLevelIcon);
        UICommonCfg.SetSprite(m_imgTextFloor, look.Plate);
        UICommonCfg.SetSprite(m_imgLock1, look.Seal);
        UICommonCfg.SetSprite(m_imgLock2, look.Seal);
        // The label shows ID, while lookups and requests go by FloorID.
        m_textFloor.Text = G.R(TextDefine.ID_LABEL_TOWER_FLOOR, floor.ID);
        m_textPower.Text = GetRecommendFightValStr(floor.RecommendFightVal);
        m_textFinish.Color = UICommonCfg.ParseColor(look.Passed);
        m_textFinish.Get<Outline>()!.Color = UICommonCfg.ParseColor(look.PassedEdge);
    }

    /// <summary>
    /// Picks the text by comparing the player's power with the wanted one. The first match wins, so
    /// "too low" goes before "close". Missing player data counts as power 0, which always gives
    /// "too low".
    /// </summary>
    private static string GetRecommendFightValStr(uint wanted)
    {
        var power = DataCenterSys.Instance.m_curPlayerData?.FightVal ?? 0;
        var text = Lacks(ElementTowerFuncID.RecommendFightVal2) ? TextDefine.ID_LABEL_TOWER_POWER_TOO_LOW
            : Lacks(ElementTowerFuncID.RecommendFightVal1) ? TextDefine.ID_LABEL_TOWER_POWER_CLOSE
            : TextDefine.ID_LABEL_TOWER_POWER_ENOUGH;
        return G.R(text, wanted);

        // Raises the power by a configured percentage before comparing. With power 1000 and a
        // parameter of 25 it counts as 1250: a floor that wants 1250 is still lacking, one that
        // wants 1249 isn't.
        bool Lacks(ElementTowerFuncID percent) => power * (1 + (ElementTowerConfigMgr.Instance.GetIntParam(percent) / 100f)) <= wanted;
    }

    private void ShowGuards(List<ElementTowerWaveConfig> waves)
    {
        // Matches the number of models to the waves first, so that the pairing below leaves no
        // wave without a model.
        AdjustIconNum(m_modelList, waves.Count, m_tfMonsterModelRoot, m_goModel);
        foreach (var (model, wave) in m_modelList.Zip(waves))
        {
            model.transform.AnchoredPosition = new(wave.ShowPosx, wave.ShowPosy);
            model.UpdateMonsterModel(wave.ModelID, showIdle1: false);
            // The config holds a factor and the model is given a percentage: 2 becomes 200.
            model.ChangeScale(wave.ScaleRadio * 100);
            model.SetSortingOrder((int)wave.ModelOrder);
        }
    }

    private void OnClickChallengeBtn()
    {
        // Asked again at the click, because the tower may have closed since the row was drawn.
        if (!Towers.TowerIsOpen(m_floorConfig.ElementType))
            UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_TOWER_CLOSED_TODAY);
        else if (Towers.GetTodayFloorsLeft(m_floorConfig.ElementType) == 0)
            UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_TOWER_NOT_HIGHER_TODAY);
        else
            Towers.ShowElementTowerBattlePrepareUI(m_floorConfig.FloorID);
    }

    private void OnClickSaoDangBtn()
    {
        // Local copies for the question's callback: the row may show another floor by the time the
        // player confirms, and the count tested must be the one he was shown.
        var floor = m_floorConfig;
        var draws = Towers.GetTodayRewardLeftTimes();
        if (!Towers.TowerIsOpen(floor.ElementType))
        {
            UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_TOWER_CLOSED_TODAY);
        }
        else
        {
            Question.Ask(TextDefine.ID_BTN_TOWER_SWEEP,
                $"{G.R(TextDefine.ID_LABEL_TOWER_USE_REWARD)}\n{G.R(TextDefine.ID_LABEL_TOWER_REWARDS_LEFT, draws)}", Sweep);
        }

        // Runs once the player confirms. The question is asked even with no rewards left; in that
        // case nothing is sent, a tip appears, and the purchase window opens if more can be bought
        // today.
        void Sweep()
        {
            if (draws > 0)
            {
                ElementTowerNetMgr.Instance.ElementTowerSaoDangReq(floor);
                return;
            }

            UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_TOWER_NO_REWARDS_LEFT);
            if (Towers.GetTodayCanBuyAwardCount() > 0)
                GameEvent.Get<IElementTowerUI>().ShowElementTowerBuyNumUI();
        }
    }
}
