namespace Velmora.Game.Data;

/// <summary>Shares values with the cloud save.</summary>
public interface IServiceModel
{
    /// <summary>Names every value that is shared, as it is now, and where one from the cloud goes.</summary>
    void PassServiceData(ServiceValues cloud);

    /// <summary>Keeps what came from the cloud.</summary>
    void SaveToLocal();
}

public static class ServiceModelExtension
{
    /// <summary>This part of the cloud document: numbers, flags and texts by key.</summary>
    public static Dictionary<string, object> GetNeedSaveToServiceDictAllModelVersion(this IServiceModel model)
    {
        var values = new ServiceValues();
        model.PassServiceData(values);
        return values.Collected;
    }

    /// <summary>Checks this part of a cloud document, which fails if a value has the wrong form, and answers what applies it.</summary>
    public static Action CheckServiceData(this IServiceModel model, IReadOnlyDictionary<string, object> document)
    {
        var values = new ServiceValues(document);
        model.PassServiceData(values);
        values.Then(model.SaveToLocal);
        return values.Apply;
    }

    /// <summary>Takes over this part of a cloud document: whole, or not at all.</summary>
    public static void SaveServiceDataToLocalAllModelVersion(this IServiceModel model, IReadOnlyDictionary<string, object> document) =>
        model.CheckServiceData(document)();
}

/// <summary>A model that the cloud save carries from device to device.</summary>
public abstract class BaseModelService<TModel, TData> : BaseModel<TModel, TData>, IServiceModel
    where TModel : BaseModelService<TModel, TData>, new()
    where TData : class, new()
{
    public abstract void PassServiceData(ServiceValues cloud);
}
