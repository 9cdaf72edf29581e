/*
 * Offers the players found at one point as a list of names, and leads from a chosen name to that
 * player's details through the chat window's event. The call for the details is static because the
 * map page also uses it directly, when a tap hits a single other player.
 */
using Engine;

namespace Q9Game;

/// <summary>Lists the names of the players at a tapped point.</summary>
public sealed class JiangHuActorListWidget : UIWindowWidget
{
    private const int c_maxNames = 5;

    private readonly List<JiangHuActorNameItem> m_listActorNameItems = [];
    private Transform m_tfActorContent;
    private SceneObject m_itemTap;
    private Button m_btnCloseActor;

    public static void ShowPlayerDetail(JiangHuActor actor)
    {
        var data = actor.GetActorData();
        GameEvent.Get<IChatUI>().ShowPlayerDetail(data.RoleID, data.RoleName, data.WorldID);
    }

    public void ShowActorNameCardList(List<JiangHuActor> actors)
    {
        // The hero is dropped before the limit applies, so he takes up no place: of the hero and
        // six others, the first five others are listed.
        List<JiangHuActor> others = [.. actors.Where(static actor => !actor.IsHost).Take(c_maxNames)];
        Show(true);
        AdjustIconNum(m_listActorNameItems, others.Count, m_tfActorContent, m_itemTap);
        foreach (var (item, actor) in m_listActorNameItems.Zip(others))
            item.Init(actor);
    }

    protected override void BindMemberProperty() => m_btnCloseActor.Clicked.Add(() => Show(false));
}

/// <summary>A player's name. A tap opens his details.</summary>
public sealed class JiangHuActorNameItem : UIEventItem<JiangHuActorNameItem>
{
    private ZorText m_textName;

    public void Init(JiangHuActor actor)
    {
        m_textName.Text = actor.GetActorData().RoleName;
        BindClickEvent(_ => JiangHuActorListWidget.ShowPlayerDetail(actor));
    }
}
