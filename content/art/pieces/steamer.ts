// What finds no place in the corner of the street is kept warm in here, and looks out of it.
import { stack } from "../arena/steamers";
import { at } from "../characters/shapes";
import type { Drawing } from "../svg";

export const steamer = (): Drawing => ({ svg: at(48, 46, 0, stack(158, 2, 50), 0.48), w: 96, h: 102 });
