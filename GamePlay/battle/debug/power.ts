import { tab } from "#content/tab";
import { log } from "#engine/log";
import { getModel } from "#main/ModelManager";

/** By team and seat. */
type Breakdown = { [team: string]: { [seat: string]: unknown } };

/** What the power of each hero of a formation is made of; above it what the server says, if it was asked. */
export function printFtPowerByFm(type = 0, answer?: { str: string }): void {
  if (answer)
    for (const [team, seats] of Object.entries(JSON.parse(answer.str) as Breakdown))
      for (const [seat, power] of Object.entries(seats)) log(`\u001b[32mserver ${team}-${seat}`, JSON.stringify(power));
  const heroes = getModel("HeroesModel");
  for (const { heroId } of getModel("FormationModel").getHeroByFormationType(type)) {
    const hero = heroes.getDataById(heroId, type)!;
    log(`\u001b[33m${tab.heroBase[heroId]!.name}`, heroes.getHeroPower(hero, undefined, undefined, undefined, true));
  }
}
