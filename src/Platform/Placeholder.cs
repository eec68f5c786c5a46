namespace Velmora.Platform; static class Placeholder;
