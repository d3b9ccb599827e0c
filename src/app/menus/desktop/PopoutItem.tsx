/*
 * Turns one menu entry into a line, a heading or a link. The kind is read from marker values in
 * title and link, checked in order, and what is left is a link. A link shows its title alone or,
 * when it has extras, the title above a value that useExtraText fetches, followed by its badge.
 * Choosing it first closes the pop-out and then opens the page.
 */
import { StyleSheet, View } from 'react-native';
import type { NavPageItem } from '../../../config/navMenus';
import type { UserAccountBadges } from '../../../types/user';
import { OrvContentLoader } from '../../../ui/orv/loaders/OrvContentLoader';
import { OrvAnchorButton } from '../../../ui/orv/OrvAnchorButton';
import { OrvDivider } from '../../../ui/orv/OrvDivider';
import { OrvText } from '../../../ui/orv/OrvText';
import {
  color,
  fontSize,
  fontWeight,
  grays,
  v2ColorSystem,
  v2FontSizes,
} from '../../../ui/theme/tokens';
import { AccountBadge } from '../badges/AccountBadge';
import { StatusBadge } from '../badges/StatusBadge';
import { followWideLink } from './followWideLink';
import { useExtraText } from './useExtraText';

interface PopoutItemProps {
  element: NavPageItem;
  userBadges?: UserAccountBadges;
  /** A link was chosen. */
  onChoose: () => void;
}

/** A line, a heading or a link of a pop-out. */
export function PopoutItem({ element, userBadges, onChoose }: PopoutItemProps) {
  const { title, name, link, blank, extras } = element;
  // These titles are markers and not text to show; they are checked first, whatever link the entry
  // carries. A dividerHeading takes its words from name.
  if (title === 'divider') return <OrvDivider dividerStyles={styles.divider} />;
  if (title === 'dividerHeading') {
    return (
      <View style={styles.section}>
        <OrvText style={styles.heading}>{name}</OrvText>
        <OrvDivider dividerStyles={styles.sectionLine} />
      </View>
    );
  }
  // The word null, not the value: an entry so marked leads nowhere and becomes a heading in
  // capitals.
  if (link === 'null') {
    return (
      <OrvText style={styles.heading} numberOfLines={3}>
        {title.toUpperCase()}
      </OrvText>
    );
  }
  // A status other than Completed decides the badge, so an entry with the status Active shows
  // LIVE; without a status, or with Completed, the account badge for the title gets its turn.
  return (
    <OrvAnchorButton
      href={link}
      callBack={() => {
        onChoose();
        followWideLink(title, link, blank);
      }}
      accessibilityLabel={title}
      testID={element.testId}
      style={[styles.link, !extras && styles.row]}
    >
      {extras ? <TitleWithValue element={element} /> : <Title element={element} />}
      {element.status && element.status !== 'Completed' ? (
        <StatusBadge status={element.status} />
      ) : (
        <AccountBadge title={title} badges={userBadges} />
      )}
    </OrvAnchorButton>
  );
}

function Title({ element: { title, Icon } }: { element: NavPageItem }) {
  return (
    <>
      <OrvText style={styles.title} numberOfLines={3}>
        {title}
      </OrvText>
      {Icon && (
        <View style={styles.icon}>
          <Icon />
        </View>
      )}
    </>
  );
}

/**
 * A component of its own because useExtraText is a hook: entries without extras never mount this
 * and never ask for a value.
 */
function TitleWithValue({ element }: { element: NavPageItem }) {
  const { extraText, isLoading } = useExtraText(element);
  return (
    <>
      <OrvText style={styles.heading} numberOfLines={3}>
        {element.title}
      </OrvText>
      {isLoading ? (
        <View style={styles.loader}>
          <OrvContentLoader pallet="SINGLE_LOADING_BAR" width="100%" />
        </View>
      ) : (
        <OrvText style={styles.value} numberOfLines={1}>
          {extraText}
        </OrvText>
      )}
    </>
  );
}

/**
 * Only links without extras take row, so title and icon lie side by side; with extras the default
 * column puts the title above the value.
 */
const styles = StyleSheet.create({
  divider: { width: 'auto', marginHorizontal: 6, marginVertical: 6 },
  section: { flexDirection: 'row', alignItems: 'center', paddingTop: 8 },
  sectionLine: { flex: 1, width: 'auto', marginLeft: 8, marginVertical: 0 },
  heading: {
    marginLeft: 10,
    color: color.lightForeground3,
    fontSize: v2FontSizes.xxSmall,
    fontWeight: fontWeight.normal,
  },
  link: {
    minHeight: 40,
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: v2ColorSystem.white[50],
  },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-start' },
  title: {
    flexShrink: 1,
    marginHorizontal: 10,
    marginVertical: 8,
    color: color.lightForeground2,
    fontSize: fontSize.normal,
    fontWeight: fontWeight.light,
  },
  icon: { marginLeft: 'auto', marginRight: 10 },
  loader: { marginVertical: 8.5 },
  value: {
    marginLeft: 10,
    color: grays.logoGray,
    fontSize: v2FontSizes.large,
    fontWeight: fontWeight.bolder,
  },
});
