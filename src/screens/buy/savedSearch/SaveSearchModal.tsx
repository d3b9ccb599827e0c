import { useEffect, useEffectEvent, useState } from 'react';
import { selectUser } from '../../../auth/session/selectors';
import { appI18n, translationKeys } from '../../../i18n/i18n';
import { useAppSelector } from '../../../store/hooks';
import type { SavedSearch } from '../../../types/savedSearch';
import { QuorModal } from '../../../ui/quor/QuorModal';
import { useParams } from '../../../ui/useParams';
import {
  getListingAddress,
  getSearchCriteria,
  urlToObject,
} from '../../../utils/search/savedSearches';
import { checkName } from './checkName';
import { SaveSearchFailCard } from './SaveSearchFailCard';
import { SaveSearchMainCard } from './SaveSearchMainCard';
import { type SaveSearchForm, useSavedSearch } from './useSavedSearch';

export interface SaveSearchModalProps {
  isVisible: boolean;
  onClose: () => void;
  /** The search as it was saved before. */
  previouslySavedData?: SavedSearch;
  setPreviouslySavedData: (saved?: SavedSearch) => void;
  /** The name of a new search, unless another is typed. */
  searchTerm?: string;
  /** Told when a search has been saved. */
  updateSavedButton?: (isSaved: boolean) => void;
  /** The address of the listing with the filters of a panel, in place of the page's own. */
  mobileFacets?: string;
}

/** Time to read that the search is saved: a new one, and one that was changed. */
const TIME_TO_CLOSE = { new: 1300, changed: 1000 };

/** Saves the search on the page, to be told of new matches. Mount it only while it is open. */
export function SaveSearchModal(props: SaveSearchModalProps) {
  const { previouslySavedData: previous, mobileFacets, searchTerm = '' } = props;
  const user = useAppSelector(selectUser);
  const pageAddress = getListingAddress(useParams('buy'));
  const url = mobileFacets ?? previous?.url ?? pageAddress;
  const { save, remove, record, outcome, phoneMessage, isBusy } = useSavedSearch(url, previous);
  const [form, setForm] = useState<SaveSearchForm>({
    name: mobileFacets ? '' : (previous?.name ?? searchTerm),
    phoneNumber: user?.phoneNumber ?? '',
    emailNotifications: previous?.emailEnabled ?? true,
    smsNotifications: previous?.smsEnabled ?? false,
    hasAgreedToTerms: user?.smsConsent ?? false,
  });
  const change = (changes: Partial<SaveSearchForm>) => setForm({ ...form, ...changes });

  /** The page learns of a new record only now, as its button would change behind the editor. */
  const close = () => {
    if (!previous && record) props.setPreviouslySavedData(record);
    props.onClose();
  };
  const closeByItself = useEffectEvent(close);
  const timeToClose = previous ? TIME_TO_CLOSE.changed : TIME_TO_CLOSE.new;
  useEffect(() => {
    if (outcome !== 'saved') return;
    const timer = setTimeout(() => closeByItself(), timeToClose);
    return () => clearTimeout(timer);
  }, [outcome, timeToClose]);

  const onSave = async () => {
    const saved = await save(form);
    if (!saved) return;
    if (previous) props.setPreviouslySavedData(saved);
    props.updateSavedButton?.(true);
  };
  const onDelete = async () => {
    if (!(await remove())) return;
    props.setPreviouslySavedData(undefined);
    props.onClose();
  };

  const name = checkName(form.name);
  const isReady = name.isValid && (!form.smsNotifications || form.hasAgreedToTerms);
  const { saveSearch, searchSaved } = translationKeys.search;
  return (
    <QuorModal
      isVisible={props.isVisible}
      heading={appI18n.string(saveSearch)}
      onClose={close}
      hasFooter
      contentCards={[
        <SaveSearchMainCard
          key="form"
          form={form}
          change={change}
          errorMessage={name.message}
          errorPhoneMessage={phoneMessage}
          searchCriteria={getSearchCriteria(urlToObject(url)) ?? ''}
          hasConsent={user?.smsConsent}
        />,
        <SaveSearchFailCard key="failure" />,
      ]}
      modalStep={outcome === 'failed' ? 1 : 0}
      buttonPrimaryTitle={outcome === 'saved' ? appI18n.string(searchSaved) : 'Save'}
      onClickPrimary={onSave}
      disablePrimaryBtn={!isReady || isBusy || outcome !== undefined}
      buttonSecondaryTitle={record ? 'Unsave' : undefined}
      onClickSecondary={onDelete}
    />
  );
}
