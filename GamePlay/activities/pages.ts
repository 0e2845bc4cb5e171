// What the tabs of the events and of the treats show. Each feature adds the pages of its activities.
import type { AnyView } from "#main/BaseView";
import type { Models, View, Views } from "#main/registry";
import type { ActOpen } from "#proto/gen/messages";
import type { Red } from "#uikit/pieces/small";

/** An activity that runs. */
export type Run = ActOpen & Required<Pick<ActOpen, "openId" | "actId" | "acType">>;
/** What a page is given. */
export interface ActLayerInitData extends Pick<Run, "openId" | "actId" | "acType"> {
  actData: ActOpen;
  /** The screen with the tabs: asks for all red dots anew. */
  parentView: AnyView & { refreshRedPoint(): void };
}
type PageName = {
  [K in keyof Views]: View<K> extends { group: "activity"; takes: ActLayerInitData } ? K : never;
}[keyof Views];

export interface Page {
  layer: PageName;
  /** On its tab, and on the button that leads there: something waits, or (“new”) something has come. */
  red?(run: Run): Red;
  /** Their changes can change that. */
  models?: readonly (keyof Models)[];
}

const pages = new Map<number, Page>();
/** The models of all pages: whoever shows their red dots listens to these. It grows with each feature. */
export const pageModels: (keyof Models)[] = ["ActivityModel", "BattleModel"];

/** By the type of the activity. */
export function addPages(added: { [acType: number]: Page }): void {
  for (const [type, page] of Object.entries(added)) {
    pages.set(Number(type), page);
    for (const model of page.models ?? []) if (!pageModels.includes(model)) pageModels.push(model);
  }
}
export const pageOf = ({ acType }: Run): Page | undefined => pages.get(acType);
