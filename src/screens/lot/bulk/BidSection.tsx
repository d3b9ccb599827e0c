/*
 * Draws the two blocks that bulk bids are grouped with: a badge with a count above some cards, and
 * a bordered notice with a title, optional text and further content. Neither keeps state or looks
 * at its children, so the caller does the counting and has to pass a count that matches what it
 * draws below. The badge takes its colour from a named tone, the notice from a single error flag.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { OrvText } from '../../../ui/orv/OrvText';
import { CommonTextStyles } from '../../../ui/theme/textStyles';
import { color } from '../../../ui/theme/tokens';

/**
 * Backgrounds behind the white text of the badge. The keys are also the values `tone` accepts, so
 * an entry added here can be passed at once.
 */
const tones = {
  pending: color.darkBackground1,
  bad: color.lightError2,
  good: color.lightSuccess2,
};

interface BidSectionProps {
  count: number;
  /** What is counted. */
  name: string;
  tone: keyof typeof tones;
  children: ReactNode;
}

/** Some bids under a badge that counts them. Without bids there is nothing. */
export function BidSection({ count, name, tone, children }: BidSectionProps) {
  // The children go too, so a caller can hand over a notice or a button without checking for an
  // empty group itself.
  if (count === 0) return null;
  return (
    <View style={styles.section}>
      <OrvText
        role="heading"
        style={[CommonTextStyles.caption3Text, styles.badge, { backgroundColor: tones[tone] }]}
      >
        {`${count} ${name}`.toUpperCase()}
      </OrvText>
      {children}
    </View>
  );
}

interface NoticeCardProps {
  title: string;
  text?: string;
  isError?: boolean;
  children?: ReactNode;
}

/** Tells what is the matter with the bids below. */
export function NoticeCard({ title, text, isError, children }: NoticeCardProps) {
  return (
    <View style={[styles.card, isError && styles.errorCard]}>
      <OrvText style={[CommonTextStyles.body2StrongText, isError && CommonTextStyles.error700Text]}>
        {title}
      </OrvText>
      {text ? (
        <OrvText style={[CommonTextStyles.body4Text, isError && CommonTextStyles.error700Text]}>
          {text}
        </OrvText>
      ) : null}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 12 },
  badge: {
    alignSelf: 'flex-start',
    overflow: 'hidden',
    paddingHorizontal: 10,
    paddingVertical: 6,
    borderRadius: 12,
    color: color.white,
  },
  card: {
    gap: 6,
    padding: 16,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: color.lightStroke2,
    backgroundColor: color.lightBackground2,
  },
  errorCard: { borderColor: color.error200, backgroundColor: color.lightError3 },
});
