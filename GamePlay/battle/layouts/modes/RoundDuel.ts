import { Setting } from "#content/tab";
import { BattleState } from "../../sim/enums";
import type {
  BattleAgent,
  BattleResultRecord,
  BattleSideStat,
  FighterHeroInfo,
  FighterUnitInfo,
  HeroStat,
  ServerFighterInfo,
} from "../../sim/types";
import { idle } from "../common/attacks";
import { seconds } from "../common/result";
import { BattleLogic_Arena_Creater } from "./BattleLogic_Arena_Creater";

/** Setting: the buff of a line-up that has won a round, 0 for none. */
const WINNER_BUFF = 4404;

/**
 * A match over several rounds, each a battle between the line-ups in play. Who wins a round stays with what is left; the
 * other side sends its next line-up. Two rounds won win the match. The match itself lives in the server's record.
 */
export abstract class RoundDuel extends BattleLogic_Arena_Creater {
  override OnBorn(agent: BattleAgent, { addBuff = [] }: FighterUnitInfo): void {
    for (const buff of addBuff) this.CreateBuff(undefined, agent, buff);
  }

  /** Time only ends a round: it goes to who has more agents left, has dealt more, or is stronger. */
  override CheckBattleWinner(): boolean {
    const left = this.heros.size - this.enemyHeros.size;
    if (this.isSurrender || !this.heros.size) return false;
    if (left) return left > 0;
    const dealt = this.damageOf(1) - this.damageOf(2);
    if (dealt) return dealt > 0;
    const [self, enemy] = this.battleInfo.fighters;
    return (self?.ftPower ?? 0) > (enemy?.ftPower ?? 0);
  }

  /** A gun's damage counts twice, on both sides alike. */
  private damageOf(camp: 1 | 2): number {
    let sum = (camp === 1 ? this.cannon : this.enemyCannon)?.damageCount ?? 0;
    for (const agent of this.agents.values()) if (agent.camp === camp) sum += agent.damageCount;
    return sum;
  }

  override OnBattleEnd(): void {
    this.state = BattleState.Over;
    for (const hero of this.heros.values()) idle(this, hero);
    const win = this.CheckBattleWinner();
    this.win = win;
    const { tick, battleInfo } = this;
    const stat = this.countSides();
    const server = battleInfo.serverInfo!;
    const match = (server.battleResult ??= { win, id: battleInfo.id, battleTime: 0, totalTime: 0, rounds: [] });
    const wins = (server.winRound ??= [0, 0]);

    const round: BattleResultRecord = { win, tick, battleTime: seconds(tick), totalTime: 0, stat };
    match.rounds!.push(round);
    match.totalTime = match.battleTime += round.battleTime;
    wins[win ? 0 : 1]++;
    if (win) server.targetIndex = (server.targetIndex ?? 0) + 1;
    else server.ownerIndex = (server.ownerIndex ?? 0) + 1;
    this.carryOver(win, stat);
    if (Math.max(...wins) < 2) return;
    match.win = wins[0] === 2;
    this.battleResult = match;
  }

  /** The line-up in play of the player's side, or of the other. */
  protected lineUp(own: boolean): ServerFighterInfo | undefined {
    const { owner, target, ownerIndex = 0, targetIndex = 0 } = this.battleInfo.serverInfo!;
    return own ? owner[ownerIndex] : target[targetIndex];
  }

  /** The winner goes on with what it has left and a buff; who takes the loser's place comes fresh and without. */
  protected carryOver(win: boolean, stat: BattleSideStat[]): void {
    const winner = this.lineUp(win);
    if (winner) extendHp(stat[win ? 0 : 1]!, winner);
    const next = this.lineUp(!win);
    if (next) next.buffers = [];
  }

  /** A hero never leaves a round with more than it came with. */
  override countHeroDamage(info: FighterHeroInfo, hero: BattleAgent): HeroStat {
    const stat = super.countHeroDamage(info, hero);
    return { ...stat, hp: Math.min(info.hp ?? 100, stat.hp) };
  }
}

/** The dead do not come back, and neither does a destroyed gun. */
function extendHp({ hero: heros, gun: [gun] }: BattleSideStat, lineUp: ServerFighterInfo): void {
  const gunRecord = lineUp.guns?.[lineUp.mainGunId!] as { hp?: number } | undefined;
  if (gun && gun.hp <= 0) lineUp.mainGunId = undefined;
  else if (gun && gunRecord) gunRecord.hp = gun.hp;
  for (const { gridId, hp } of heros) {
    const hero = lineUp.hero[gridId];
    if (hp <= 0) delete lineUp.hero[gridId];
    else if (hero) hero.hp = hp;
  }
  if (Setting[WINNER_BUFF]) lineUp.buffers = [Setting[WINNER_BUFF]];
}
