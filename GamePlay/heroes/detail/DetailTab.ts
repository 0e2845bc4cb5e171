import type { Prefab } from "#engine/prefab";
import { FreshLayer } from "#uikit/FreshLayer";
import type { HeroDetailDialog } from "./HeroDetailDialog";

/** A tab of the hero's page. */
export abstract class DetailTab<P extends Prefab<any, any>> extends FreshLayer<
  P,
  { view: Pick<HeroDetailDialog, "heroId"> & Partial<Pick<HeroDetailDialog, "setSelectHeroArt">> }
> {}
