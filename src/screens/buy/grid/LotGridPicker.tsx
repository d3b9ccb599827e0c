/*
 * Narrows a list of options for OrvPicker: sorts whose feature flag is off are dropped, and each
 * `link` becomes the `value` that the picker expects. The other props pass through unchanged.
 */
import type { ComponentProps } from 'react';
import type { SortOption } from '../../../config/sorts';
import { FeatureFlagsEnum } from '../../../flags/featureFlag';
import useDecision from '../../../flags/useDecision';
import { appI18n, translationKeys } from '../../../i18n/i18n';
import { OrvPicker } from '../../../ui/forms/OrvPicker';

interface LotGridPickerProps
  extends Pick<ComponentProps<typeof OrvPicker>, 'pickerStyles' | 'pickerItemStyles'> {
  pickerItems: readonly SortOption[];
  /** The link of the choice in force. */
  selectedValue: string;
  onValueChange: (link: string, position: number) => void;
  testID: string;
}

const { newestListed, recommended } = translationKeys.Auctions.sort.sortKeys;

/** A drop-down of sorts or page sizes. Some sorts are only for those whose service knows them. */
export function LotGridPicker({ pickerItems, ...picker }: LotGridPickerProps) {
  const knowsRecommended = useDecision(FeatureFlagsEnum.algoliaSearch).decision.enabled;
  const knowsNewest = useDecision(FeatureFlagsEnum.newestListed).decision.enabled;
  // Options are matched by their translated title, so `pickerItems` must carry titles in the same
  // language as appI18n, or a sort meant to be hidden would stay. Options with other titles pass.
  const hidden = [
    ...(knowsRecommended ? [] : [appI18n.string(recommended)]),
    ...(knowsNewest ? [] : [appI18n.string(newestListed)]),
  ];
  const choices = pickerItems
    .filter(({ title }) => !hidden.includes(title))
    .map(({ title, link }) => ({ title, value: link }));
  return <OrvPicker {...picker} pickerItems={choices} />;
}
