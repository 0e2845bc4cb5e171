import { BaseModel } from "#main/BaseModel";
import { getModel } from "#main/ModelManager";
import type { Book, BookItem } from "#proto/gen/messages";
import { kindOf } from "./vehicleRules";

/** One vehicle. Whose it is follows from the heroes. */
export interface VehicleRecord extends BookItem {
  heroId?: number | null;
  /** Chosen to be taken apart. */
  select?: boolean;
}

/** The player's vehicles and who rides them. One that is gone stays with a count of 0. */
export class BookRecords extends BaseModel<undefined, Book> {
  private readonly dataMap = new Map<string, VehicleRecord>();
  /** In the order of their uuids. */
  private walk: VehicleRecord[] = [];
  /** Those that are here, and of each kind the ones that nobody rides and nobody has improved. */
  protected present: readonly VehicleRecord[] = [];
  private fresh = new Map<number, VehicleRecord[]>();
  private bookData: Book | undefined;
  /** The player has seen which ones can have another star. */
  protected hasShow = false;

  // ---- what the server says ----
  /** All of them: a vehicle that is not named is gone, though the answer that said so may have been lost. */
  setData(book: Book): void {
    this.bookData = book;
    for (const vehicle of this.walk) this.dataMap.set(vehicle.uuid, { ...vehicle, count: 0 });
    this.take(book);
  }
  updateData(book: Book): void {
    this.hasShow = false;
    this.take(book);
    this.reflashData();
  }
  /** Heroes have changed their vehicles. */
  heroModelUpdate(): void {
    for (const vehicle of this.walk) vehicle.heroId = null;
    this.link();
    this.reflashData();
  }
  private take({ items }: Book): void {
    for (const item of items) this.dataMap.set(item.uuid, item);
    this.walk = [...this.dataMap.values()].sort((a, b) => Number(a.uuid) - Number(b.uuid));
    this.link();
  }
  private link(): void {
    for (const { id, bookId } of Object.values(getModel("HeroesModel").getData().hero)) {
      const vehicle = this.dataMap.get(bookId);
      if (vehicle) vehicle.heroId = id;
    }
    this.present = this.walk.filter(({ count }) => count > 0);
    this.fresh = byKind(this.present.filter(isFresh));
  }

  // ---- records ----
  getData(): Book | undefined {
    return this.bookData;
  }
  override getDataByKey(): Book {
    return { items: this.walk };
  }
  getBookItemByUuid(uuid: string): VehicleRecord | null {
    return this.dataMap.get(uuid) ?? null;
  }
  protected of(uuid: string): VehicleRecord {
    return this.dataMap.get(uuid)!;
  }
  /** Copies that a star of this one can consume. */
  protected freshCopies({ id, uuid }: BookItem): VehicleRecord[] {
    return (this.fresh.get(id) ?? []).filter((copy) => copy.uuid !== uuid);
  }
}

export const isFresh = ({ star, level, heroId }: VehicleRecord): boolean => star === 1 && (level || 1) === 1 && !heroId;
export function byKind(vehicles: readonly VehicleRecord[]): Map<number, VehicleRecord[]> {
  const kinds = new Map<number, VehicleRecord[]>();
  for (const vehicle of vehicles) {
    const same = kinds.get(vehicle.id);
    if (same) same.push(vehicle);
    else kinds.set(vehicle.id, [vehicle]);
  }
  return kinds;
}
export const colorOf = ({ id }: Pick<BookItem, "id">): number => kindOf(id).color;
