namespace Q9Game;

/// <summary>Events of the formations.</summary>
[DEventInterface(DEventGroup.GroupUI)]
public interface IZhenFaUI
{
    void ShowZhenFaSelectUI();

    void ZhenFaDataChange();

    void ShowZhenFaEnhanceUI(uint zhenFaId, ZhenFaPageType type);

    void ShowZhenFaPropertyDetailUI(uint zhenFaId);

    void ShowZhenFaEnhanceTipUI(uint zhenFaId);

    /// <param name="slot">The slot whose scroll is composed; below 0 for all empty slots.</param>
    void ShowZhenFaInlayAndComposeUI(uint zhenFaId, int slot);

    void ShowZhenFaVolumeDecomposeUI();

    void NewZhenFaActive(uint zhenFaId);
}

/// <summary>Tabs of a formation's screen.</summary>
public enum ZhenFaPageType
{
    Enhance,
    WakeUp,
}
