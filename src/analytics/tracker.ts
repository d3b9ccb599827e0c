import {
  type EventProperties,
  getMessagingAnalytics,
  type MessagingAnalytics,
} from '../platform/analytics';
import { PLATFORM } from '../platform/device';

/**
 * Logs operational events (failed calls, storage errors) for a share of them that can be set while
 * the app runs. There is one for the process.
 */
export class Tracker {
  static #instance: Tracker | undefined;

  #analytics: MessagingAnalytics | undefined;
  #userId: string | undefined;
  #samplingRate: number | undefined;

  static getInstance(): Tracker {
    Tracker.#instance ??= new Tracker();
    return Tracker.#instance;
  }

  init(): void {
    this.#analytics = getMessagingAnalytics();
  }

  /** An empty id keeps the previous one: events after a sign-out still name their user. */
  setUser(userId: string | undefined): void {
    if (userId) this.#userId = userId;
  }

  /** How many of a hundred events are logged. */
  setSamplingRate(rate: number): void {
    if (typeof rate !== 'number' || Number.isNaN(rate)) {
      console.error('Sampling rate must be a number.');
    } else if (rate < 0 || rate > 100) {
      console.error('Sampling rate should be between 0 and 100.');
    } else {
      this.#samplingRate = rate;
    }
  }

  track(name: string, properties?: EventProperties): void {
    if (this.#samplingRate === undefined || Math.random() * 100 > this.#samplingRate) return;
    if (!this.#analytics) {
      console.error('Tracker is not initialized.');
      return;
    }
    this.#analytics.logEvent(name, { ...properties, userId: this.#userId, OS: PLATFORM });
  }
}
