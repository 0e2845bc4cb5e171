import { Piece } from "#engine/build";
import type { Names } from "#engine/prefab";
import { getModel } from "#main/ModelManager";
import { LangWithParam } from "#main/text";
import type { PlayerCard } from "#net/HttpUtils";
import { faceLook } from "#uikit/icons/faceLook";
import { setPowerNumberShow } from "#uikit/numbers";
import { nameOf } from "../../arena/playerNames";
import type { LineUp } from "../RollWarModel";
import type { teamBoardKids } from "./parts";

const SEATS = [1, 2, 3, 4, 5, 6];
const SKILLS = [0, 1, 2, 3];

/** A side of a match: who it is, and one of both teams at a time. */
export class TeamBoard extends Piece<Names<ReturnType<typeof teamBoardKids>>> {
  private teams: readonly LineUp[] = [];
  private team = 0;

  override ready(): void {
    this.ui.turn.onTap(() => this.showTeam(1 - this.team));
  }
  /** Somebody new stands there: their first team, once it is known. */
  begin(): void {
    this.ui.name.text = this.ui.power.text = "";
    this.teams = [];
    this.showTeam(0);
  }
  showPlayer(card: PlayerCard | undefined): void {
    const { ui } = this;
    ui.name.text = card ? nameOf(card) : "";
    ui.self.visible = card?.uid === getModel("UserModel").getUserId();
    // Both teams together count more than what the card knows.
    if (!this.teams.length) ui.power.text = card ? setPowerNumberShow(card.power) : "";
  }
  /** The team that was looked at stays. */
  showTeams(teams: readonly LineUp[]): void {
    this.teams = teams;
    this.ui.power.text = setPowerNumberShow(this.power);
    this.showTeam(this.team);
  }
  /** Of both teams; 0 until they are known. */
  get power(): number {
    return this.teams.reduce((sum, { ftPower = 0 }) => sum + ftPower, 0);
  }
  /** Whoever leads the first team. */
  get captain(): number {
    const heroes = Object.values(this.teams[0]?.hero ?? {});
    return heroes[0]?.id ?? 0;
  }

  private showTeam(team: number): void {
    const { ui } = this;
    this.team = team;
    const { id, hero = {}, skill = [], mainGunId: gun, laird, ftPower = 0 } = this.teams[team] ?? {};
    const otherPlayer = id !== getModel("UserModel").getUserId();
    ui.team.text = LangWithParam("ROLL_WAR_TEAM", [team + 1]);
    ui.teamPower.text = setPowerNumberShow(ftPower);
    ui.heroes.show(SEATS, ({ face }, seat) => {
      const who = hero[seat];
      if (!who) return face.clear();
      const { id: itemId = 0, level, star, HeroAwakenId: hangCode } = who;
      const { camp, job, ...look } = faceLook({ itemId, level, star, hangCode, otherPlayer });
      face.show(look);
    });
    ui.skills.show(SKILLS, (cell, slot) => {
      const id = skill[slot]?.id;
      cell.skill.pic = id ? `tex/ui/iconSkill/${id}` : "";
    });
    ui.gun.visible = !!(gun && laird);
    if (!gun || !laird) return;
    const { face, quality } = faceLook({ itemId: gun });
    ui.gun.show({ icon: face, quality, fills: true });
  }
}
