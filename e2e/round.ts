// A round through the game: every open door, and behind it all that is given for nothing.
import { expect } from "vitest";
import type { Seen, Target } from "./eyes";
import { isHome, placeOf, type Visitor } from "./visitor";

/** What leads to the doors of each street, and how they are called. */
const streets: [way: string[], isDoor: RegExp][] = [
  [["_tabs/tab1"], /^BattleUIView\/((left|right)\/place\d\/entry|ticker|envelope)$/],
  [["_tabs/tab2"], /^HeroesView\/_all\/_tabs\/.*\/tile$/],
  [["_tabs/tab3"], /^ImproveMainView\/.*\/_hill\/\w+$/],
  [["_tabs/tab4"], /^BoxMainTabView\/_all\/strip\/tabs\/.*\/tile$/],
  [["_tabs/tab5"], /^EntranceView\/.*\/shelves\/[^/]*\/(wide|left|right)$/],
  [["_tabs/tab6"], /^UnionCreateTabView\/.*\/(land\/house\d|_head\/\w+)$/],
  // Last, for the tasks are done by then.
  [["_tabs/tab1", "right/steamer"], /^BattleUIView\/warm\/.*\/entry$/],
  [["_tabs/tab1", "tex/ui/icon/phone"], /^phone\/(apps\/.*\/tile|tasks)$/],
];
/** What lies behind the doors. A new one has to be looked at here, too. */
const places: { [screen: string]: string } = {
  MainBossView: "Boss Street",
  ContainerDialog: "phone",
  BattleAutoDialog: "Turbo",
  AfkDialog: "cash box",
  ActTiggerGiftDialog: "parcels",
  FirstRcgView: "Starter",
  SevenLoginView: "pizza",
  ChatDialog: "chat",
  UnionRedEnvelopeDialog: "envelopes",
  NormalActView: "events",
  ActivityWelfareView: "treats",
  ActDividenCardDialog: "Dividend Card",
  TaskDialog: "tasks",
  MailView: "mail",
  ShopView: "shops",
  RankView: "leaders",
  SavePowerView: "rest",
  SettingDialog: "settings",
  FriendView: "friends",
  HeroesLevelLayer: "levels",
  HeroesListLayer: "heroes",
  EquipMainLayer: "gear",
  Formation_Main: "team",
  BagView: "bag",
  CampMainView: "schools",
  TreasureMainView: "Treasure Hall",
  VtuberMainView: "On Air",
  BoxMainView: "chests",
  DrawCardDialog: "job fair",
  DrawTreasureDialog: "treasure wheel",
  DrawBookView: "rides",
  ArenaView: "arena",
  RollArenaRank: "duels",
  RollWarMainView: "championship",
  TowerTypeView: "towers",
  DungeonView: "vault and inspection",
  ExplorationView: "adventure",
  MineDigView: "mine",
  CityBuildView: "city",
  RankListView: "guild: leaders",
  UnionSceneView: "guild: kitchen",
  UnionHallDialog: "guild: hall",
  UnionBossView: "guild: boss",
  UnionGvgView: "guild: clash",
  UnionHelpView: "guild: help",
  UnionDonateDialog: "guild: piggy bank",
  UnionSearchDialog: "guild: others",
};

/** All that somebody finds who goes through every door. */
export const everywhere = Object.values(places);

/** Taps after which a place should have given all. */
const MOST = 120;
/** So often a street is pushed on, to see all of it. */
const PUSHES = 2;
/** So often something may come between. */
const TRIES = 8;
/** So often a finger may miss the doors of a street. */
const MISSES = 3;
/** What stands on buttons that give something. */
const gives =
  /^(Claim( all)?|Free|Open|Take it|Yes to all|That’s it|Alles holen|Belohnung holen|Holen|Gratis|Öffnen|Nehmen|Alle: ja|Genau der)$/;
const isAll = /all/i;
const price = /^tex\/ui\/(icon\/(gold|diamond)|item\/)/;
const button = /^tex\/ui\/btn\//;
const off = /^tex\/ui\/btn\/(sq\/)?off/;

const on = ({ shows }: Target, what: RegExp): boolean => shows.some((one) => what.test(one));
const isTab = /\/(tile|tab)$/;
/** On the main screen places change. */
const nameOf = ({ key, shows }: Target): string =>
  key.startsWith("BattleUIView") ? shows.filter((one) => /^tex\/(?!ui\/mark)/.test(one)).join() : key;
const isFight = ({ key }: Target): boolean => /\/(go|fight|challenge)$/.test(key);
const costs = (one: Target): boolean => on(one, button) && on(one, price) && !on(one, gives);
/** Tabs, the bar at the top and the doors lead to other places. */
const isElsewhere = ({ key }: Target): boolean =>
  /^(BottomBtn|TopUserInfo|BattleUIView)\//.test(key) || streets.some(([, isDoor]) => isDoor.test(key));
