/*
 * Draws the fixed sales of `staticAuctions` as a strip of cards that scrolls sideways. The texts
 * and prices come with the app, and only the pictures are addressed on the old site, by inventory
 * number. Every card is marked as a completed, sold lot.
 */
import { ScrollView, useWindowDimensions, View } from 'react-native';
import { VELMOR_PRODUCTION_URL } from '../../../config/pageLinks';
import { OrvText } from '../../../ui/orv/OrvText';
import { CommonTextStyles } from '../../../ui/theme/textStyles';
import { LotItemCard } from '../../lot/card/LotItemCard';
import { pickLotListStyles } from '../../lot/card/LotListStyles';
import { staticAuctions } from './staticAuctions';

/** The old site keeps a thousand pictures to a folder. */
function getOldPictureUrl(inventoryId: number): string {
  // For 1052311 the division gives 1052, padded to `001052`, so the address ends in
  // `/old-lots/001052/1052311.jpeg`. Only the folder is padded, not the name of the picture.
  const folder = String(Math.floor(inventoryId / 1000)).padStart(6, '0');
  return `${VELMOR_PRODUCTION_URL}/old-lots/${folder}/${inventoryId}.jpeg`;
}

/** A row of past sales, whose cards lead nowhere. */
export function StaticLotList() {
  // Picked by the window's width, so the strip adapts when the window is resized.
  const styles = pickLotListStyles(useWindowDimensions().width);
  return (
    <View style={styles.itemContainerOuter}>
      <View style={styles.itemsTitleContainer}>
        <OrvText role="heading" style={[CommonTextStyles.subtitle1Text, styles.itemsTitle]}>
          {staticAuctions.title}
        </OrvText>
      </View>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.itemsContainer}
      >
        {staticAuctions.items.map((sale) => (
          <LotItemCard
            key={sale.id}
            id={sale.id}
            title={sale.title}
            price={sale.price}
            lotNumber={sale.lotNumber}
            timeStamp={sale.timestamp}
            status="COMPLETED_SOLD"
            isSimpleAuction
            imageKey={getOldPictureUrl(sale.inventoryId)}
            containerStyles={styles.listItemContainer}
          />
        ))}
      </ScrollView>
    </View>
  );
}
