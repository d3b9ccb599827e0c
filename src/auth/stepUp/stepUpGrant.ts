import { storage } from '../../platform/storage';

export const LOCAL_STORAGE_KEY = 'step_up_state';

/** The server's reply to a verification, and when that was asked for. */
export interface StepUpState {
  /** In seconds. */
  sessionTtl?: number;
  verifyDate: string;
}

export async function readGrant(): Promise<Partial<StepUpState> | undefined> {
  const text = await storage.getItem(LOCAL_STORAGE_KEY);
  return text ? (JSON.parse(text) as Partial<StepUpState>) : undefined;
}

/** Missing or unreadable times grant nothing. */
export function isGrantValid(grant: Partial<StepUpState> | null | undefined): boolean {
  const start = Date.parse(grant?.verifyDate ?? '');
  return start + Number(grant?.sessionTtl) * 1000 > Date.now();
}

export async function writeGrant(grant: StepUpState): Promise<void> {
  await storage.setItem(LOCAL_STORAGE_KEY, JSON.stringify(grant));
}

export async function removeGrant(): Promise<void> {
  if (await storage.getItem(LOCAL_STORAGE_KEY)) await storage.removeItem(LOCAL_STORAGE_KEY);
}