const mayGive = (one: Target): boolean =>
  (one.red || on(one, gives)) && !on(one, off) && !costs(one) && !isFight(one) && !isElsewhere(one);

/** What a player has, by item. */
export type Goods = { [item: string]: number };
const isMore = (had: Goods, has: Goods): boolean =>
  Object.keys(has).some((id) => has[id]! > (had[id] ?? 0)) &&
  Object.keys(had).every((id) => (has[id] ?? 0) >= had[id]!);

/** Taps what gives and what glows, here and in what opens from here, until nothing more comes of it; then goes back. */
async function takeAll(player: Visitor, goods: () => Goods, isBack: (seen: Seen) => boolean): Promise<void> {
  let seen = await player.look();
  const from = placeOf(seen);
  const begun = player.taps;
  /** What gave nothing for nothing. */
  let done: string[] = [];
  for (;;) {
    const here = placeOf(seen);
    expect(player.taps - begun, `taps in ${from}, now in ${here}`).toBeLessThan(MOST);
    const warm = seen.targets.filter((one) => mayGive(one) && !done.includes(`${here} ${one.key}`));
    // What lies on a card glows for the whole card.
    const calling = warm.filter(({ key, red }) => red && !warm.some((other) => other.key.startsWith(`${key}/`)));
    const next =
      warm.find((one) => one.shows.some((word) => gives.test(word) && isAll.test(word))) ??
      calling.find(({ key }) => !isTab.test(key)) ??
      warm.find((one) => on(one, gives)) ??
      calling[0];
    if (next) {
      const had = goods();
      await player.touch(next);
      seen = await player.look();
      // Behind each tab there are others of the same names.
      if (isTab.test(next.key)) done = done.filter((key) => isTab.test(key));
      if (!isMore(had, goods())) done.push(`${here} ${next.key}`);
    } else if (here === from || isBack(seen) || isHome(seen)) return;
    else {
      await player.close(seen);
      seen = await player.look();
    }
  }
}

export interface Round {
  /** Taps by place. */
  taps: { [place: string]: number };
  /** The doors that still call. */
  calling: string[];
}
/** Goes through every door, or only through those that call. */
export async function goRound(player: Visitor, goods: () => Goods, onlyCalling = false): Promise<Round> {
  const taps: Round["taps"] = {};
  const calling: string[] = [];
  const add = (place: string, since: number) => {
    taps[place] = (taps[place] ?? 0) + player.taps - since;
  };
  for (const [way, isDoor] of streets) {
    const doorsIn = ({ targets }: Seen) => targets.filter(({ key }) => isDoor.test(key));
    const isThere = (seen: Seen) => doorsIn(seen).length > 0;
    /** To the doors, by the way out or by a new way in. What shows itself is looked at like all else. */
    const arrive = async (): Promise<Seen> => {
      let seen = await player.home(isThere);
      for (let tries = 0; !isThere(seen); tries++) {
        expect(tries, `tries to come to ${way}, now in ${placeOf(seen)}`).toBeLessThan(TRIES);
        seen = await player.follow(way);
        if (!isThere(seen)) await takeAll(player, goods, isThere);
      }
      return seen;
    };
    /** Where each door has led. */
    const been = new Map<string, string>();
    let [before, pushed, missed] = [player.taps, 0, 0];
    let seen = await arrive();
    for (;;) {
      const door = doorsIn(seen).find((one) => !been.has(nameOf(one)) && (one.red || !onlyCalling));
      if (!door && pushed === PUSHES) break;
      if (!door) {
        pushed++;
        await player.scroll();
        seen = await player.look();
        continue;
      }
      add("on the way", before);
      before = player.taps;
      await player.touch(door);
      seen = await player.look();
      const screen = [seen.dialog, seen.view, ...seen.parts].find((one) => one in places);
      if (screen) await takeAll(player, goods, isThere);
      // What moves on the street may miss the finger; what is closed says why.
      else if (!seen.tips.length && ++missed > MISSES)
        expect(placeOf(seen), `where ${door.key} leads`).toBe("a place that the test knows");
      if (screen || seen.tips.length) been.set(nameOf(door), screen ? places[screen]! : "closed");
      add(screen ? places[screen]! : "on the way", before);
      before = player.taps;
      seen = await arrive();
    }
    add("on the way", before);
    calling.push(...doorsIn(seen).flatMap((one) => (one.red ? (been.get(nameOf(one)) ?? one.key) : [])));
  }
  return { taps, calling };
}
