import { TEST_TUBES } from "#content/items";
import { Setting } from "#content/tab";
import { BaseView, HintSide, ShowDialog, ShowHintView, ShowTips, ShowView } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N, Lang } from "#main/text";
import { ask, enter } from "#net/ask";
import { SystemUtils } from "#shared/SystemUtils";
import { itemPicture } from "#uikit/icons/itemLook";
import { dialogWd1_3 } from "#uikit/openPopups";
import { diamonds } from "../../shell/topBar/entries";
import type { TopNodeData } from "../../shell/topBar/record";
import { RelationID, VtuberUtils } from "../../streamers/VtuberUtils";
import { hasCard, MINE_CARD_PAGE, offersCard } from "../mineCard";
import { creditsGoal } from "./boxRules";
import { DigSite } from "./DigSite";
import { FirstVisit } from "./FirstVisit";
import type prefab from "./MineDigView.prefab";
import { CELL } from "./MineMap";
import { SHOWN } from "./shaft";

/** Above the shaft, and below it. */
const [HEAD, FOOT] = [196, 552];

/** Down under the shop: the shaft, and the ways to whatever belongs to it. */
export class MineDigView extends BaseView<typeof prefab> {
  override readonly music = "music/night";
  private readonly model = getModel("MineDigModel");
  site!: DigSite;

  override getTopNodeData(): TopNodeData {
    const [, ...finds] = Setting[4716];
    const stop = () => this.site.auto.stop();
    const { type, id, hideAdd } = diamonds;
    const callBack = () => {
      stop();
      diamonds.callBack!();
    };
    return {
      showNode: [{ type, id, hideAdd, callBack }, ...finds.map((id) => ({ type: 1 as const, id, callBack: stop }))],
    };
  }

  override oninit(): void {
    this.site = new DigSite(this, this.ui);
    this.connect();
    this.resize();
    this.keepDrawn(() => this.refresh(), "MineDigModel", "ItemModel", "MonthModel", "UserModel", "ActivityModel");
    this.delayCall(1000, () => this.tick());
    VtuberUtils.getVtuberPrivilegeReward(RelationID.WaKuang, () => this.begin());
  }
  private begin(): void {
    // Without a line the gift of the day may come when the player has left.
    if (this._closeFlag) return;
    const [box] = this.model.getBoxes();
    if (box) ShowDialog("mineDig", "MineBlindBoxDialog", box);
    new FirstVisit(this, this.site).begin();
  }
  private connect(): void {
    const { ui, site } = this;
    const opening = (open: () => void) => () => {
      site.auto.stop();
      open();
    };
    ui.auto.text = Lang("MINER_MAIN_77");
    ui.auto.onTap(() => site.auto.toggle());
    ui.gift.onTap(() => this.takeGift());
    ui.credits.onTap(() => this.takeGift());
    ui.rules.onTap(() => ShowHintView("globalPrefab", "Wd5_7", ui.rules.node, HintSide.Below, { desc: "MINER_RULE" }));
    ui.close.onTap(() => this.leave());
    ui.errands.onTap(opening(() => ShowDialog("mineDig", "MineEmployeeDialog", {})));
    ui.finds.onTap(opening(() => ShowDialog("mineDig", "MinePreviewDialog", { stage: site.depth })));
    ui.perks.onTap(opening(() => SystemUtils.systemJump(MINE_CARD_PAGE)));
    const toScience = opening(() => ShowView("mineDig", "MineScienceView"));
    ui.science.onTap(() => enter("MiningAdventureServer", "RefreshScience", {}, toScience));
  }
  /** Cells shrink where the screen is low, and rock fills the sides. */
  override resize(): void {
    const { map, area } = this.ui;
    map.node.scale = Math.min((this.rootNode.h - HEAD - FOOT) / (SHOWN * CELL), 1);
    map.node.replace({ y: area.node.h / 2 - HEAD });
  }
  override onTop(): void {
    this.site.map.draw();
    this.refresh();
  }

  private refresh(): void {
    const { ui, model, site } = this;
    site.digging.compare();
    site.tools.refresh();
    ui.credits.show(model.getScore(), creditsGoal());
    ui.glow.visible = model.checkCreditsRed();
    ui.giftRed.show(model.checkCreditsRed());
    ui.perks.visible = offersCard();
    ui.auto.visible = offersCard() || hasCard();
    ui.auto.icon = hasCard() ? "tex/ui/icon/speed" : "tex/ui/mark/lock";
    this.showDoors();
  }
  private showDoors(): void {
    const { ui, model } = this;
    const out = model.getMineEmployeeSentCount();
    const waits = model.checkMineEmployeeRed();
    ui.errands.show({
      name: Lang("MINER_MAIN_3") + (out && !waits ? ` ${out}` : ""),
      icon: "tex/ui/item/shoe",
      disc: "gold",
      red: waits,
    });
    ui.science.show({
      name: Lang("MINER_MAIN_5"),
      icon: itemPicture(TEST_TUBES),
      disc: "blue",
      red: model.checkMineScienceRed(),
    });
    ui.finds.show({ name: I18N("清单"), icon: "tex/ui/item/notes", disc: "purple" });
    ui.perks.show({
      name: Lang("MINER_MAIN_78"),
      icon: "tex/ui/icon/crown",
      disc: "red",
      red: model.checkClaimMineCard(),
    });
  }
  private tick(): void {
    this.site.tools.tick();
    this.showDoors();
  }

  private takeGift(): void {
    if (!this.model.checkCreditsRed()) return ShowTips(format(Lang("MINER_MAIN_1"), creditsGoal()));
    ask("MiningAdventureServer", "AddScoreReward", {}, (reply) => {
      this.site.auto.stop();
      ShowDialog("mineDig", "MineCreditsDialog", reply);
    });
  }
  private leave(): void {
    const { auto } = this.site;
    if (!auto.isOn) return this.close();
    auto.stop(false);
    dialogWd1_3({
      title: I18N("确  认"),
      rxdesc: Lang("MINER_MAIN_76"),
      select: false,
      hideTips: true,
      callback1: () => this.close(),
      callback2: () => auto.toggle(),
    });
  }
}
