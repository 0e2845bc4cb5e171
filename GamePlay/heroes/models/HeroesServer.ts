import { BaseServer } from "#main/BaseServer";
import { getModel } from "#main/ModelManager";
import { keepGranted } from "#net/keepReply";
import type { SC_Common } from "#proto/gen/messages";
import { RET } from "#proto/RET";

const keepVehicles = (facade: unknown, reply: SC_Common, code: number): void => {
  keepGranted(facade, reply, code);
  if (code === RET.Success) getModel("BookModel").heroModelUpdate();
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
