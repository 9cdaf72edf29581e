using System.Collections;
using System.Numerics;
using Engine;
using net;

namespace Q9Game;

/// <summary>The guest who eats the fruits. He walks in at the first visit of a day, and is replaced by another after a number of steps.</summary>
public sealed class FeastCompanion : UIWindowWidget
{
    private const uint c_eatEffect = 2005;
    private const float c_offStage = 1000, c_scale = 180;

    [Child] private UIActorWidget m_model;
    private RectTransform m_rectModel, m_tfPetEffRoot;
    private SceneObject m_goPetTip;
    private ZorText m_textPetTip;
    private CSXianGuoShowConfigEntry? m_guest;
    private GameCoroutine? m_walking, m_talking;
    private UIEffectGo? m_petEffect;

    public Vector3 Mouth => m_tfPetEffRoot.Position;

    private static FruitsFeastDataMgr Data => FruitsFeastDataMgr.Instance;

    /// <summary>Shows the guest. At the first visit of a day he walks in.</summary>
    public void InitPet()
    {
        if (Data.CheckNewDayClickBtn())
            RestartCoroutine(ref m_walking, PetEnter(null));
        else
            UpdatePet();
    }

    public void Eat()
    {
        DestroyUIEffect(m_petEffect);
        m_petEffect = CreateUIEffect(c_eatEffect, m_tfPetEffRoot, m_tfPetEffRoot.SceneObject.Get<UIEffectSortingLayer>());
    }

    protected override void RegisterEvent()
    {
        AddUIEvent(IFruitsFeastUI_Event.UpdatePetShow, () => RestartCoroutine(ref m_walking, PetEnter(m_guest)));
        AddUIEvent(IFruitsFeastUI_Event.TriggerAllDestroy, () => PetShowTip(Data.GetNowAllXianGuoDestroyShowData()));
    }

    private void RestartCoroutine(ref GameCoroutine? slot, IEnumerator routine)
    {
        if (slot is not null)
            StopCoroutine(slot);

        slot = StartCoroutine("CutPetModel", routine);
    }

    private void UpdatePet()
    {
        m_guest = Data.GetNowXianGuoPetShowData(0);
        m_model.Show(m_guest is not null);
        if (m_guest is null)
            return;

        m_rectModel.LocalPosition = m_rectModel.LocalPosition with { Y = m_guest.OffsetY };
        m_model.UpdateMonsterModel((uint)m_guest.ModuleID, showIdle1: false);
        m_model.ChangeScale(m_guest.Scale * c_scale);
    }

    /// <param name="leaving">The old guest, who first says his lines and walks out; null for none.</param>
    private IEnumerator PetEnter(CSXianGuoShowConfigEntry? leaving)
    {
        if (leaving is not null)
        {
            yield return Wait.Seconds(PetShowTip(leaving));
            yield return WalkTo(-c_offStage, FruitsFeastParam.ExitSeconds);
        }

        UpdatePet();
        m_model.transform.LocalPosition = new(c_offStage, 0, 0);
        yield return WalkTo(0, FruitsFeastParam.EntrySeconds);
        SetMoving(false);
        PetShowTip(m_guest);
    }

    private IWait WalkTo(float x, FruitsFeastParam time)
    {
        SetMoving(true);
        Tweens.CancelAll(m_model.gameObject);
        Tweens.MoveLocal(m_model.transform, new(x, 0, 0), Data.GetParamConfig(time));
        return Wait.Seconds(Data.GetParamConfig(time));
    }

    /// <summary>Makes the model walk or stand still, also one that is still loading. The guests stand while Mount is on.</summary>
    private void SetMoving(bool isMoving)
    {
        m_model.UIActor.Animator?.SetBool(AnimatorParamDefine.Moving, isMoving);
        m_model.UIActor.Animator?.SetBool(AnimatorParamDefine.Mount, !isMoving);
    }

    /// <returns>Seconds until the last line ends.</returns>
    private float PetShowTip(CSXianGuoShowConfigEntry? row)
    {
        if (row is null)
            return 0;

        var lines = Array.FindAll([row.ShowContent1, row.ShowContent2, row.ShowContent3], static line => !string.IsNullOrEmpty(line));
        var seconds = Data.GetParamConfig(FruitsFeastParam.LineSeconds);
        RestartCoroutine(ref m_talking, SayLines(lines, seconds));
        return lines.Length * seconds;
    }

    private IEnumerator SayLines(string[] lines, float seconds)
    {
        m_goPetTip.SetActive(true);
        foreach (var line in lines)
        {
            m_textPetTip.Text = line;
            yield return Wait.Seconds(seconds);
        }

        m_goPetTip.SetActive(false);
    }
}
