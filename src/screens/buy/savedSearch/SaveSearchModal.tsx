import { useEffect, useState } from 'react';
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
  /** The filters of a panel as the query of an address, in place of the page's own. */
  mobileFacets?: string;
}

/** Time to read that the search is saved. */
const TIME_TO_CLOSE = 1300;

/** Saves the search on the page, to be told of new matches. Mount it only while it is open. */
export function SaveSearchModal(props: SaveSearchModalProps) {
  const { previouslySavedData: previous, mobileFacets, searchTerm = '', onClose } = props;
  const user = useAppSelector(selectUser);
  const pageAddress = getListingAddress(useParams('buy'));
  const url = mobileFacets ?? previous?.url ?? pageAddress;
  const { save, remove, record, outcome, isBusy } = useSavedSearch(url, previous);
  const [form, setForm] = useState<SaveSearchForm>({
    name: mobileFacets ? '' : (previous?.name ?? searchTerm),
    phoneNumber: user?.phoneNumber ?? '',
    emailNotifications: previous?.emailEnabled ?? true,
    smsNotifications: previous?.smsEnabled ?? false,
    hasAgreedToTerms: user?.smsConsent ?? false,
  });
  const change = (changes: Partial<SaveSearchForm>) => setForm({ ...form, ...changes });

  useEffect(() => {
    if (outcome !== 'saved') return;
    const timer = setTimeout(onClose, TIME_TO_CLOSE);
    return () => clearTimeout(timer);
  }, [outcome, onClose]);

  const onSave = async () => {
    const saved = await save(form);
    if (!saved) return;
    props.setPreviouslySavedData(saved);
    props.updateSavedButton?.(true);
  };
  const onDelete = async () => {
    if (!(await remove())) return;
    props.setPreviouslySavedData(undefined);
    onClose();
  };

  const name = checkName(form.name);
  const isReady = name.isValid && (!form.smsNotifications || form.hasAgreedToTerms);
  const { saveSearch, searchSaved } = translationKeys.search;
  return (
    <QuorModal
      isVisible={props.isVisible}
      heading={appI18n.string(saveSearch)}
      onClose={onClose}
      hasFooter
      contentCards={[
        <SaveSearchMainCard
          key="form"
          form={form}
          change={change}
          errorMessage={name.message}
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
