// For tests of the framework: its managers without a game, time that passes on demand, and screens that tell what happens.
import type { NodeData } from "#engine/data";
import { runFrame } from "#engine/frames";
import { onLog } from "#engine/log";
import { setPlatform } from "#engine/platform";
import { testPlatform } from "#engine/platform/none";
import { type AnyView, BaseDialog, BaseLayer, BaseView } from "./BaseView";
import { createManagers, runManagers } from "./managers";
import { PrefabResManager } from "./PrefabResManager";
import { Class } from "./registry";
import { ViewManager } from "./ViewManager";

setPlatform(testPlatform());
createManagers();
runManagers();
export const views = ViewManager.Instance();

/** What the screens below went through, and errors that were logged. */
export const heard: string[] = [];
export const errors: string[] = [];
onLog((level, text) => level === "error" && errors.push(text));
/** Gives what was heard since the last time. */
export const news = (): string[] => heard.splice(0);

export function pass(ms: number): void {
  const step = 1000 / 60;
  for (let t = 0; t < ms; t += step) {
    testPlatform().pass(step);
    runFrame(views.canvas, step / 1000);
  }
}

type Base = abstract new () => AnyView;
const telling = (Kind: Base) =>
  class extends (Kind as new () => AnyView) {
    tell(what: string): void {
      heard.push(`${this.className} ${what}`);
    }
    override oninit(): void {
      this.atEnd(() => this.tell("ended"));
      this.tell("oninit");
    }
    override onTop(how?: { skip?: number }): void {
      this.tell(how ? "onTop {skip}" : "onTop");
    }
    override onHide(): void {
      this.tell("onHide");
    }
    override onReshow(): void {
      this.tell("onReshow");
    }
  };
export const View = telling(BaseView) as unknown as new () => InstanceType<ReturnType<typeof telling>> & BaseView<any>;
export const Dialog = telling(BaseDialog);
export const Layer = telling(BaseLayer);

/** Registers a screen of the group "test". */
export function define(name: string, Made: new () => AnyView, prefab: Partial<NodeData> = {}): void {
  Class.set(name, Made);
  PrefabResManager.set(`ui/test/${name}`, { t: "box", w: "fill", h: "fill", ...prefab });
}
