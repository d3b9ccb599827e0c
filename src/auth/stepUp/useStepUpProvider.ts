import { createContext, useContext } from 'react';

export interface StepUpContextValue {
  isStepUpModalOpen: boolean;
  /**
   * Asks the user to prove who they are, and runs the action when they have. Settles with the action;
   * with nothing if the user closes the window, or something else takes the action's place.
   */
  openStepUpModal: <Result>(action: () => Promise<Result>) => Promise<Result | undefined>;
}

/** In a file without components, like `AuthContext`. */
export const StepUpContext = createContext<StepUpContextValue | undefined>(undefined);

export function useStepUpProvider(): StepUpContextValue {
  const value = useContext(StepUpContext);
  if (!value) throw new Error('useAuthProvider must be used within an AuthProvider');
  return value;
}
