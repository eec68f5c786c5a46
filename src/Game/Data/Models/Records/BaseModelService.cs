namespace Velmora.Game;

/// <summary>Contributes values to the cloud save and takes them back.</summary>
public interface IServiceModel
{
    /// <summary>This part of the cloud document: numbers, flags and texts by key.</summary>
    Dictionary<string, object> GetNeedSaveToServiceDictAllModelVersion();

    /// <summary>Checks this part of a cloud document, which fails if a value has the wrong form, and answers what applies it.</summary>
    Action CheckServiceData(IReadOnlyDictionary<string, object> document);
}

public static class ServiceModelExtension
{
    /// <summary>Takes over this part of a cloud document: whole, or not at all.</summary>
    public static void SaveServiceDataToLocalAllModelVersion(this IServiceModel model, IReadOnlyDictionary<string, object> document) =>
        model.CheckServiceData(document)();
}

/// <summary>A model that the cloud save carries from device to device.</summary>
public abstract class BaseModelService<TModel, TData> : BaseModel<TModel, TData>, IServiceModel
    where TModel : BaseModelService<TModel, TData>, new()
    where TData : class, new()
{
    public Dictionary<string, object> GetNeedSaveToServiceDictAllModelVersion()
    {
        var values = new ServiceValues();
        PassServiceData(values);
        return values.Collected;
    }

    public Action CheckServiceData(IReadOnlyDictionary<string, object> document)
    {
        var values = new ServiceValues(document);
        PassServiceData(values);
        return () =>
        {
            values.Apply();
            SaveToLocal();
        };
    }

    /// <summary>Names every value that the model shares with the cloud, as it is now, and where one from the cloud goes.</summary>
    protected abstract void PassServiceData(ServiceValues cloud);
}
