import { useEffect, useRef, useState } from 'react';

/** Long enough for the focus to arrive in the other password field. */
const MOVE_TIME = 200;

/** Whether one of the password fields has the focus; it stays so on the way between them. */
export function usePasswordFocus() {
  const [isPasswordFocused, setIsPasswordFocused] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  return {
    isPasswordFocused,
    enterPassword: () => {
      clearTimeout(timer.current);
      setIsPasswordFocused(true);
    },
    leavePassword: () => {
      clearTimeout(timer.current);
      timer.current = setTimeout(setIsPasswordFocused, MOVE_TIME, false);
    },
  };
}
