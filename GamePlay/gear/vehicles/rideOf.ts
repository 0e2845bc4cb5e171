// The vehicle of one hero, wherever that hero is shown.
import { ShowDialog, ShowView } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import type { VehicleRecord } from "./BookRecords";

export function rideOf(heroId: number): VehicleRecord | null {
  const bookId = getModel("HeroesModel").getHeroDataByHeroId(heroId)?.bookId;
  return bookId ? getModel("BookModel").getBookItemByUuid(bookId) : null;
}
/** Something can be done: another star or level, a better one waits, or any for whoever walks. */
export function rideRed(heroId: number): boolean {
  const book = getModel("BookModel");
  const own = rideOf(heroId);
  if (!own) return book.checkHaveNoEquipBook();
  return book.checkCanUpByUuid(own.uuid) || book.checkCanUpLevel(own.uuid) || book.haveBetterBook(own.uuid);
}
/** Its page; for whoever has none, the garage. */
export function openRide(heroId: number): void {
  const own = rideOf(heroId);
  if (own) ShowDialog("bookView", "BookViewDetailDialog", { itemData: own, isMine: true });
  else ShowView("bookView", "BookListView", { heroId, bookUuid: "" });
}
