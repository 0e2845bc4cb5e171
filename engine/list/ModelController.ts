/** The items that a list shows. */
export class ModelController<T = unknown> {
  private _items: readonly T[] = [];

  constructor(private readonly changed: (anew: boolean) => void) {}

  get items(): readonly T[] {
    return this._items;
  }
  /** Shows other items and stays where it is, as far as they reach. */
  replace(items: readonly T[]): void {
    this._items = items;
    this.changed(true);
  }
  /** Adds items at the end. */
  insert(items: readonly T[]): void {
    this.replace(this._items.length ? [...this._items, ...items] : items);
  }
  clear(): void {
    this.replace([]);
  }
  /** Fills the cells on screen again: their items have changed inside. */
  update(): void {
    this.changed(false);
  }
}
