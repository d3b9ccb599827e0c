import { setUserShippingAddress } from '../../api/account/cards';
import { updateAWSUSerAttributes } from '../../api/account/identityProfile';
import {
  updateAWSUserAttributesv2,
  updateAWSUserCommPrefs,
  updateAWSUserNotificationPrefs,
  updateAWSUserProfileAttributes,
} from '../../api/account/profile';
import {
  NormalizeNewUpdateAWSUserData,
  NormalizeUpdateAWSUserData,
  type ProfileUpdate,
  type ProfileValues,
} from '../../api/normalizers/user';
import type { ShippingAddressRequest } from '../../types/account';
import { ActionTypes } from '../actionTypes';
import { record } from '../record';
import type { AppDispatch } from '../store';
import { accountLoads } from './accountLoads';
import { balanceLoads } from './balanceLoads';
import { connect } from './connect';

export const accountOperations = (dispatch: AppDispatch) => ({
  ...accountLoads(dispatch),
  ...balanceLoads(dispatch),

  /** Changes the profile in the identity service. */
  async updateAWSUserAttributes(values?: ProfileValues) {
    const update = NormalizeUpdateAWSUserData(values);
    return update ? updateAWSUSerAttributes(update) : { success: false };
  },

  /** Fails where the user has to prove who they are first. */
  updateAWSUserAttributesv2: (values?: ProfileValues) =>
    updateProfile(updateAWSUserAttributesv2, values),

  /** Fails like `updateAWSUserAttributesv2`. */
  updateAWSUserProfileAttributes: (values?: ProfileValues) =>
    updateProfile(updateAWSUserProfileAttributes, values),

  updateAWSUserCommPrefs,
  updateAWSUserNotificationPrefs,

  setUserShippingDetails(request: ShippingAddressRequest) {
    return record(dispatch, setUserShippingAddress(request), ({ success }) =>
      success
        ? {
            type: ActionTypes.ADD_USER_SHIPPING_DETAILS,
            details: { shippingDetails: request.address },
          }
        : {
            type: ActionTypes.ERROR_USER_ACCOUNT_DATA,
            details: { errorMessage: 'Error, try again' },
          },
    );
  },

  resetAWSUserErrors() {
    dispatch({ type: ActionTypes.RESET_USER_ERROR_DATA });
  },

  resetForgetPassword() {
    dispatch({ type: ActionTypes.RESET_FORGET_PASSWORD_DATA });
  },
});

export type AccountOperations = ReturnType<typeof accountOperations>;

/** Gives `account`, the signed-in user's account data, and the operations that load and change it. */
export const withAccount = connect('account', (state) => state.account, accountOperations);

/**
 * The services take names, phone number and birth date. An update with none of them, such as a new
 * e-mail address alone, would be answered like a success and change nothing.
 */
async function updateProfile(
  send: (update: ProfileUpdate) => Promise<{ success: boolean }>,
  values?: ProfileValues,
): Promise<{ success: boolean }> {
  const update = NormalizeNewUpdateAWSUserData(values) ?? {};
  return Object.keys(update).length > 0 ? send(update) : { success: false };
}
