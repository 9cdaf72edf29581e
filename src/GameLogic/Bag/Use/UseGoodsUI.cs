/*
 * Asks for an amount and then uses, combines or decomposes that many goods. Init sets up captions
 * and limits from the UseGoodsParam, and OnClickUseBtn reads the same parameter to decide which
 * request to send. Only decomposing shows the expected yield and may ask for confirmation.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Dialog to choose how many goods to use, combine or salvage.</summary>
public sealed class UseGoodsUI : UIWindow
{
    [Child] private EquipItem m_itemReward;
    [Child] private NumPicker m_tfUse;
    [Child] private DecomposeReturns m_tfBg;
    private ZorText m_textTitle, m_textName, m_textHaveNum, m_textBtnName;
    private Button m_btnUse;
    private UseGoodsParam? m_param;

    public override bool NeedBlur() => true;

    public void Init(UseGoodsParam param)
    {
        m_param = param;
        var (type, goods) = param;
        var (title, button) = type switch
        {
            UseGoodsType.DecomposeGoods => (TextDefine.ID_LABEL_EQUIP_BATCH_DECOMPOSE, TextDefine.ID_LABEL_EQUIP_DECOMPOSE),
            UseGoodsType.BatchCompound => (TextDefine.ID_LABEL_COMBINE_HOW_MANY, TextDefine.ID_BTN_COMBINE),
            _ => (TextDefine.ID_LABEL_EQUIP_BATCH_USE, TextDefine.ID_LABEL_EQUIP_USE),
        };
        m_textTitle.Text = G.R(title);
        m_textBtnName.Text = G.R(button);
        m_itemReward.RefreshData(goods);
        m_textName.Text = goods.ItemName;
        m_textName.Color = UICommonCfg.GetQualityColor(goods.Quality);
        m_textHaveNum.Text = G.R(TextDefine.ID_LABEL_YOU_HAVE, ActorHelper.GetItemNum(goods.ItemID));
        m_tfBg.Show(type == UseGoodsType.DecomposeGoods);
        // When combining, the limit counts finished things rather than fragments.
        var most = type == UseGoodsType.BatchCompound ? GoodsInfo.MaxFashionDebrisNum(goods) : goods.ItemNum;
        // The callback updates the yield for the chosen amount; for the other types its panel is
        // hidden.
        m_tfUse.Init(1, most, most, () => m_tfBg.ShowYield(new(goods, m_tfUse.Value)));
    }

    protected override void BindMemberProperty() => m_btnUse.AddSingleClick(OnClickUseBtn);

    private static void DecomposeGoods(GoodsInfo goods, uint count)
    {
        // Goods below the configured quality go at once. With a limit of 4, quality 3 is sent
        // directly and quality 4 asks first.
        if (goods.Quality < ParamConfigMgr.Instance.GetIntParam(FuncIdDef.DecomposeTipQuality))
        {
            SendRequest();
            return;
        }

        AudioSys.GameMgr.PlayUISoundEffect(SysEffectSoundID.SysSoundClick);
        Question.Ask(TextDefine.ID_LABEL_DECOMPOSE_ITEM_TITLE, G.R(TextDefine.ID_LABEL_DECOMPOSE_ITEM_CONTENT), SendRequest, "GoodsDecompose");

        void SendRequest()
        {
            // Set before the request, so that the flag is in place when the answer arrives.
            GameEvent.Get<IEquipUI>().SetDecomposeEffectFlag(true);
            EquipNetMgr.Instance.ItemDecomposeReq((int)count, goods.ItemGID);
        }
    }

    private void OnClickUseBtn()
    {
        // Does nothing before Init has run, and leaves the dialog open if the amount is refused.
        if (m_param is not var (type, goods) || !m_tfUse.CheckInput())
            return;

        // Of fragments the player chooses how many things to make. Each takes FuncParam of them.
        var itemsForOne = type == UseGoodsType.BatchCompound ? (uint)goods.FuncParam : 1;
        // Making 2 things from fragments with FuncParam 10 consumes 20; the other types pass the
        // amount unchanged.
        if (type == UseGoodsType.DecomposeGoods)
            DecomposeGoods(goods, m_tfUse.Value);
        else
            GoodsUse.Consume(goods, m_tfUse.Value * itemsForOne);

        // Closes even while the question is still open, as SendRequest has captured the goods and
        // the amount.
        Close();
    }
}
