import { BaseServer } from "#main/BaseServer";
import { keepGranted } from "#net/keepReply";
import type { SC_Common } from "#proto/gen/messages";
import { RET } from "#proto/RET";
import { vehicles } from "../../later/vehicles";

const keepVehicles = (facade: unknown, reply: SC_Common, code: number): void => {
  keepGranted(facade, reply, code);
  if (code === RET.Success) vehicles.relink();
};

export class HeroesServer extends BaseServer {
  LairdUp = keepGranted;
  LairdAdv = keepGranted;
  HeroUp = keepGranted;
  HeroAdv = keepGranted;
  HeroUpStar = keepGranted;
  Merge = keepGranted;
  GunMerge = keepGranted;
  GunUpStar = keepGranted;
  HeroAwaken = keepGranted;
  HeroExclusive = keepGranted;
  BindSkin = keepGranted;
  ActiveSkin = keepGranted;
  HeroOneKeyUpStar = keepGranted;
  HeroOneKeyReceive = keepGranted;

  BindBook = keepVehicles;
  UnbindBook = keepVehicles;
  ReplaceBook = keepVehicles;
  ExchangeBiHeroBook = keepVehicles;
}
