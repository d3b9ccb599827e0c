/*
 * Edits both ends of a range as local text and reports them together when applied. The texts start
 * from the default props and follow them when these change. `apply` checks the pair, shows what is
 * wrong or sends the changes, and returns the refusal. While the texts differ from the defaults,
 * `apply` is also registered in `TypedRanges`, where a provider exists, so that a button elsewhere
 * can run it.
 */
import { use, useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { appI18n, translationKeys } from '../../../i18n/i18n';
import type { FacetChange, FacetConfig } from '../../../types/search';
import { OrvText } from '../../../ui/orv/OrvText';
import { OrvTouchableOpacity } from '../../../ui/orv/OrvTouchableOpacity';
import { CommonTextStyles } from '../../../ui/theme/textStyles';
import { color } from '../../../ui/theme/tokens';
import { onlyAllowNumberInput } from '../../../utils/validation';
import { RangeBox } from './RangeBox';
import { getDataToApply, getPricePlaceholder } from './ranges';
import { TypedRanges } from './TypedRanges';

interface NumberRangePickerProps {
  /** The facet that the range belongs to. */
  type: string;
  selected: (changes: FacetChange[]) => void;
  rangeType?: FacetConfig['rangeType'];
  minDefaultValue?: string;
  maxDefaultValue?: string;
  title?: string;
  /** Refuses a range without bounds. */
  shouldValidateNullValues?: boolean;
  containerStyles?: StyleProp<ViewStyle>;
}

/** Two boxes for the ends of a range, which counts once it is applied. */
export function NumberRangePicker(props: NumberRangePickerProps) {
  const { type, selected, rangeType, minDefaultValue = '', maxDefaultValue = '', title } = props;
  // Both bounds in one text, so that one comparison notices a change of either: '50' and '' give
  // '50 '.
  const defaults = `${minDefaultValue} ${maxDefaultValue}`;
  const [min, setMin] = useState(onlyAllowNumberInput(minDefaultValue));
  const [max, setMax] = useState(onlyAllowNumberInput(maxDefaultValue));
  const [error, setError] = useState('');
  const [followed, setFollowed] = useState(defaults);
  // Setting state while rendering lets React start again with the new bounds before the old ones
  // are shown. `followed` must be set as well, or the condition would stay true and the render
  // would repeat without end.
  if (defaults !== followed) {
    setFollowed(defaults);
    setMin(onlyAllowNumberInput(minDefaultValue));
    setMax(onlyAllowNumberInput(maxDefaultValue));
  }

  // These are texts, so a typed '0' counts as a value.
  const isEmpty = !min && !max;
  const check = () => {
    if (isEmpty && props.shouldValidateNullValues) return 'No value entered';
    // Compared as numbers, because as text '100' sorts before '20' and would pass as the smaller
    // bound. With one end empty there is nothing to compare.
    const isUpsideDown = min && max && Number(min) > Number(max);
    return isUpsideDown ? 'Min value should be less then max value' : '';
  };
  const apply = () => {
    const refusal = check();
    // Set on success too, which clears an earlier message.
    setError(refusal);
    if (!refusal) selected(getDataToApply(type, min, max));
    return refusal;
  };

  const typedRanges = use(TypedRanges);
  // What was typed still counts after its section was closed.
  useEffect(() => {
    // Runs after every render, so the map holds the `apply` that knows the latest texts. There is
    // no cleanup on unmounting, which is what keeps the entry of a closed section.
    if (`${min} ${max}` === defaults) typedRanges?.delete(type);
    else typedRanges?.set(type, apply);
  });

  const placeholders = getPricePlaceholder(rangeType);
  // An error marks both boxes, while its message appears once below them.
  const common = { onSubmit: apply, isCurrency: rangeType === 'currency', hasError: error !== '' };
  return (
    <View style={props.containerStyles}>
      {title ? <OrvText style={CommonTextStyles.body2StrongText}>{title}</OrvText> : null}
      <View style={styles.boxes}>
        <RangeBox {...common} value={min} onChange={setMin} placeholder={placeholders.min} />
        <RangeBox {...common} value={max} onChange={setMax} placeholder={placeholders.max} />
      </View>
      {error ? (
        <OrvText role="alert" style={styles.error}>
          {error}
        </OrvText>
      ) : null}
      <OrvTouchableOpacity onPress={apply} style={[styles.apply, isEmpty && styles.dimmed]}>
        <OrvText style={[CommonTextStyles.body2StrongText, CommonTextStyles.underlineText]}>
          {appI18n.string(translationKeys.Auctions.filter.filterKeys.applyFilter)}
        </OrvText>
      </OrvTouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  boxes: { flexDirection: 'row', gap: 12 },
  error: { marginTop: 8, color: color.red },
  apply: { alignSelf: 'flex-start', paddingVertical: 12 },
  dimmed: { opacity: 0.5 },
});
