/*
 * Shows the street's rivals with the player's own standing, and starts a fight, a purchase of
 * tickets or a change of rivals. What it draws comes from ArenaModel, ItemModel and
 * FormationModel; the dialog keeps no copy, so a redraw is enough after a change. New rivals go
 * through replace, which tears off the old slips, stores the new ones, redraws and hangs them up
 * again. The wish to skip battles lives in the model and outlasts the dialog.
 */
import { BUN } from "#content/items";
import { ARENA_TICKET } from "#content/settings";
import { Setting, tab } from "#content/tab";
import { playClip } from "#engine/clip";
import type { CellOf } from "#engine/list/TableView";
import { BaseDialog, BgType, ShowAnimType, ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import type { View } from "#main/registry";
import { I18N, Lang, LangWithParam } from "#main/text";
import { ask } from "#net/ask";
import type { ArenaOpponent } from "#proto/gen/messages";
import { FormationType } from "#shared/FormationType";
import { setHeadPicByAvatarInfo } from "#uikit/icons/head";
import { itemPicture } from "#uikit/icons/itemLook";
import { setPowerNumberShow } from "#uikit/numbers";
import { dialogWd2_5 } from "#uikit/openPopups";
import { playerName } from "#uikit/playerName";
import { portraitOf } from "#uikit/players";
import { diamonds } from "../../shell/topBar/entries";
import type { TopNodeData } from "../../shell/topBar/record";
import type prefab from "./ArenaChallengeDialog.prefab";
import { freshRivalsCost, STREET_RIVALS } from "./arenaRules";
import { fightRival, hearOfFight } from "./fightArena";
import { askForOthers, othersOffer } from "./otherRivals";

/** Setting: fights after which the player may only want to hear who won. */
const SKIP_FROM = 4222;
/**
 * A league whose score pair begins with this number gets no progress in points: drawSelf then
 * fills the bar and prints the bare score.
 */
const PLACE = 2;
/** ms between two slips that drop. */
const ONE_BY_ONE = 90;
/**
 * ms until torn slips are gone. It must outlast the "tear" clip of 0.22 s, or the cells would be
 * refilled while the old slips still fall.
 */
const TORN = 230;
type Cell = CellOf<View<"ArenaChallengeDialog">["ui"]["rivals"]>;
/**
 * Fields may be absent, so fill gives them defaults.
 */
type Rival = Partial<ArenaOpponent>;

/** Weaker is easy to stomach, stronger is hot. */
const tastes = {
  weaker: { ground: "tex/ui/arena/weaker", pill: "tex/ui/pill/green", sign: "tex/ui/arena/leaf" },
  equal: { ground: "tex/ui/arena/equal", pill: "tex/ui/pill/night", sign: "" },
  stronger: { ground: "tex/ui/arena/stronger", pill: "tex/ui/pill/red", sign: "tex/ui/arena/chilli" },
} as const;

/** Who wants to fight next: three rivals on order slips. */
export class ArenaChallengeDialog extends BaseDialog<typeof prefab, { challengeType: 1 }> {
  override bgType: number = BgType.None;
  override showAnimType: number = ShowAnimType.None;
  private readonly model = getModel("ArenaModel");
  private readonly ticket = Setting[ARENA_TICKET];

  override getTopNodeData(): TopNodeData {
    const power = { type: 1, id: "power", formationType: FormationType.ArenaAttack } as const;
    const buns = { type: 3, id: this.ticket, callBack: () => this.buy() } as const;
    return { showNode: [power, buns, diamonds] };
  }
  override oninit(): void {
    const { ui, model } = this;
    ui.again.onTap(() => this.others());
    ui.tickets.onTap(() => this.buy());
    ui.skip.text = I18N("不看了，告诉我谁赢了");
    ui.skip.on = model._skipFlag;
    ui.skip.onTap(() => this.toggleSkip());
    // Tickets come from ItemModel; free fights, rivals and score from ArenaModel.
    this.keepDrawn(() => this.refresh(), "ItemModel", "ArenaModel");
    playClip(ui.sheet.node, "rise");
    // Comes after the drawing is set up, because it can only move cells that a refresh has made.
    this.hang();
  }

  private refresh(): void {
    const { ui, model } = this;
    const free = model.freeFights;
    ui.tickets.visible = !free;
    // The parent is the whole row, so its heading goes with the buns.
    ui.buns.node.parent!.visible = free > 0;
    ui.stock.text = this.stock;
    ui.stock.style = this.stock ? "value" : "lack";
    // Free fights left come first, used ones after them: with 3 left of 5 it shows three whole
    // buns, then two eaten ones.
    const all = Array.from({ length: model.getChallegeFreeMaxTimes() }, (_, i) => i < free);
    ui.buns.show(all, ({ bun }, there) => {
      bun.pic = there ? "tex/ui/arena/bun" : "tex/ui/arena/eaten";
    });
    ui.again.show(othersOffer(STREET_RIVALS, model.getData().rfTimes));
    ui.rivals.show(model.getEnterData().chaps ?? [], (cell, rival) => this.fill(cell, rival), {
      fight: ({ uid }) => this.fight(uid!),
    });
    this.drawSelf();
  }
  private get stock(): number {
    return getModel("ItemModel").getCountByItemId(this.ticket);
  }
  private get power(): number {
    return getModel("FormationModel").getPowerByFormationType(FormationType.ArenaAttack, 0);
  }

  private fill(cell: Cell, { name = "", score = 0, power = 0, stage = 0, avatarInfo }: Rival): void {
    const own = this.power;
    // Only exactly equal power counts as equal. Against an own 1000, a rival with 999 is weaker
    // and one with 1001 stronger; missing power counts as 0.
    const { ground, pill, sign } = tastes[power < own ? "weaker" : power > own ? "stronger" : "equal"];
    cell.ground.pic = ground;
    cell.strength.pic = pill;
    cell.taste.pic = sign;
    cell.who.show(portraitOf(avatarInfo));
    // A rival without a stage gets the league that the points belong to.
    cell.cap.pic = `tex/ui/arena/${tab.arenaStage[stage || this.model.getStageTT(score)]!.icon}s`;
    cell.points.text = score;
    cell.name.text = playerName(name);
    cell.power.text = setPowerNumberShow(power);
    // A free fight shows no price. Otherwise it costs one ticket, and the button is told whether
    // there is one; fight checks this again for itself.
    const free = this.model.freeFights > 0;
    cell.fight.show(
      free
        ? { text: I18N("挑战") }
        : { text: I18N("挑战"), icon: itemPicture(BUN), cost: 1, enough: this.stock > 0, color: "main" },
    );
  }
  private drawSelf(): void {
    const { ui, model } = this;
    const { me = {} } = model.getEnterData();
    const { stage = 0, score = 0 } = model.getData();
    const row = tab.arenaStage[stage || 1]!;
    // Undefined above the last league, which also leads to the full bar.
    const next = tab.arenaStage[(stage || 1) + 1]?.score;
    setHeadPicByAvatarInfo(ui.head, me.avatarInfo);
    ui.rank.text = me.rank ?? "";
    ui.myName.text = playerName(me.name ?? "");
    ui.myPower.text = setPowerNumberShow(this.power);
    ui.myCap.pic = `tex/ui/arena/${row.icon}s`;
    ui.league.text = LangWithParam("ARENA_LEAGUE", [Lang(row.name)]);
    // The bar runs from this league's points to the next one's. With leagues at 1000 and 1200 and
    // a score of 1050 it shows 50 of 200, while the text says 1050/1200.
    if (next && next[0] !== PLACE) ui.way.show(score - row.score[1], next[1] - row.score[1], `${score}/${next[1]}`);
    else ui.way.show(1, 1, String(score));
  }

  // ---- the slips
  private hang(): void {
    for (const [i, { slip }] of this.ui.rivals.cells.entries()) {
      // Hidden until its turn, or the slip would be seen in place before it drops. The turns come
      // 230, 320 and 410 ms after the call.
      slip.node.opacity = 0;
      this.delayCall(TORN + i * ONE_BY_ONE, () => playClip(slip.node, "drop"), 1, `slip ${i}`);
    }
  }
  private others(): void {
    const { model } = this;
    const [, cost] = freshRivalsCost(STREET_RIVALS, model.getData().rfTimes ?? 0);
    // The flag is handed over as functions, so it is read and flipped in the model itself and
    // holds for the next time too.
    askForOthers(cost, { sure: () => model.nRefTipFlag, flip: () => model.setNRefTipFlag() }, () =>
      ask("ArenaServer", "Refresh", {}, ({ chaps = [] }) => this.replace(chaps)),
    );
  }
  /** The old slips are torn off first. */
  private replace(chaps: Rival[]): void {
    for (const { slip } of this.ui.rivals.cells) playClip(slip.node, "tear");
    this.model.setChapsData(chaps);
    this.delayCall(
      TORN,
      () => {
        // setChapsData stores the rivals without telling listeners, so the redraw has to be called
        // here. It comes before hang, which then hides and drops the new slips.
        this.refresh();
        this.hang();
      },
      1,
      "others",
    );
  }

  // ---- what can be done
  private toggleSkip(): void {
    const { model, ui } = this;
    const { totalBTimes = 0 } = model.getData();
    const from = Setting[SKIP_FROM];
    // Below the threshold the tick stays as it was and a tip tells how many fights are done;
    // reaching it exactly is enough.
    if (totalBTimes < from) return ShowTips(LangWithParam("ARENA_TIPS_11", [Math.floor(totalBTimes), from]));
    ui.skip.on = model._skipFlag = !model._skipFlag;
  }
  private buy(): void {
    dialogWd2_5({ itemId: this.ticket });
  }
  private fight(id: number): void {
    // With neither a free fight nor a ticket the tap leads to the purchase, whatever the skip
    // setting.
    if (!this.model.freeFights && !this.stock) return this.buy();
    // Skipping keeps the dialog open and hangs up the rivals the model holds when the callback
    // runs, not those of now. A watched fight closes the dialog through its callback instead.
    if (this.model._skipFlag) return hearOfFight(id, () => this.replace(this.model.getEnterData().chaps ?? []));
    fightRival(id, () => this.close());
  }
}
