using ResDef;

namespace Q9Game;

/// <summary>Home screen button that opens the custom packs of a kind, while there are any.</summary>
/// <param name="changed">Event after which the packs have changed.</param>
public abstract class DiyBtn<TWindow>(FuncType func, DiyGifts gifts, int changed) : MainLevelPageBtnBase(func, gifts.Activity) where TWindow : UIWindow, new()
{
    protected override bool IsShown => base.IsShown && gifts.Packs.Length > 0;

    protected override bool IsRed => gifts.IsRed;

    protected override int[] Events => [changed];

    protected override void Open() => UISys.Mgr.ShowWindowAsync<TWindow>();
}

public sealed class MainLvPagePersonalDiyBtn() : DiyBtn<PersonalDiyUI>(
    FuncType.FUNC_TYPE_PERSONAL_DIY, WelfareDataMgr.Instance.PersonalGifts, IWelfareUI_Event.UpdatePeraonalGift);

public sealed class MainLvPageDiamondDiyBtn() : DiyBtn<DiamondDiyUI>(
    FuncType.FUNC_TYPE_PERSONAL_DIAMOND_DIY, WelfareDataMgr.Instance.DiamondGifts, IWelfareUI_Event.UpdateDiamondGift);
