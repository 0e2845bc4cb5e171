import { getModel } from "#main/ModelManager";
import { ask } from "#net/ask";
import type { Habit } from "./playing/Habit";

const book = () => getModel("BookModel");
const team = () => getModel("FormationModel").getHeroArrayByFormationType();
const rideOf = (id: number) => getModel("HeroesModel").getHeroDataByHeroId(id)!.bookId;

/** Nobody on the team walks while a vehicle stands around, and whatever can be raised is. */
export default {
  door: "weaponY",
  glows: () =>
    team().some((id) => {
      const uuid = rideOf(id);
      return uuid ? book().checkCanUpByUuid(uuid) || book().checkCanUpLevel(uuid) : book().checkHaveNoEquipBook();
    }),
  visit() {
    for (const heroId of team()) {
      const free = book()
        .getListData()
        .find((vehicle) => !vehicle.heroId);
      if (!rideOf(heroId) && free) ask("HeroesServer", "BindBook", { heroId, bUuid: free.uuid });
      const uuid = rideOf(heroId);
      if (!uuid) continue;
      while (book().checkCanUpByUuid(uuid))
        ask("BookServer", "UpStar", { uuid, delUuids: book().getBoookUpCostT(book().getBookItemByUuid(uuid)!) });
      while (book().checkCanUpLevel(uuid)) ask("BookServer", "UpLevel", { id: uuid });
    }
  },
} satisfies Habit;
