import { appI18n, translationKeys } from '../../i18n/i18n';
import type { CheckoutState } from '../../store/slices/checkout';

export interface CheckoutProblem {
  text: string;
  /** It can't be mended here: it stands in a window, not in a toast. */
  isModal?: boolean;
  /** It is what became of a payment. */
  isOutcome?: boolean;
  /** It tells why a choice was taken back: a new calculation doesn't end it. */
  isLasting?: boolean;
}

/** What stands between the page and a paid order, and what is done about it. */
export interface Recovery {
  /** What went wrong last, until it is closed. */
  problem?: CheckoutProblem;
  isEditingAddress: boolean;
  /** The last calculation was made anew because somebody had closed what was wrong. */
  isSecondTry: boolean;
}

export const untroubled: Recovery = {
  isEditingAddress: false,
  isSecondTry: false,
};

type Step =
  | {
      type: 'calculating' | 'calculated' | 'failed';
      calculation?: CheckoutState;
      isLasting?: boolean;
    }
  | { type: 'closeProblem' | 'tryAgain' | 'startOver' }
  | { type: 'refused'; text: string; isOutcome?: boolean }
  | { type: 'editAddress'; isEditing: boolean };

/** Errors that another address mends, and whether its editor opens for them by itself. */
const addressErrors = new Map<string | undefined, boolean>([
  ['invalid_address', true],
  ['tax_error', true],
  ['shipping_cost_error', false],
  ['international_address', false],
]);

export function canAddressMend(errorType: string | undefined): boolean {
  return addressErrors.has(errorType);
}

export function recover(state: Recovery, step: Step): Recovery {
  switch (step.type) {
    // With another calculation, what was wrong with the last one is over.
    case 'calculating':
      return state.problem?.isLasting ? state : { ...state, problem: undefined };
    case 'closeProblem':
      return { ...state, problem: undefined };
    case 'calculated':
      return { ...state, isSecondTry: false };
    case 'startOver':
      return { ...state, problem: undefined, isSecondTry: false };
    case 'tryAgain':
      return { ...state, isSecondTry: true };
    case 'failed': {
      const { errorMessage, errorType, displayModal } = step.calculation ?? {};
      const text =
        errorMessage || appI18n.string(translationKeys.checkout.errorFields.genericIssue);
      const mustEdit = !state.isSecondTry && addressErrors.get(errorType) === true;
      return {
        ...state,
        problem: { text, isModal: displayModal, isLasting: step.isLasting },
        isEditingAddress: state.isEditingAddress || mustEdit,
      };
    }
    case 'refused':
      return { ...state, problem: { text: step.text, isOutcome: step.isOutcome } };
    case 'editAddress':
      return { ...state, isEditingAddress: step.isEditing };
  }
}
