/*
 * Checks that items compare by value, as dictionary keys must, and how FromInt finds an item.
 * Built-in numbers give one shared instance without any table; other numbers need the item table
 * to be loaded first.
 */
namespace Velmora.Tests;

public class ItemTests
{
    [Fact]
    public void EqualItemsAreOneKey()
    {
        var skin = new TotalItemData(1001, 3, 8);
        var stock = new Dictionary<TotalItemData, int> { [skin] = 2, [TotalItemData.Coin] = 100 };

        Assert.Equal(2, stock[new TotalItemData(1001, 3, 8)]);
        Assert.Equal(100, stock[new TotalItemData(1, 0, 1)]);
        Assert.True(skin == new TotalItemData(1001, 3, 8));
        Assert.False(TotalItemData.None == null);
        // ID and type agree here, so the RefID alone must tell them apart.
        Assert.NotEqual(new TotalItemData(12, 0, 8), new TotalItemData(12, 12, 8));
        Assert.Equal("1001_3_8", skin.ToString());
    }

    [Fact]
    public void NumbersOfBuiltInTypesNeedNoTable()
    {
        int[] builtIn = [0, 1, 2, 3, 4, 5, 6, 7, 12, 16, 17, 18, 20, 21, 22, 23, 24, 25, 26, 27, 28, 29, 30, 51, 52, 53, 54, 55];
        foreach (var number in builtIn)
        {
            var item = TotalItemData.FromInt(number);
            Assert.Equal((number, 0, number), (item.ID, item.RefID, item.TotalItemTypeInt));
            Assert.Same(item, TotalItemData.FromInt(number));
        }
        Assert.Equal(TotalItemType.InfiniteLife, TotalItemData.FromInt(18).TotalItemType);
    }

    [Fact]
    public void OtherNumbersComeFromTheItemTable()
    {
        using var game = new StageDriver();
        // Before the table is loaded this is an error of order, not of the number, hence another
        // exception than for unknown numbers below.
        Assert.Throws<InvalidOperationException>(() => TotalItemData.FromInt(10_007));
        var table = GameManager.DataTable.CreateDataTable<DTTotalItemType>().ReadNow();

        Assert.Equal(new(10_007, 7, 8), TotalItemData.FromInt(10_007));
        Assert.Same(table.GetData(10_007), TotalItemData.FromInt(10_007));
        // These are the gaps in the built-in list and the numbers just outside it, which the table
        // lacks too.
        foreach (var number in (int[])[-1, 8, 9, 10, 11, 19, 56]) Assert.Throws<KeyNotFoundException>(() => TotalItemData.FromInt(number));
    }
}
