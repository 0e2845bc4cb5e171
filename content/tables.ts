import type { TableData } from "#content/tab";
import afk from "#content/tables/afk";
import attrDes from "#content/tables/attrDes";
import battle_fn from "#content/tables/battle_fn";
import bSetting from "#content/tables/bSetting";
import bullet_fc from "#content/tables/bullet_fc";
import bulletEffect from "#content/tables/bulletEffect";
import bzxz from "#content/tables/bzxz";
import camp from "#content/tables/camp";
import campAddition from "#content/tables/campAddition";
import campBonus from "#content/tables/campBonus";
import campInfo from "#content/tables/campInfo";
import chapter from "#content/tables/chapter";
import compose from "#content/tables/compose";
import cycle from "#content/tables/cycle";
import cycleConfig from "#content/tables/cycleConfig";
import effectOverturn from "#content/tables/effectOverturn";
import effectSpeed from "#content/tables/effectSpeed";
import errorCode from "#content/tables/errorCode";
import fbjm from "#content/tables/fbjm";
import ghboss from "#content/tables/ghboss";
import group from "#content/tables/group";
import handbook from "#content/tables/handbook";
import handbookaward from "#content/tables/handbookaward";
import heroArt from "#content/tables/heroArt";
import heroBase from "#content/tables/heroBase";
import heroExclusiveUp from "#content/tables/heroExclusiveUp";
import heroHang from "#content/tables/heroHang";
import heroLevel from "#content/tables/heroLevel";
import heroNpc from "#content/tables/heroNpc";
import heroStage from "#content/tables/heroStage";
import heroStar from "#content/tables/heroStar";
import item from "#content/tables/item";
import itemBase from "#content/tables/itemBase";
import itemBuy from "#content/tables/itemBuy";
import itemGift from "#content/tables/itemGift";
import itemTime from "#content/tables/itemTime";
import jssy from "#content/tables/jssy";
import mainBossStage from "#content/tables/mainBossStage";
import mainGun from "#content/tables/mainGun";
import mainIcon from "#content/tables/mainIcon";
import mapInfo from "#content/tables/mapInfo";
import minerScience from "#content/tables/minerScience";
import pace from "#content/tables/pace";
import pawn from "#content/tables/pawn";
import pawnRpl from "#content/tables/pawnRpl";
import potentate from "#content/tables/potentate";
import prompt from "#content/tables/prompt";
import reflashBuy from "#content/tables/reflashBuy";
import rogueMonster from "#content/tables/rogueMonster";
import role_fc from "#content/tables/role_fc";
import scD from "#content/tables/scD";
import setting from "#content/tables/setting";
import sf_fc from "#content/tables/sf_fc";
import show from "#content/tables/show";
import showitem from "#content/tables/showitem";
import skillAttr from "#content/tables/skillAttr";
import skillBase from "#content/tables/skillBase";
import skillBuff from "#content/tables/skillBuff";
import skillHero from "#content/tables/skillHero";
import skillObject from "#content/tables/skillObject";
import skillPlayer from "#content/tables/skillPlayer";
import skin from "#content/tables/skin";
import sound from "#content/tables/sound";
import stage from "#content/tables/stage";
import stageInfo from "#content/tables/stageInfo";
import stageResjb from "#content/tables/stageResjb";
import stageResjx from "#content/tables/stageResjx";
import subBase from "#content/tables/subBase";
import systemOpen from "#content/tables/systemOpen";
import talk from "#content/tables/talk";
import taskContent from "#content/tables/taskContent";
import taskDailyAward from "#content/tables/taskDailyAward";
import taskWeeklyAward from "#content/tables/taskWeeklyAward";
import tower from "#content/tables/tower";
import treasure from "#content/tables/treasure";
import treasureSkill from "#content/tables/treasureSkill";
import treasureSuit from "#content/tables/treasureSuit";
import unionHead from "#content/tables/unionHead";
import unionResearch from "#content/tables/unionResearch";
import unionScience from "#content/tables/unionScience";
import unionScienceA from "#content/tables/unionScienceA";
import vtuber from "#content/tables/vtuber";
import vtuberBreak from "#content/tables/vtuberBreak";
import vtuberLevel from "#content/tables/vtuberLevel";
import weapon from "#content/tables/weapon";
import weaponC from "#content/tables/weaponC";
import weaponL from "#content/tables/weaponL";
import weaponM from "#content/tables/weaponM";
import weaponY from "#content/tables/weaponY";
import weaponYUp from "#content/tables/weaponYUp";
import zrtj from "#content/tables/zrtj";

/** All tables, for fillTab. */
export const tables: { [name: string]: TableData } = {
  afk,
  attrDes,
  battle_fn,
  bSetting,
  bulletEffect,
  bullet_fc,
  bzxz,
  camp,
  campAddition,
  campBonus,
  campInfo,
  chapter,
  compose,
  cycle,
  cycleConfig,
  effectOverturn,
  effectSpeed,
  errorCode,
  fbjm,
  ghboss,
  group,
  handbook,
  handbookaward,
  heroArt,
  heroBase,
  heroExclusiveUp,
  heroHang,
  heroLevel,
  heroNpc,
  heroStage,
  heroStar,
  item,
  itemBase,
  itemBuy,
  itemGift,
  itemTime,
  jssy,
  mainBossStage,
  mainGun,
  mapInfo,
  minerScience,
  pace,
  pawn,
  pawnRpl,
  prompt,
  potentate,
  reflashBuy,
  rogueMonster,
  role_fc,
  scD,
  setting,
  sf_fc,
  show,
  showitem,
  skillAttr,
  skillBase,
  skillBuff,
  skillHero,
  skillObject,
  skillPlayer,
  skin,
  sound,
  stage,
  stageInfo,
  stageResjb,
  stageResjx,
  taskContent,
  taskDailyAward,
  taskWeeklyAward,
  talk,
  tower,
  treasure,
  treasureSkill,
  treasureSuit,
  unionHead,
  unionResearch,
  unionScience,
  unionScienceA,
  vtuber,
  vtuberBreak,
  vtuberLevel,
  weapon,
  weaponC,
  weaponL,
  weaponM,
  weaponY,
  weaponYUp,
  systemOpen,
  subBase,
  mainIcon,
  zrtj,
};
