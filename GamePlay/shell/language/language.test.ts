/*
 * Tests how the game's language is found, chosen and kept. Before each test the stored choice is
 * removed and the game goes back to the login; the device's restart is a spy that does nothing, so
 * it can be counted.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { platform } from "#engine/platform";
import { getModel, ModelManager } from "#main/ModelManager";
import { Singletons } from "#main/Singleton";
import { DeviceManager } from "#main/sdk/DeviceManager";
import { ViewManager } from "#main/ViewManager";
import { openScreen, speak, tap, wait } from "#testing";
import type { LanguageConfirm } from "./LanguageConfirm";
import { playersLanguage } from "./languages";

const { device } = Singletons.AddSingleton(DeviceManager.Create());
const restart = vi.spyOn(device, "restartGame").mockImplementation(() => {});
beforeEach(() => {
  platform.storage.remove("localLanguage");
  restart.mockClear();
  ViewManager.Instance().returnLogin();
});
/**
 * Gives a dialog time to come or go, then returns the top one only if it is the confirmation.
 * Undefined means that nothing was asked.
 */
const question = () => {
  wait(700);
  const top = ViewManager.Instance().getCurDialog();
  return top?.className === "LanguageConfirm" ? (top as unknown as LanguageConfirm) : undefined;
};

// In "de-AT" the start "de" is enough for German; "fr" matches no entry and ends at English.
// "Klingon" is stored but is no language of the game, so the device decides.
test.each([
  [null, "zh-TW", "Chinese"],
  [null, "de-AT", "German"],
  [null, "fr", "English"],
  ["Chinese", "de", "Chinese"],
  ["Klingon", "de", "German"],
])("who chose %s on a device that speaks %s reads %s", (chosen, language, expected) => {
  if (chosen) platform.storage.set("localLanguage", chosen);
  vi.spyOn(platform.system, "language", "get").mockReturnValue(language);
  expect(playersLanguage()).toBe(expected);
});

test("a language is chosen by a tap, asked about in its own words, and spoken after a new start", async () => {
  speak("English");
  const { ui } = await openScreen("LanguageDialog");
  const rows = () => ui.languages.cells.map((cell) => cell.ui.on.visible);
  expect(rows()).toEqual([false, true, false]);
  tap(ui.languages.cells[2]!.ui.card);
  expect(rows()).toEqual([false, false, true]);
  tap(ui.choose);
  tap(question()!.ui.no);
  wait(700);
  expect(platform.storage.get("localLanguage")).toBeNull();
  // Brings a model into being, so that its absence at the end proves that the game was left before
  // the restart.
  getModel("UserModel");
  tap(ui.choose);
  expect(question()!.ui.question.text).toContain("Deutsch");
  tap(question()!.ui.yes);
  expect([platform.storage.get("localLanguage"), restart.mock.calls.length]).toEqual(["German", 1]);
  expect([ViewManager.Instance().views.length, ModelManager.hasModel("UserModel")]).toEqual([0, false]);
  speak("Chinese");
});

test("the language that was chosen before asks nothing; a device without memory keeps the old one", async () => {
  platform.storage.set("localLanguage", "German");
  const { ui } = await openScreen("LanguageDialog");
  tap(ui.choose);
  expect(question()).toBeUndefined();
  tap(ui.languages.cells[1]!.ui.on);
  tap(ui.choose);
  // A store that refuses to write makes `chooseLanguage` false, and the confirmation must then
  // stop at a tip before it leaves the game.
  const full = vi.spyOn(platform.storage, "set").mockReturnValue(false);
  tap(question()!.ui.yes);
  full.mockRestore();
  expect(restart).not.toHaveBeenCalled();
});
