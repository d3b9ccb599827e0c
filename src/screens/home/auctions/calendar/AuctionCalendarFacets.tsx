import { type ReactNode, useEffect, useRef } from 'react';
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
      {keys.map((one) => {
        const change = (value: string | boolean) => {
          changedFacet = one.key;
          onClick(type, one.key, value);
        };
        return (
          <FacetPlace key={one.key} facet={one} control={type === 'checkbox' ? type : 'button'}>
            {type === 'checkbox' ? (
              <CheckBox
                pallet="GRADIENT"
                enabled={one.value === true}
                // Its page's route holds it, also when the change opens another page.
                disablePress
                label={one.title}
                accessibilityLabel={one.title}
                onPress={change}
              />
            ) : (
              <DatePicker
                disable
                closesOnPick
                name={one.key}
                label={one.title}
                value={String(one.value)}
                minDate={fromFieldText(one.minDate ?? '')}
                maxDate={fromFieldText(one.maxDate ?? '') ?? lastDay}
                onChangeText={change}
              />
            )}
          </FacetPlace>
        );
      })}
    </View>
  );
}

/** The filter that was changed last, until it shows its new value. */
let changedFacet: string | undefined;

interface FacetPlaceProps {
  facet: AuctionFacetKey;
  /** The role of what is pressed in it. */
  control: 'checkbox' | 'button';
  children: ReactNode;
}

/** In a wide window each change opens a page, where the keyboard goes on from the same filter. */
function FacetPlace({ facet: { key, value }, control, children }: FacetPlaceProps) {
  const place = useRef<View>(null);
  useEffect(() => {
    if (changedFacet !== key || value === undefined) return;
    changedFacet = undefined;
    focusNeighbour(place.current, 1, control);
  }, [key, value, control]);
  return <View ref={place}>{children}</View>;
}

const styles = StyleSheet.create({
  column: { gap: 24 },
  group: { gap: 12 },
  above: { zIndex: 1 },
});
