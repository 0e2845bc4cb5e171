// A player as battles know them: also one of the company, and somebody who is not here.
import { tab } from "#content/tab";
import type { FighterHero, FighterSkill, Init, ServerFighterInfo } from "#proto/gen/messages";
import { battleHero, battleSystems } from "../../../GamePlay/heroes/power/battleRecord";
import { teamBonus } from "../../../GamePlay/heroes/power/powers";
import { heroSkills } from "../../../GamePlay/heroes/rules/heroSkills";
import type { Player } from "../../player";

type Team = Player["forms"]["forms"][number]["team"][number];
const nobody: Team = { grid: {}, gunId: 0, skills: {} };

/** A player's side of a battle: a team of this formation, of the main line's while that one was never saved. */
export function fighterOf(player: Player, now: number, formation = 0, index = 0): Init<ServerFighterInfo> {
  const { user, avatarInfo, heroes, forms } = player;
  const form = forms.forms.find(({ type }) => type === formation) ?? forms.forms[0]!;
  const team = form.team[index] ?? nobody;
  return {
    ...(battleSystems(player, now) as Init<ServerFighterInfo>),
    id: user.id,
    name: user.name,
    serverId: user.serverId,
    serveName: user.serverName,
    avatarInfo,
    ftPower: teamPower(player, team),
    hero: Object.fromEntries(Object.entries(team.grid).map(([seat, place]) => [seat, seated(player, place)])),
    laird: heroes.laird,
    mainGunId: team.gunId || undefined,
    skill: playerSkills(team.skills),
  };
}

function seated(player: Player, place: Team["grid"][number]): Init<FighterHero> {
  const { hero: owned, grids } = player.heroes;
  const hero = owned[place.heroId]!;
  const { id, star, skinId } = hero;
  const { level, stage } = grids[place.heroGridId]!;
  const { equips } = grids[place.heroEquipId]!;
  const skills = Object.values(heroSkills(id, star, stage)).map(({ Id, lock }) => ({ Id, lock }));
  return { ...(battleHero(player, hero) as Init<FighterHero>), id, level, stage, star, skinId, equips, skills };
}

const teamPower = (player: Player, team: Team): number =>
  Object.values(team.grid).reduce((sum, { power }) => sum + power, player.heroes.gunPower[team.gunId] ?? 0) +
  teamBonus(player, team);

/** In the order of the slots; an empty slot before a full one stays. */
function playerSkills(slots: Team["skills"]): Init<FighterSkill>[] {
  const skills: Init<FighterSkill>[] = [];
  for (const [slot, { id }] of Object.entries(slots)) {
    const [kind, skill] = tab.treasureSkill[id]?.skill?.[0] ?? [];
    if (kind === PLAYER_SKILL) skills[Number(slot) - 1] = { id: skill, level: 1 };
  }
  return Array.from(skills, (skill) => skill ?? {});
}
const PLAYER_SKILL = 2;
