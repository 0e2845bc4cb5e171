// The host's file system. Only the messaging app has one that games may write to.
import { log } from "#engine/log";
import { type Options, wx } from "./wx";

/**
 * The interface derives its methods from this list, so a name added here must be implemented by
 * both classes below.
 */
const names = ["mkdir", "rmdir", "readdir", "readFile", "unzip"] as const;

export interface IFileSystem extends Record<(typeof names)[number], (o: Options) => void> {
  isOpen(): boolean;
  getWritablePath(): string;
  writablePath(name: string): string;
  renameSync(from: string, to: string): void;
  /** Throws on a missing path. */
  pathExist(path: string): void;
  /**
   * Returns nothing either way, so a caller can't learn from it whether the directory was there.
   */
  dirExist(path: string, create?: boolean): void;
  readdirSync(path: string): string[] | null;
  removeFileByPath(path: string, done?: () => void): void;
  downloadFile(o: Options): unknown;
  /**
   * `done` also runs when a directory could not be made; the failure then shows in the step that
   * follows.
   */
  ensureDirFor(path: string, done: () => void): void;
  /** A file that is there already stays as it is. */
  moveFile(temp: string, dest: string, onOk: () => void, onFail: () => void): void;
  moveCacheFile(from: string, dest: string, onOk: () => void, onFail: () => void): void;
}

const nothing = (name: string) => () => void log(name);

/**
 * For hosts without a file system. Most operations only log their name and never call the
 * callbacks they were given, so code that waits for one has to ask `isOpen` first.
 */
export class DefFileSystem implements IFileSystem {
  mkdir = nothing("mkdir");
  rmdir = nothing("rmdir");
  readdir = nothing("readdir");
  readFile = nothing("readFile");
  unzip = nothing("unzip");
  renameSync = nothing("renameSync");
  pathExist = nothing("pathExist");
  dirExist = nothing("dirExist");
  removeFileByPath = nothing("removeFileByPath");
  downloadFile = nothing("downloadFile");
  ensureDirFor = nothing("ensureDirFor");
  moveFile = nothing("moveFile");
  moveCacheFile = nothing("moveCacheFile");
  isOpen = () => false;
  getWritablePath = () => "";
  writablePath = (name: string) => name;
  readdirSync = () => [];
}

/**
 * "a/b/c.txt" gives "a/b". Without a slash `lastIndexOf` is -1, which `slice` would read as "all
 * but the last character"; the 0 makes it empty instead.
 */
const parentOf = (path: string) => path.slice(0, Math.max(path.lastIndexOf("/"), 0));

export class WxFileSystem implements IFileSystem {
  private readonly files = wx().getFileSystemManager();

  mkdir = (o: Options) => this.files.mkdir(o);
  rmdir = (o: Options) => this.files.rmdir(o);
  readdir = (o: Options) => this.files.readdir(o);
  readFile = (o: Options) => this.files.readFile(o);
  unzip = (o: Options) => this.files.unzip(o);
  isOpen = () => true;
  getWritablePath = () => wx().env.USER_DATA_PATH;
  writablePath = (name: string) => `${this.getWritablePath()}/${name}`;
  renameSync(from: string, to: string): void {
    this.files.renameSync(from, to);
  }
  pathExist(path: string): void {
    this.files.accessSync(path);
  }
  dirExist(path: string, create = false): void {
    try {
      this.files.accessSync(path);
    } catch {
      if (!create) return;
      try {
        // `true` makes missing parents too. A failure is logged and not thrown.
        this.files.mkdirSync(path, true);
      } catch (e) {
        log("FileSystem dirExist error!", e);
      }
    }
  }
  readdirSync(path: string): string[] | null {
    try {
      return this.files.readdirSync(path);
    } catch {
      return null;
    }
  }
  removeFileByPath(path: string, done?: () => void): void {
    // `complete` follows success and failure alike, so `done` doesn't prove that the file is gone.
    this.files.unlink({ filePath: path, complete: done });
  }
  downloadFile(o: Options): unknown {
    return wx().downloadFile(o);
  }
  ensureDirFor(path: string, done: () => void): void {
    const dir = parentOf(path);
    if (!dir || dir === this.getWritablePath() || /^\w+:\/\/usr$/.test(dir)) return done();
    this.files.access({
      path: dir,
      success: done,
      // Parents first: `mkdir` is called here without making them itself.
      fail: () => this.ensureDirFor(dir, () => this.files.mkdir({ dirPath: dir, complete: done })),
    });
  }
  moveFile(temp: string, dest: string, onOk: () => void, onFail: () => void): void {
    this.into(dest, onOk, () =>
      this.files.saveFile({ tempFilePath: temp, filePath: dest, success: onOk, fail: onFail }),
    );
  }
  moveCacheFile(from: string, dest: string, onOk: () => void, onFail: () => void): void {
    this.into(dest, onOk, () => this.files.rename({ oldPath: from, newPath: dest, success: onOk, fail: onFail }));
  }
  /**
   * A `dest` that exists counts as success: `there` runs at once and the source stays where it
   * was. Otherwise the directory is prepared before the move.
   */
  private into(dest: string, there: () => void, move: () => void): void {
    this.files.access({ path: dest, success: there, fail: () => this.ensureDirFor(dest, move) });
  }
}
