/*
 * Turns what a player has saved into one side of a battle. The formation names the heroes by seat;
 * each is put together from the hero itself and from the grids that its seat points to, and the
 * skills are brought into the form that the message wants.
 */
import { tab } from "#content/tab";
import type { FighterSkill, Init, ServerFighterInfo } from "#proto/gen/messages";
import { heroSkills } from "../GamePlay/heroes/rules/heroSkills";
import type { Player } from "./player";
import { activeSkins } from "./power";

/** A player's side of a battle: the team of a formation, of the main line's when that one was never saved. */
export function fighterOf(player: Player, formation = 0, index = 0): Init<ServerFighterInfo> {
  const { user, avatarInfo, heroes, forms, guidBook, skin } = player;
  const { team } = forms.forms.find((form) => form.type === formation) ?? forms.forms[0]!;
  // A team that is not there gives a side without heroes or player skills. Gun 0 is sent as
  // undefined.
  const { grid = {}, gunId = 0, skills = {} } = team[index] ?? {};
  const hero = Object.entries(grid).map(([seat, { heroId, heroGridId, heroEquipId }]) => {
    const { level, stage } = heroes.grids[heroGridId]!;
    // Equipment may come from another grid than level and stage do.
    const { equips } = heroes.grids[heroEquipId]!;
    const { star, skinId, HeroAwakenId, HeroAwakenProgress } = heroes.hero[heroId]!;
    const grown = { level, stage, star, skinId, HeroAwakenId, HeroAwakenProgress };
    return [seat, { id: heroId, ...grown, equips, skills: skillSlots(heroId, star, stage) }];
  });
  return {
    id: user.id,
    name: user.name,
    avatarInfo,
    ftPower: user.power,
    hero: Object.fromEntries(hero),
    laird: heroes.laird,
    mainGunId: gunId || undefined,
    guns: Object.fromEntries(Object.values(heroes.gun).map(({ id, star }) => [id, { star }])),
    skill: playerSkills(skills),
    skills: [],
    guidBook,
    skinIds: activeSkins(skin),
  };
}

/** In the order of the slots; an empty slot before a full one stays. */
function playerSkills(slots: { [slot: number]: { id: number } }): Init<FighterSkill>[] {
  const skills: Init<FighterSkill>[] = [];
  for (const [slot, { id }] of Object.entries(slots)) {
    const [kind, skill] = tab.treasureSkill[id]?.skill?.[0] ?? [];
    // Slots count from 1. If only slot 3 is filled, the skill lands at index 2, behind two holes.
    if (kind === PLAYER_SKILL) skills[Number(slot) - 1] = { id: skill, level: 1 };
  }
  // A plain map would skip the holes; Array.from visits them, so each becomes an empty object.
  return Array.from(skills, (skill) => skill ?? {});
}
const PLAYER_SKILL = 2;

const skillSlots = (hero: number, star: number, stage: number) =>
  Object.values(heroSkills(hero, star, stage)).map(({ Id, lock }) => ({ Id, lock }));
