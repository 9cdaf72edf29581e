/*
 * Feeds made-up server lists to the directory manager. The test class is itself the registered
 * HTTP implementation and answers at once, within the request, so the outcome of a load can be
 * checked as soon as Load returns. One test checks the order and the preselection, the other how
 * the client recovers from bad answers.
 */
using Engine;
using Q9Game;

namespace GameLogic.Tests.Session;

/// <summary>Tests loading the server list and choosing a server from it.</summary>
public class WorldDirMgrTests : SessionTest, IHttpRequest
{
    /// <summary>
    /// Has no outer braces, so that tests can add further members beside the list.
    /// </summary>
    private const string c_worlds = """
        "world_list":[
          {"world_id":5,"state":"open|run"},
          {"world_id":3,"state":"open|run|new"},
          {"world_id":7,"state":"open"},
          {"world_id":12,"state":"open|run|new"}
        ]
        """;

    /// <summary>
    /// Read at the moment of the request, so it must be set before the load or the tap that causes
    /// one.
    /// </summary>
    private (int Result, string Text) m_answer;

    public WorldDirMgrTests() => DHttpRequest.RegistImp(this);

    private static WorldDirMgr Directory => Center.DirMgr;

    void IHttpRequest.Request(string url, IReadOnlyDictionary<string, string>? form, Action<int, string>? callback, float timeout, bool recordLog) =>
        callback?.Invoke(m_answer.Result, m_answer.Text);

    /// <summary>
    /// Without any history, 3 is chosen, the first of the sorted list. 99 isn't in the list, so the
    /// visited 12 is taken instead. With roles on 7 and 5 but no last server, 7 is expected.
    /// </summary>
    [Theory]
    [InlineData(-1, "", "", 3, true)]
    [InlineData(7, "", "", 7, false)]
    [InlineData(99, "\"12\"", "", 12, false)]
    [InlineData(-1, "",
        """{"world_id":"7","level":"30","role_name":"a"},{"world_id":"7","level":"20","role_name":"b"},{"world_id":"5","level":"1","role_name":""}""",
        7, false)]
    [InlineData(5, "\"5\"", """{"world_id":"5","level":"3","role_name":"a"}""", 5, true)]
    public void The_preselected_server_is_the_last_or_a_recommended_one(int last, string visited, string roles, int expected, bool entersByItself)
    {
        ClientSaveData.Instance.GetSaveData<LoginSaveData>().m_lastLoginSvrId = last;
        Load($$"""{{{c_worlds}},"last_vist_worlds":[{{visited}}],"role_world_ids":[{{roles}}]}""");

        // Worlds marked as new come first, each group by rising id, while the recommended ones are
        // listed by falling id.
        Assert.Equal([3, 12, 5, 7], Directory.worldList.Select(static world => world.world_id));
        Assert.Equal([12, 3], Directory.GetAllRecommendSvrInfo().Select(static world => world.world_id));
        Assert.Equal((expected, entersByItself), (Directory.SelectWorldId, Directory.CanAutoLogin));
    }

    /// <summary>
    /// Covers a failing result code, an empty text, a text that isn't JSON, an id that isn't a
    /// number, and a list of the wrong type.
    /// </summary>
    [Theory]
    [InlineData(4, "")]
    [InlineData(0, "")]
    [InlineData(0, "<html>")]
    [InlineData(0, """{"world_list":[{"world_id":"many"}]}""")]
    [InlineData(0, """{"world_list":5}""")]
    public void A_failed_server_list_can_be_loaded_again(int result, string text)
    {
        Load(text, result);
        Frame();
        Assert.Empty(Directory.worldList);
        m_answer = (0, $$"""{{{c_worlds}}}""");
        Assert.True(InputSimulator.Tap("m_btnComfirm"));
        Frame();
        Assert.Equal(4, Directory.worldList.Count);

        // A failure after a successful load keeps the four worlds and leaves no waiting window
        // behind.
        Load("");
        Assert.Equal(4, Directory.worldList.Count);
        Assert.Null(Mgr.GetWindow<WaitingUI>());
    }

    private void Load(string text, int result = 0)
    {
        m_answer = (result, text);
        Directory.LoadDir(true);
    }
}
