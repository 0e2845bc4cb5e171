/*
 * Adds a bench to the common board, for teams that go on an adventure. Team and bench are both
 * kept by the server under the adventure, and every move that touches the bench goes through
 * `saveRogueFormation`. There are two ways to begin a move: choosing a hero in the list, kept in
 * `selectHeroId`, or tapping one on the bench, kept in `benched`; choosing in the list ends the
 * other. Subclasses say what the button does in `finish`, and may give heroes their health.
 */
import type { Ui } from "#engine/prefab";
import { ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N, Lang } from "#main/text";
import { ask } from "#net/ask";
import type { Team } from "#proto/gen/messages";
import { FormationType } from "#shared/FormationUtils";
import { HeroesUtils } from "#shared/HeroesUtils";
import { exchanged, freeSeat } from "#shared/teamChanges";
import { heroesOf } from "#shared/teams";
import { faceLook } from "#uikit/icons/faceLook";
import { written } from "#uikit/numbers";
import { showHealth } from "../../exploration/health";
import { BENCH } from "../../exploration/runRules";
import { FormationView } from "../board/FormationView";
import type { PickLook } from "../board/HeroPicker";
import { heroesInOrder } from "../board/looks";
import type { runBoard } from "./parts";

/**
 * Hero ids by slot; 0, or no entry, is an empty place.
 */
type Bench = { [slot: number]: number };

/** The team for an adventure, and the bench beside it. Nobody is in two places. */
export abstract class RunBoard extends FormationView {
  declare ui: Ui<ReturnType<typeof runBoard>>;
  protected readonly run = getModel("ExplorationModel");
  /** Somebody from the bench, who waits for a seat. */
  private benched = 0;

  override oninit(): void {
    const { ui } = this;
    ui.seasonIcon.pic = "tex/ui/icon/calendar";
    ui.seasonText.text = I18N("带上主场英雄，可能遇到专属祝福");
    ui.done.onTap(() => this.finish());
    super.oninit();
  }
  protected abstract finish(): void;

  protected override get mayReset(): boolean {
    return false;
  }
  /** How a hero feels; left out while nobody can be hurt. */
  protected healthOf(_heroId: number): number | undefined {
    // Undefined differs from 0: it hides the bar, while 0 shows somebody who is worn out.
    return undefined;
  }

  // ---- the list: favourites of the season who are free, the team, the bench, everybody else ----
  protected override listed(): readonly number[] {
    // The smallest group comes first: 1 and 2 are free favourites, 3 is the team, 3 + slot the
    // bench, 9 everybody else. The bench and the team are asked about first, so a favourite in
    // slot 2 lands in group 5 and not among the free ones.
    const [much, little] = this.run.getSeasonAddHero();
    const groupOf = (id: number): number => {
      const slot = this.run.getHeroInStandPos(id);
      if (slot) return 3 + slot;
      if (heroesOf(this.shown).includes(id)) return 3;
      return little.has(id) ? 2 : much.has(id) ? 1 : 9;
    };
    const all = heroesInOrder(FormationType.Rogue);
    // Worked out once for each hero, because the sort would ask many times. The sort is stable, so
    // within a group the order of `heroesInOrder` remains.
    const groups = new Map(all.map((id) => [id, groupOf(id)]));
    return all.sort((a, b) => groups.get(a)! - groups.get(b)!);
  }
  protected override pickLook(heroId: number): PickLook {
    const [much, little] = this.run.getSeasonAddHero();
    // The place of the favourite's rate in `rates`, which counts in tenths of a percent: 150
    // becomes +15%. As 0 is a valid place, only undefined means no gain.
    const gain = much.has(heroId) ? 0 : little.has(heroId) ? 1 : undefined;
    return {
      ...super.pickLook(heroId),
      dark: this.run.checkHeroInStandBy(heroId),
      mark:
        gain === undefined
          ? undefined
          : { text: `+${written(this.run.rates[gain] / 10)}%`, color: gain ? "green" : "purple" },
      hp: this.healthOf(heroId),
    };
  }
  /**
   * Whoever sits on the bench counts as placed, which keeps a hero from being in two places.
   */
  protected override isPlaced(heroId: number): boolean {
    return super.isPlaced(heroId) || this.run.checkHeroInStandBy(heroId);
  }

