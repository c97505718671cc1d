using System.Reflection;
using Tallowen.Data.Tables.Checks;
using Tallowen.Engine.Art;

namespace Tallowen.Client.Checks;

/// <summary>Every picture and model that a table names exists, letter for letter.</summary>
public sealed class PictureRules : IContentCheck
{
    private static readonly string[] ModelNames = ["AssetName", "FemaleAsset", "AssetData", "HeadAssetName", "ShoesAssetName"];

    public IEnumerable<ContentProblem> Problems(GameDataSet data) =>
        from row in DataManager.Instance.Reader.Rows.Keys
        from member in row.GetType().GetProperties()
        let isPicture = member.Name.Contains("Icon")
        where isPicture || ModelNames.Contains(member.Name)
        from name in Names(member, row)
        where isPicture ? Painting.Named(name) is null : Model.Named(name) is null
        select new ContentProblem(row, $"{member.Name} names {name}, which nobody has made");

    private static IEnumerable<string> Names(PropertyInfo member, object row) => member.GetValue(row) switch
    {
        string { Length: > 0 } name => [name],
        List<string> names => names,
        _ => [],
    };
}
