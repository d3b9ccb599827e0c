/*
 * Logs whom the crash events are about; an undefined id leaves the logged properties empty.
 */
import { logEvent } from './eventLog';

export function setCrashReportUser(userId: string | undefined): void {
  logEvent('crashes', '$identify', { userId });
}
