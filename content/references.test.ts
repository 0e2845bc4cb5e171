// Whatever tables and code name must exist: rows, items, pictures, sounds, skeletons, screens and texts.
import { readdirSync, readFileSync } from "node:fs";
import { beforeAll, expect, test } from "vitest";
import type { BundleIndex } from "#engine/assets";
import { getItemCfg } from "#shared/itemRows";
import * as items from "./items";
import { fillTab, type TableData, tab } from "./tab";
import { tables } from "./tables.gen";

const all = tab as any as Record<string, Record<string, any>>;
const root = "built/bundles";
const json = (path: string) => JSON.parse(readFileSync(path, "utf8"));
const assets = new Set<string>();
const texts = new Set<string>();

beforeAll(() => {
  fillTab(tables);
  const names = readdirSync(root).filter((name) => readdirSync(`${root}/${name}`).length);
  const bundles = names.map((name) => [name, json(`${root}/${name}/index.json`)] as [string, BundleIndex]);
  const file = (bundle: string, path: string) =>
    json(`${root}/${bundle}/${bundles.find(([name]) => name === bundle)![1].files[path]!.file}`);
  for (const [, { pictures, atlases, files }] of bundles)
    for (const path of [pictures, atlases, files].flatMap(Object.keys)) assets.add(path);
  for (const key in file("localization_Chinese", "texts")) texts.add(key);
  // The build counts the pictures of animations.
  const built: Record<string, TableData> = file("configs", "tables_Chinese");
  for (const name of ["role_fc", "sf_fc", "bullet_fc"]) Object.assign(all[name]!, built[name]!.rows);
});

type Pick = (value: any, row?: any, id?: string) => unknown;
/** Tables and their fields; what these name: rows of a table, items, units, or the asset at a path with the value for "*". */
type Rule = [tables: string, fields: string, target: string, pick?: Pick];
const first: Pick = (list) => list.map((entry: unknown[]) => entry[0]);
const second: Pick = (list) => list.map((entry: unknown[]) => entry[1]);
const head: Pick = (entry) => entry[0];
/** Of [kind, id]. */
const ofKind =
  (kind: number): Pick =>
  (list) =>
    list.filter((part: number[]) => part[0] === kind).map((part: number[]) => part[1]);

/** What an activity offers, by its type; all others have tasks. */
const offered: { [acType: number]: string } = {
  4: "monthCard",
  6: "cashGift",
  7: "dailyRecharge",
  8: "dailyDiscount",
  5: "fundConfig",
  10: "seasonFund",
  12: "carnival",
  16: "adShow",
  18: "campSign",
  19: "digConfig",
  21: "scoreAct",
  22: "cashGift",
};
function offers(target: string): Pick {
  const typeOf = (id = "") => Object.values(all.activityOpen!).find(({ actId }) => actId === Number(id))?.acType;
  return (list, _row, id) => ((offered[typeOf(id)] ?? "actTask") === target ? list : []);
}

