/*
 * Shows a select element of the browser for the same props that the phone's drop-down takes. Its
 * look is put together in three layers, of which the later wins: the fixed `look`, the caller's
 * text style, and the fading of a disabled control.
 */
import type { CSSProperties } from 'react';
import { StyleSheet } from 'react-native';
import type { DropDownProps } from './dropDown';

/** The browser's own drop-down. */
export function DropDown(props: DropDownProps) {
  const { items, selectedValue, onValueChange, isDisabled, testID, labelledBy } = props;
  // Labels serve as the keys of the options, so no two items may share one.
  return (
    <select
      value={selectedValue}
      onChange={(event) => onValueChange?.(event.target.value, event.target.selectedIndex)}
      disabled={isDisabled}
      data-testid={testID}
      aria-labelledby={labelledBy}
      aria-describedby={props.describedBy}
      aria-label={props.accessibilityLabel}
      style={{
        ...look,
        ...(StyleSheet.flatten(props.textStyle) as CSSProperties),
        ...(isDisabled ? { opacity: 0.5, cursor: 'default' } : undefined),
      }}
    >
      {items.map(({ label, value, testID: itemTestID }) => (
        <option key={label} value={value} data-testid={itemTestID}>
          {label}
        </option>
      ))}
    </select>
  );
}

/**
 * Takes the place of the browser's own arrow, which `appearance: 'none'` removes. It is 12 wide
 * and stands 14 from the right edge, so it reaches 26 inwards, within the 36 of padding that keep
 * the text off it.
 */
const chevron =
  "url(\"data:image/svg+xml,%3Csvg xmlns='http://www.w3.org/2000/svg' width='12' height='8' fill='none' stroke='%236C6E6F' stroke-width='1.75' stroke-linecap='round' stroke-linejoin='round'%3E%3Cpath d='m1.5 1.5 4.5 4.5 4.5-4.5'/%3E%3C/svg%3E\")";

const look: CSSProperties = {
  width: '100%',
  height: 42,
  paddingLeft: 12,
  paddingRight: 36,
  border: 0,
  borderRadius: 2,
  appearance: 'none',
  background: `${chevron} no-repeat right 14px center`,
  textOverflow: 'ellipsis',
  cursor: 'pointer',
};
