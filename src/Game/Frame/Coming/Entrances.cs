using Velmora.Game.Map;

namespace Velmora.Game.Frame;

/// <summary>Entrances that steps ask for before their class exists. With it, a line goes: <c>hud.Entrance&lt;ItsClass&gt;()</c>.</summary>
static class ComingEntrances
{
    extension(MapTopPanelManager hud)
    {
        public IMapEntrance? cardSetEntrance => null;
    }
}
