/*
 * Checks that an entry column shows its m_goMore marker just when its buttons don't fit. The test
 * serves a bare layout from memory, fills the column with entries of the given heights, and lets
 * frames pass before it looks; at scroll position 0 the marker must be gone.
 */
using System.Text;
using Engine;
using GameLogic.Tests.UI;
using Q9Game;

namespace GameLogic.Tests.MainHall;

public sealed class EntryColumnTests : WindowTest
{
    /// <summary>A countdown makes a button higher.</summary>
    [Theory]
    [InlineData(false, 92, 92, 92, 92, 92, 112)]
    [InlineData(true, 92, 92, 92, 92, 92, 92, 92)]
    [InlineData(true, 92, 92, 92, 92, 92, 310)] // an unfolded group
    public void The_column_scrolls_if_more_than_six_buttons_are_shown(bool scrolls, params int[] heights)
    {
        var files = new MemorySource { ["UI/Column.xml"] = Encoding.UTF8.GetBytes("<EntryColumn/>") };
        Assets.Library.AddSource(files);
        Mgr.ShowWindowAsync<GMPanel>();
        Frame();
        var column = new EntryColumn();
        Assert.True(column.CreateByPath("UI/Column", Mgr.GetWindow<GMPanel>()!, Mgr.GetWindow<GMPanel>()!.transform));
        Assets.Library.RemoveSource(files);
        // The total height decides, not the count alone: 5 × 92 + 112 = 572 still fits with six
        // entries, but 5 × 92 + 310 = 770 doesn't.
        foreach (var height in heights)
            ((RectTransform)new SceneObject("entry", column.Content, isRect: true).Transform).Height = height;

        for (var frame = 0; frame < 3; frame++)
            Frame();

        Assert.Equal(scrolls, Scene.Find("m_goMore") is not null);

        Scene.Find("m_scroll")!.Get<ScrollView>()!.VerticalPosition = 0;
        Frame();
        Assert.Null(Scene.Find("m_goMore"));
    }
}
