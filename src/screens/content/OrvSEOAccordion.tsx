/*
 * Shows a title that opens and closes a heading and a paragraph below it. A press starts an
 * opacity animation and flips `isOpen`, which turns the chevron, picks the styles and tells
 * assistive technology whether the text is there. The text stays rendered while closed, so hiding
 * it takes both the opacity and the accessibility attributes.
 */
import { useRef, useState } from 'react';
import { Animated, type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { useNativeDriver } from '../../platform/animation';
import { OrvSEOAccordionStyles as styles } from '../../ui/OrvSEOAccordionStyles';
import { TurningChevron } from '../../ui/orv/controls/TurningChevron';
import { OrvText } from '../../ui/orv/OrvText';
import { OrvTouchableOpacity } from '../../ui/orv/OrvTouchableOpacity';
import { checkForDesktopWidth } from '../../utils/width';

interface OrvSEOAccordionProps {
  title: string;
  contentHeader: string;
  contentParagraph: string;
  /**
   * Without a width the wide layout is used, since `isNarrow` needs a number to compare.
   */
  pageWidth?: number;
  titleStyles?: StyleProp<TextStyle>;
  contentHeaderStyles?: StyleProp<TextStyle>;
  contentParagraphStyles?: StyleProp<TextStyle>;
  containerStyles?: StyleProp<ViewStyle>;
  testID?: string;
}

const FADE_IN = 900;
/**
 * Milliseconds, like `FADE_IN`: closing takes effect practically at once, while opening takes 900.
 */
const FADE_OUT = 1;

/** A title that fades in the text below it, for which there is always room. */
export function OrvSEOAccordion(props: OrvSEOAccordionProps) {
  const { title, contentHeader, contentParagraph, pageWidth } = props;
  const [isOpen, setIsOpen] = useState(false);
  // The ref keeps one animated value for the life of the component; a new one per render would
  // lose the running fade. It starts at 0 to agree with `isOpen` being false.
  const opacity = useRef(new Animated.Value(0)).current;
  const isNarrow = pageWidth !== undefined && !checkForDesktopWidth(pageWidth);

  const toggle = () => {
    // The target follows from the state before the press: a closed accordion goes to 1 in 900 ms,
    // an open one to 0 in 1 ms. A press during the fade starts from the opacity reached so far,
    // because the same value is animated again.
    const [toValue, duration] = isOpen ? [0, FADE_OUT] : [1, FADE_IN];
    Animated.timing(opacity, { toValue, duration, useNativeDriver }).start();
    setIsOpen(!isOpen);
  };

  return (
    <View style={styles.boxShadowWrapper} testID={props.testID}>
      <View
        style={[
          styles.mainContainer,
          isNarrow && styles.mobileMainContainer,
          props.containerStyles,
        ]}
      >
        <OrvTouchableOpacity
          activeOpacity={1}
          onPress={toggle}
          ariaState={{ 'aria-expanded': isOpen }}
          style={styles.titleContainer}
        >
          <View style={styles.arrowContainer}>
            <TurningChevron icon="accordion-closed" isDown={isOpen} style={styles.arrowIcon} />
          </View>
          <OrvText style={[styles.title, props.titleStyles]}>{title}</OrvText>
        </OrvTouchableOpacity>
        <Animated.View
          style={[
            styles.animatedContainer,
            styles.collapsedAccordion,
            isOpen && styles.expandedAccordion,
            { opacity },
          ]}
          aria-hidden={!isOpen}
          importantForAccessibility={isOpen ? 'auto' : 'no-hide-descendants'}
        >
          <OrvText role="heading" style={[styles.contentHeading, props.contentHeaderStyles]}>
            {contentHeader}
          </OrvText>
          <OrvText style={[styles.contentParagraph, props.contentParagraphStyles]}>
            {contentParagraph}
          </OrvText>
        </Animated.View>
      </View>
    </View>
  );
}
