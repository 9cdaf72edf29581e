/*
 * Guards the conversion of a battle's start parameters to the simulation's form and back, and the
 * field names that two messages must share. Fill sets the fields of a message by reflection, so a
 * new field takes part without a change here and fails the test if the conversion forgets it.
 * ClearUnusedFields and SetDerivedFields then adjust the fields that can't come back as they were
 * filled, and Pack turns both messages into bytes for the comparison.
 */
using System.Collections;
using System.Reflection;
using net;
using ProtoBase;
using Q9Game;

namespace GameLogic.Tests.BattleFlow;

public sealed class BattleHelperTests
{
    /// <summary>
    /// Grows through the whole recursion, so that neighbouring fields get different values and a
    /// mix-up of two is noticed.
    /// </summary>
    private int m_next;

    /// <summary>The server checks a battle with the converted parameters.</summary>
    [Fact]
    public void Start_parameters_are_unchanged_after_conversion_to_the_simulation_and_back()
    {
        var record = (CSBattleLevelStartParam)Fill(new CSBattleLevelStartParam());
        foreach (var player in record.PlayerData.Take(record.PlayerCount))
        {
            ClearUnusedFields(player);
            SetDerivedFields(player);
        }

        // Comes back as 0, so it must not keep the value from Fill.
        record.RoyalBattleData.RivalShowData.TitleID = 0;

        var param = BattleHelper.LevelFromCs(record);
        // Players are added separately and in their order in the record, because the packed bytes
        // depend on it.
        foreach (var player in record.PlayerData.Take(record.PlayerCount))
            param.AddPlayerCreateParam(BattleHelper.GetPlayerCreateParamFromCSPlayerData(player));

        var back = BattleHelper.StartParamToCs(param, record.Fps, record.SkipFrameMode, record.RandomSeed);

        Assert.Equal(Pack(record), Pack(back));
    }

    /// <summary>The data of modes is copied between the messages by field names.</summary>
    [Fact]
    public void Mode_flags_and_data_have_the_same_names_in_both_messages()
    {
        var fields = typeof(CSBattleLevelStartParam).GetFields();
        // Relies on the order of declaration: the data of a mode is the field right after its
        // flag. For a flag at index 5, fields 5 and 6 are compared.
        var flags = fields.Index().Where(static field => field.Item.Name.StartsWith("Has", StringComparison.Ordinal)).ToArray();
        // Assert.All accepts an empty sequence, so without this a change of the prefix would go
        // unnoticed.
        Assert.NotEmpty(flags);
        Assert.All(
            flags.SelectMany(flag => fields[flag.Index..(flag.Index + 2)]),
            static field => Assert.Equal(field.FieldType, typeof(CSNotifyEnterLevel).GetField(field.Name)?.FieldType));
    }

    /// <summary>
    /// Puts back to its initial state what the way through the simulation doesn't return; a filled
    /// value here would make the packed bytes differ.
    /// </summary>
    private static void ClearUnusedFields(CSBattleLevelPlayData player)
    {
        var (data, run) = (player.BaseData, player.ActorRunData);
        data.EquipBuffList.Clear();
        data.SummonData = new();
        data.SpiritData = new();
        data.TianGongData = new();
        run.ZhaoShiCdDataList.Clear();
        run.SummonUseIndex = run.SummonUseTime = run.SummonFightTime = run.WJReRandSkillCnt = run.ShenJiUseCnt = run.ShenJiUseTime = 0;
        for (var i = 0; i < 2; i++)
            data.ZhaoShiTotalList[i].Pos = 0;
    }

    /// <summary>The conversion numbers the moves, and takes the type of a transformation from the base data.</summary>
    private static void SetDerivedFields(CSBattleLevelPlayData player)
    {
        for (var i = 0; i < 2; i++)
        {
            player.BaseData.ZhaoShiSkillList[i].Pos = i + 1;
            player.ActorRunData.BianShenList[i].BianShenType = player.BaseData.BianShenList[i].BianShenType;
        }
    }

    /// <summary>
    /// The buffer must hold the whole message, or pack reports an error and the assertion fails.
    /// Just the used part is returned.
    /// </summary>
    private static byte[] Pack(BProtoBaseStruct record)
    {
        var buffer = new PbWriteBuf(1_000_000);
        Assert.Equal(PbError.ErrorType.PB_NO_ERROR, record.pack(buffer, 0, new PbStack()));
        return buffer.getBeginPtr().AsSpan(0, buffer.getUsedSize()).ToArray();
    }

    /// <summary>Gives each field a different value, and each list two entries.</summary>
    private object Fill(object record)
    {
        var fields = record.GetType().GetFields();
        // Names of the fields that hold the length of a list. They get 2, to match the two entries
        // that CreateValue provides.
        var counts = fields.Select(static field => field.GetCustomAttribute<CountAttribute>()?.Count).ToHashSet();
        foreach (var field in fields)
        {
            if (counts.Contains(field.Name))
                field.SetValue(record, Convert.ChangeType(2, field.FieldType));
            else
                field.SetValue(record, CreateValue(field.FieldType, field.GetValue(record), field.Name.StartsWith("Has") || field.Name == "IsAutoFin"));
        }

        return record;
    }

    private object CreateValue(Type type, object? old, bool isFlag)
    {
        if (type == typeof(string))
            return $"{++m_next}";

        // Numbers run from 1 to 100 and then repeat: the first is 2, the hundredth 1. This fits
        // small types, and 0 doesn't occur, so a field that is dropped stands out.
        if (type.IsPrimitive)
            return Convert.ChangeType(isFlag ? 1 : (++m_next % 100) + 1, type);

        // Nested messages are filled in place and must already exist in their parent.
        if (old is not IList list)
            return Fill(old!);

        var kind = type.GetElementType() ?? type.GenericTypeArguments[0];
        // Lists that can grow get two entries. Arrays keep their length, of which at most the
        // first two places are filled below.
        while (!list.IsFixedSize && list.Count < 2)
            list.Add(kind == typeof(string) ? "" : Activator.CreateInstance(kind));

        for (var i = 0; i < 2 && i < list.Count; i++)
            list[i] = CreateValue(kind, list[i], false);

        return old;
    }
}
