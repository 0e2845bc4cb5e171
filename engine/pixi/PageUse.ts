import type { Texture } from "pixi.js";
import type { Page } from "../pages";
import { pageTexture } from "./textures";

/** The page that something shows; counted, so that pages nobody shows can go. */
export class PageUse {
  private page: Page | undefined;
  constructor(private readonly onLoaded: () => void) {}

  /** The page's texture, or nothing until it is loaded. */
  take(page: Page | undefined): Texture | undefined {
    if (page !== this.page) {
      this.page?.leave();
      this.page = page;
      page?.use(this.onLoaded);
    }
    return page?.loaded ? pageTexture(page) : undefined;
  }
}
