import { type ReactNode, useRef } from 'react';
import {
  ActivityIndicator,
  Platform,
  RefreshControl,
  ScrollView,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';
import { CommonScreenStyles } from '../ui/theme/commonStyles';
import { CombineResponsiveStyles } from '../ui/theme/responsive';
import { grays } from '../ui/theme/tokens';
import { ScreenCovers } from './ScreenCovers';
import { ScreenScroll } from './SteadyBelow';

interface ScreenWrapperProps {
  children?: ReactNode;
  /** A spinner in place of the content, unless the user pulled to refresh. */
  isLoading?: boolean;
  /** Without it the content can't be pulled to refresh. */
  isRefreshing?: boolean;
  onRefresh?: () => void;
  isScrollViewEnabled?: boolean;
  /** Without effect. */
  pageTitle?: string;
}

const pickStyles = CombineResponsiveStyles(CommonScreenStyles);

/** A browser takes every scrolling for a drag, also that which brings a field into view. */
const keyboardDismissMode = Platform.OS === 'web' ? 'none' : 'on-drag';

/** The frame around the content of most screens. */
export function ScreenWrapper(props: ScreenWrapperProps) {
  const { children, isLoading, isRefreshing, onRefresh, isScrollViewEnabled } = props;
  const screen = pickStyles(useWindowDimensions().width);
  const scroll = useRef<ScrollView>(null);

  const content = (
    <View style={isScrollViewEnabled ? styles.fill : screen.nonScrollViewTopContainer}>
      {isLoading && !isRefreshing ? (
        <View style={screen.loadingContainer}>
          <ActivityIndicator size="large" color={grays.otherTextGray} />
        </View>
      ) : (
        children
      )}
    </View>
  );

  if (!isScrollViewEnabled) {
    return (
      <ScreenCovers>
        <View style={screen.mainContainer} testID="screen-wrapper-simple-view">
          {content}
        </View>
      </ScreenCovers>
    );
  }
  return (
    <ScreenCovers>
      <ScrollView
        ref={scroll}
        style={screen.mainContainer}
        contentContainerStyle={styles.fill}
        nestedScrollEnabled
        keyboardDismissMode={keyboardDismissMode}
        keyboardShouldPersistTaps="handled"
        refreshControl={
          isRefreshing === undefined ? undefined : (
            <RefreshControl refreshing={isRefreshing} onRefresh={onRefresh} />
          )
        }
        testID="screen-wrapper-scroll-view"
      >
        <ScreenScroll value={scroll}>{content}</ScreenScroll>
      </ScrollView>
    </ScreenCovers>
  );
}

const styles = StyleSheet.create({ fill: { flexGrow: 1 } });
