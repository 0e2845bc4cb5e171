import { describe, expect, test } from "vitest";
import { screen } from "#engine/screen";
import { BaseCommonView } from "#main/BaseView";
import { Class, type Views } from "#main/registry";
import { ViewManager } from "#main/ViewManager";
import { errors, leftovers, misplaced, openScreen, wait } from "#testing";
import { enterAsSample } from "./samplePlayer";

enterAsSample(0);
const names = Class.names(BaseCommonView) as (keyof Views)[];

describe.each([1366, 1624])("on a canvas %i high", (height) => {
  test.each(names)("%s stands within the screen and leaves nothing behind", async (name) => {
    screen.h = screen.canvasH = height;
    ViewManager.Instance().returnLogin(); // whatever a failed one left
    await openScreen(name).then((first) => first.destroy()); // pools and hosts fill once
    const before = leftovers();
    errors.length = 0;
    const view = await openScreen(name);
    wait(1000);
    expect(misplaced(view.node)).toEqual([]);
    view.close();
    view.destroy();
    wait(100);
    expect(errors).toEqual([]);
    expect(leftovers()).toEqual(before);
  });
});
