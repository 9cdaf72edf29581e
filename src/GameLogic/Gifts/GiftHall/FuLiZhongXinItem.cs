using Engine;
using net;
using ResDef;

namespace Q9Game;

/// <summary>A function in the welfare centre. Its scene object is named after the function.</summary>
public sealed class FuLiZhongXinItem : UIEventItem<FuLiZhongXinItem>
{
    private ZorText m_textName, m_textSoon;
    private SceneObject m_goMask, m_goRedDot;

    private static FuLiZhongXinDataMgr Data => FuLiZhongXinDataMgr.Instance;

    /// <param name="entry">Null for the item that announces more to come.</param>
    public void Init(CSWelfareCenterConfigEntry? entry)
    {
        var func = entry?.SysID ?? 0;
        var isMasked = entry is null && Data.GetParamType(FuLiZhongXinParamType.IsOpenMask) == "1";
        gameObject.Name = ((FuncType)func).ToString(); // tours find it by this name
        UICommonCfg.SetSprite(gameObject.Get<Image>(), entry?.Icon ?? Data.GetParamType(FuLiZhongXinParamType.IconPath));
        m_textName.Text = entry is null ? G.R(TextDefine.ID_LABEL_FLZX_NOTPOEN_TITLE) : FuncOpenCfgMgr.Instance.GetFuncOpenCfg((uint)func)?.FuncName ?? "";
        m_textSoon.Text = entry is null ? G.R(isMasked ? TextDefine.ID_LABEL_FLZX_UNOPENEDMASK_TITLE : TextDefine.ID_LABEL_FLZX_UNOPENED_TITLE) : "";
        m_goMask.SetActive(isMasked);
        m_goRedDot.SetActive(Data.GetActivityRed(func));
        BindClickEvent(_ => Data.OpenActivityUI(func));
    }
}
