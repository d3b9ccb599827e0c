/*
 * Draws the label and the Pexa wordmark as vector artwork in two colour schemes. Both exported
 * components pass their inks to one shared drawing, so a change of shape applies to both.
 */
import Svg, { G, Path, type SvgProps, Text } from 'react-native-svg';
import { fontFamily } from '../../ui/theme/tokens';

interface Inks {
  text: string;
  letters: string;
  accent: string;
}

/**
 * Stroked outlines in the coordinates of the group below. Its shift of 11 puts the letters' lower
 * edge at 18 + 11 = 29, the baseline of the text.
 */
const letters = [
  'M0 6V24M0 12a6 6 0 1 0 12 0a6 6 0 1 0 -12 0',
  'M17 12H29a6 6 0 1 0 -1.8 4.3',
  'M51 12a6 6 0 1 0 12 0a6 6 0 1 0 -12 0M63 6V18',
].join('');
const accent = 'M34 6L45 18M45 6L34 18';

function Artwork({ inks, ...rest }: SvgProps & { inks: Inks }) {
  // `rest` is spread last, so a caller's width or height replaces the defaults while the `viewBox`
  // scales the drawing.
  return (
    <Svg width={344} height={48} viewBox="0 0 344 48" fill="none" {...rest}>
      <Text x={180} y={29} textAnchor="end" fontSize={16} fontFamily={font} fill={inks.text}>
        Sign in with
      </Text>
      <G transform="translate(191 11)" strokeWidth={3.2} strokeLinecap="round">
        <Path d={letters} stroke={inks.letters} />
        <Path d={accent} stroke={inks.accent} />
      </G>
    </Svg>
  );
}

const font = fontFamily.AreaNormal;
const white = { text: '#FFF', letters: '#FFF', accent: '#FFF' };
const coloured = { text: '#14181F', letters: '#2F62E6', accent: '#F08A24' };

export function PexaSignInDarkSVG(props: SvgProps) {
  return <Artwork inks={white} {...props} />;
}

export function PexaSignInLightSVG(props: SvgProps) {
  return <Artwork inks={coloured} {...props} />;
}
