using Engine;

namespace Q9Game;

/// <summary>An actor without a battle: it stands in a window.</summary>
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
