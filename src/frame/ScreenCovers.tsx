import { createContext, type ReactNode, useContext, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SearchOverlay } from '../screens/search/SearchOverlay';
import { storageOperations } from '../store/connectors/withStorage';
import { useAppSelector, useOperations } from '../store/hooks';
import { AboveKeyboard } from '../ui/AboveKeyboard';
import { OnboardingModal } from './OnboardingModal';
import { useIsInFront } from './useIsInFront';

const InsideCovers = createContext(false);

/**
 * What lies over the screen in front: the results of the header's search, and the first-run page.
 * The screen beneath stays mounted, with all that the user has filled in. A frame within a frame
 * has no covers of its own.
 */
export function ScreenCovers({ children }: { children: ReactNode }) {
  if (useContext(InsideCovers)) return children;
  return (
    <InsideCovers value={true}>
      <CoveredScreen>{children}</CoveredScreen>
    </InsideCovers>
  );
}

function CoveredScreen({ children }: { children: ReactNode }) {
  const isInFront = useIsInFront();
  const isSearching = useAppSelector(({ search, shop }) =>
    Boolean(search.isSearchInputFocused && shop.userSearch.trim()),
  );
  const isCovered = isInFront && isSearching;
  return (
    <AboveKeyboard style={styles.fill}>
      <View
        style={[styles.fill, isCovered && styles.covered]}
        aria-hidden={isCovered}
        importantForAccessibility={isCovered ? 'no-hide-descendants' : 'auto'}
      >
        {children}
      </View>
      {isInFront && <SearchOverlay />}
      <FirstRunPage isInFront={isInFront} />
    </AboveKeyboard>
  );
}

function FirstRunPage({ isInFront }: { isInFront: boolean }) {
  const isDismissed = useAppSelector(({ storage }) => storage.isOnboardingDismissed);
  const { setIsOnboardingDismissed } = useOperations(storageOperations);
  // Once dismissed it never returns, so that later screens do without.
  const [isFirstRun] = useState(!isDismissed);
  if (!isFirstRun) return null;
  return (
    <OnboardingModal
      isVisible={isInFront && !isDismissed}
      closeModal={() => setIsOnboardingDismissed(true)}
    />
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1, width: '100%' },
  // In a browser, the keyboard would otherwise still reach it.
  covered: { visibility: 'hidden' } as object,
});
