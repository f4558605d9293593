import { MappedLine, type Load } from '../lines/MappedLine';
import { shortName } from '../lines/lineTexts';

/** The line of a reservation, which knows it by name only. */
export class BookedLine extends MappedLine {
  show(name?: string | null): Promise<void> {
    const short = shortName(name);
    return this.showFromList((lines) => {
      const names = lines.map((line) => line.lineName || line.line_name);
      return (
        lines[names.findIndex((own) => !!name && own === name)] ??
        lines[names.findIndex((own) => !!short && shortName(own) === short)] ??
        lines[0]
      );
    });
  }

  /** The schedule is not on view here, so nobody misses it. */
  protected override settle(load: Load, isThere: boolean, again: () => Promise<void>): void {
    super.settle(load, isThere || load === 'plan', again);
  }
}
