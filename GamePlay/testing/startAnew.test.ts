/*
 * Spoils the shared game on purpose, then checks that end() names what was left behind and that
 * begin() restores the rest. Language, tables, classes and storage are put back without being
 * named; listeners and delayed calls are reported.
 */
import { expect, test } from "vitest";
import { GOLD } from "#content/items";
import { tab } from "#content/tab";
import { platform } from "#engine/platform";
import { ModelManager } from "#main/ModelManager";
import { Class } from "#main/registry";
import { ScheduleManager } from "#main/ScheduleManager";
import { LocalizationManager } from "#main/text";
import { ViewManager } from "#main/ViewManager";
import { openScreen, speak } from "#testing";
import { begin, end } from "./startAnew";

test("what outlives its screen is named, and the next file finds all as it was", async () => {
  class Leak {}
  const before = [tab.item[GOLD], Class.New("MailModel").constructor];
  speak("German");
  // speak() deletes each table from tab before it fills tab again, so a replaced table comes back
  // with the same rows.
  Object.assign(tab, { item: {} });
  Class.set("MailModel", Leak);
  platform.storage.set("volume", "3");
  await openScreen("Wd1_1");
  ModelManager.registerListener("ItemModel", new Leak(), () => {});
  ScheduleManager.Instance().DelayCall(50, new Leak(), () => {});
  expect(end()).toEqual(["a listener of ItemModel", "a delayed call of Leak"]);
  begin();
  expect([tab.item[GOLD], Class.New("MailModel").constructor]).toEqual(before);
  expect([LocalizationManager.CurrentLanguage, platform.storage.get("volume")]).toEqual(["Chinese", null]);
  expect([ViewManager.Instance().views, end()]).toEqual([[], []]);
  // The end() in the line above has closed the game; the afterAll in eachFile.ts ends it once more
  // and needs a running one.
  begin();
  // The rows are frozen when a language is learnt, so writing to one throws at once.
  expect(() => Object.assign(tab.item[GOLD]!, { name: "changed" })).toThrow("read only");
});
