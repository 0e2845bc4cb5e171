import { pagesOf } from "../assets";
import type { Page } from "../pages";

const none = () => {};
const arts = new Map<string, Art>();

/** The pictures of one animation: their names, made once each, and their pages, kept while somebody plays it. */
export class Art {
  private readonly names = new Map<number, string>();
  private pages: readonly Page[] = [];
  private users = 0;

  private constructor(
    private readonly atlas: string,
    private readonly start: string,
  ) {}
  /** `start`: how the names of its pictures begin. */
  static of(atlas: string, start = `${atlas}/`): Art {
    let art = arts.get(start);
    if (!art) arts.set(start, (art = new Art(atlas, start)));
    return art;
  }

  /** "<start><n>"; n counts from 1. */
  picture(n: number): string {
    return this.names.get(n) ?? this.name(n, `${n}`);
  }
  /** "<start><motion>_<direction>_<n>"; n counts from 1. */
  motion(motion: number, direction: number, n: number): string {
    const key = (motion * 16 + direction) * 256 + n;
    return this.names.get(key) ?? this.name(key, `${motion}_${direction}_${n}`);
  }
  private name(key: number, end: string): string {
    const name = this.start + end;
    this.names.set(key, name);
    return name;
  }

  use(): void {
    if (this.users++) return;
    if (!this.pages.length) this.pages = pagesOf(this.atlas);
    for (const page of this.pages) page.use(none);
  }
  leave(): void {
    if (--this.users) return;
    for (const page of this.pages) page.leave();
  }
}
