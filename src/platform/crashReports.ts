/** The phone app has no crash reporter connected. Whoever connects one tells it here who is there. */
export function setCrashReportUser(_userId: string | undefined): void {}
