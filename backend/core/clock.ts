/**
 * The auction house's clock. It runs with the real one, but tests and people can move it on, so
 * that a lot that ends in an hour can be seen ending now.
 */
export class Clock {
  #offset = 0;
  #listeners = new Set<() => void>();

  now(): number {
    return Date.now() + this.#offset;
  }

  /** Seconds since the epoch, as tokens count time. */
  seconds(): number {
    return Math.floor(this.now() / 1000);
  }

  advance(milliseconds: number): void {
    this.#offset += milliseconds;
    for (const listener of this.#listeners) listener();
  }

  reset(): void {
    this.#offset = 0;
    for (const listener of this.#listeners) listener();
  }

  /** Calls back whenever the clock was moved by hand. */
  onMoved(listener: () => void): () => void {
    this.#listeners.add(listener);
    return () => this.#listeners.delete(listener);
  }
}
