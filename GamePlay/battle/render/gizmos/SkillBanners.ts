import { tab } from "#content/tab";
import { Node } from "#engine/Node";
import { Box, Sprite } from "#engine/Sprite";
import { screen } from "#engine/screen";
import { Label } from "#engine/text/Label";
import { tween } from "#engine/tween";
import { setNumberShow } from "#uikit/numbers";
import { BattleConst } from "../../sim/BattleConst";
import type { PlayerDamageReport, PlayerSkillShow } from "../../sim/skill/types";
import type { ScreenIcons } from "./ScreenIcons";

const WIDTH = 300;
const HEIGHT = 72;
const ICON = 84;
const TEXT_X = 36;
/** From a skill's button to the banner over it, and what is left to the screen's edge. */
const ABOVE = 120;
const EDGE = 16;
/** A player's own skills have these slots; others come along with them. */
const SLOTS = 4;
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

/** Says which skill the player cast, and what it did. */
export class SkillBanners {
  private readonly casts = new Set<Node>();
  private readonly damages = new Set<Node>();

  constructor(private readonly icons: ScreenIcons) {}

  /** Only the first strike of a cast, of the player's own side. */
  showPlayerSkillCast({ skillInfo, camp, dfId }: PlayerSkillShow): void {
    if (dfId > 0 || skillInfo.index >= SLOTS || camp === BattleConst.Camp_Enemy) return;
    const { ui_node } = this.icons;
    if (ui_node) this.show(this.casts, ui_node, { x: 15, y: 0.2 * screen.h, away: 90 }, skillInfo.id, skillInfo.D.name);
  }

  showPlayerSkillDamage({ id, damage, camp }: PlayerDamageReport): void {
    const { ui_node, skillPosNode } = this.icons;
    if (!damage || camp === BattleConst.Camp_Enemy || !ui_node) return;
    const button = skillPosNode?.toWorld();
    const at = button ? ui_node.toLocal(button.x, button.y + ABOVE) : { x: -screen.w, y: 0 };
    const edge = (screen.w - WIDTH) / 2 - EDGE;
    const place = { x: Math.min(Math.max(at.x, -edge), edge), y: at.y, away: 80 };
    this.show(this.damages, ui_node, place, id, setNumberShow(Math.floor(damage)));
  }

  private show(shown: Set<Node>, holder: Node, { x, y, away }: Place, skill: number, text: string): void {
    const late = shown.size > 0;
    if (shown.size > 1) for (const old of shown) old.destroy();
    else for (const old of shown) tween(old).by(MAKE_WAY, { y: away }).start();
    const banner = makeBanner(skill, text);
    banner.setPositionXY(x, y);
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

function makeBanner(skill: number, text: string): Node {
  const banner = new Node("skillBanner");
  const panel = new Box(banner.add(new Node()));
  panel.node.setSize(WIDTH, HEIGHT);
  panel.pic = "tex/ui/pill/tip";
  const icon = new Sprite(banner.add(new Node()));
  icon.node.setSize(ICON, ICON);
  icon.node.x = (ICON - WIDTH) / 2;
  icon.pic = tab.skillPlayer[skill] ? `tex/ui/iconSkill/${skill}` : "";
  const label = new Label(banner.add(new Node()));
  label.style = "tip";
  label.text = text;
  label.node.x = TEXT_X;
  return banner;
}
