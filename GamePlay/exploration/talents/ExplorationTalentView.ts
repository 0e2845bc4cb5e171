/*
 * Draws the talent table as a tree three columns wide, with a panel below that tells about one
 * chosen talent and lets the player activate it. The chosen talent is the state that ties both
 * together: opening the view picks the first one not yet active, a tap on a tile replaces it, and
 * draw then marks it in the tree and fills the panel. Activating checks conditions and stamps
 * before it asks the server, and the reply draws everything anew from the model.
 */
import { GOLDEN_STAMPS, STAMPS } from "#content/items";
import { tab } from "#content/tab";
import type { RogueTalent } from "#content/tables/exploration/rogueTalent";
import type { CellOf } from "#engine/list/TableView";
import { BaseView, ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import type { View } from "#main/registry";
import { format, I18N, Lang } from "#main/text";
import { ask } from "#net/ask";
import { itemPicture } from "#uikit/icons/itemLook";
import type { TopNodeData } from "../../shell/topBar/record";
import { talentReady } from "../runRules";
import type prefab from "./ExplorationTalentView.prefab";

type Tree = View<"ExplorationTalentView">["ui"]["tree"];
/**
 * The tree is a list of rows and a row is a list of talents, hence the cell of a cell.
 */
type Cell = CellOf<CellOf<Tree>["talents"]>;

const COLUMNS = 3;
/** Talents of this type spare the player a family of enemies. */
const SKIPS = 6;
/**
 * Values in a talent's wire: which of the two lines leading to it are shown.
 */
const [FROM_ABOVE, FROM_LEFT] = [1, 2] as const;

/** The tree of talents: what is active here makes every adventure of the season easier. */
export class ExplorationTalentView extends BaseView<typeof prefab> {
  override readonly music = "music/night";
  private readonly model = getModel("ExplorationModel");
  /**
   * The index decides the place in the tree: 4 is the second row, middle column. Entries without a
   * picture hold their place too, so they must not be filtered out.
   */
  private readonly all = Object.values(tab.rogueTalent) as RogueTalent[];
  private chosen: RogueTalent | undefined;

  override getTopNodeData(): TopNodeData {
    return {
      showNode: [
        { type: 1, id: STAMPS },
        { type: 1, id: GOLDEN_STAMPS },
      ],
    };
  }

  override oninit(): void {
    const { ui, all, model } = this;
    // With everything learned this is -1, so nothing is chosen and the panel shows its tip.
    const next = all.findIndex(({ id, pic }) => pic && !model.getRogueTalentStateById(id));
    this.chosen = all[next];
    this.draw();
    // Index 7 gives ceil(7 / 3) - 1 = 2, its own row; index 6, the first of that row, gives 1, the
    // row above. The inner max turns -1 into 0, the outer one keeps the result from going below
    // the top.
    ui.tree.scrollTo(Math.max(Math.ceil(Math.max(next, 0) / COLUMNS) - 1, 0));
    // Reads the choice at the moment of the tap, so it is bound once for whichever talent is
    // chosen later.
    ui.activate.onTap(() => this.chosen && this.activate(this.chosen));
    this.tellTime();
    this.delayCall(1000, () => this.tellTime());
  }
  private tellTime(): void {
    this.ui.time.text = `${Lang("ROGUE_TEXT_2")}${this.model.getSeasonRemaining() || ""}`;
  }

  private draw(): void {
    const { ui, all, model } = this;
    const ready = new Set(model.getRogueCanUnlockTalent());
    // Ten talents make four rows, the last of them with a single cell.
    const rows = Array.from({ length: Math.ceil(all.length / COLUMNS) }, (_, i) =>
      all.slice(COLUMNS * i, COLUMNS * (i + 1)),
    );
    ui.active.text = format(
      I18N("已激活：{0}/{1}"),
      model.getRogueUnlockTalentNum(),
      all.filter(({ pic }) => pic).length,
    );
    ui.tree.show(rows, ({ talents }, row) =>
      talents.show(row, (cell, talent) => this.fillTalent(cell, talent, ready.has(talent.id)), {
        tile: (talent) => {
          if (!talent.pic) return;
          this.chosen = talent;
          // The ring has to move from one cell to another, so the whole tree is drawn and not just
          // the panel.
          this.draw();
        },
      }),
    );
    this.showChosen();
  }
  private fillTalent(cell: Cell, talent: RogueTalent, ready: boolean): void {
    const { id, pic, name = "", wire, type = 0 } = talent;
    const active = this.model.getRogueTalentStateById(id);
    // An entry without a picture cannot be learned; it merely carries lines onward. It is lit as
    // soon as its own conditions are met, so that the path does not break off there.
    const lit = pic ? active : talentReady(talent, this.model.getRogueUnlockTalentData() ?? {});
    for (const [line, from] of [
      [cell.up, FROM_ABOVE],
      [cell.left, FROM_LEFT],
    ] as const) {
      line.visible = wire.includes(from);
      line.pic = `tex/ui/bar/${lit ? "main" : "trough"}S`;
    }
    cell.tile.visible = cell.plate.visible = !!pic;
    cell.icon.pic = pic ?? "";
    cell.ground.pic = `tex/ui/cell/${type === 5 || type === SKIPS ? 5 : 4}`;
    cell.name.text = Lang(name);
    cell.ring.visible = this.chosen?.id === id;
    // Colour is for what is active or within reach; the rest is grey.
    cell.ground.grey = cell.icon.grey = !active && !ready;
    cell.tick.visible = active;
    cell.ready.visible = ready && !active;
    cell.skips.visible = type === SKIPS;
  }
  private showChosen(): void {
    const { ui, chosen } = this;
    ui.tip.visible = !chosen;
    ui.chosen.visible = !!chosen;
    if (!chosen) return;
    const active = this.model.getRogueTalentStateById(chosen.id);
    // The assertions hold because both ways of choosing, the search in oninit and the tap on a
    // tile, pass over entries without a picture.
    const [item, cost] = chosen.cost!;
    ui.picture.pic = chosen.pic!;
    ui.title2.text = Lang(chosen.name!);
    ui.does.text = Lang(chosen.des!);
    ui.done.visible = active;
    ui.activate.visible = !active;
    const enough = getModel("ItemModel").getCountByItemId(item) >= cost;
    ui.activate.show({ text: I18N("学它"), icon: itemPicture(item), cost, enough });
  }

  private activate(talent: RogueTalent): void {
    const [item, cost] = talent.cost!;
    // Conditions come before stamps, so a talent still out of reach says so even to a player who
    // could not pay.
    if (!talentReady(talent, this.model.getRogueUnlockTalentData() ?? {})) return ShowTips(Lang("ROGUE_TEXT_51"));
    if (getModel("ItemModel").getCountByItemId(item) < cost)
      return ShowTips(Lang(item === GOLDEN_STAMPS ? "ROGUE_TEXT_83" : "ROGUE_TEXT_50"));
    ask("RogueServer", "ActiveTalent", { id: talent.id }, () => {
      ShowTips(Lang("ROGUE_TEXT_49"));
      this.draw();
    });
  }
}
