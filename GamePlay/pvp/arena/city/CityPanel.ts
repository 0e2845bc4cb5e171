/*
 * Shows whom the player can fight or sweep in the city's cup, and gives the podium its best three.
 * The places come from the model, names and power from player cards that `meet` asks for
 * separately, so `refresh` must cope with rows whose card has not come; `meet` draws again when it
 * has, and then calls `told`. Fights and sweeps go through `spend`, which offers a purchase when
 * none is left.
 */
import { tab } from "#content/tab";
import { Piece } from "#engine/build";
import type { CellOf } from "#engine/list/TableView";
import type { Names } from "#engine/prefab";
import { tween } from "#engine/tween";
import { ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N } from "#main/text";
import { ask } from "#net/ask";
import { HttpUtils, type PlayerCard } from "#net/HttpUtils";
import type { PeakOpponent } from "#proto/gen/messages";
import { FormationType } from "#shared/FormationType";
import { claim } from "#uikit/claim";
import { setHeadPicByAvatarInfo } from "#uikit/icons/head";
import { setPowerNumberShow } from "#uikit/numbers";
import { Wd2_61 } from "#uikit/openPopups";
import { lookAt, portraitOf } from "#uikit/players";
import { CrossType, CrossUtils } from "../../streets/CrossUtils";
import { CITY_FIGHTS, CITY_RIVALS, freshRivalsCost } from "../arenaRules";
import { fightForPlace } from "../fightArena";
import { askForOthers, othersOffer } from "../otherRivals";
import { nameOf } from "../playerNames";
import type { WinnerLook } from "../podium/Podium";
import type { cityKids } from "./parts";

type Place = Partial<PeakOpponent>;
type Cell = CellOf<Names<typeof cityKids>["places"]>;
const MOST_SWEEPS = 10;

/** More fights in the city's cup, for as many days' purchases as are left. */
export function buyCityFights(): void {
  const arena = getModel("ArenaModel");
  const { peakBuyTimes = 0 } = arena.getData();
  // With 5 purchases a day and 2 made, 3 are left to offer; at nought a tip takes the place of the
  // popup.
  const maxCount = tab.reflashBuy[CITY_FIGHTS]!.time - peakBuyTimes;
  if (maxCount <= 0) return ShowTips(I18N("购买次数不足"));
  const ownCount = arena.getPeakCanChallengeTimes();
  Wd2_61({ maxCount, hasBuyTimes: peakBuyTimes, ownCount, reflashBuyId: CITY_FIGHTS });
}
export class CityPanel extends Piece<Names<typeof cityKids>> {
  private readonly model = getModel("ArenaModel");
  /** Players by their ids, as far as they are known. */
  private readonly cards = new Map<number, PlayerCard>();
  /**
   * The ids in the list before the last request for others, by row, for `light` to compare with.
   */
  private shown: readonly (number | undefined)[] = [];
  /** The second of the last request for others. */
  private asked = 0;
  /** Hears that more is known about the best three. */
  told: () => void = () => {};

  override ready(): void {
    this.ui.streets.onTap(() => CrossUtils.gotoCrossGroup(CrossType.AreanPeak));
    this.ui.again.onTap(() => this.askForOthers());
  }

