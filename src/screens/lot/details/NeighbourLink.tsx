/*
 * Draws a link to a neighbouring lot as an arrow and, if known, a number. The side decides icon,
 * colour, test id and spoken texts, and also the order: the left arrow stands before the number,
 * the right one after it.
 */
import { useId } from 'react';
import { StyleSheet } from 'react-native';
import { OrvDataTextId } from '../../../config/testIds';
import { OrvIcomoonIcon } from '../../../ui/icons/OrvIcomoonIcon';
import { LinkButton } from '../../../ui/orv/LinkButton';
import { OrvText } from '../../../ui/orv/OrvText';
import { color, fontSize, fontWeight, grays } from '../../../ui/theme/tokens';
import { formatTestId } from '../../../utils/testIds';
import { lotLink } from '../lotLink';

interface NeighbourLinkProps {
  /**
   * Left means the previous lot, right the next one.
   */
  side: 'left' | 'right';
  slug: string;
  number?: number | string;
  /** The title of the lot in front, for the test id. */
  title: string;
}

const { leftIcon, rightIcon } = OrvDataTextId.singleItemPage;

/** An arrow to the lot before or after this one. */
export function NeighbourLink({ side, slug, number, title }: NeighbourLinkProps) {
  const isLeft = side === 'left';
  const hint = isLeft ? 'Previous lot' : 'Next lot';
  // Ties the link to its hidden hint. It must be unique on the page, where a left and a right link
  // can stand together.
  const hintId = useId();
  const arrow = (
    <OrvIcomoonIcon
      name={isLeft ? 'arrow_back' : 'arrow_forward'}
      size={fontSize.large}
      color={isLeft ? color.lightForeground1 : grays.textGray}
    />
  );
  // Without a number only the arrow is drawn, so the label falls back to 'Previous' or 'Next' to
  // keep the link named.
  return (
    <LinkButton
      {...lotLink(slug)}
      accessibilityLabel={String(number ?? (isLeft ? 'Previous' : 'Next'))}
      accessibilityHint={hint}
      aria-describedby={hintId}
      testID={formatTestId(`${isLeft ? leftIcon : rightIcon}-${title}-for-${slug}`)}
      style={styles.link}
    >
      {/* Browsers know hints only as texts of the page. */}
      <OrvText nativeID={hintId} style={styles.hint}>
        {hint}
      </OrvText>
      {isLeft ? arrow : null}
      {number ? <OrvText style={styles.number}>{number}</OrvText> : null}
      {isLeft ? null : arrow}
    </LinkButton>
  );
}

/**
 * `aria-describedby` may point to text that isn't displayed, so the hint can be read out without
 * taking up room.
 */
const styles = StyleSheet.create({
  hint: { display: 'none' },
  link: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingVertical: 8 },
  number: { fontSize: fontSize.small, fontWeight: fontWeight.light, color: grays.navTextGray },
});
