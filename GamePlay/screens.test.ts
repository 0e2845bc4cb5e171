import { beforeAll, beforeEach, describe, expect, test } from "vitest";
import { languages } from "#content/translate";
import { platform } from "#engine/platform";
import { screen } from "#engine/screen";
import { getModel } from "#main/ModelManager";
import type { Views } from "#main/registry";
import { leaveGame } from "#shared/leaveGame";
import { errors, leftovers, misplaced, openScreen, screenNames, speak, unreadable, wait } from "#testing";
import { enterSample, sampleData, samplesOf, screenOf } from "./sampleGame";

const GUIDE_OVER = 9;
const samples = screenNames.flatMap(samplesOf);

const canvases = languages.flatMap((language) => [1366, 1624].map((height) => [language, height] as const));

describe.each(canvases)("in %s, on a canvas %i high", (language, height) => {
  beforeAll(() => speak(language));
  beforeEach(() => {
    leaveGame();
    screen.h = height;
    errors.length = 0;
  });

  test.each(samples)("%s stands within the screen and leaves nothing behind", async (sample) => {
    enterSample(sample, platform.now);
    const open = async () => openScreen(screenOf(sample) as keyof Views, await sampleData(sample));
    await open().then((first) => first.destroy()); // pools and hosts fill once
    const before = leftovers();
    errors.length = 0;
    const view = await open();
    const faults = () => [...misplaced(view.node), ...unreadable(view.node)];
    // What still moves then comes to rest soon.
    for (let seconds = 0; seconds < 1 || (seconds < 5 && faults().length); seconds++) wait(1000);
    expect(faults()).toEqual([]);
    view.close();
    view.destroy();
    wait(100);
    expect(errors).toEqual([]);
    // The guide goes on beside the screens.
    if (getModel("GuideModel").getCurGuideIndex() === GUIDE_OVER) expect(leftovers()).toEqual(before);
  });
});
