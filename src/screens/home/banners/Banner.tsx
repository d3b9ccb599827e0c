/*
 * Rotates banners on a timer, with arrows and, in a wide window, dots to choose one. Timer, arrows
 * and dots all go through `show`, which keeps the new place and the one before it. Just these two
 * slides are drawn. The one in front decides the link, the label and what is tracked.
 */
import { useCallback, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { track } from '../../../analytics/productAnalytics';
import { OrvDataTextId } from '../../../config/testIds';
import { FeatureFlagsEnum } from '../../../flags/featureFlag';
import useDecision from '../../../flags/useDecision';
import { useWhileShown } from '../../../frame/useWhileShown';
import type { CarouselBanner } from '../../../types/auction';
import { OrvArrows } from '../../../ui/orv/OrvArrows';
import { OrvTouchableOpacity } from '../../../ui/orv/OrvTouchableOpacity';
import { color, fixedWidth } from '../../../ui/theme/tokens';
import { GoToURL, getWebAddress } from '../../../ui/urlOpener';
import { formatTestId } from '../../../utils/testIds';
import { checkForDesktopWidth } from '../../../utils/width';
import { BannerSlide } from './BannerSlide';
import { useBannerHeight } from './useBannerHeight';

interface BannerProps {
  backgroundImgs: CarouselBanner[];
  styles?: StyleProp<ViewStyle>;
  /** Of the window. */
  width: number;
  testID?: string;
}

/**
 * Milliseconds that a slide stays before the clock moves on.
 */
const STEP_TIME = 4000;
/**
 * Milliseconds after an arrow press in which further ones are ignored.
 */
const ARROW_PAUSE = 500;
const ids = OrvDataTextId.homePage;

/** Banners that follow each other, each a link. */
export function Banner({ backgroundImgs: banners, width, testID, ...props }: BannerProps) {
  const count = banners.length;
  const [slide, setSlide] = useState({ index: 0, previous: 0 });
  // A shorter list can have taken the place of the one that was shown.
  const index = slide.index % count;
  // With no banners the index is NaN and this is undefined, which ends in the early return after
  // the hooks.
  const current = banners[index];
  const slideWidth = Math.min(width, fixedWidth.bannerWidth);
  const height = useBannerHeight(slideWidth, current?.src);
  const newTabBanners = useDecision(FeatureFlagsEnum.newTabBanners).decision.variables.bannerNames;

  // Works from the state at the time of the update, so it depends on nothing and stays the same
  // function between draws.
  const show = useCallback(
    (choose: (index: number) => number) =>
      setSlide((shown) => ({ index: choose(shown.index), previous: shown.index })),
    [],
  );
  // Adding `count` keeps a step back from going below zero: of three banners, 0 goes to (0 - 1 +
  // 3) % 3 = 2, and 2 goes on to (2 + 1 + 3) % 3 = 0.
  const step = useCallback(
    (by: number) => show((shown) => (shown + by + count) % count),
    [show, count],
  );

  // A ref, as the next press has to see it at once and a change needs no draw of its own.
  const lastPress = useRef(0);
  // The clock's key. A new number removes the old clock with its interval and mounts another that
  // starts from zero.
  const [presses, setPresses] = useState(0);
  const pressArrow = (by: number) => () => {
    // An ignored press leaves `lastPress` alone, so steady tapping still gets through once 500 ms
    // have passed since the last press that counted.
    if (Date.now() - lastPress.current < ARROW_PAUSE) return;
    lastPress.current = Date.now();
    setPresses(presses + 1);
    step(by);
  };

  if (!current) return null;
  const { url, title = '' } = current;
  // The flag holds the titles as keys, and their values play no part. `Object.hasOwn` keeps a
  // title such as "toString" from matching an inherited name.
  const isNewTab = Object.hasOwn(newTabBanners ?? {}, title);
  // The press is tracked before the link opens, as the page may be left by then. `GoToURL` only
  // returns the function that opens it, hence the second pair of brackets.
  const open = () => {
    track('home-banner-click', { url, name: title });
    GoToURL(url, isNewTab ? '_blank' : undefined)();
  };

  return (
    <View testID={testID} style={[styles.carousel, { minHeight: height }]}>
      {/* An arrow gives the new slide its full time. */}
      <Clock key={presses} onStep={step} />
      <OrvTouchableOpacity
        role="link"
        href={getWebAddress(url)}
        onPress={open}
        accessibilityLabel={title}
        testID={formatTestId(`${ids.bannerImages}-${title}-${index}`)}
        style={[styles.slide, { width: slideWidth, height }, props.styles]}
      >
        {banners.map(
          ({ id, src }, place) =>
            (place === index || place === slide.previous) && (
              <BannerSlide key={id} src={src} isShown={place === index} />
            ),
        )}
      </OrvTouchableOpacity>
      <OrvArrows
        leftPress={pressArrow(-1)}
        rightPress={pressArrow(1)}
        leftArrowContainer={styles.arrow}
        rightArrowContainer={styles.arrow}
      />
      {checkForDesktopWidth(width) && (
        <View style={styles.dots}>
          {banners.map((banner, place) => (
            <OrvTouchableOpacity
              key={banner.id}
              onPress={() => show(() => place)}
              hitSlop={8}
              accessibilityLabel={banner.title}
              aria-current={place === index}
              testID={formatTestId(`${ids.bannerImagePagination}-${banner.title}-${place + 1}`)}
              style={[styles.dot, place === index && styles.currentDot]}
            />
          ))}
        </View>
      )}
    </View>
  );
}

/** Goes on to the next slide again and again while the screen is in front. */
function Clock({ onStep }: { onStep: (by: number) => void }) {
  // The callback is kept between draws, so that an ordinary draw of the banner gives
  // `useWhileShown` nothing new to start.
  useWhileShown(
    useCallback(() => {
      const timer = setInterval(() => onStep(1), STEP_TIME);
      // Without this, each return to the screen would add another interval and the slides would go
      // by faster.
      return () => clearInterval(timer);
    }, [onStep]),
  );
  // It is a component only so that a new key can restart it.
  return null;
}

const styles = StyleSheet.create({
  carousel: {
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: color.tarrowBlack,
  },
  slide: { overflow: 'hidden' },
  arrow: { borderRadius: 4, backgroundColor: color.bannerArrowBackground },
  dots: { position: 'absolute', bottom: 20, flexDirection: 'row', gap: 10 },
  dot: { width: 32, height: 6, borderRadius: 3, backgroundColor: color.bannerPageBtn },
  currentDot: { backgroundColor: color.bannerPageBtnActive },
});
