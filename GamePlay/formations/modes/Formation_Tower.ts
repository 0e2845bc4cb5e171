import { ModeBoard } from "./ModeBoard";

/** One team for all floors; their fights begin at the tower. */
export class Formation_Tower extends ModeBoard {}
