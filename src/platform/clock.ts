const SECOND = 1000;
/** A reply tells its time in whole seconds, and not to the last one of them. */
const TOLERANCE = 2 * SECOND;
/** A time further off is no clock that somebody set a little wrong. */
const MOST = 24 * 60 * 60 * SECOND;

/** How far the services are ahead of this device, in milliseconds. */
let correction = 0;

/**
 * Now, by the clock of the services. A phone's own can be minutes off: for all that a service says
 * when it begins or ends, this one counts. What the app measures by itself takes `Date.now`.
 */
export const getServiceTime = (): number => Date.now() + correction;

/** A request, by the clock of this device. */
interface Exchange {
  sentAt: number;
  answeredAt: number;
}

const fits = (time: number, { sentAt, answeredAt }: Exchange, shift: number) =>
  time >= sentAt + shift - TOLERANCE && time <= answeredAt + shift + TOLERANCE;

/** Sets the clock by the time that a service gave an answer which nobody had kept. */
export function noteServiceTime(date: unknown, exchange: Exchange): void {
  const time = typeof date === 'string' ? Date.parse(date) : Number.NaN;
  if (Number.isNaN(time) || fits(time, exchange, correction)) return;
  const difference = time + SECOND / 2 - (exchange.sentAt + exchange.answeredAt) / 2;
  if (fits(time, exchange, 0)) correction = 0;
  else if (Math.abs(difference) < MOST) correction = difference;
}
