import { onLateUpdate, onUpdate } from "#engine/frames";
import { platform } from "#engine/platform";
import { GeneratorManager } from "./GeneratorManager";
import { ScheduleManager } from "./ScheduleManager";
import { Singletons } from "./Singleton";
import { ViewManager } from "./ViewManager";

/** The managers that screens need, in the order in which they are updated. */
export function createManagers(): void {
  Singletons.AddSingleton(ScheduleManager.Create());
  Singletons.AddSingleton(GeneratorManager.Create());
  Singletons.AddSingleton(ViewManager.Create());
}

/** From now on each frame updates the managers; gives what ends it. */
export function runManagers(): () => void {
  let second = 1;
  const ends = [
    onUpdate((dt) => {
      second -= dt;
      const isSecond = second <= 0;
      if (isSecond) second = 1;
      Singletons.Update(dt, isSecond, platform.now());
    }),
    onLateUpdate((dt) => Singletons.LateUpdate(dt)),
  ];
  return () => {
    for (const end of ends) end();
  };
}
