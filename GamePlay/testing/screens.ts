// Opens every sample in one language; each language has a test file of its own, so that they run side by side.
import { beforeAll, beforeEach, expect, test } from "vitest";
import { type LanguageName, languages } from "#content/translate";
import { platform } from "#engine/platform";
import { screen } from "#engine/screen";
import { getModel } from "#main/ModelManager";
import type { Views } from "#main/registry";
import { leaveGame } from "#shared/leaveGame";
import { covered, errors, leftovers, misplaced, openScreen, screenNames, speak, unreadable, wait } from "#testing";
import { enterSample, sampleData, samplesOf, screenOf } from "../sampleGame";

const GUIDE_OVER = 9;
const samples = screenNames.flatMap(samplesOf);
/** The tall canvas first: its lists keep the most cells for later. */
const heights = [1624, 1366];

export function testScreens(language: LanguageName): void {
  beforeAll(() => speak(language));
  beforeEach(leaveGame);

  test("each language has its file", () => {
    const files = Object.keys(import.meta.glob("../screens.*.test.ts"));
    expect(files).toEqual([...languages].sort().map((name) => `../screens.${name}.test.ts`));
  });

  test.each(samples)(`in ${language}, %s stands within the screen and leaves nothing behind`, async (sample) => {
    enterSample(sample, platform.now);
    const open = async (height = heights[0]!) => {
      screen.h = height;
      return openScreen(screenOf(sample) as keyof Views, await sampleData(sample));
    };
    await open().then((first) => first.destroy()); // pools and hosts fill once
    const before = leftovers();
    errors.length = 0;
    for (const height of heights) {
      const view = await open(height);
      const faults = () => [...misplaced(view.node), ...unreadable(view.node), ...covered(view.node)];
      // What still moves then comes to rest soon.
      for (let seconds = 0; seconds < 1 || (seconds < 5 && faults().length); seconds++) wait(1000);
      const at = `on a canvas ${height} high`;
      expect(faults(), at).toEqual([]);
      view.close();
      view.destroy();
      wait(100);
      expect(errors, at).toEqual([]);
      // The guide goes on beside the screens.
      if (getModel("GuideModel").getCurGuideIndex() === GUIDE_OVER) expect(leftovers(), at).toEqual(before);
    }
  });
}
