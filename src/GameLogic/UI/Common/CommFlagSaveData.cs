namespace Q9Game;

/// <summary>Saved settings of the common windows.</summary>
public sealed class CommFlagSaveData : BaseClientData
{
    [SaveKey] public int Login_IsFirstOpenUserPrivacy, Login_SetAgreeUserPrivacy;

    /// <summary>The last filters of decomposing; -1 for none.</summary>
    [SaveKey] public int Equip_DecomposePinJie = -1, Equip_DecomposeQuality = -1;

    [SaveKey] public int Select_Language_Type; // the player's language; nothing reads it, as LanguageSetting stores the choice

    /// <summary>Above 0 only warnings and worse are logged.</summary>
    [SaveKey] public int DLogger_IsCloseLog2;

    /// <summary>1 if the testers' buttons in battles are hidden.</summary>
    [SaveKey] public int HideBattleGm;
    [SaveKey] public int Login_IsConsentAgreement;
    [SaveKey] public int Lgoin_IsFirstExportDeviceInfo;
}
