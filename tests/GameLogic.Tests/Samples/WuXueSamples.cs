using Q9Game;

namespace GameLogic.Tests.UI;

/// <summary>Fills the windows of skills that are learned, for <see cref="WindowSamples"/>.</summary>
internal static class WuXueSamples
{
    private static void Fill(UnlockSkillUI window) => window.Init(61);

    private static void Fill(XDXDBuySkillShopUI window) =>
        window.InitCfg(new() { SkillList = [new() { SkillId = 11 }, new() { SkillId = 21 }, new() { SkillId = 24001 }] });
}
