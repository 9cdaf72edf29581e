/*
 * Searches the compiled code of the game for events that are raised but that nothing listens to.
 * The scan collects metadata tokens: interface methods that are called count as raised, static
 * fields that are read count as heard. Each event method is then matched with the field that holds
 * its id. What is left, apart from the dormant events, must equal the names in s_unheard. A new
 * event without a listener therefore fails the test until it is heard or listed with a reason.
 */
using System.Reflection;
using Q9Game;

namespace GameLogic.Tests.Frame;

/// <summary>The compiler can't tell whether anything listens to an event. One that nobody hears does nothing, without any error.</summary>
public class EventListenerTests
{
    private const BindingFlags c_all = BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Static | BindingFlags.Instance | BindingFlags.DeclaredOnly;

    /// <summary>IL instructions, each followed by a token: reading a static field; calling an interface's method, or making a delegate of it.</summary>
    private const byte c_readField = 0x7E, c_call = 0x6F, c_makeDelegate = 0x07;

    /// <summary>Events of features (src/GameLogic/Dormant) and windows that the game doesn't have yet.</summary>
    private static readonly string[] s_dormant =
    [
        nameof(IAstrologyActUI), nameof(IFaBaoUI), nameof(IPPTuTengUI), nameof(IPvpLogic), nameof(IPvpUI), nameof(ISpiritUI),
        "IWelfareUI.OnXianYuHuiKuiChange", "IWelfareUI.ShowGroupActivityUI", "IWelfareUI.UpdateFreeBuyData",
    ];

    /// <summary>Events that need no listener, by the reason.</summary>
    private static readonly Dictionary<string, string[]> s_unheard = new()
    {
        ["The new data that arrives with it has an event of its own, or is read when its window opens"] =
        [
            "IActorLogicEvent.OnMainPlayerExtraSTMAChange", "IAdPlatformUI.OnAdPlatDataUpdate", "IBattleUI.RefreshWorldBossLearnSkill",
            "IBindAccountActUI.RefreshBindAccountActUI", "IEquipUI.OnEquipInlaySuccess", "IEquipUI.OnEquipRemoveSuccess", "IEquipUI.UnLockGameMainUIBtn",
            "IFashionUI.ActiveFashionSuccessResult", "IFashionUI.UpQualityFashionResult", "IHeadSettingUI.HeadInfoChange",
            "IPingLunActUI.RefreshPingLunActUI", "IShareUI.HideShareBtn", "IShopLogicEvent.OnBuyShopItemSucc", "IShopUI.BuyGoldSuccessRes",
            "IThreeDayActUI.OnThreeDayActConfigUpdate", "IWelfareUI.GetLianXuAwardSucc", "IWelfareUI.GetNewLianXuAwardSucc",
            "IWelfareUI.OnGroupBuyActivityDataChange", "IWelfareUI.OnSevenDayIconCfgChange",
        ],
        ["Tells of a moment to which nothing on the screen reacts"] =
        [
            "IBattleLogic.HideBossHpNode", "IBattleLogic.OnActorDamage", "IBattleLogic.PlayerLearnSkill",
            "IBattleLogic.PlayerRmvSkill", "IBattleLogic.StartMove", "IBattleLogic.StopMove", "IBattleUI.ChooseRandomSkillId",
            "IBattleUI.OnBossActorAppear", "IBattleUI.OnPlayerSummon", "IBianShenUI.BianShenEnd", "ILoginUI.OnAuthResult", "ILoginUI.OnLoadDirResult",
            "ISuperMonthCardUI.OnSuperMonthCardClose", "IWelfareUI.OnSevenDayClose", "IWelfareUI.OnSignInClose",
        ],
    };

    [Fact]
    public void Each_event_that_is_raised_has_a_listener()
    {
        // Lambdas and iterators are compiled into nested types, which GetTypes returns too, so
        // listeners added inside them are found.
        var types = typeof(GameEvent).Assembly.GetTypes();
        var (raised, heard) = (new HashSet<int>(), new HashSet<int>());
        // The sender of an interface reads the ids of its events. If it were scanned, they would
        // count as heard without any listener.
        foreach (var type in types.Where(static type => !IsGenerated(type)))
        {
            foreach (var method in type.GetMethods(c_all).Concat<MethodBase>(type.GetConstructors(c_all)))
            {
                // Abstract and interface methods have no body. The length is then null, the
                // comparison below is false and the loop doesn't run.
                var code = method.GetMethodBody()?.GetILAsByteArray();
                // Stops where four bytes no longer follow: a body of 5 bytes is checked only at
                // index 0, with its token in bytes 1 to 4.
                for (var i = 0; i < code?.Length - sizeof(int); i++)
                {
                    // Tries each byte as an instruction without decoding the ones before it.
                    // Making a delegate of a virtual method is the two-byte instruction FE 07, of
                    // which the second byte is compared, since the token follows that one.
                    if (code![i] is c_readField)
                        heard.Add(BitConverter.ToInt32(code, i + 1));
                    else if (code[i] is c_call or c_makeDelegate)
                        raised.Add(BitConverter.ToInt32(code, i + 1));
                }
            }
        }

        // Tokens are unique only within one module. They can be compared here because the events,
        // their ids and the scanned code come from the same assembly.
        var events = types.Where(static type => type.IsDefined(typeof(DEventInterfaceAttribute))).SelectMany(static type => type.GetMethods());
        // s_dormant mixes whole interfaces with single events, so it is applied twice: by the
        // interface's name, then by the full name of the event.
        var unheard = events.Where(sent => raised.Contains(sent.MetadataToken) && !heard.Contains(IdOf(sent).MetadataToken))
            .Where(static sent => !s_dormant.Contains(sent.DeclaringType!.Name)).Select(static sent => $"{sent.DeclaringType!.Name}.{sent.Name}")
            .Except(s_dormant);
        // Works in both directions: a listed event that gets a listener, or is no longer raised,
        // has to leave the list. Sorting makes the order of the groups irrelevant.
        Assert.Equal(string.Join('\n', s_unheard.Values.SelectMany(static names => names).Order()), string.Join('\n', unheard.Order()));
    }

    /// <summary>
    /// The ids of an interface are in a class named after it with _Event added, in a field with the
    /// same name as the method.
    /// </summary>
    private static FieldInfo IdOf(MethodInfo sent) => sent.DeclaringType!.Assembly.GetType(sent.DeclaringType.FullName + "_Event")!.GetField(sent.Name)!;

    /// <summary>Whether the type is the ids or the sender of an event interface.</summary>
    private static bool IsGenerated(Type type) =>
        type.Name.EndsWith("_Event", StringComparison.Ordinal) || type.Name.EndsWith("_Gen", StringComparison.Ordinal);
}
