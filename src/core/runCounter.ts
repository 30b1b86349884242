/**
 * Tells a late answer that a newer run has begun.
 *
 * const isCurrent = runs.begin();
 * const answer = await request();
 * if (!isCurrent()) return;
 */
export class RunCounter {
  private current = 0;

  begin(): () => boolean {
    this.current += 1;
    return this.join();
  }

  /** For work that belongs to the run under way instead of beginning one. */
  join(): () => boolean {
    const run = this.current;
    return () => run === this.current;
  }
}
