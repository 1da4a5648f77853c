namespace Qel.Vo;

/// <summary>The cells that an actor covers.</summary>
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

    /// <summary>The covered cells. The first one is the actor's own cell.</summary>
    public List<Cell> GetFormPos(Cell objectTile) => [objectTile, .. _data.Form.Select(offset => objectTile + offset)];

    /// <summary>Does the same without creating garbage. The next call overwrites the returned list.</summary>
    public List<Cell> GetFormPosWithCache(Cell objectTile)
    {
        _formPos[0] = objectTile;
        for (var i = 1; i < _formPos.Count; i++) _formPos[i] = objectTile + _data.Form[i - 1];
        return _formPos;
    }
}
