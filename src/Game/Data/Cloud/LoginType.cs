namespace Velmora.Game.Data;

/// <summary>Where the player signed in.</summary>
public enum LoginType { None, Facebook, Google, Apple }
