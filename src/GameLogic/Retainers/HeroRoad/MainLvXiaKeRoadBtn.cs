using ResDef;

namespace Q9Game;

/// <summary>Home screen button that opens the hero's road. Its red dot shows until the first click of a day.</summary>
public sealed class MainLvXiaKeRoadBtn() : MainLevelPageBtnBase(FuncType.FUNC_TYPE_XIAKE_VALUE)
{
    protected override bool IsRed => TimeUtil.IsNewDay(Saved.LastClickXiaKeRoadTime);

    protected override string Caption => "";

    private static ActorSaveData Saved => ClientSaveData.Instance.GetSaveData<ActorSaveData>();

    protected override void Open()
    {
        GameEvent.Get<IXiaKeRoadUI>().OnShowXiaKeRoadUI();
        Saved.LastClickXiaKeRoadTime = TimeUtil.GetServerSeconds();
        Saved.Save();
    }
}
