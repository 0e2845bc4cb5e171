import { BaseServer } from "#main/BaseServer";
import { keepGranted } from "#net/keepGranted";
import { RET } from "#proto/RET";
import { showPowerChange } from "#uikit/rewards";

const celebrate = (_facade: unknown, _reply: unknown, code: number): void => {
  if (code === RET.Success) showPowerChange();
};

export class FormationServer extends BaseServer {
  /** Whoever asked to delete a record takes it out of the model. */
  override keeps = (method: string, code: number): boolean => method !== "Delete" && keepGranted(method, code);

  Save = celebrate;
  SaveTreasureGrid = celebrate;
  ChangeGun = celebrate;
}
