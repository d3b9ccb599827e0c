import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AuctionFacetGroup, AuctionFacetKey } from '../../../../config/auctionCalendarFacets';
import { focusNeighbour } from '../../../../platform/focus';
import { CheckBox } from '../../../../ui/forms/CheckBox';
import { type CalendarDate, fromFieldText } from '../../../../ui/forms/datePicker/calendarDates';
import { DatePicker } from '../../../../ui/forms/datePicker/DatePicker';
import { OrvText } from '../../../../ui/orv/OrvText';
import { CommonTextStyles } from '../../../../ui/theme/textStyles';
import type { ChangeFacet } from './useAuctionFilters';

export interface FacetsProps {
  facetData: AuctionFacetGroup[];
  changeFacet: ChangeFacet;
  /** The last day that can be picked; today if not given. */
  lastDay?: CalendarDate;
}

/** The filters of the auction pages. */
export function AuctionCalendarFacets({ facetData, changeFacet, lastDay }: FacetsProps) {
  return (
    <View style={styles.column}>
      {facetData.map((group) => (
        <SingleAuctionFacet key={group.type} {...group} lastDay={lastDay} onClick={changeFacet} />
      ))}
    </View>
  );
}

function SingleAuctionFacet({
  title,
  type,
  keys,
  lastDay,
  onClick,
}: AuctionFacetGroup & { lastDay?: CalendarDate; onClick: ChangeFacet }) {
  return (
    // The calendar of a date lies over the groups that follow.
    <View style={[styles.group, type === 'calendar' && styles.above]}>
      <OrvText role="heading" style={CommonTextStyles.subtitle2Text}>
        {title}
      </OrvText>
      {keys.map((one) =>
        type === 'checkbox' ? (
          <FacetBox
            key={one.key}
            facet={one}
            onPress={(isChecked) => onClick(type, one.key, isChecked)}
          />
        ) : (
          <DatePicker
            key={one.key}
            disable
            closesOnPick
            name={one.key}
            label={one.title}
            value={String(one.value)}
            minDate={fromFieldText(one.minDate ?? '')}
            maxDate={fromFieldText(one.maxDate ?? '') ?? lastDay}
            onChangeText={(date) => onClick(type, one.key, date)}
          />
        ),
      )}
    </View>
  );
}

/** The box that was pressed last, until it shows its new value. */
let pressedBox: string | undefined;

interface FacetBoxProps {
  facet: AuctionFacetKey;
  onPress: (isChecked: boolean) => void;
}

function FacetBox({ facet: { key, value, title }, onPress }: FacetBoxProps) {
  const place = useRef<View>(null);
  // In a wide window each change opens a page, where the keyboard goes on from the same box.
  useEffect(() => {
    if (pressedBox !== key || value === undefined) return;
    pressedBox = undefined;
    focusNeighbour(place.current, 1, 'checkbox');
  }, [key, value]);
  return (
    <View ref={place}>
      <CheckBox
        pallet="GRADIENT"
        enabled={value === true}
        // Its page's route holds it, also when the change opens another page.
        disablePress
        label={title}
        accessibilityLabel={title}
        onPress={(isChecked) => {
          pressedBox = key;
          onPress(isChecked);
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: 24 },
  group: { gap: 12 },
  above: { zIndex: 1 },
});
