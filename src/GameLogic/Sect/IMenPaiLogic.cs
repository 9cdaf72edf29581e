using net;

namespace Q9Game;

/// <summary>Functions of the sect that can have a red dot.</summary>
public enum MenPaiRedType
{
    TYPE_XIU_LIAN,
    TYPE_TASK,
    TYPE_FENG_LU,
    TYPE_GONG_FA,
    TYPE_DONATE,
    TYPE_MAIN,
}

/// <summary>Events that are raised when the player's sect data has changed.</summary>
[DEventInterface(DEventGroup.GroupLogic)]
public interface IMenPaiLogic
{
    void OnMenPaiDataChange();

    void OnMenPaiBaseDataChange();

    void OnMenPaiDonateDataChange();

    void OnMenPaiXiuLianDataChange();

    void OnMenPaiFengluDataChange();

    void OnMenPaiTaskDataChange();

    void OnMenPaiNpcDataChange();

    void OnMenPaiGongXianChange();

    void OnSendNpcGiftSucc(uint itemId, uint npcId, CSMenPaiSendNpcGiftRes res);

    /// <param name="type">The listeners ignore it, and check all red dots of the sect.</param>
    void OnMenPaiRedChange(MenPaiRedType type);

    void OnMenPaiOfficeRecordDataChange();
}
