using ResDef;

namespace Q9Game;

/// <summary>Asks the channel's kit to show the players' forum.</summary>
public sealed class MainLvPageNaverBtn() : MainLevelPageBtnBase(FuncType.FUNC_TYPE_NAVER, ActivityType.ACTIVITY_TYPE_NAVER)
{
    protected override bool Lingers => true;

    protected override void Open() => DealMessageUtil.Instance.DealMessageFuc("Q9KRAssociation");
}