const rules: Rule[] = [
  // Units and their skills.
  ["heroBase", "art", "heroArt"],
  ["heroBase pawn", "s1 s2 s3 s4", "skillBase"],
  ["heroBase", "s1 s2 s3 s4", "tex/ui/iconSkill/*"],
  ["heroBase", "jn", "skillBase", first],
  ["heroBase", "mainGun", "mainGun", second],
  ["heroBase", "weapon", "weapon"],
  ["heroBase", "lb2", "camp"],
  ["heroBase", "fr", "item"],
  ["heroArt", "art", "role_fc"],
  ["heroArt", "fe", "bulletEffect"],
  ["heroArt", "cx hitE", "sf_fc"],
  ["pawn", "heroA", "heroArt"],
  ["pawn", "coinE", "sf_fc", head],
  ["pawnRpl", "replace", "pawn"],
  ["mainGun", "skill", "skillBase"],
  ["mainGun", "fe addFe", "bulletEffect"],
  ["mainGun", "effRplc", "sf_fc"],
  ["skin", "heroID", "heroBase"],
  ["skin", "heroArt", "heroArt"],
  ["heroHang", "icon", "tex/ui/heroHang/*"],
  ["skillBase", "skill", "skillHero", ofKind(1)],
  ["skillBase", "skill", "skillAttr", ofKind(3)],
  ["skillBase", "fh", "heroBase"],
  ["skillAttr", "skill", "skillHero", second],
  ["skillAttr", "ta", "heroBase"],
  ["skillAttr", "ca", "camp"],
  ["skillPlayer", "skills", "skillPlayer"],
  ["skillHero skillPlayer skillObject", "b1", "skillBuff"],
  ["skillHero skillPlayer skillObject", "p1", "unit", head],
  ["skillHero skillPlayer", "ob", "skillObject", (ob) => (Array.isArray(ob) ? first(ob, 0) : ob)],
  ["skillHero", "fE", "bulletEffect"],
  ["skillHero skillPlayer", "ef ebu ebm ebd efu efm efd hitE1", "sf_fc"],
  ["skillBuff skillObject", "efu efd", "sf_fc"],
  ["skillBuff", "buc", "skillBuff", (buc) => buc[1]],
  ["skillBuff", "afc", "bulletEffect"],
  ["skillBuff", "ca", "role_fc"],
  ["bulletEffect", "res", "bullet_fc"],
  ["bulletEffect", "hitE", "sf_fc"],
  // Stages and waves.
  ["stage tower jssy ghboss mainBossStage rogueMonster stageResjb stageResjx", "sc", "mapInfo"],
  ["stage tower jssy ghboss mainBossStage rogueMonster stageResjb stageResjx", "gwbd", "pawn", first],
  ["stage", "ak", "stageInfo"],
  ["stage", "adl", "chest"],
  ["stage mainBossStage stageResjb stageResjx", "duc", "prompt", first],
  ["mainBossStage", "icon", "tex/ui/heroIcon/*"],
  ["mainBossChapter", "pic", "tex/hero/*"],
  ["mainBossChapter", "auto", "mainBossAuto"],
  ["mainBossChapter", "talent", "Talent"],
  ["mainBossChapter mainBossAuto", "item", "item"],
  ["mainBossChapter mainBossStage", "award", "item", first],
  ["stageResjb stageResjx", "reward rewards", "item", first],
  ["stageResjb stageResjx", "zp hs", "heroBase"],
  ["stage", "help", "heroNpc", head],
  ["ghboss jssy stageResjx", "wave boss", "stageInfo"],
  ["ghboss", "lb2", "camp", first],
  ["jssy", "gwtssx", "pawn", first],
  ["mainBossStage", "wave", "heroNpc", (wave) => wave.slice(1)],
  ["stageResjb", "gw1 mb", "pawn"],
  ["stageResjx", "xl", "heroBase"],
  ["stageInfo", "npc building", "pawn", (list, { if_G }) => (if_G ? [] : first(list, 0))],
  ["stageInfo", "npc", "group", (list, { if_G }) => (if_G ? first(list, 0) : [])],
  ["group", "npc", "pawn", (lines) => lines.map((line: number[]) => line[4])],
  ["cycle", "mlWave wave", "stageInfo"],
  ["cycle", "yx", "pawn"],
  ["cycle", "pawnReplace", "pawnRpl"],
  ["cycleConfig", "cycle", "cycle"],
  ["chapter", "stage1 stage2", "stage"],
  ["afk", "stage", "stage"],
  ["pace", "heroes", "heroBase"],
  ["mapInfo", "sc", "tex/bg/*/bg"],
  ["mapInfo", "scD", "scD"],
  ["scD", "art", "sf_fc"],
  ["prompt", "art", "tex/hero/*"],
  ["prompt", "bj", "tex/ui/card/*"],
  ["prompt", "jn", "skillBase"],
  ["sound", "sound", "*"],
  ["talk", "image", "tex/hero/*"],
  ["unionHead", "icon", "tex/ui/headIcon/*"],
  ["unionLimit", "pic", "tex/union/hat/*"],
  ["unionScience unionResearch", "icon", "tex/kitchen/*"],
  ["unionScience unionScienceA unionResearch", "cost", "item", head],
  ["unionEntrance", "systemId", "systemOpen"],
  ["unionRedbg", "item", "item"],
  ["unionRedbg", "award", "item", head],
  ["unionHG", "reward", "item", head],
  ["unionDonate", "cost", "item", head],
  // Items and what is given or paid.
  ["afk stage", "award", "item", first],
  ["chapter", "Re", "item", first],
  ["itemGift unionHT", "reward", "item", first],
  ["floorAward", "tower tower1 tower2 tower3 tower4", "item", first],
  ["towerD", "jl1 jl2 jl3 jl4", "item", first],
  ["towerJD towerJ towerZ tower1", "jd reward sA", "item", first],
  ["itemBuy", "prN", "item", first],
  ["shop", "item cost", "item", head],
  ["shopType", "coin", "item", second],
  ["reflashBuy", "cost", "item", first],
  ["taskContent taskDailyAward taskWeeklyAward", "aw", "item", first],
  ["reflashBuy", "itemF", "item"],
  ["compose", "material result", "item"],
  ["compose", "condition", "systemOpen"],
  ["item chest", "icon", "tex/ui/item/*"],
  ["chest", "bic", "tex/ui/main/*"],
  ["chest", "get", "systemOpen"],
  ["chestObtain", "ob", "chest"],
  ["chestlang", "la", "item", first],
  ["item", "get get1 condition", "systemOpen"],
  ["item", "jumpA", "mainIcon", first],
  ["item", "hero mainGun", "heroBase"],
  ["item", "fastUse", "itemGift"],
  ["item", "fastCash", "cashGift"],
  ["cashGift", "gift", "item", first],
  ["dailyDiscount", "goods price2", "item", head],
  ["dailyRecharge", "rewards", "item", first],
  ["cashGift", "rechargeId", "recharge"],
  ["cashGift", "showSkill", "jssy"],
  ["cashGift", "giftVis", "cashGift"],
  ["cashGift", "adBuy", "advertiseAdd"],
  ["monthCard", "payId", "recharge"],
  ["firstRecharge", "rechargeId", "recharge"],
  ["firstRecharge", "gift", "item", (days) => days.flatMap((gifts: unknown[]) => first(gifts))],
  ["firstRecharge", "skillShow", "jssy"],
  ["dnmGift", "recharge", "recharge"],
  ["seasonFund", "rechargeId", "recharge"],
  ["seasonFund", "closeReward", "item", head],
  ["seasonFundReward", "freeGift payGift", "item", first],
  ["seasonFundTask", "button", "systemOpen"],
  ["fundConfig", "recharge", "recharge"],
  ["fundConfig", "fund", "fund"],
  ["fund", "giftF giftP", "item", first],
  ["dnmGift", "gift giftN", "item", first],
  ["vip", "award", "item", first],
  ["vip", "privilege", "Talent"],
  ["monthCard dividend", "item gift", "item", first],
  ["mcDouble", "monthCard", "monthCard"],
  ["recharge", "gem", "tex/diamonds/*", (_gem, _row, id) => id],
  ["rogueBless", "icon", "*"],
  ["rogueBless", "group", "rogueBlessSuit"],
  ["rogueBlessSuit", "condition", "rogueBless"],
  ["ghboss", "reward jsjl", "item", first],
  ["item", "use", "itemGift", (_use, _row, id) => id],
  ["item", "treasure", "treasure"],
  ["showitem", "titleID", "show"],
  ["showitem", "icon", "tex/ui/show/*"],
  ["show", "icon", "tex/ui/show/*", (icon, { type, own }) => (type || own ? [] : icon)], // the others are heroes' faces
  // Features and collections.
  ["systemOpen", "icon", "tex/ui/*"],
  ["systemOpen", "rs", "item"],
  ["shopType", "open", "systemOpen"],
  ["rankList", "picture", "tex/ranks/card/*"],
  ["rankList", "zb", "rankList"],
  ["rankTask", "list", "rankList"],
  ["rankTask", "reward", "item", first],
  ["shopType", "icon", "tex/ui/*"],
  ["shopType", "keeper", "tex/hero/*"],
  ["adShow", "jumpSystem systemVis", "systemOpen"],
  ["adShow", "jumpAct", "mainIcon", first],
  ["adShow", "imgResource", "*"],
  ["camp", "icon", "tex/ui/icon/*"],
  ["mainIcon", "systemId", "systemOpen", (id, { belong }) => (belong ? id : [])],
  ["mainIcon ssrMain", "systemId taskId", "activity", (id, { belong }) => (belong ? [] : id)],
  ["activityOpen", "actId", "activity"],
  ["activity", "task", "actTask", offers("actTask")],
  ...[...new Set(Object.values(offered))].map((table): Rule => ["activity", "task", table, offers(table)]),
  ["activity", "jump", "systemOpen"],
  ["activity", "actIcon banner", "*"],
  ["carnival", "actTask", "actTask", (days: number[][]) => days.flat()],
  ["carnival", "stageGift", "carnivalG"],
  ["scoreAct", "actTask", "actTask"],
  ["scoreAct", "stageGift", "scoreActG"],
  ["carnivalG scoreActG", "score", "item", head],
  ["scoreActG digProgress", "award", "item", head],
  ["digConfig", "digLtry", "digLtry"],
  ["digConfig", "activityShop", "activityShop"],
  ["digLtry", "mainGift", "item", first],
  ["activityShop", "award cost", "item", first],
  ["campSign", "Resource", "camp"],
  ["campSign", "gift", "item", first],
  ["actAddition", "id", "activity"],
  ["actTask", "jump", "systemOpen"],
  ["actTask", "reward", "item", first],
  ["extraGift", "reward", "item"],
  ["extraGift", "jumpA", "systemOpen"],
  ["ssrMain", "cost", "item"],
  ["ssrMain", "themeId", "ssrTheme"],
  ["ssrTheme", "superGift", "heroBase"],
  ["ssrTheme", "advanceReward", "item"],
  ["ssrTheme", "skillShow", "jssy"],
  ["ssrConfig", "showT", "item"],
  ["ssrBox", "gift", "item", (gift, { giftType }) => (giftType === 1 ? gift[0] : [])],
  ["ysg", "pzy zp ssyx bs1 bs2 epzy", "heroBase"],
  ["ysg", "skill ssjn bs3", "treasureSkill"],
  ["ysg", "jl", "item", first],
  ["taskContent", "bt", "systemOpen", head],
  ["taskContent", "hd", "systemOpen"],
  ["campAddition campInfo", "camp", "camp"],
  ["treasure", "suit", "treasureSuit"],
  ["treasureSuit", "treasure", "treasure"],
  ["treasureSuit", "skillIndex", "treasureSkill"],
  ["treasureSkill", "skill", "skillBase", ofKind(1)],
  ["treasureSkill", "skill", "skillPlayer", ofKind(2)],
  ["treasureSkill", "skills", "skillPlayer"],
  ["heroExclusiveUp unionScienceA", "skill", "skillBase"],
  ["heroExclusive", "skill sus", "skillBase"],
  ["heroExclusive", "begin", "heroExclusiveUp"],
  ["heroExclusive heroExclusiveUp", "cost", "item", head],
  ["heroExclusive heroExclusiveUp", "debris", "compose"],
  ["heroExclusive", "p2", "tex/own/*"],
  ["weaponY", "effect", "skillBase"],
  // The schools.
  ["camp", "info", "campInfo"],
  ["campInfo", "con3", "item", head],
  ["campBonus", "cost", "item", first],
  // The mine.
  // The city.
  ["streetRegion", "Streetid", "streetMain"],
  ["streetRegion", "facility", "streetFacility"],
  ["streetRegion", "lb", "camp"],
  ["streetRegion", "produceBase", "item", head],
  ["streetRegion", "cost", "item", first],
  ["streetFacility", "thing", "streetThing"],
  ["streetThing", "art", "tex/city/*/card"],
  ["streetThing", "more", "tex/city/roof/*"],
  ["popLv streetEvent", "reward", "item", first],
  ["streetEvent", "streetid", "streetMain"],
  ["streetEvent", "icon", "tex/city/event/*"],
  ["minerMapA minerMapB", "land1 land2 land3 land4 land5 land6", "minerMapLand"],
  ["minerMapLand", "event", "minerMapEvent"],
  ["minerMapLand", "awardPic flyPic", "*"],
  ["minerMapLand minerScience", "award cost", "item", head],
  ["minerMapEvent", "tasks", "minerEventTask"],
  ["minerMapEvent", "pic", "*"],
  ["minerMapEvent minerEventTask advertiseAdd minerPreview", "award prizes reward show", "item", first],
  ["minerEventTask", "pic", "tex/hero/*"],
  ["minerEventTask", "need", "camp"],
  ["minerScience", "icon", "tex/science/*"],
  ["minerScience", "effect", "minerScienceDes", head],
  ["minerScienceMap", "group", "minerScience", first],
  // Streamers.
  ["vtuber", "bre", "vtuberBreak"],
  ["vtuber", "gift", "vtuberGift"],
  ["vtuber", "tag", "vtuberTags"],
  ["vtuber", "award", "vtuberAward"],
  ["vtuber", "icon", "tex/streamers/face/*"],
  ["vtuber", "icon", "tex/streamers/bust/*"],
  ["vtuber", "icon", "tex/streamers/figure/*"],
  ["vtuberGift", "item", "item"],
  ["vtuberBreak vtuberAward vtuberLiveAward vtuberLiveSpe vtuberRe", "cost award reAward", "item", first],
  ["vtuberTalent", "vtuber", "vtuber"],
  ["vtuberTalent", "talent", "vtuberBreak"],
  ["vtuberRe", "select1 select2", "vtuberRe"],
  ["zrtj", "zt", "heroBase", first],
];

