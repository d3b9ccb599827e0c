/*
 * Shows a lot's pictures in a strip with arrows and a label, and opens the same pictures in a zoom
 * modal. One position is the state behind all of them: arrows, swipes in the strip and swipes in
 * the modal set it, and it comes back to each as `index`. So closing the modal leaves the strip at
 * the picture last seen there.
 */
import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { appI18n, translationKeys } from '../../../i18n/i18n';
import { OrvIcomoonIcon } from '../../../ui/icons/OrvIcomoonIcon';
import { OrvArrows } from '../../../ui/orv/OrvArrows';
import { OrvTouchableOpacity } from '../../../ui/orv/OrvTouchableOpacity';
import { grays } from '../../../ui/theme/tokens';
import { LOT_PLACEHOLDER, type LotSliderImage } from '../../../utils/images';
import { getImageForSlider } from './getImageForSlider';
import { PictureStrip } from './PictureStrip';
import { PositionLabel } from './PositionLabel';
import { ZoomModal } from './ZoomModal';

interface ImageSliderProps {
  imageList?: LotSliderImage[];
  /** The position to start with. */
  imageId?: number;
}

/** The pictures of a lot, one at a time. A tap shows them on the whole screen, to be zoomed. */
export const ImageSlider = memo(function ImageSlider(props: ImageSliderProps) {
  const { imageList = [], imageId = 0 } = props;
  // `imageId` counts for the first render only; a later change of it doesn't move the slider.
  const [position, setPosition] = useState(imageId);
  const [isZoomOpen, setIsZoomOpen] = useState(false);
  // The placeholder keeps `count` at 1 or more, which the remainders for the arrows need: `% 0`
  // would give NaN.
  const pictures = imageList.length > 0 ? getImageForSlider(imageList) : [LOT_PLACEHOLDER];
  const count = pictures.length;
  // A position past the end, from `imageId` or after the list got shorter, shows the first
  // picture.
  const index = position < count ? position : 0;

  // Adding `count` before the remainder keeps the left arrow from going below 0: from 0 of 3 it
  // leads to (0 + 3 - 1) % 3 = 2.
  return (
    <View style={styles.slider}>
      <PictureStrip
        pictures={pictures}
        index={index}
        onIndexChange={setPosition}
        onPress={() => setIsZoomOpen(true)}
      />
      <PositionLabel index={index} count={count} style={styles.label} />
      <OrvArrows
        leftPress={() => setPosition((index + count - 1) % count)}
        rightPress={() => setPosition((index + 1) % count)}
        leftArrowContainer={styles.arrow}
        rightArrowContainer={styles.arrow}
      />
      <OrvTouchableOpacity
        onPress={() => setIsZoomOpen(true)}
        hitSlop={8}
        accessibilityLabel={appI18n.string(translationKeys.singleLot.expandImg)}
        style={styles.expand}
      >
        <OrvIcomoonIcon name="search" size={16} color={grays.otherTextGray} />
      </OrvTouchableOpacity>
      <ZoomModal
        isVisible={isZoomOpen}
        onClose={() => setIsZoomOpen(false)}
        pictures={pictures}
        largePictures={getImageForSlider(imageList, true)}
        index={index}
        onIndexChange={setPosition}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  slider: { width: '100%', height: 400, justifyContent: 'center' },
  label: { top: 5, left: 5 },
  expand: {
    position: 'absolute',
    top: 5,
    right: 5,
    padding: 6,
    backgroundColor: grays.menuGray,
  },
  arrow: { backgroundColor: grays.lightest, borderColor: grays.searchBarBorder },
});
