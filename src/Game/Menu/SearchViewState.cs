namespace Quenlith;

public enum SearchViewState
{
    Hide = 0,
    Open = 1,
}
