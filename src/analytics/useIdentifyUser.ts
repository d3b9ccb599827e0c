import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { setCrashReportUser } from '../platform/crashReports';
import type { RootState } from '../store/store';
import { useIdentifyAmplitudeUser } from './productAnalytics';

export function useIdentifyFirebaseCrashlyticsUser(userId: string | undefined): void {
  useEffect(() => setCrashReportUser(userId), [userId]);
}

/** Tells analytics and the crash reporter who is signed in, whichever page the app opens at. */
export function useIdentifyUser(): void {
  useIdentifyAmplitudeUser();
  useIdentifyFirebaseCrashlyticsUser(useSelector((state: RootState) => state.session.user?.id));
}
