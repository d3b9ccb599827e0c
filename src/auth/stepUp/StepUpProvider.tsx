import type { ReactNode } from 'react';
export function StepUpProvider({ children }: { children: ReactNode }) {
  return children;
}
