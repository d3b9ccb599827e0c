import { getTimeRemaining } from '../../utils/time';

/** Whether a payment is late. One without a readable due date never is. */
export const isPastDue = (dueDate?: string): boolean => getTimeRemaining(dueDate).days < 0;
