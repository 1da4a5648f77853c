namespace Qel.Vo;

/// <summary>The cells that one actor covers.</summary>
public sealed class ActorStaticForm
{
    readonly ActorStaticFormData _data;
    readonly List<Cell> _formPos;

    public ActorStaticForm(ActorStaticType objectType)
    {
        _data = ActorsStorage.Instance.GetActorForm(objectType);
        _formPos = [default, .. _data.Form];
    }

    public IReadOnlyList<Cell> BaseForm => _data.Form;
    public bool IsMulticell => _data.IsMulticell;

    /// <summary>Its own cell first.</summary>
    public List<Cell> GetFormPos(Cell objectTile) => [objectTile, .. _data.Form.Select(offset => objectTile + offset)];

    /// <summary>The same without garbage: the next call writes into the same list.</summary>
    public List<Cell> GetFormPosWithCache(Cell objectTile)
    {
        _formPos[0] = objectTile;
        for (var i = 1; i < _formPos.Count; i++) _formPos[i] = objectTile + _data.Form[i - 1];
        return _formPos;
    }
}
