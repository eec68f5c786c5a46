namespace Velmora.Game;

/// <summary>Remote settings, analytics and sign-in.</summary>
public sealed partial class FirebaseComponent : FrameworkComponent
{
}
