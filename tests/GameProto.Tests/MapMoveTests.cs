/*
 * Checks the exact bytes of a map move message, in which MoveType selects the member of MoveParam
 * that follows it. Walking, standing and an unknown type are covered.
 */
using net;
using static ProtoBase.PbError;

namespace GameProto.Tests;

public class MapMoveTests
{
    /// <summary>
    /// CurrPos (10, -2) and Forward (0, 1) as Move sets them, in big-endian 32-bit numbers;
    /// FFFFFFFE is -2.
    /// </summary>
    private const string c_start = "0000000A FFFFFFFE 00000000 00000001";

    [Fact]
    public void A_walking_message_contains_its_way_points()
    {
        var move = Move(type: 1);
        var path = new CSMapMovePathParam { PathWayPt = [new(), new()] };
        (path.PathWayPt[0].x, path.PathWayPt[0].y) = (3, 4);
        (path.PathWayPt[1].x, path.PathWayPt[1].y) = (5, 6);
        move.MoveParam.PathParam = path;

        var (code, bytes) = Wire.Pack(move);
        Assert.Equal(ErrorType.PB_NO_ERROR, code);
        // After the start come the type 01, the count 02 and the two points.
        Assert.Equal(Wire.Hex(c_start + "01 02 00000003 00000004 00000005 00000006"), bytes);

        var received = new CSMapActorMoveData();
        Assert.Equal(ErrorType.PB_NO_ERROR, Wire.Unpack(received, bytes));
        var walk = received.MoveParam.PathParam!;
        Assert.Equal((2, 5, 6), (walk.PathWayPtNum, walk.PathWayPt[1].x, walk.PathWayPt[1].y));
    }

    [Fact]
    public void A_standing_message_has_a_reserved_byte_and_an_unknown_type_nothing()
    {
        var standing = Move(type: 0);
        // Type 0 selects a member that stays null until create is called. Type 7 selects none, so
        // it packs without create and ends after its type byte.
        Assert.Equal(ErrorType.PB_ERR_ARG_IS_NULL, Wire.Pack(standing).Code);
        standing.create();

        Assert.Equal(Wire.Hex(c_start + "00 00"), Wire.Pack(standing).Bytes);
        Assert.Equal(Wire.Hex(c_start + "07"), Wire.Pack(Move(type: 7)).Bytes);
    }

    private static CSMapActorMoveData Move(byte type)
    {
        var move = new CSMapActorMoveData { MoveType = type };
        move.CurrPos.x = 10;
        move.CurrPos.y = -2;
        move.Forward.y = 1;
        return move;
    }
}
