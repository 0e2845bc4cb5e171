/** Base of the platform layer's managers: one instance a class, made when first asked for. */
export abstract class SdkSingleton {
  private static one: SdkSingleton | undefined;

  static getInstance<T extends SdkSingleton>(this: { new (): T }): T {
    const slot = this as unknown as { one?: T };
    if (!Object.hasOwn(slot, "one")) slot.one = new this();
    return slot.one!;
  }
}
