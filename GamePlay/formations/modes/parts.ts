import { box, type Kids, label, sprite } from "#engine/prefab";
import { button, topTabs } from "#uikit/pieces";
import { board } from "../board/parts";

const start = () => button("挑战", { w: 250, hidden: true });

/** The board of a mode, as a whole screen; `notes` stand above the stage. */
export const modeBoard = <N extends Kids = {}>(notes?: N) => board({ notes, foot: { start: start() } });

/** With a team for attacks and one that defends. */
export const boardOfSides = () =>
  board({ foot: { sides: topTabs(["进攻阵容", "防守阵容"], { w: "fill" }), start: start() } });

/** Something to know, with its symbol; as wide as its part of the line. */
export const note = <I extends string, T extends string>(icon: I, text: T) =>
  box({ pic: "tex/ui/pill/label", w: "fill", h: 46 }, {
    [icon]: sprite("", { w: 40, h: 40, left: 8 }),
    [text]: label("", "tinyLight", { left: 54, right: 12, align: "left", fit: "shrink" }),
  } as Record<I, ReturnType<typeof sprite>> & Record<T, ReturnType<typeof label>>);
