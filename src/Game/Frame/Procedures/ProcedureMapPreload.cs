namespace Velmora.Game;

/// <summary>Brings up the map, after the start and after every level.</summary>
public sealed class ProcedureMapPreload : ProcedureBase
{
    const string World = "MapDecorationBGPanel";

    int preloadCount;
    bool isShown;

    public override void OnEnter()
    {
        GameManager.Scene.SetSceneType(SceneType.Map);
        GameManager.Process.UnregisterAll();
        GameManager.Ads.RequestAds();
        GameManager.Task.OnInit();
        isShown = false;
        CreateForms();
        FetchInBackground();
    }

    public override void OnUpate(float elapseSeconds, float realElapseSeconds)
    {
        if (preloadCount > 0 || isShown) return;
        isShown = true;
        ShowMap();
    }

    /// <summary>Whatever becomes of a form, the map is reached.</summary>
    void CreateForms()
    {
        var ui = GameManager.UI;
        if (ui.HasUIForm(World))
        {
            preloadCount = 1;
            CreateHud();
            return;
        }
        preloadCount = 2;
        ui.CreateUIForm(World, UIFormType.GeneralUI, form => form.OnInit(form.UIGroup, WorldIsReady), WorldIsReady);

        void WorldIsReady()
        {
            preloadCount--;
            CreateHud();
        }

        void CreateHud() => ui.CreateUIForm(nameof(MapTopPanelManager), UIFormType.CenterUI, form =>
        {
            form.Active = false;
            preloadCount--;
        }, () => preloadCount--);
    }

    static void ShowMap()
    {
        var ui = GameManager.UI;
        ui.HideAllUIForm([World, nameof(MapTopPanelManager), ProcedureGame.Background]);
        if (ui.GetUIForm(World) is { } world) world.Active = true;
        else ui.ShowUIForm(World, UIFormType.GeneralUI);
        ui.ShowUIForm(nameof(MapTopPanelManager), UIFormType.CenterUI, _ => ChangeState<ProcedureMap>(), ChangeState<ProcedureMap>);
        // ready for the next level, but not to be seen here
        ui.ShowUIForm(ProcedureGame.Background, UIFormType.BgUI, form => form.OnHide());
    }

    /// <summary>What the player will come to soon.</summary>
    static void FetchInBackground()
    {
        var download = GameManager.Download;
        if (GameManager.PlayerData.NowLevel < 21) return;
        download.DownloadAreaByBackGround();
        download.DownloadDecorationAreaThumbnailByBackGround();
        if (CardModel.Instance.CardActivityID > 0) Fetch($"CardSetMainMenu{CardModel.Instance.CardActivityID}");
        Fetch("GlacierQuestStartMenu");

        void Fetch(string name)
        {
            if (!AssetUtils.IsHaveAsset(name) && !download.IsDownloading(name)) download.AddDownload(name);
        }
    }
}
