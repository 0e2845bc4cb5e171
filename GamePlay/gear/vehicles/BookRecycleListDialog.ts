import { ANY_RIDE } from "#content/items";
import { platform } from "#engine/platform";
import { BaseDialog, ShowDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N, Lang } from "#main/text";
import { askInTurn } from "#net/ask";
import { itemLook } from "#uikit/icons/itemLook";
import { dialogWd1_1 } from "#uikit/openPopups";
import { showRewardView } from "#uikit/rewards";
import { colorOf, type VehicleRecord } from "./BookRecords";
import type prefab from "./BookRecycleListDialog.prefab";
import { rideName, single } from "./vehicleLook";
import { asPrices } from "./vehicleRules";

/** Kept for everybody who plays on this device. */
const SIMPLE_ONES = "selectAllUnderPurpleColorBook";
/** Up to this colour they are simple, from that one on somebody would miss them. */
const [SIMPLE, PRECIOUS] = [4, 6];

/** Vehicles that nobody rides, taken apart for what is in them. */
export class BookRecycleListDialog extends BaseDialog<typeof prefab> {
  private vehicles: VehicleRecord[] = [];
  /** In the order in which they were chosen. */
  private chosen: VehicleRecord[] = [];

  override oninit(): void {
    const { all, go } = this.ui;
    all.text = I18N("紫色及以下全选");
    all.on = platform.storage.get(SIMPLE_ONES) === "true";
    all.onTap(() => {
      all.on = !all.on;
      platform.storage.set(SIMPLE_ONES, JSON.stringify(all.on));
      this.chooseSimple();
      this.draw();
    });
    go.onTap(() => this.ask());
    this.begin();
  }
  private begin(): void {
    this.vehicles = getModel("BookModel").getAllCanBreakItem();
    this.chosen = [];
    this.chooseSimple();
    this.draw();
  }
  private chooseSimple(): void {
    const { on } = this.ui.all;
    for (const vehicle of this.vehicles) if (colorOf(vehicle) <= SIMPLE && !!vehicle.select !== on) this.turn(vehicle);
  }
  private turn(vehicle: VehicleRecord): void {
    vehicle.select = !vehicle.select;
    this.chosen = vehicle.select ? [...this.chosen, vehicle] : this.chosen.filter((one) => one !== vehicle);
  }

  private draw(): void {
    const { ui, vehicles } = this;
    ui.hint.visible = vehicles.length > 0;
    ui.none.visible = !vehicles.length;
    if (!vehicles.length)
      ui.none.show(I18N("没有闲着的车。有人骑的不拆。"), I18N("去哪儿找"), () =>
        ShowDialog("common", "ItemDetailDialog", { id: ANY_RIDE }),
      );
    ui.rides.show(
      vehicles,
      ({ thing, tick, name }, vehicle) => {
        thing.show({ ...itemLook(single(vehicle)), state: vehicle.select ? "dark" : undefined });
        // The touch that lets the thing give way also asks who it is.
        thing.node.touch!.longPress = () =>
          ShowDialog("bookView", "BookViewDetailDialog", { itemData: vehicle, isMine: false });
        tick.visible = !!vehicle.select;
        name.text = rideName(vehicle.id);
      },
      {
        thing: (vehicle) => {
          this.turn(vehicle);
          this.draw();
        },
      },
    );
    const uuids = this.chosen.map(({ uuid }) => uuid);
    ui.yields.show(asPrices(getModel("BookModel").getBookBreakItems(uuids)));
    ui.go.text = uuids.length ? format(I18N("拆掉{0}辆"), uuids.length) : I18N("拆掉");
    ui.go.color = uuids.length ? "main" : "off";
  }

  private ask(): void {
    if (!this.chosen.length) return;
    if (!this.chosen.some((vehicle) => colorOf(vehicle) >= PRECIOUS)) return this.takeApart();
    dialogWd1_1({
      title: I18N("提示"),
      rxdesc: Lang("HANDBOOK_TEXT_1"),
      callback1: () => this.takeApart(),
    });
  }
  private takeApart(): void {
    const ids = this.chosen.map(({ uuid }) => uuid);
    askInTurn(this, "BookServer", "Decompose", { ids }, (rewardData) => {
      showRewardView({ rewardData, splitBook: true });
      this.begin();
    });
  }
}
