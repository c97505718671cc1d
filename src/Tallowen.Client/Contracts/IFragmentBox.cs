namespace Tallowen.Client.Contracts;

/// <summary>Tells where a material can be found.</summary>
public interface IFragmentBox
{
    static IFragmentBox? Instance => Scene.Find<IFragmentBox>();

    void ShowFragment(string itemID);
}
