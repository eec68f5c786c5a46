namespace Velmora.Game.Data;

/// <summary>What the player is told of a copy of their game, to choose one by.</summary>
public sealed record CloudSaveSummary(string Level, string Star, string Coin, string LastUploadTime);

/// <summary>The form in which the player chooses between the cloud's copy and this device's.</summary>
public interface ICloudSaveChooser
{
    void SetControlls(CloudSaveSummary server, CloudSaveSummary device, Action useServer, Action useDevice);
}

/// <summary>How a dealing with the cloud save ended.</summary>
public enum CloudSaveResult
{
    Done,

    /// <summary>Nobody is signed in, or the services haven't started.</summary>
    NotReady,

    /// <summary>The cloud couldn't be reached; trying again may help.</summary>
    Unreachable,

    /// <summary>Nothing was ever uploaded for this account.</summary>
    NoCopy,

    /// <summary>The cloud's copy makes no sense, so nothing of it is taken.</summary>
    Malformed,

    /// <summary>
    /// The cloud holds a game that this device doesn't know: nothing was uploaded, and the player is asked which one to keep.
    /// </summary>
    OtherCopy,
}
