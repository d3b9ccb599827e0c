/*
 * Shows either a large spinner or a message, depending on isLoading. The message is a bold
 * heading, an optional subtitle and the caller's children, in that order. No state is kept, and
 * memo skips a render while the props are shallowly equal, so styles or children created inline
 * defeat it.
 */
import { memo, type ReactNode } from 'react';
import {
  ActivityIndicator,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { CommonTextStyles } from '../../theme/textStyles';
import { fontWeight, grays } from '../../theme/tokens';
import { OrvText } from '../OrvText';

export interface EmptyStateTextProps {
  title: string;
  subtitle?: string;
  isLoading?: boolean;
  containerStyles?: StyleProp<ViewStyle>;
  headingStyles?: StyleProp<TextStyle>;
  subtitleStyles?: StyleProp<TextStyle>;
  children?: ReactNode;
}

/** What a list says when it has nothing to show, or a spinner while that isn't known yet. */
export const EmptyStateText = memo(function EmptyStateText(props: EmptyStateTextProps) {
  // Loading wins over everything else: title, subtitle, children and the caller's styles are left
  // out.
  if (props.isLoading) {
    return (
      <View style={styles.loading}>
        <ActivityIndicator size="large" color={grays.otherTextGray} />
      </View>
    );
  }
  // The caller's styles come last in each array, so they override the defaults. Boolean() turns an
  // empty subtitle into false, because React Native wants strings, even empty ones, inside a text
  // element and not directly in a View.
  return (
    <View style={[styles.container, props.containerStyles]}>
      <OrvText style={[styles.heading, props.headingStyles]}>{props.title}</OrvText>
      {Boolean(props.subtitle) && (
        <OrvText style={[CommonTextStyles.centerAlignText, props.subtitleStyles]}>
          {props.subtitle}
        </OrvText>
      )}
      {props.children}
    </View>
  );
});

const styles = StyleSheet.create({
  loading: { alignItems: 'center', paddingVertical: 15 },
  container: { justifyContent: 'center', paddingVertical: 10 },
  heading: { fontWeight: fontWeight.bold, textAlign: 'center' },
});