/** Summons below are heroes. */
const FIRST_PAWN = 201;
function exists(target: string, id: any): boolean {
  if (target === "item") return !!getItemCfg(Number(id));
  if (target === "unit") return !!all[id < FIRST_PAWN ? "heroBase" : "pawn"]![id];
  if (target.includes("*")) return assets.has(target.replace("*", id));
  return !!all[target]![id];
}

test("whatever a row names exists", () => {
  const missing: string[] = [];
  for (const [names, fields, target, pick = (value: unknown) => value] of rules)
    for (const name of names.split(" "))
      for (const [key, row] of Object.entries(all[name]!))
        for (const field of fields.split(" "))
          for (const id of row[field] ? [pick(row[field], row, key)].flat(9) : [])
            if (id && !exists(target, id))
              missing.push(`${name}.ts, row ${key}, ${field}: there is no ${target} ${id}`);
  expect(missing).toEqual([]);
});

test("every named item exists, and has one name", () => {
  const ids = Object.values(items);
  expect(Object.entries(items).filter(([, id]) => !getItemCfg(id))).toEqual([]);
  expect(new Set(ids).size).toBe(ids.length);
});

test("every path, screen and text key that code names exists", () => {
  const missing: string[] = [];
  const sources = ["GamePlay", "main"].flatMap((folder) =>
    readdirSync(folder, { recursive: true, encoding: "utf8" }).map((file) => `${folder}/${file}`),
  );
  const screens = new Set(sources.map((file) => /(\w+)\.prefab\.ts$/.exec(file)?.[1]));
  /** With a gap for each part that is known only at run time. */
  const pattern = (text: string) =>
    new RegExp(
      `^${text
        .split(/\$\{(?:[^{}]|\{[^}]*\})*\}/)
        .map((s) => s.replace(/[.*+?()|[\]\\^$]/g, "\\$&"))
        .join(".+")}$`,
    );
  const kinds: [RegExp, (name: string) => boolean][] = [
    [
      /(["`])((?:tex|sound|music|skeleton|lc|eff)\/(?:\$\{[^}]*\}|[^"`$])+)\1/g,
      // Of an atlas the lists name the folder only.
      (path) => [path.replace(/\/spriteFrame$/, ""), path.replace(/\/[^/]*$/, "")].some((p) => known(assets, p)),
    ],
    [/\b(Lang|LangWithParam)\(["`]([^"`]+)["`]/g, (key) => known(texts, key)],
    [/\b(ShowView|ShowDialog|ShowHintView|CreatePanelLayer)\(\s*"\w+",\s*"(\w+)"/g, (name) => screens.has(name)],
  ];
  const known = (names: Set<string>, name: string) =>
    names.has(name) || (name.includes("$") && [...names].some((n) => pattern(name).test(n)));
  for (const file of sources)
    if (/(?<!\.test)\.ts$/.test(file)) {
      const code = readFileSync(file, "utf8").replace(/\/\*[\s\S]*?\*\/|\/\/[^\n]*/g, (c) => c.replace(/[^\n]/g, " "));
      // What a later feature brings is asked for first.
      for (const [find, ok] of kinds)
        for (const { 2: name, index } of code.matchAll(find))
          if (!ok(name!) && !code.includes(`Class.has("${name}")`))
            missing.push(`${file}:${code.slice(0, index).split("\n").length} names ${name}`);
    }
  expect(missing).toEqual([]);
});
