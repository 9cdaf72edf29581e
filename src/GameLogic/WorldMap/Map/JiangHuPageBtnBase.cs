using ResDef;

namespace Q9Game;

/// <summary>A button in the corner of the world map.</summary>
public abstract class JiangHuPageBtnBase(FuncType funcType) : MainLevelPageBtnBase(funcType);

/// <summary>Button of the world map that opens the forms that the hero can walk about in.</summary>
public sealed class JiangHuPageBianShenBtn() : JiangHuPageBtnBase(FuncType.FUNC_TYPE_JIANGHU_BIANSHEN)
{
    protected override void Open() => GameEvent.Get<IJiangHuUI>().ShowBianShenUI();
}

/// <summary>Button of the world map that opens the emotes.</summary>
public sealed class JiangHuPageEmojiBtn() : JiangHuPageBtnBase(FuncType.FUNC_TYPE_JIANGHU_EMOJI)
{
    protected override void Open() => GameEvent.Get<IJiangHuUI>().ShowEmojiUI();
}
