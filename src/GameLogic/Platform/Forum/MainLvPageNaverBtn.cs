using ResDef;

namespace Q9Game;

/// <summary>Home screen button that opens the players' forum through the channel's SDK.</summary>
public sealed class MainLvPageNaverBtn() : MainLevelPageBtnBase(FuncType.FUNC_TYPE_NAVER, ActivityType.ACTIVITY_TYPE_NAVER)
{
    protected override bool StaysAfterEnd => true;

    protected override void Open() => DealMessageUtil.Instance.DealMessageFuc("Q9KRAssociation");
}
