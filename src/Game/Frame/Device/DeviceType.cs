namespace Velmora.Game.Frame;

/// <summary>How strong the device is.</summary>
public enum DeviceType { None, SurpLow, Low, Normal, High }
