import { tab } from "#content/tab";
import { Piece } from "#engine/build";
import type { Names } from "#engine/prefab";
import { ShowDialog } from "#main/BaseView";
import { I18N, Lang } from "#main/text";
import type { Scrolling_Center } from "../../battle/layouts/centre/Scrolling_Center";
import type { bossLineKids } from "./parts";

/** Against the red circle; whose row says so asks for Shutters. */
const shutters = () => I18N("红圈快满时，拉下卷帘门！");
/** A row of pawn whose type says so. */
const BOSS = 3;
const ENEMIES = 2;
type Street = Pick<Scrolling_Center, "checkPawnReplay" | "spawnPawnInfo" | "totems">;

/** The boss of the wave that comes next, or is still coming: a row of pawn. */
export function bossAhead(street: Street): number | undefined {
  const [next] = street.spawnPawnInfo.values();
  for (const { wave, D } of street.spawnPawnInfo.values()) {
    if (wave !== next!.wave) break;
    const comers = (D.npc ?? []).map(([pawn]) => street.checkPawnReplay(pawn));
    const boss = comers.find((pawn) => tab.pawn[pawn]?.type === BOSS);
    if (boss) return boss;
  }
  return undefined;
}
const circleFills = ({ totems }: Street): boolean => {
  for (const { camp, D } of totems.values()) if (camp === ENEMIES && D.fills) return true;
  return false;
};

/** Who comes, and what he asks for; while he draws a circle, what helps against that. A tap tells more. */
export class BossLine extends Piece<Names<typeof bossLineKids>> {
  private asks = "";
  private circle = false;
  private hasShutters = false;

  /** `hasShutters`: the player can keep his circle out; of that nobody else has to hear. */
  announce(boss: number, hasShutters: boolean): void {
    const { art, name, ask, sp1 = "", sp2 } = tab.prompt[boss]!;
    this.hasShutters = hasShutters;
    this.asks = ask ?? (Lang(sp1) === shutters() && !hasShutters ? sp2 : undefined) ?? sp1;
    this.circle = false;
    this.ui.face.pic = `tex/ui/heroIcon/${art}`;
    this.ui.who.text = Lang(name);
    this.ui.ask.text = Lang(this.asks);
    this.node.tap = () => ShowDialog("heroView", "HeroDesDia", { bossDucId: boss });
    this.visible = true;
  }
  /** Every frame. True when a circle has just begun. */
  watch(street: Street): boolean {
    const circle = circleFills(street);
    if (circle === this.circle) return false;
    this.circle = circle;
    const helps = circle && this.hasShutters;
    this.ui.ask.text = helps ? shutters() : Lang(this.asks);
    return helps;
  }
}
