/*
 * Keeps the saved search that a form works on, with the outcome of the last save or deletion and a
 * message about the phone number. A save checks the form, then updates the account, and then
 * creates or changes the search. The record that a save returns is kept, so the next save changes
 * that search and doesn't create a second one.
 */
import { useState } from 'react';
import {
  updateAWSUserAttributesv2,
  updateAWSUserNotificationPrefs,
} from '../../../api/account/profile';
import {
  deleteSavedSearch,
  postSavedSearch,
  putSavedSearch,
} from '../../../api/account/savedSearches';
import { selectUser } from '../../../auth/session/selectors';
import { FeatureFlag } from '../../../flags/featureFlag';
import { useFeatureFlag } from '../../../flags/useFeatureFlag';
import { useAppSelector } from '../../../store/hooks';
import type { SavedSearch } from '../../../types/savedSearch';
import { useAction } from '../../../ui/useAction';
import { isResponseSuccessful } from '../../../utils/search/savedSearches';
import { checkName } from './checkName';

/** What the user fills in. */
export interface SaveSearchForm {
  name: string;
  phoneNumber: string;
  emailNotifications: boolean;
  smsNotifications: boolean;
  hasAgreedToTerms: boolean;
}

/** "+1" with ten digits. */
const PHONE_LENGTH = 12;

type Outcome = 'saved' | 'deleted' | 'failed';

/** Saves a search, changes it or deletes it. Nothing that failed counts as done. */
export function useSavedSearch(url: string, previous?: SavedSearch) {
  const user = useAppSelector(selectUser);
  const isStepUpRequired = useFeatureFlag(FeatureFlag.stepUpRequirement);
  // `previous` counts on the first render only. Another search passed later doesn't replace the
  // record.
  const [record, setRecord] = useState(previous);
  const [outcome, setOutcome] = useState<Outcome>();
  const [phoneMessage, setPhoneMessage] = useState('');

  async function updateAccount({
    smsNotifications,
    phoneNumber,
    hasAgreedToTerms,
  }: SaveSearchForm) {
    // This is false without SMS, and spreading false adds nothing, so consent is sent only along
    // with SMS.
    const consent = smsNotifications && { smsConsent: hasAgreedToTerms };
    const number = smsNotifications ? phoneNumber : user?.phoneNumber;
    // With no consent and no number there is nothing to send, and that counts as success.
    if (!isStepUpRequired && !consent && !number) return true;
    const { success } = isStepUpRequired
      ? await updateAWSUserNotificationPrefs({ ...consent })
      : await updateAWSUserAttributesv2({ ...(number && { phoneNumber: number }), ...consent });
    // A failed update stops the save only if SMS is wanted. With e-mail alone, the search is
    // stored all the same.
    return success || !smsNotifications;
  }

  async function store(form: SaveSearchForm): Promise<SavedSearch | undefined> {
    const { name, emailNotifications, smsNotifications, phoneNumber, hasAgreedToTerms } = form;
    // With step-up the number isn't checked here, and `updateAccount` doesn't send it either.
    const isPhoneValid = isStepUpRequired || phoneNumber.length === PHONE_LENGTH;
    setPhoneMessage(isPhoneValid ? '' : 'Please enter a valid number');
    const canSend = !smsNotifications || (hasAgreedToTerms && isPhoneValid);
    if (!user?.id || !checkName(name).isValid || !canSend) return undefined;
    if (!(await updateAccount(form))) return undefined;
    // The services take the two switches in another order each.
    const answer = record?.savedSearchId
      ? await putSavedSearch(
          record.savedSearchId,
          name,
          user.id,
          url,
          smsNotifications,
          emailNotifications,
        )
      : await postSavedSearch(name, user.id, url, emailNotifications, smsNotifications);
    // A successful answer that carries a list is no record, so the save counts as failed.
    const isRecord = isResponseSuccessful(answer) && !Array.isArray(answer.data);
    return isRecord ? (answer.data as SavedSearch) : undefined;
  }

  const { run: save, isRunning: isSaving } = useAction(async (form: SaveSearchForm) => {
    // A thrown error ends as undefined, just like a form that was turned down, so both lead to
    // 'failed'.
    const saved = await store(form).catch((error: unknown) => {
      console.error('Save Search error:', error instanceof Error ? error.message : '');
      return undefined;
    });
    if (saved) setRecord(saved);
    setOutcome(saved ? 'saved' : 'failed');
    return saved;
  });

  const { run: remove, isRunning: isDeleting } = useAction(async () => {
    // Nothing is stored yet, so this is done without a request and leaves `outcome` as it was.
    if (!record?.savedSearchId) return true;
    const isDeleted = isResponseSuccessful(await deleteSavedSearch(record.savedSearchId));
    setOutcome(isDeleted ? 'deleted' : 'failed');
    return isDeleted;
  });

  return { save, remove, record, outcome, phoneMessage, isBusy: isSaving || isDeleting };
}
