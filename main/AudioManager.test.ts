import { expect, test } from "vitest";
import { addBundle } from "#engine/assets";
import { testPlatform } from "#engine/platform/none";
import { AudioManager } from "./AudioManager";
import "./testTools";

test("what the player turned off stays silent, also after a restart; music begins again where it was wanted", async () => {
  const { played, storage } = testPlatform();
  const sound = (file: string) => ({ type: "sound", file }) as const;
  addBundle("", {
    pages: [],
    pictures: {},
    atlases: {},
    files: { "sound/chest": sound("bell"), "music/street": sound("street") },
  });
  // A timer turn lets pending promises run first; splice(0) then empties the list, so each call
  // sees only what started since the last.
  const heard = async (...expected: string[]) => {
    await new Promise((done) => setTimeout(done));
    expect(played.splice(0)).toEqual(expected);
  };
  AudioManager.applySettings();
  AudioManager.playMusic("music/street");
  await heard(); // others need the line first
  // The path that playMusic kept starts here, without being asked for again.
  AudioManager.beginMusic();
  AudioManager.playSound("sound/chest");
  await heard("street", "bell");
  AudioManager.soundEnabled = AudioManager.musicEnabled = false;
  AudioManager.playSound("sound/chest");
  await heard();
  AudioManager.applySettings(); // as the next start does
  // The getters read storage, where only "0" means off; a key never written counts as on.
  expect([AudioManager.soundEnabled, AudioManager.musicEnabled, storage.get("GAME_SET_AUDIO")]).toEqual([
    false,
    false,
    "0",
  ]);
  AudioManager.playSound("sound/chest");
  await heard();
  AudioManager.soundEnabled = AudioManager.musicEnabled = true;
  AudioManager.playSound("sound/chest");
  // Music returns without another playMusic, and the single bell shows that the two asked for
  // while off were dropped, not put off.
  await heard("street", "bell");
});
