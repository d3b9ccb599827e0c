import { StyleSheet, View } from 'react-native';
import type { AuctionFacetGroup } from '../../../../config/auctionCalendarFacets';
import { CheckBox } from '../../../../ui/forms/CheckBox';
import { fromFieldText } from '../../../../ui/forms/datePicker/calendarDates';
import { DatePicker } from '../../../../ui/forms/datePicker/DatePicker';
import { OrvText } from '../../../../ui/orv/OrvText';
import { CommonTextStyles } from '../../../../ui/theme/textStyles';
import type { ChangeFacet } from './useAuctionFilters';

interface FacetsProps {
  facetData: AuctionFacetGroup[];
  changeFacet: ChangeFacet;
}

/** The filters of the auction pages. */
export function AuctionCalendarFacets({ facetData, changeFacet }: FacetsProps) {
  return (
    <View style={styles.column}>
      {facetData.map((group) => (
        <SingleAuctionFacet key={group.type} {...group} onClick={changeFacet} />
      ))}
    </View>
  );
}

function SingleAuctionFacet({
  title,
  type,
  keys,
  onClick,
}: AuctionFacetGroup & { onClick: ChangeFacet }) {
  return (
    // The calendar of a date lies over the groups that follow.
    <View style={[styles.group, type === 'calendar' && styles.above]}>
      <OrvText role="heading" style={CommonTextStyles.subtitle2Text}>
        {title}
      </OrvText>
      {keys.map((one) =>
        type === 'checkbox' ? (
          <CheckBox
            key={one.key}
            pallet="GRADIENT"
            enabled={one.value === true}
            // Its page's route holds it, also when the change opens another page.
            disablePress
            label={one.title}
            accessibilityLabel={one.title}
            onPress={(isChecked) => onClick(type, one.key, isChecked)}
          />
        ) : (
          <DatePicker
            // Another date closes the calendar.
            key={`${one.key} ${one.value}`}
            disable
            name={one.key}
            label={one.title}
            value={String(one.value)}
            minDate={fromFieldText(one.minDate ?? '')}
            maxDate={fromFieldText(one.maxDate ?? '')}
            onChangeText={(date) => onClick(type, one.key, date)}
          />
        ),
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: 24 },
  group: { gap: 12 },
  above: { zIndex: 1 },
});
