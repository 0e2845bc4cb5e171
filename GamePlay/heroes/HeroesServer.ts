/*
 * Takes the replies to requests about heroes. A successful one goes to GlobalModel, which gets the
 * data for all of them alike; any other code is dropped here. Replies about books also relink the
 * vehicles.
 */
import { BaseServer } from "#main/BaseServer";
import { getModel } from "#main/ModelManager";
import type { SC_Common } from "#proto/gen/messages";
import { RET } from "#proto/RET";
import { vehicles } from "../later/vehicles";

const take = (_: unknown, reply: SC_Common, code: number): void => {
  if (code === RET.Success) getModel("GlobalModel").handGeneralServerData(reply);
};
const takeVehicles = (facade: unknown, reply: SC_Common, code: number): void => {
  take(facade, reply, code);
  // Comes after take, so that the reply has been handed on before the vehicles are linked anew.
  if (code === RET.Success) vehicles.relink();
};

export class HeroesServer extends BaseServer {
  LairdUp = take;
  LairdAdv = take;
  HeroUp = take;
  HeroAdv = take;
  HeroUpStar = take;
  Merge = take;
  GunMerge = take;
  GunUpStar = take;
  HeroAwaken = take;
  HeroExclusive = take;
  BindSkin = take;
  ActiveSkin = take;
  HeroOneKeyUpStar = take;
  HeroOneKeyReceive = take;

  BindBook = takeVehicles;
  UnbindBook = takeVehicles;
  ReplaceBook = takeVehicles;
  ExchangeBiHeroBook = takeVehicles;
}
