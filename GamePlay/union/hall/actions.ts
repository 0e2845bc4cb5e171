// What an officer may do with another member, in the order in which it is offered.
import { levelRow } from "../donations";
import { mayDo, UnionLevel } from "../titles";

const { HUIZHANG, FUHUIZHANG, ZHUREN, HUIYUAN, SHIXI } = UnionLevel;

export type Action =
  /** A title is given, or taken for that of a member. `isFull`: nobody else can have it. */
  { gives: UnionLevel; places?: [taken: number, all: number]; isFull?: boolean } | { removes: true };

const removal = { [FUHUIZHANG]: "set6", [ZHUREN]: "set7", [HUIYUAN]: "set8", [SHIXI]: "set9" } as const;
const namings = [
  [FUHUIZHANG, "set4", "numF"],
  [ZHUREN, "set5", "numZ"],
] as const;

/** `titles`: of all members, with probation; nothing for whoever stands as high as the player. */
export function actionsOn(theirs: UnionLevel, own: UnionLevel, level: number, titles: readonly UnionLevel[]): Action[] {
  if (theirs <= own) return [];
  const actions: Action[] = mayDo(own, "set3") ? [{ gives: HUIZHANG }] : [];
  for (const [title, right, places] of namings) {
    if (!mayDo(own, right)) continue;
    const [taken, all] = [titles.filter((one) => one === title).length, levelRow(level)[places]];
    if (theirs === title) actions.push({ gives: HUIYUAN, places: [taken, all] });
    else actions.push({ gives: title, places: [taken, all], isFull: taken >= all });
  }
  if (mayDo(own, removal[theirs as keyof typeof removal])) actions.push({ removes: true });
  return actions;
}
