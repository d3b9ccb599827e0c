import Svg, { Path, type SvgProps } from 'react-native-svg';

/** A disc with a check mark cut out of it. */
export default function DimissSVG(props: SvgProps) {
  return (
    <Svg width={24} height={24} viewBox="0 0 24 24" fill="none" {...props}>
      <Path
        fill="#fff"
        fillRule="evenodd"
        d="M12 2a10 10 0 1 1 0 20a10 10 0 0 1 0-20ZM8.78 11.47a.75.75 0 0 0-1.06 1.06l2.5 2.5a.75.75 0 0 0 1.06 0l5-5a.75.75 0 0 0-1.06-1.06l-4.47 4.47Z"
      />
    </Svg>
  );
}
