import { BaseModel } from "#main/BaseModel";
import { getModel } from "#main/ModelManager";
import type { PlayerData } from "#main/playerData";
import type { BookItem, FormationGrid, OtherUserInfo } from "#proto/gen/messages";
import { getEquipInfo, ownPieces } from "../../battle/fighters/gear";
import { type HeroRecord, heroRecord } from "../models/records";
import { battleHero, battleSystems } from "../power/battleRecord";
import { heroPanel, type Panel } from "../rules/heroPanel";
import { heroSkills } from "../rules/heroSkills";

/** The player who was looked at last. */
export class OtherPlayerModel extends BaseModel {
  private data: OtherUserInfo | undefined;

  setOtherPlayerData(info: OtherUserInfo | undefined): void {
    this.data = info;
  }
  getOtherPlayerData(): OtherUserInfo | undefined {
    return this.data;
  }
  /** The main line's team, in the order of its seats. */
  getTeam(): FormationGrid[] {
    return Object.values(this.data?.formation?.team[0]?.grid ?? {}).filter(({ heroId }) => heroId);
  }
  /** A hero with the growth of the seat on which it grows. */
  getHeroDataById(heroId: number): HeroRecord | undefined {
    const hero = this.data?.hero[heroId];
    if (!hero) return undefined;
    const seat = this.getTeam().find((place) => place.heroId === heroId);
    const { level = 1, stage = 0 } = this.data!.grids[seat?.heroGridId ?? 0] ?? {};
    return {
      ...heroRecord(heroId, hero),
      level,
      stage,
      power: seat?.power ?? 0,
      skills: heroSkills(heroId, hero.star, stage),
      equips: this.data!.grids[seat?.heroEquipId ?? 0]?.equips ?? [],
    };
  }
  /** One of this player's vehicles. */
  getBookItemByUuid(uuid: string): BookItem | null {
    return this.data?.book?.items.find((item) => item.uuid === uuid) ?? null;
  }
  /** What a battle would make of the hero, with all that its owner has. */
  getOtherPlayerHeroBaseAttr(hero: HeroRecord): Panel {
    const { id, equips, level, stage, star } = hero;
    const { laird, grids, hero: all, ...systems } = this.data!;
    const data = { ...systems, heroes: { laird, grids, hero: all, gun: {}, gunPower: {} } } as PlayerData;
    const owner = battleSystems(data, getModel("UserModel").getServerTime());
    return heroPanel(
      { id, equips, level, stage, star, skills: Object.values(hero.skills), ...battleHero(data, hero) },
      { hero: {}, ...owner, laird: { level: laird?.level ?? 1, stage: laird?.stage ?? 0 } },
    );
  }
  /** The pieces of equipment, and what each is worth on this hero. */
  getEquipAttr({ id, stage, star, equips }: HeroRecord, { bonuses }: Panel) {
    const pieces = ownPieces(id, equips);
    const { weaponSingle } = getEquipInfo(
      { id, equips: pieces },
      { stage, star, lairdStage: this.data?.laird?.stage },
      bonuses,
    );
    return pieces.map((piece, i) => ({ ...piece, attr: weaponSingle[i]! }));
  }
}
