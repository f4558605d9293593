import type { AMapMap, Overlay } from './AMapApi';

/** How one kind of overlay is drawn. */
export interface Drawing<Spec, Drawn extends Overlay> {
  /** Tells an overlay from the others of its layer. */
  keyOf(spec: Spec): string;
  build(spec: Spec): Drawn;
  /** Brings one up to date that was drawn before. */
  update?(drawn: Drawn, spec: Spec): void;
}

/** Overlays that are drawn anew together. What has not changed stays on the map untouched. */
export class Layer<Spec, Drawn extends Overlay> {
  private drawn = new Map<string, Drawn>();

  constructor(
    private readonly map: AMapMap,
    private readonly drawing: Drawing<Spec, Drawn>,
  ) {}

  /** An item that can't be described ends the drawing: those before it show, the old ones are gone. */
  draw<Item>(
    items: readonly Item[],
    describe: (item: Item, index: number) => Spec | undefined,
  ): void {
    const old = this.drawn;
    const added: Drawn[] = [];
    this.drawn = new Map();
    try {
      items.forEach((item, index) => {
        const spec = describe(item, index);
        if (!spec) return;
        const key = this.freeKey(this.drawing.keyOf(spec));
        const known = old.get(key);
        if (known) this.drawing.update?.(known, spec);
        else added.push(this.drawing.build(spec));
        old.delete(key);
        this.drawn.set(key, known ?? added.at(-1)!);
      });
    } finally {
      if (old.size > 0) this.map.remove([...old.values()]);
      if (added.length > 0) this.map.add(added);
    }
  }

  overlays = (): Drawn[] => [...this.drawn.values()];

  /** For a map that has been cleared. */
  forget(): void {
    this.drawn.clear();
  }

  /** A line may call twice at the stop where it begins. */
  private freeKey(key: string): string {
    return this.drawn.has(key) ? this.freeKey(`${key}+`) : key;
  }
}
