import { getModel } from "#main/ModelManager";
import { feature } from "../feature";
import { asJump, toTab } from "../shell/tabs/toTab";
import { addDetailTab } from "./detail/detailTabs";
import { GuidBookModel } from "./models/GuidBookModel";
import { HeroesModel } from "./models/HeroesModel";
import { HeroesServer } from "./models/HeroesServer";
import { OtherPlayerModel } from "./others/OtherPlayerModel";
import "./pieces";
import "./textStyles";
import { addSubTab } from "./subTabs";

export const models = { GuidBookModel, HeroesModel, OtherPlayerModel };
export const views = () => import("./screens");

feature({
  models,
  servers: { HeroesServer },
  views,
  data: {
    heroes: ["HeroesModel", "setData", "updateData"],
    heroPowers: ["HeroesModel", "updateHeroPowers", "updateHeroPowers"],
    skin: ["HeroesModel", "setSkinData", "updateSkin"],
    guidBook: ["GuidBookModel", "setData", "updateData"],
  },
  doors: {
    // The handbook lies in the list of heroes.
    heroHandbook: { open: toTab(2, () => asJump({ 1: 2 })) },
    player: {
      open: toTab(2, asJump),
      redDot: {
        changeModels: ["ItemModel", "BagModel", "HeroesModel", "FormationModel", "BookModel"],
        detectFuc: () => getModel("HeroesModel").getRedCount(),
      },
    },
  },
});

addSubTab(1, {
  group: "heroesView",
  layer: "HeroesLevelLayer",
  red: () => getModel("HeroesModel").getLevelRedPoint(),
});
addSubTab(2, {
  group: "heroesView",
  layer: "HeroesListLayer",
  red: () => getModel("HeroesModel").getListRedPoint(),
});
addDetailTab(1, { group: "heroesView", layer: "HeroDetailDialog_Level", red: () => false });
addDetailTab(2, {
  group: "heroesView",
  layer: "HeroDetailDialog_Star",
  red: (id) => getModel("HeroesModel").getStarRed(id) || getModel("HeroesModel").checkHang(id) === 1,
});
addDetailTab(3, {
  group: "heroesView",
  layer: "HeroDetailDialog_Hang",
  red: (id) => getModel("HeroesModel").checkUpHang(id) === 1,
});
addDetailTab(5, {
  group: "heroesView",
  layer: "HeroDetailDialog_Skin",
  red: (id) => getModel("HeroesModel").getHeroSkinRedByHeroId(id),
});
