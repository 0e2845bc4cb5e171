import { TwoTeamsView } from "./TwoTeamsView";

/** The two teams of the championship. */
export class Formation_RoleArenaWar extends TwoTeamsView {
  protected override readonly asksAlways = true;
}
