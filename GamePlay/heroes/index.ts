import { getModel } from "#main/ModelManager";
import { feature } from "../feature";
import { asJump, toTab } from "../shell/tabs/toTab";
import { addDetailTab } from "./detail/detailTabs";
import { HeroDetailDialog } from "./detail/HeroDetailDialog";
import { HeroDetailDialog_Level } from "./detail/HeroDetailDialog_Level";
import { HeroesView } from "./HeroesView";
import { HeroAttrDetail } from "./hints/HeroAttrDetail";
import { HeroAttrHint } from "./hints/HeroAttrHint";
import { HeroesCampUpDialog } from "./hints/HeroesCampUpDialog";
import { HeroJobHint } from "./hints/HeroJobHint";
import { HeroesLevelLayer } from "./levels/HeroesLevelLayer";
import { GuidBookModel } from "./models/GuidBookModel";
import { HeroesModel } from "./models/HeroesModel";
import { HeroesServer } from "./models/HeroesServer";
import "./pieces";
import "./textStyles";
import { HeroesShowDialog } from "./show/HeroesShowDialog";
import { skillDetail } from "./skills/skillDetail";
import { skillStarDetail } from "./skills/skillStarDetail";
import { HeroesStage2Dialog } from "./stages/HeroesStage2Dialog";
import { HeroesStageDialog } from "./stages/HeroesStageDialog";
import { HeroStageDialog } from "./stages/HeroStageDialog";
import { HeroDetailDialog_Star } from "./stars/HeroDetailDialog_Star";
import { HeroesStarDialog } from "./stars/HeroesStarDialog";
import { addSubTab } from "./subTabs";

export const models = { GuidBookModel, HeroesModel };
export const views = {
  HeroAttrDetail,
  HeroAttrHint,
  HeroDetailDialog,
  HeroDetailDialog_Level,
  HeroDetailDialog_Star,
  HeroesCampUpDialog,
  HeroesLevelLayer,
  HeroesShowDialog,
  HeroesStage2Dialog,
  HeroesStageDialog,
  HeroesStarDialog,
  HeroesView,
  HeroJobHint,
  HeroStageDialog,
  skillDetail,
  skillStarDetail,
};

feature({
  models,
  servers: { HeroesServer },
  views,
  data: {
    heroes: ["HeroesModel", "setData", "updateData"],
    heroPowers: ["HeroesModel", null, "updateHeroPowers"],
    skin: ["HeroesModel", "setSkinData", "updateSkin"],
    guidBook: "GuidBookModel",
  },
  doors: {
    player: {
      open: toTab(2, asJump),
      redDot: {
        changeModels: ["ItemModel", "HeroesModel", "FormationModel"],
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
addDetailTab(1, { group: "heroesView", layer: "HeroDetailDialog_Level", red: () => false });
addDetailTab(2, {
  group: "heroesView",
  layer: "HeroDetailDialog_Star",
  red: (id) => getModel("HeroesModel").getStarRed(id),
});
