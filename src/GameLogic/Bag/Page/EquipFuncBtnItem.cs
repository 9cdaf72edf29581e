using Engine;

namespace Q9Game;

/// <summary>A button in the bar of the equipment page. Its node is named after its function.</summary>
public sealed class EquipFuncBtnItem : UIEventItem<EquipFuncBtnItem>
{
    private Image m_imgFunc;
    private ZorText m_textFunc;
    private SceneObject m_goFashionRed;

    public bool IsRed { get; private set; }

    public void Init(EquipFuncButton button)
    {
        var config = FuncOpenCfgMgr.Instance.GetFuncOpenCfg((uint)button.Func);
        gameObject.Name = $"{button.Func}"; // tours find it by this name
        m_textFunc.Text = config?.FuncName ?? "";
        UICommonCfg.SetSprite(m_imgFunc, config switch
        {
            { FuncIcon: { Length: > 0 } icon } => icon,
            { FuncOpenIcon: { Length: > 0 } icon } => icon,
            _ => "zb_btn_yigui",
        });
        IsRed = button.IsRed;
        m_goFashionRed.SetActive(IsRed);
        BindClickEvent(_ => button.Open());
    }
}
