/*
 * After a successful reply to a call that binds, unbinds, replaces or exchanges a book, has
 * BookModel update its hero models; any other code changes nothing there.
 */
import { BaseServer } from "#main/BaseServer";
import { getModel } from "#main/ModelManager";
import { keepGranted } from "#net/keepGranted";
import { RET } from "#proto/RET";

/** Vehicles show which hero drives them. */
const linkVehicles = (_facade: unknown, _reply: unknown, code: number): void => {
  if (code === RET.Success) getModel("BookModel").heroModelUpdate();
};

export class HeroesServer extends BaseServer {
  override keeps = keepGranted;

  BindBook = linkVehicles;
  UnbindBook = linkVehicles;
  ReplaceBook = linkVehicles;
  ExchangeBiHeroBook = linkVehicles;
}
