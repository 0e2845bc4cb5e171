// A round that was fought: who was left of the winners; the others have waved a white flag.
import { box, label, row, sprite, type Ui } from "#engine/prefab";
import { ShowDialog } from "#main/BaseView";
import { Lang } from "#main/text";
import { faceLook } from "#uikit/icons/faceLook";
import { heroFace, several, squareButton } from "#uikit/pieces";
import type { BattleResultRecord, BattleSideStat, HeroStat } from "../../battle/sim/types";
import { teamsOfRound } from "../duel/logs/teamsOfRound";

/** Beside so many there is room for a flag; one more may still have a large face. */
const FEW = 4;
const [LARGE, LESS, SMALL] = [112, 108, 80];
const team = (side: number, gap: number) =>
  several({ gap }, box({ w: side, h: side }, { face: heroFace({ w: side, h: side }) }));
const flag = () => sprite("tex/ui/championship/flag", { w: 82, h: 112 });

export const roundCard = box(
  { w: 624, h: 208 },
  {
    ground: box({ pic: "tex/ui/championship/redSide", w: "fill", h: "fill" }, {}),
    round: label("", "heading", { left: 24, right: 110, top: 18, align: "left", fit: "shrink" }),
    numbers: squareButton("tex/ui/championship/chart", { color: "second", small: true, right: 12, top: 8 }),
    _who: row(
      { left: 22, right: 22, bottom: 18, h: LARGE, gap: 12 },
      {
        ownFlag: flag(),
        before: box({ w: "fill", h: 1 }, {}),
        few: team(LARGE, 10),
        five: team(LESS, 8),
        many: team(SMALL, 3),
        after: box({ w: "fill", h: 1 }, {}),
        enemyFlag: flag(),
      },
    ),
  },
);

/** Heroes in their order, then the gun. */
const left = (side: BattleSideStat | undefined): Partial<HeroStat>[] =>
  side ? [...side.hero, ...side.gun.slice(0, 1)].filter(({ hp }) => hp) : [];

/** `i`: the round, from 0. */
export function fillRound(cell: Ui<typeof roundCard>, rounds: readonly BattleResultRecord[], i: number): void {
  const round = rounds[i]!;
  const { win } = round;
  const standing = left(teamsOfRound(rounds, i)[win ? 0 : 1]);
  const isFew = standing.length <= FEW;
  cell.ground.pic = `tex/ui/championship/${win ? "red" : "blue"}Side`;
  cell.round.text = Lang(`ROLL_ARENA_MAIN_${29 + i}`);
  cell.numbers.onTap(() => ShowDialog("common", "CommonBattleCountDialog", round));
  cell.before.visible = !win;
  cell.after.visible = win;
  cell.ownFlag.visible = !win && isFew;
  cell.enemyFlag.visible = win && isFew;
  const team = isFew ? cell.few : standing.length === FEW + 1 ? cell.five : cell.many;
  for (const one of [cell.few, cell.five, cell.many]) one.visible = one === team;
  team.show(standing, ({ face }, { id: itemId = 0, skinId }) =>
    // Only who it is.
    face.show({ ...faceLook({ itemId, skinId, hideLevel: true }), camp: "", job: "", stars: undefined }),
  );
}