  /** Asks who they are. */
  meet(): void {
    const { ranks = [], chaps = [] } = this.model.getPeakEnterData();
    const ids = [...ranks.map(({ id }) => id!), ...chaps.map(({ uid }) => uid!)];
    HttpUtils.getPlayerSimpleList(ids, ({ data = [] }) => {
      // The answer can come after the panel is gone, and its nodes must not be touched then.
      if (this.node.isDestroying()) return;
      for (const card of data) this.cards.set(card.uid, card);
      this.refresh();
      this.told();
    });
  }
  refresh(): void {
    const { ui, model } = this;
    const fights = model.getPeakCanChallengeTimes();
    ui.left.text = format(I18N("还能打{0}场"), fights);
    ui.again.show(othersOffer(CITY_RIVALS, model.getData().peakRfTimes));
    const { chaps = [], me } = model.getPeakEnterData();
    // The first in the list with a larger number than the player's: from 17, 18, 20, 21 and an own
    // place of 20 it is 21. This is the nearest one behind as long as the list is sorted by place.
    const behind = chaps.find(({ rank = 0 }) => rank > (me?.rank ?? 0));
    ui.places.show(chaps, (cell, place) => this.draw(cell, place, place === behind, fights), {
      fight: ({ rank }) => this.spend(() => fightForPlace(rank!)),
      sweep: () => this.sweep(1),
      // With 14 fights left this sweeps 10, with 3 it sweeps 3. The label in `draw` works out the
      // same number, so both must change together.
      sweepAll: () => this.sweep(Math.min(fights, MOST_SWEEPS)),
      head: ({ uid }) => lookAt(uid, FormationType.ArenaPeakDefense),
    });
  }
  private draw(cell: Cell, { uid = 0, rank = 0 }: Place, isBehind: boolean, fights: number): void {
    const { me } = this.model.getPeakEnterData();
    const isSelf = uid === me?.id;
    const card = this.cards.get(uid);
    cell.rank.text = rank;
    cell.self.visible = isSelf;
    cell.fight.visible = !isSelf && rank <= (me?.rank ?? 0);
    cell.sweep.visible = isBehind;
    cell.sweepAll.visible = isBehind && fights > 1;
    cell.sweep.text = format(I18N("扫荡{0}场"), 1);
    cell.sweepAll.text = format(I18N("扫荡{0}场"), Math.min(fights, MOST_SWEEPS));
    // Without a card the head and the power icon are hidden and the texts emptied, so that a row
    // never shows somebody else's.
    cell.head.visible = cell.flash.visible = !!card;
    cell.name.text = card ? nameOf(card) : "";
    cell.power.text = card ? setPowerNumberShow(card.power) : "";
    if (!card) return;
    setHeadPicByAvatarInfo(cell.head, card.avatarInfo);
    const own = getModel("FormationModel").getPowerByFormationType(FormationType.ArenaPeakAttack, 0);
    // The player's attack against the other's power; equal power counts as lacking.
    cell.power.style = isSelf ? "sideValue" : own > card.power ? "gain" : "lack";
  }
  /** The best three; whose card has not come is nobody yet. */
  winners(): (WinnerLook | undefined)[] {
    const { ranks = [] } = this.model.getPeakEnterData();
    // Positions are kept: if the second card is missing, the result is first, undefined, third,
    // and nobody moves up.
    return ranks.slice(0, 3).map(({ id = 0 }) => {
      const card = this.cards.get(id);
      if (!card) return undefined;
      const portrait = portraitOf(card.avatarInfo, card.hero_id);
      return {
        name: nameOf(card),
        portrait,
        power: card.power,
        onTap: () => lookAt(id, FormationType.ArenaPeakDefense),
      };
    });
  }

  private askForOthers(): void {
    const now = getModel("UserModel").getServerTime();
    // One request per second of server time; a second tap within it gets a tip.
    if (now === this.asked) return ShowTips(I18N("刷新CD中"));
    const { model } = this;
    const [, cost] = freshRivalsCost(CITY_RIVALS, model.getData().peakRfTimes ?? 0);
    askForOthers(cost, { sure: () => model.pRefTipFlag, flip: () => model.setPRefTipFlag() }, () => {
      this.asked = now;
      ask("ArenaServer", "PeakRefresh", {}, ({ chaps = [] }) => {
        // Must be read before the new list is stored, or `light` would compare the list with
        // itself and nothing would shine.
        this.shown = (model.getPeakEnterData().chaps ?? []).map(({ uid }) => uid);
        model.setPeakChapsData(chaps);
        // The rows are filled before `light` goes through them. `meet` comes last, because
        // newcomers may still lack a card, and draws once more when the cards are there.
        this.refresh();
        this.light();
        this.meet();
      });
    });
  }
  /** Those who are new shine once. */
  private light(): void {
    const { chaps = [] } = this.model.getPeakEnterData();
    for (const [i, { glow }] of this.ui.places.cells.entries()) {
      // Compared row by row: after 7, 8, 9 a list of 7, 9, 5 lights the second and third rows,
      // although 9 was there before.
      if (chaps[i]?.uid === this.shown[i]) continue;
      glow.visible = true;
      // The last fade left the opacity at 0, so it is set back before the next one. Each row
      // starts 0.1 seconds after the one above.
      glow.node.opacity = 255;
      tween(glow.node)
        .delay(0.1 * i)
        .to(0.7, { opacity: 0 })
        .start();
    }
  }
  /** Without a fight left, one can be bought. */
  private spend(run: () => void): void {
    if (this.model.getPeakCanChallengeTimes() > 0) run();
    else buyCityFights();
  }
  private sweep(count: number): void {
    // Drawn again after the claim, since the count behind the sweep buttons is fixed when
    // `refresh` runs.
    this.spend(() => claim("ArenaServer", "PeakSweep", { count }, () => this.refresh()));
  }
}
export const cityTicket = (): number => tab.reflashBuy[CITY_FIGHTS]!.itemF!;
export const cityFightsText = (): string =>
  `${getModel("ArenaModel").getPeakCanChallengeTimes()}/${tab.reflashBuy[CITY_FIGHTS]!.time_free}`;