  // ---- the bench ----
  protected override draw(team?: Team): void {
    // The bench follows the team at each draw, since its signs depend on who is chosen.
    super.draw(team);
    this.drawBench();
  }
  private drawBench(): void {
    const bench = this.run.getStandByHeroData() ?? {};
    this.ui.bench.show(
      BENCH.map((slot) => [slot, bench[slot] ?? 0] as const),
      (cell, [slot, id]) => {
        // An empty slot asks with id 0; the checks on `id` below keep that from showing.
        const hp = this.healthOf(id);
        const { star, skinId } = getModel("HeroesModel").getHeroDataByHeroId(id) ?? {};
        cell.free.text = id ? "" : format(I18N("备战位{0}"), slot);
        cell.face.visible = !!id;
        if (id) cell.face.show(faceLook({ itemId: id, star, skinId, hideLevel: true, hangCode: 1, darkF: hp === 0 }));
        cell.ring.visible = !!id && id === this.benched;
        // The sign for changing places appears only while somebody from the list is chosen, which
        // is when a tap here would put them in.
        cell.swap.visible = !!id && !!this.selectHeroId;
        cell.hp.visible = !!id && hp !== undefined;
        showHealth(cell.hp, hp ?? 1);
        cell.name.text = id ? HeroesUtils.nameOf(id) : "";
      },
      { face: ([slot, id]) => this.tapBench(slot, id) },
    );
  }
  /** Gives the place to whoever was chosen in the list, or waits for a seat. */
  private tapBench(slot: number, heroId: number): void {
    // A choice from the list goes first and takes the slot, whoever is in it. Without one, waiting
    // makes sense only if no seat is free; otherwise a tip is all that comes. A second tap on the
    // same hero ends the waiting.
    if (this.selectHeroId) return this.saveRogueFormation(this.shown, { [slot]: this.selectHeroId });
    if (freeSeat(this.shown, heroId, this.isOpen)) return ShowTips(I18N("该英雄已在备战位上,请选择其他英雄"));
    this.benched = heroId === this.benched ? 0 : heroId;
    this.ui.stage.callFor(this.benched);
    this.drawBench();
  }
  protected override select(heroId: number): void {
    // Cleared before the choice is made, so the ring on the bench is gone when it is drawn again.
    this.benched = 0;
    super.select(heroId);
    this.drawBench();
  }
  protected override tapSeat(seat: number): void {
    const heroId = this.shown.grid[seat]?.heroId;
    // Read before `select(0)`, which sets the field to 0. An empty seat, or nobody waiting, leaves
    // the tap to the common board.
    const { benched } = this;
    if (!benched || !heroId) return super.tapSeat(seat);
    this.select(0);
    this.switchCommander(heroId, benched);
  }
  /** With all seats taken there is still the bench. */
  protected override OnClickCommand(heroId: number): boolean {
    // The common board tries the seats first. Only when it can't place the hero does the first
    // empty slot get them, and false means that both are full.
    const bench = this.run.getStandByHeroData() ?? {};
    const slot = BENCH.find((one) => !bench[one]);
    if (super.OnClickCommand(heroId)) return true;
    if (slot) this.saveRogueFormation(this.shown, { [slot]: heroId });
    return !!slot;
  }

  // ---- saving ----
  /** Two on the team change seats as on every board; whoever else changes places takes the other one's. */
  protected override saveOutCommander(one: number, other: number): void {
    // If both are still on the team after the exchange, they only changed seats and the bench
    // isn't touched. Otherwise the bench is written anew with the two swapped: when 101 leaves a
    // seat for 107 from slot 2, { 2: 107 } becomes { 2: 101 }. Empty slots aren't sent.
    const team = exchanged(this.shown, one, other);
    if ([one, other].every((id) => heroesOf(team).includes(id))) return this.saveFormation(team);
    const instead: { [hero: number]: number } = { [one]: other, [other]: one };
    const bench = Object.entries(this.run.getStandByHeroData() ?? {}).filter(([, id]) => id);
    this.saveRogueFormation(team, Object.fromEntries(bench.map(([slot, id]) => [slot, instead[id] ?? id])));
  }
  /** The team, and the slots of the bench that are named. */
  private saveRogueFormation(team: Team, bench: Bench): void {
    // Keys of an object are strings, while the message wants the slot as a number.
    const candidates = Object.entries(bench).map(([pos, heroId]) => ({ pos: Number(pos), heroId }));
    ask("RogueServer", "Save", { form: { type: FormationType.Rogue, team: [team] }, candidates }, () => {
      ShowTips(Lang("HERO_22"));
      // The choice ends only after the answer has come, and before the draw, so that no ring or
      // sign for it is drawn again.
      this.select(0);
      this.draw();
    });
  }
}
