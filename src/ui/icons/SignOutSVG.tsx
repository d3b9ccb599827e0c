import Svg, { Path } from 'react-native-svg';

/** Marks the menu entry that signs the user out: an arrow leaving through a door. */
export function SignOutSVG() {
  return (
    <Svg width={14} height={14} viewBox="0 0 14 14" fill="none">
      <Path
        d="M5.5 12.5H3A1.5 1.5 0 0 1 1.5 11V3A1.5 1.5 0 0 1 3 1.5h2.5M9.5 10l3-3-3-3M12.5 7h-7"
        stroke="#6C6E6F"
        strokeWidth={1.25}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
