/** Form fields, and the forms of the account. */

export { EditProfileDetails } from '../screens/account/forms/EditProfileDetails';
export { EditLoginSecurity } from '../screens/account/settings/EditLoginSecurity';
export { EditPayment } from '../screens/paying/EditPayment';
export { EditShipping } from '../screens/paying/EditShipping';
export { PaymentForm } from '../screens/paying/PaymentForm';
export { DatePicker } from '../ui/forms/datePicker/DatePicker';
export { MapFormFields } from '../ui/forms/MapFormFields';
export { PhoneNumber } from '../ui/forms/phone/PhoneNumber';
export { Textbox } from '../ui/forms/Textbox';
