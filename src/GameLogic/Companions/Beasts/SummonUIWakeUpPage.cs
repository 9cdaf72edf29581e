using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Page to awaken, upgrade and wear the forms of a summon.</summary>
public sealed class SummonUIWakeUpPage : SummonUIPageBase
{
    [Child] private LookCarousel m_forms;
    [Child] private AttrChangeList m_attrs;
    [Child] private StepBar m_step;
    private Button m_btnWear;
    private ZorText m_textWear;

    /// <summary>Index of the selected form. The page opens on the second one, the finer, if there is one.</summary>
    private int m_index = 1;

    /// <summary>Row of the selected form's level; of its first level while it is locked.</summary>
    public SummonAwakeConfig? Form { get; private set; }

    protected override void BindMemberProperty()
    {
        m_attrs.Next = NextAttr.GainInBrackets;
        m_btnWear.AddSingleClick(() =>
        {
            if (Form is not { } form)
                return;

            if (Owner?.Chosen?.AwakeType == form.SummonAwakeType)
                SummonNetMgr.Instance.UnWearSummonAwakeReq(form.SummonID, form.SummonAwakeType);
            else
                SummonNetMgr.Instance.WearSummonAwakeReq(form.SummonID, form.SummonAwakeType);
        });
    }

    protected override void ShowSummon(SummonInfo summon)
    {
        var forms = summon.Forms.Select(type => summon.GetForm(type, above: summon.GetAwakeUpLevel(type) == 0 ? 1u : 0)).OfType<SummonAwakeConfig>().ToList();
        m_index = Math.Max(0, Math.Min(m_index, forms.Count - 1));
        Form = forms.ElementAtOrDefault(m_index);
        m_forms.ShowLooks(forms.ConvertAll(form => GetCardContent(summon, form)), m_index, index =>
        {
            m_index = index;
            Owner?.Refresh();
        });

        var type = Form?.SummonAwakeType ?? 0;
        var isAwake = summon.GetAwakeUpLevel(type) > 0;

        // While the form is locked, its first level is shown as the present one, so the next one is the second.
        m_attrs.ShowLines([.. Form is null ? [] : CreateLines(Form, summon.GetForm(type, above: isAwake ? 1u : 2u))]);
        m_btnWear.SceneObject.SetActive(isAwake);
        m_textWear.Text = G.R(summon.AwakeType == type ? TextDefine.ID_LABEL_UNLOAD : TextDefine.ID_LABEL_SUMMON_WEAR);
        m_step.ShowStep(
            summon.GetFormPrice(type), isAwake ? TextDefine.ID_BTN_LEVEL_UP : TextDefine.ID_BTN_COMPANION_AWAKEN, summon.CanRaiseForm(type),
            () => SummonNetMgr.Instance.SummonAwakeUpLvReq(summon.ID, type));
    }

    private static CardContent GetCardContent(SummonInfo summon, SummonAwakeConfig form)
    {
        var worn = summon.AwakeType == form.SummonAwakeType ? G.R(TextDefine.ID_LABEL_COMPANION_WORN) : "";
        var isAsleep = summon.GetAwakeUpLevel(form.SummonAwakeType) == 0;
        var canRaise = summon.CanRaiseForm(form.SummonAwakeType);
        return new(form.Icon, (int)form.AwakeUpQuality, form.Name, UICommonCfg.GetLevelMark(form.Level), worn, isAsleep, canRaise);
    }

    private static IEnumerable<(string Name, string Now, string? Next)> CreateLines(SummonAwakeConfig now, SummonAwakeConfig? next) =>
    [
        .. AttrLines.Create(TextDefine.ID_LABEL_SUMMON, now.SummonAttrList, next?.SummonAttrList),
        .. AttrLines.Create(TextDefine.ID_LABEL_INHERIT, now.InheritAttrList, next?.InheritAttrList),
        .. AttrLines.Create(TextDefine.ID_LABEL_ROLE, now.RoleAttrList, next?.RoleAttrList),
    ];
}
