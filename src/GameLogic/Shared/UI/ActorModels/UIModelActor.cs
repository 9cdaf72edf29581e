using Engine;

namespace Q9Game;

/// <summary>An actor that is shown in a window, outside of battles.</summary>
public abstract class UIModelActor : GameActor
{
    protected UIModelActor(Transform parent)
    {
        Init(parent);
        LogicObj!.Name = "Model";
        LogicObj.SetLayerDeep(GameLayer.UIActorLayer);
        Display.DisplayInfo.IsShowInUI = true;
    }
}
