// Both sides of a trial battle, which this device makes up: nobody's own heroes take part.
import { DEFAULT_PICTURE } from "#content/settings";
import { Setting, tab } from "#content/tab";
import { getModel } from "#main/ModelManager";
import { Lang } from "#main/text";
import type { Team } from "#proto/gen/messages";
import { SEATS } from "#shared/FormationUtils";
import {
  type BaseBattle,
  type BaseFighter,
  fill,
  getBattleBaseFighter,
  getBattleBaseInfo,
  skillsOf,
} from "#uikit/trialBattle";
import { BattleMode } from "../../../battle/sim/enums";
import { TRIAL, trialLevel, trialSkillLevel, trialStar } from "./trialRules";

export const trialBattleOf = (): BaseBattle =>
  getBattleBaseInfo(BattleMode.DrawShow, getModel("UserModel").getServerTime());

export function enemySide(stageId: number): BaseFighter {
  const { mz, tx, eskill = [], esLv = [], gwtssx = [], epzy, dfdengji = [], exj = [] } = tab.ysg[stageId]!;
  const side = getBattleBaseFighter();
  const avatar = tx ?? Setting[DEFAULT_PICTURE];
  Object.assign(side, { id: null, name: Lang(mz), avatar, avatarInfo: { avatar }, ftPower: 0 });
  // A level of 0 counts as unset here, while the levels and stars below replace only absent
  // entries.
  side.skill = skillsOf(
    eskill,
    eskill.map((_, i) => esLv[i] || TRIAL.skill),
  );
  // Rows for the same hero add up in one list: [7, 1, 50] and [7, 2, 30] leave two entries for
  // hero 7.
  for (const [hero, id, value] of gwtssx) {
    side.attrs.hero ??= {};
    (side.attrs.hero[hero] ??= { attr: [] }).attr.push({ id, value });
  }
  // The lists run parallel by index, so a short level or star list is filled up from TRIAL.
  fill(side, {
    who: epzy,
    level: epzy.map((_, i) => dfdengji[i] ?? TRIAL.level),
    star: epzy.map((_, i) => exj[i] ?? TRIAL.star),
    skillStage: getModel("HeroesModel").HeroMaxStage,
  });
  return side;
}

/** Everybody stands where the board shows them. */
export function ownSide(stageId: number, { grid, gunId, skills }: Team): BaseFighter {
  const side = getBattleBaseFighter();
  // The gun comes first, then the seats in the order of SEATS, 0 for an empty one. The key in grid
  // decides the place, not heroGridId.
  const who = [gunId, ...SEATS.map((seat) => grid[seat]?.heroId ?? 0)];
  side.avatarInfo = { avatar: side.avatar };
  side.ftPower = 0;
  fill(side, {
    who,
    level: who.map((id) => trialLevel(stageId, id)),
    star: who.map((id) => trialStar(stageId, id)),
    skillStage: getModel("HeroesModel").HeroMaxStage,
  });
  side.skill = Object.values(skills).flatMap(({ id }) => {
    const level = trialSkillLevel(stageId, id);
    // Each level has its step, and levels beyond the last step use the last: level 10 of 6 steps
    // reads index 5. Without steps the skill id becomes 0.
    const steps = tab.treasureSkill[id]?.skill ?? [];
    return skillsOf([steps[Math.min(level, steps.length) - 1]?.[1] ?? 0], [level]);
  });
  return side;
}
