import Svg, { Path } from 'react-native-svg';

/** Two arrows that pass each other: a price goes back for another one. */
export function CounterSVG({ fill }: { fill: string }) {
  return (
    <Svg width={22} height={22} viewBox="0 0 22 22" fill="none">
      <Path
        d="M4 7.5h13M13.5 4 17 7.5 13.5 11M18 14.5H5M8.5 11 5 14.5 8.5 18"
        stroke={fill}
        strokeWidth={1.75}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
