// A suit on its shelf: who belongs to it, its skill, and what that does.
import { tab } from "#content/tab";
import { ShowDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N, Lang } from "#main/text";
import { suitSkillIcon, suitSkillLine } from "./rules/suitWords";
import { type ShelfUi, setTitle, showBoards } from "./showShelf";

/** What a skill is, by the suit's skillType, and its slip. */
export const skillKinds = {
  1: ["主动", "tex/ui/pill/red"],
  2: ["被动", "tex/ui/pill/purple"],
  3: ["强化", "tex/ui/pill/blue"],
} as const;
const TALENTED = 1;
/** Beside the skill there is room for so many. */
const BESIDE = 3;

/** `steps`: the stars whose effects are told; by default those around the present one. */
export function showSuit(ui: ShelfUi, id: number, steps?: readonly number[]): void {
  const model = getModel("TreasureModel");
  const { name, color, treasure, skillType, seeDes, type } = tab.treasureSuit[id]!;
  const star = model.getSuitStarLv(id) ?? 0;
  const whole = model.checkSuitActive(id);
  const here = treasure.filter((one) => model.getTreasureInfo(one)).length;
  setTitle(ui, color, Lang(name), whole ? format(I18N("{0}星"), star) : `${here}/${treasure.length}`);
  const talents = () => ShowDialog("treasure", "TreasureActiveDialog", { id: treasure[0]! });
  ui.plate.onTap(type === TALENTED ? talents : undefined);
  ui.ring.visible = whole;
  const looks = treasure.map((one) => ({ id: one, hideLevel: true, mood: whole ? ("sing" as const) : undefined }));
  const boards = [looks.slice(0, BESIDE), looks.slice(BESIDE)].filter(({ length }) => length);
  showBoards(ui, boards, color, whole, (one) => model.openTreaInfoPanel(one));
  ui.skill.visible = ui.skillKind.visible = true;
  ui.skill.show({ icon: suitSkillIcon(id), level: star, locked: !whole });
  ui.skill.onTap(() => ShowDialog("treasure", "TreasureSuitSkillDialog", { suitId: id }));
  const [word, pill] = skillKinds[skillType];
  ui.kindWord.text = I18N(word);
  ui.skillKind.pic = pill;

  const effects = (steps ?? (whole ? model.getSuitSkillDesList(id) : [])).map((from) => {
    const when = from === 1 ? Lang("TREASURE_SUIT_1") : format(Lang("TREASURE_SUIT_2"), from);
    return { when, does: suitSkillLine(id, from), off: from > star };
  });
  // Of some skills stars change only the numbers that nobody sees.
  const lines = effects
    .filter(({ does }, i) => !i || does !== effects[0]!.does)
    .map(({ when, does, off }) => ({ text: `${when}${does}`, off }));
  if (!lines.length) lines.push({ text: I18N(seeDes), off: false });
  ui.words.visible = true;
  ui.words.show(lines, ({ line }, { text, off }) => {
    line.text = text;
    line.node.opacity = off ? 130 : 255;
  });
}
