import { BattleBullet } from "../BattleBullet";

/** Spent bullets wait in line; the one that has waited longest is fired next, since ids steer where bullets jump. */
export class BulletPool {
  private first: BattleBullet | undefined = undefined;
  private last: BattleBullet | undefined = undefined;
  private made = 0;

  take(): BattleBullet {
    const bullet = this.first;
    if (!bullet) return new BattleBullet(this.made++);
    this.first = bullet.next;
    bullet.next = undefined;
    return bullet;
  }

  give(bullet: BattleBullet): void {
    if (this.first) this.last!.next = bullet;
    else this.first = bullet;
    this.last = bullet;
  }

  clear(): void {
    this.first = this.last = undefined;
    this.made = 0;
  }
}
