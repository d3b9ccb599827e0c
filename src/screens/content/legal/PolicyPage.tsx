import { useNavigation, useRoute } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { Animated, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { ScreenWrapper } from '../../../frame/ScreenWrapper';
import { useNativeDriver } from '../../../platform/animation';
import { continueFrom } from '../../../platform/focus';
import { useAppSelector } from '../../../store/hooks';
import { OrvText } from '../../../ui/orv/OrvText';
import { color, fontSize, fontWeight } from '../../../ui/theme/tokens';
import { GoToURL } from '../../../ui/urlOpener';
import { isDesktopWidth } from '../../../utils/width';
import { useDocumentHead } from '../useDocumentHead';
import { AuxSection, type SectionRefs } from './AuxSection';
import type { PolicySection } from './policy';
import { TableOfContents } from './TableOfContents';

export interface PolicyPageProps {
  title: string;
  introSection: PolicySection[];
  sections: PolicySection[];
  showTOC: boolean;
}

interface PageParams {
  page?: string;
  fragment?: string;
}

/** Until then, the page has found its layout. */
const JUMP_DELAY = 300;

/** A section's title as the fragment of an address. */
export function slugifySection(title: string): string {
  return encodeURIComponent(title.toLowerCase().replace(/\s+/g, '-'));
}

/** Draws a legal document, and jumps to its sections. */
export function PolicyPage({ title, introSection, sections, showTOC }: PolicyPageProps) {
  useDocumentHead({ title: `${title} | Velmor` });
  const { width } = useWindowDimensions();
  const isWide = isDesktopWidth(width);
  const isFooterVisible = useAppSelector(({ storage }) => storage.isFooterVisible);
  const [sectionRefs] = useState<SectionRefs>(() => new Map());
  const scroll = useRef<ScrollView>(null);
  const document = useRef<View>(null);

  const scrollToSection = useCallback(
    (name: string) => {
      const view = sectionRefs.get(name);
      if (!view || !document.current) return;
      view.measureLayout(document.current, (_left, top) => {
        scroll.current?.scrollTo({ y: top, animated: true });
        continueFrom(view);
      });
    },
    [sectionRefs],
  );
  useFragment({ sections, scrollToSection, width, isFooterCovering: isWide && isFooterVisible });

  const onLinkPressHandler = (url: string) => {
    if (url.startsWith('#')) scrollToSection(url.slice(1));
    else GoToURL(url, /^https?:\/\//.test(url) ? '_blank' : undefined)();
  };
  const draw = (section: PolicySection, index: number) => (
    <AuxSection
      key={section.title}
      section={section}
      index={index}
      sectionRefs={sectionRefs}
      onLinkPress={onLinkPressHandler}
    />
  );
  const contents = <TableOfContents sections={sections} onPress={scrollToSection} />;
  return (
    <ScreenWrapper>
      {showTOC && isWide && <SidePanel isHidden={isFooterVisible}>{contents}</SidePanel>}
      <ScrollView ref={scroll}>
        <View ref={document} style={styles.column}>
          <OrvText role="heading" aria-level={1} style={styles.title}>
            {title}
          </OrvText>
          {introSection.map(draw)}
          {showTOC && !isWide && <View style={styles.inlineContents}>{contents}</View>}
          {sections.map(draw)}
        </View>
      </ScrollView>
    </ScreenWrapper>
  );
}

interface FragmentOptions {
  sections: PolicySection[];
  scrollToSection: (title: string) => void;
  width: number;
  /** The address then loses its fragment. */
  isFooterCovering: boolean;
}

/** Brings the page to the section that its address names, again whenever its layout changes. */
function useFragment({ sections, scrollToSection, width, isFooterCovering }: FragmentOptions) {
  const navigation = useNavigation();
  const { page, fragment } = (useRoute().params ?? {}) as PageParams;
  useEffect(() => {
    if (isFooterCovering) navigation.replaceParams({ page });
  }, [isFooterCovering, navigation, page]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: another width moves the sections
  useEffect(() => {
    const named = sections.find(({ title }) => slugifySection(title) === fragment);
    if (!named || isFooterCovering) return;
    const timer = setTimeout(() => scrollToSection(named.title), JUMP_DELAY);
    return () => clearTimeout(timer);
  }, [sections, fragment, scrollToSection, width, isFooterCovering]);
}

/** Stands at the left edge of a wide window, and makes room for the footer. */
function SidePanel({ isHidden, children }: { isHidden: boolean; children: React.ReactNode }) {
  const opacity = useRef(new Animated.Value(1)).current;
  useEffect(() => {
    Animated.timing(opacity, { toValue: isHidden ? 0 : 1, duration: 100, useNativeDriver }).start();
  }, [isHidden, opacity]);
  return (
    <Animated.View
      style={[styles.panel, { opacity, pointerEvents: isHidden ? 'none' : 'auto' }]}
      aria-hidden={isHidden}
    >
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.panelContent}>
        {children}
      </ScrollView>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  column: { width: '80%', maxWidth: 750, alignSelf: 'center', paddingVertical: 24 },
  title: { marginBottom: 24, fontSize: fontSize.xxLarge, fontWeight: fontWeight.bold },
  inlineContents: { marginBottom: 32 },
  panel: {
    position: 'absolute',
    zIndex: 1,
    left: 0,
    top: 0,
    bottom: 0,
    width: '20%',
    borderRightWidth: 1,
    borderColor: color.lightStroke1,
  },
  panelContent: { padding: 24 },
});
