/*
 * Lays out a listing around the children that its caller passes in, which hold the price and the
 * buttons. A wide window gets breadcrumbs and the title in strips above, then the pictures and the
 * children side by side. A narrow one gets a single column of pictures, title and children.
 */
import { type ReactNode, useMemo } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { Lot } from '../../../types/lot';
import { mainColumn } from '../../../ui/theme/commonStyles';
import { fontSize, grays } from '../../../ui/theme/tokens';
import { returnLotImagesForSlider } from '../../../utils/images';
import { breadcrumbGenerator } from '../../../utils/search/breadcrumbs';
import { checkForDesktopWidth } from '../../../utils/width';
import { Breadcrumbs } from '../../lot/details/Breadcrumbs';
import { Jumbotron } from '../../lot/details/Jumbotron';
import { ImageSlider } from '../../lot/pictures/ImageSlider';

/** A listing's pictures and title, with what it costs beside or below them. */
export function ItemContent({ lot, children }: { lot: Lot; children: ReactNode }) {
  // The width comes from a hook, so the layout changes when the window is resized or turned.
  const isWide = checkForDesktopWidth(useWindowDimensions().width);
  // Both lists are made again only when the lot is another object, not at each change of the
  // window's width.
  const pictures = useMemo(() => returnLotImagesForSlider(lot), [lot]);
  const pages = useMemo(() => breadcrumbGenerator(lot), [lot]);
  // Missing parts are dropped before joining, so a lot with a grade of "9" and no company gives
  // "9" without a leading space, and one with neither gives an empty text.
  const grading = [lot.grading_company, lot.grade].filter(Boolean).join(' ');

  return (
    <>
      {isWide ? (
        <>
          <View style={styles.strip}>
            <Breadcrumbs pages={pages ?? []} lotTitle={lot.title} />
          </View>
          <Jumbotron
            title={lot.title}
            lotNumber={grading}
            prevSlug={lot.prev_slug}
            nextSlug={lot.next_slug}
            prevLotNumber={lot.prev_lot_number}
            nextLotNumber={lot.next_lot_number}
            containerStyles={styles.strip}
          />
        </>
      ) : null}
      <View style={[mainColumn, isWide && styles.row]}>
        <View style={isWide && styles.widePictures}>
          <ImageSlider imageList={pictures} />
        </View>
        {isWide ? null : (
          <Jumbotron
            title={lot.title}
            lotNumber={grading}
            containerStyles={styles.header}
            lotTitleStyles={styles.title}
          />
        )}
        {children}
      </View>
    </>
  );
}

/**
 * On a wide window the pictures take half of the row, and the panel in ItemDeal takes the other
 * half with the same margin and padding. A change to one needs the same change in the other.
 */
const styles = StyleSheet.create({
  strip: { width: '100%', backgroundColor: grays.lightest },
  header: { alignItems: 'flex-start', paddingHorizontal: 20 },
  title: { marginTop: 8, marginBottom: 12, textAlign: 'left', fontSize: fontSize.large },
  row: { flexDirection: 'row' },
  widePictures: { width: '50%', marginTop: 10, paddingHorizontal: 10 },
});
