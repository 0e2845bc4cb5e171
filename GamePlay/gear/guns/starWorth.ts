// What a star is worth to a main gun, and to all others of the player.
import { tab } from "#content/tab";
import { getModel } from "#main/ModelManager";
import { format, I18N } from "#main/text";
import { written } from "#uikit/numbers";
import { gunSkills } from "#uikit/popups/panels/gunSkills";
import { powers, type StageChange } from "../../heroes/stages/stageChange";

interface Worth {
  icon: string;
  name: string;
  at: (star: number) => string;
}
const percent = (perMille = 0): string => `+${written(perMille / 10)}%`;
const whole = (perMille = 0): string => `+${Math.trunc(perMille / 10)}%`;

/** `star` says whether players see its worth as shares or as values. */
export function starWorth(gunId: number, star: number): Worth[] {
  const { aSt = [], hSt = [], mgAtk = [], mgHp = [] } = tab.heroBase[gunId]!;
  const shares = tab.heroStar[star]?.st === 2;
  const share = (at: number) => whole(tab.heroStar[at]?.ac);
  const value = (list: number[]) => (at: number) => `+${list[at - 1] ?? 0}`;
  const [fight, heart] = ["tex/ui/icon/fight", "tex/ui/icon/heart"];
  return [
    { icon: fight, name: I18N(shares ? "基础攻击" : "攻击"), at: shares ? share : value(aSt) },
    { icon: heart, name: I18N(shares ? "基础生命" : "生命"), at: shares ? share : value(hSt) },
    { icon: fight, name: I18N("全体主炮攻击"), at: (at) => percent(mgAtk[at - 1]) },
    { icon: heart, name: I18N("全体主炮生命"), at: (at) => percent(mgHp[at - 1]) },
  ];
}

/** What the star that a gun has just got changed. */
export function lastStar(id: number): StageChange {
  const heroes = getModel("HeroesModel");
  const { level, stage } = heroes.getData().laird;
  const { star } = heroes.getGunDataById(id);
  const gun = { id, level, stage, star };
  const power = (at: number) => heroes.getGunPower(gun, level, stage, at);
  const way = gunSkills(id).find(({ from }) => from === star);
  const { skillName, effDes } = tab.mainGun[way?.row ?? 0] ?? {};
  return {
    from: format(I18N("{0}星"), star - 1),
    to: format(I18N("{0}星"), star),
    cost: 0,
    changes: [
      powers("战力", power(star - 1), power(star)),
      ...starWorth(id, star).map(({ name, at }) => ({ name, before: at(star - 1), after: at(star) })),
    ],
    gift: way && { text: I18N(skillName!), skillId: way.skill, words: `${I18N(skillName!)}\n${I18N(effDes!)}` },
  };
}
