import { BattleDelayedDamage, type BulletChain } from "../types";
import { ofAgent } from "./action";

/** Skill damage: it waits for the skill's bullets, or comes in a series of hits, or at once. */
export const damage = ofAgent((logic, cast, skill) => {
  const queue = logic.damageDelaySkills;
  const { ft, mu1 } = skill.D;
  if (ft) {
    const last = cast.bulletCalTime.length - 1;
    const chain: BulletChain | undefined = ft > 1 ? { waiting: [], drawn: ft === 3 ? [] : undefined } : undefined;
    cast.bulletCalTime.forEach((tick, i) => {
      const hit = new BattleDelayedDamage(tick, cast.pTargets[i]!, cast, i === last, chain);
      chain?.waiting.push(hit);
      queue.add(hit);
    });
  } else {
    const [hits, interval] = mu1 ?? [1, 0];
    for (let i = 0; i < hits; i++)
      queue.add(new BattleDelayedDamage(logic.tick + i * interval, cast.targets, cast, i === hits - 1));
  }
});
