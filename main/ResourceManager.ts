// Assets by path, as screens ask for them. What a bundle lists is loaded until it is there; what none lists fails at once.
import * as assets from "#engine/assets";
import { error, guarded } from "#engine/log";
import { NO_PICTURE } from "#engine/pictures";

/** "picture" gives the path to show; the other types what they hold. */
export type AssetType = "picture" | "atlas" | "prefab" | keyof assets.FileTypes;
type Done = (error: unknown, asset?: any, cached?: boolean) => void;

const fileType = (type: AssetType) => (type === "prefab" ? "json" : type) as keyof assets.FileTypes;
const isPicture = (type: AssetType) => type === "picture" || type === "atlas";

/** Paths may name the picture itself or the frame in it. */
const clean = (path: string) => path.replace(/\/spriteFrame$/, "");

async function load(type: AssetType, path: string): Promise<unknown> {
  if (!isPicture(type)) return assets.loadFile(fileType(type), path);
  const shown = type === "atlas" || assets.hasAsset(path) ? path : NO_PICTURE;
  if (shown !== path) error("no such picture:", path);
  if (assets.hasAsset(shown)) await assets.loadPictures([shown]);
  return shown;
}

function loaded(type: AssetType, path: string): unknown {
  if (!assets.hasAsset(path)) return undefined;
  if (!isPicture(type)) return assets.loadedFile(fileType(type), path);
  return assets.isPictureLoaded(path) ? path : undefined;
}

async function loadFrom(bundle: string | null, type: AssetType, path: string): Promise<unknown> {
  if (bundle) await assets.loadBundle(bundle);
  return load(type, path);
}

/**
 * A path is the same in every bundle, so `bundle` matters only before that bundle has been loaded: it is loaded first then.
 * What can't be reached is asked for again until it comes; what no bundle lists is an error at once.
 */
export const ResourceManager = {
  /** An asset that is loaded already. */
  GetLoadedAssets: (path: string, type: AssetType = "picture"): any => loaded(type, clean(path)),
  GetLoadedAssetsFromBundle: (_bundle: string, path: string, type?: AssetType): any =>
    ResourceManager.GetLoadedAssets(path, type),

  LoadAssetAsync(bundle: string | null, path: string, type: AssetType, done: Done): void {
    const at = clean(path);
    const there = loaded(type, at);
    if (there !== undefined) return void guarded(`loaded ${path}`, done, undefined, there, true);
    loadFrom(bundle, type, at).then(
      (asset) => guarded(`loaded ${path}`, done, undefined, asset, false),
      (e) => {
        error("load", path, e);
        guarded(`failed ${path}`, done, e);
      },
    );
  },
  /** Calls back once, with the assets in the order of their paths. */
  LoadAssetsAsync(
    bundle: string | null,
    paths: readonly string[],
    type: AssetType,
    onProgress: ((finished: number, total: number) => void) | undefined,
    done: (error: unknown, assets?: any[]) => void,
  ): void {
    let finished = 0;
    const each = paths.map(async (path) => {
      const asset = await loadFrom(bundle, type, clean(path));
      finished++;
      if (onProgress) guarded("progress", onProgress, finished, paths.length);
      return asset;
    });
    Promise.all(each).then(
      (all) => guarded("loaded", done, undefined, all),
      (e) => {
        error("load", e);
        guarded("failed", done, e);
      },
    );
  },

  /** Loads a screen's list, then calls back; at once when all is there. What is missing is logged and holds nobody up. */
  preload(paths: readonly string[], done: () => void): void {
    const typeOf = (p: string): AssetType => (/^(ui|eff)\//.test(p) ? "prefab" : "picture");
    const missing = paths.map(clean).filter((p) => loaded(typeOf(p), p) === undefined);
    if (!missing.length) return done();
    const each = missing.map((p) => load(typeOf(p), p).catch((e) => error("preload", p, e)));
    void Promise.all(each).then(() => guarded("preloaded", done));
  },

  LoadBundleAsync(name: string, done: () => void): void {
    assets.loadBundle(name).then(done, (e) => error("bundle", name, e));
  },
  UnloadAsset: (path: string): void => assets.release(clean(path)),
};
