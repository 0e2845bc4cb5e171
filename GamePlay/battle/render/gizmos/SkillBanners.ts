import { tab } from "#content/tab";
import { Node } from "#engine/Node";
import { Sprite } from "#engine/Sprite";
import { screen } from "#engine/screen";
import { Label } from "#engine/text/Label";
import type { StyleName } from "#engine/textStyles";
import { tween } from "#engine/tween";
import { setNumberShow } from "#uikit/numbers";
import { UIUtils } from "#uikit/UIUtils";
import { BattleConst } from "../../sim/BattleConst";
import type { PlayerDamageReport, PlayerSkillShow } from "../../sim/skill/types";
import type { ScreenIcons } from "./ScreenIcons";

const ICON = 84;
const GAP = 10;
/** A cast is called out over the bunker: part of the screen's height over its middle. */
const CAST_Y = 0.26;
/** From a skill's button to the banner over it, and what is left to the screen's edge. */
const ABOVE = 120;
const EDGE = 16;
/** A player's own skills have these slots; others come along with them. */
const SLOTS = 4;
/** ms of battle time from one banner to the next. */
const APART = 500;
/** Seconds: a later banner waits for the one before to make way. */
const MAKE_WAY = 0.1;
const STAY = 1.5;
const FADE = 0.5;

/** Where banners of a kind appear, and by how much an earlier one moves. */
interface Place {
  x: number;
  y: number;
  away: number;
}

interface Skill {
  id: number;
  lv: number;
}

/** Says which skill the player cast, and what it did. */
export class SkillBanners {
  private readonly casts = new Set<Node>();
  private readonly damages = new Set<Node>();
  /** Casts that wait for their turn. */
  private readonly showPlayerSkill: PlayerSkillShow[] = [];
  /** Battle time from which the next banner of each kind may come. */
  private skillDamageTick1 = 0;
  private skillDamageTick2 = 0;

  constructor(private readonly icons: ScreenIcons) {}

  Clear(): void {
    this.showPlayerSkill.length = 0;
    this.skillDamageTick1 = this.skillDamageTick2 = 0;
  }

  /** One of each kind at a time, so that each can be read. Takes the damages as it shows them. */
  Update(tick: number, casts: readonly PlayerSkillShow[], damages: PlayerDamageReport[]): void {
    this.showPlayerSkill.push(...casts);
    if (this.showPlayerSkill.length && this.skillDamageTick1 <= tick) {
      this.skillDamageTick1 = tick + APART;
      this.showPlayerSkillCast(this.showPlayerSkill.shift()!);
    }
    if (damages.length && this.skillDamageTick2 <= tick) {
      this.skillDamageTick2 = tick + APART;
      this.showPlayerSkillDamage(damages.shift()!);
    }
  }

  /** Only the first strike of a cast, of the player's own side. */
  showPlayerSkillCast({ skillInfo, camp, dfId }: PlayerSkillShow): void {
    if (dfId > 0 || skillInfo.index >= SLOTS || camp === BattleConst.Camp_Enemy) return;
    const { ui_node } = this.icons;
    const place = { x: 0, y: CAST_Y * screen.h, away: 90 };
    if (ui_node) this.show(this.casts, ui_node, place, skillInfo, skillInfo.D.name);
  }

  showPlayerSkillDamage(report: PlayerDamageReport): void {
    const { damage, camp } = report;
    const { ui_node, skillPosNode } = this.icons;
    if (!damage || camp === BattleConst.Camp_Enemy || !ui_node) return;
    const buttons = skillPosNode?.toWorld();
    const { x, y } = buttons ? ui_node.toLocal(buttons.x, buttons.y + ABOVE) : { x: -screen.w, y: 0 };
    this.show(this.damages, ui_node, { x, y, away: 80 }, report, setNumberShow(Math.floor(damage)));
  }

  private show(shown: Set<Node>, holder: Node, { x, y, away }: Place, skill: Skill, text: string): void {
    const late = shown.size > 0;
    if (shown.size > 1) for (const old of shown) old.destroy();
    else for (const old of shown) tween(old).by(MAKE_WAY, { y: away }).start();
    const banner = makeBanner(skill, text);
    const edge = (screen.w - banner.w) / 2 - EDGE;
    banner.setPositionXY(Math.min(Math.max(x, -edge), edge), y);
    banner.opacity = 0;
    holder.add(banner);
    shown.add(banner);
    banner.atEnd(() => shown.delete(banner));
    tween(banner)
      .delay(late ? MAKE_WAY : 0)
      .set({ opacity: 255, scale: 0.6 })
      .to(0.15, { scale: 1 }, "backOut")
      .delay(STAY)
      .to(FADE, { opacity: 0 })
      .call(() => banner.destroy())
      .start();
  }
}

/** Its tile with its level, and a word beside it. */
function makeBanner({ id, lv }: Skill, text: string): Node {
  const banner = new Node("skillBanner");
  const write = (style: StyleName, words: string) => {
    const label = new Label(banner.add(new Node()));
    label.style = style;
    label.text = words;
    return label;
  };
  const icon = new Sprite(banner.add(new Node()));
  icon.node.setSize(ICON, ICON);
  const row = tab.skillPlayer[id];
  icon.pic = row ? `tex/ui/iconSkill/${id}` : "";
  const label = write("title", text);
  // The grey of the lowest quality would read as a failed cast.
  if (row && row.pz > 1) UIUtils.setItemLabColor(label, 2, row.pz);
  const word = label.node;
  banner.setSize(ICON + GAP + word.w, ICON);
  icon.node.x = (ICON - banner.w) / 2;
  word.x = (banner.w - word.w) / 2;
  write("levelOnCard", `${lv}`).node.setPositionXY(icon.node.x + ICON / 3, -ICON / 3);
  return banner;
}
