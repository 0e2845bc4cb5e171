// A player as battles know them: also one of the company, and somebody who is not here.
import { tab } from "#content/tab";
import type { FighterHero, FighterSkill, Init, ServerFighterInfo } from "#proto/gen/messages";
import { RET } from "#proto/RET";
import { FormationType } from "#shared/FormationType";
import { battleHero, battleSystems } from "../../../GamePlay/heroes/power/battleRecord";
import { teamBonus } from "../../../GamePlay/heroes/power/powers";
import { heroSkills } from "../../../GamePlay/heroes/rules/heroSkills";
import { campOnly } from "../../../GamePlay/pve/tower/towerRules";
import { castLevel } from "../../../GamePlay/treasures/rules/treasureRules";
import { type Call, Refusal } from "../../Feature";
import type { Player } from "../../player";

type Team = Player["forms"]["forms"][number]["team"][number];
/** Where a team was never saved: the attacking ones of the duels defend, and play for the championship. */
const { DuelAttack, DuelDefense, WarRoll } = FormationType;
const standsIn: { [formation: number]: FormationType | undefined } = {
  [DuelDefense]: DuelAttack,
  [WarRoll]: DuelAttack,
};
const nobody: Team = { grid: {}, gunId: 0, skills: {} };

/** A team of this formation, of the main line's while that one was never saved. */
export function teamOf({ forms }: Player, formation = 0, index = 0): Team {
  const saved = (wanted: number | undefined) => forms.forms.find(({ type }) => type === wanted);
  const form = saved(formation) ?? saved(standsIn[formation]) ?? forms.forms[0]!;
  return letIn(form.team[index] ?? nobody, formation);
}

/** A player's side of a battle. */
export function fighterOf(player: Player, now: number, formation = 0, index = 0): Init<ServerFighterInfo> {
  const { user, avatarInfo, heroes } = player;
  const team = teamOf(player, formation, index);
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
    skill: playerSkills(team.skills, player),
  };
}

/** The towers of the camps are for their own heroes. */
function letIn(team: Team, formation: number): Team {
  const camp = campOnly(formation);
  if (!camp) return team;
  const own = Object.entries(team.grid).filter(([, { heroId }]) => tab.heroBase[heroId]!.lb2 === camp);
  return { ...team, grid: Object.fromEntries(own) };
}

/** The player's side of a battle that begins now. Nobody fights alone. */
export function lineUp({ player, now }: Call, formation: number, index = 0): Init<ServerFighterInfo> {
  const fighter = fighterOf(player, now, formation, index);
  if (!Object.keys(fighter.hero ?? {}).length) throw new Refusal(RET.Refused);
  return fighter;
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
function playerSkills(slots: Team["skills"], { Treasures }: Player): Init<FighterSkill>[] {
  const skills: Init<FighterSkill>[] = [];
  for (const [slot, { id }] of Object.entries(slots)) {
    const level = castLevel(id, Treasures.treasure);
    const [kind, skill] = tab.treasureSkill[id]?.skill[level - 1] ?? [];
    if (kind === PLAYER_SKILL) skills[Number(slot) - 1] = { id: skill, level };
  }
  return Array.from(skills, (skill) => skill ?? {});
}
const PLAYER_SKILL = 2;
