import { Piece } from "#engine/build";
import { afterLayout, arrangeKids } from "#engine/layout";
import { Node } from "#engine/Node";
import type { Names } from "#engine/prefab";
import { screen } from "#engine/screen";
import { stopTweens, tween } from "#engine/tween";
import { getModel } from "#main/ModelManager";
import { I18N } from "#main/text";
import type { WarRollPair } from "#proto/gen/messages";
import { scatter } from "#uikit/pieces/Shine";
import { portraitOf } from "#uikit/players";
import { oddsOf } from "../bets";
import { SMALL } from "../board/heights";
import { watchAgain } from "../brackets/MatchCard";
import { minutes } from "../countdown";
import { betSeconds, knockoutRound } from "../schedule";
import { BEHIND, CHAIN, type finalsKids, PLATES, SUNK } from "./parts";

type Pair = Partial<WarRollPair>;
/** Nobody knows yet who that will be. */
const SHADOW = 0x2a1a10;
/** Where both stand, from the middle, and where once one of them wears the wok: its handles need room. */
const [ASIDE, CROWNED] = [180, 166];
/** How high its rim sits on a head over the ground. */
const BROW = 282;
/** The top of what swings, and on low screens. */
const [HANGS, HIGH] = [39, -21];
/** Whoever has lost sits down behind the plate. */
const [DOWN, SLUMP, SITS] = [-96, 9, 0.4];

/** Both finalists, the golden wok between them, and who was third. */
export class Finals extends Piece<Names<typeof finalsKids>> {
  private last: Pair = {};
  private isKnown = false;
  /** The wok is on its way to a head. */
  private falls = false;
  /** For whom and where all of them were placed last. */
  private stood = "";
  private confetti: Node | undefined;
  /** To where bets are taken. */
  toBets: () => void = () => {};

  override ready(): void {
    this.ui.blueHero.node.scaleX = -1;
    this.ui.wok.hang();
  }
  override arrange(): void {
    arrangeKids(this.node);
    this.stand();
  }
  show(last: Pair = {}, third: Pair = {}): void {
    const { ui } = this;
    const model = getModel("RollWarModel");
    this.falls ||= this.isKnown && !this.last.winner && !!last.winner;
    this.isKnown = !!last.player1;
    this.last = last;
    const odds = this.odds;
    for (const [i, id] of [last.player1, last.player2].entries()) {
      const card = model.getPlayerInfo(id);
      const hero = [ui.redHero, ui.blueHero][i]!;
      hero.pic = portraitOf(card?.avatarInfo, card?.hero_id);
      hero.tint = card ? 0xffffff : SHADOW;
      [ui.red, ui.blue][i]!.show(card, odds?.[i]);
    }
    ui.go.visible = !!odds || !!last.winner;
    ui.go.text = I18N(odds ? "去押注" : "看看经过");
    ui.go.color = odds ? "main" : "second";
    ui.go.onTap(odds ? () => this.toBets() : () => watchAgain(last));
    const { player1, player2, winner } = third;
    const won = (id: number | undefined) => (winner ? id === winner : undefined);
    ui.one.show(model.getPlayerInfo(player1), won(player1));
    ui.other.show(model.getPlayerInfo(player2), won(player2));
    ui.again.visible = !!player1;
    ui.again.pic = winner ? "tex/ui/championship/again" : "tex/ui/championship/soon";
    ui.third.onTap(winner ? () => watchAgain(third) : undefined);
    ui.versus.visible = !last.winner;
    this.celebrate(!!last.winner);
    const foot = odds ? PLATES.bets : last.winner ? PLATES.over : PLATES.waits;
    ui.pair.node.replace({ bottom: ui.third.node.h + foot });
    ui.wok.node.replace({ top: screen.h < SMALL ? HIGH : HANGS });
    afterLayout(() => this.stand());
    this.tellTime();
  }
  /** Each second. */
  tellTime(): void {
    const { odds, ui } = this;
    const { beginTime = 0 } = getModel("RollWarModel").getGuess() ?? {};
    const until = (seconds: number) => Math.max(beginTime + seconds - this.now, 0);
    ui.time.visible = !!odds;
    ui.left.text = minutes(until(betSeconds()));
    const next = until(knockoutRound());
    ui.soon.visible = !ui.go.visible && next > 0;
    ui.next.text = minutes(next);
  }
  private get now(): number {
    return getModel("UserModel").getServerTime();
  }
  /** Of both sides, while this match takes bets. */
  private get odds(): number[] | undefined {
    const { opposingSides = [], winnerId, beginTime = 0 } = getModel("RollWarModel").getGuess() ?? {};
    const { player1, player2, winner } = this.last;
    const sides = [player1, player2].map((id) => opposingSides.find((side) => !!id && side.id === id));
    if (winner || winnerId || this.now >= beginTime + betSeconds() || sides.some((side) => !side)) return undefined;
    return sides.map(oddsOf);
  }

  // ---- where everybody is
  /** Only once their places are known. */
  private stand(): void {
    if (this.node.isDestroying()) return;
    const { ui, last } = this;
    const feet = screen.h < SMALL && ui.red.ui.odds.visible ? SUNK : 0;
    const { node: wok } = ui.wok;
    const head = last.winner ? this.headOf(last.winner === last.player1 ? -1 : 1, feet) : { x: 0, y: -CHAIN };
    const now = [last.player1, last.winner, feet, wok.y, head.y].join();
    if (now === this.stood) return;
    this.stood = now;
    const { falls } = this;
    this.falls = false;
    for (const [i, { node }] of [ui.redHero, ui.blueHero].entries()) {
      const isOut = !!last.winner && [last.player1, last.player2][i] !== last.winner;
      const side = i ? 1 : -1;
      stopTweens(node);
      node.x = side * (last.winner ? CROWNED : ASIDE);
      const ground = feet + this.standing(node.h);
      const seat = { y: ground + (isOut ? DOWN : 0), angle: isOut ? -side * SLUMP : 0 };
      if (falls && isOut) tween(node).delay(SITS).to(SITS, seat, "quadOut").start();
      else Object.assign(node, seat);
    }
    ui.light.node.setPositionXY(wok.x + head.x, wok.y + head.y);
    if (last.winner) ui.wok.wear(head.x, head.y, falls);
    else ui.wok.hang();
  }
  private celebrate(isOver: boolean): void {
    if (isOver === !!this.confetti) return;
    this.confetti?.destroy();
    this.confetti = undefined;
    if (!isOver) return;
    const { node } = this;
    this.confetti = node.add(new Node("confetti"), 2);
    this.confetti.y = node.h / 2;
    scatter(this.confetti, { area: [node.w / 2, 10] });
  }
  /** From the middle of what shows them to the middle of their picture. */
  private standing(h: number): number {
    return h / 2 - (this.ui.redHero.node.parent?.h ?? 0) / 2;
  }
  private headOf(side: number, feet: number): { x: number; y: number } {
    const { pair, wok } = this.ui;
    const ground = pair.node.y - pair.node.h / 2 + BEHIND + feet;
    return { x: side * CROWNED - wok.node.x, y: ground + BROW - wok.node.y };
  }
}
