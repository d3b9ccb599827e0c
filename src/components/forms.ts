/** Form fields, and the forms of the account. */

export { EditPayment } from '../screens/account/forms/EditPayment';
export { EditProfileDetails } from '../screens/account/forms/EditProfileDetails';
export { EditShipping } from '../screens/account/forms/EditShipping';
export { PaymentForm } from '../screens/account/forms/PaymentForm';
export { EditLoginSecurity } from '../screens/account/settings/EditLoginSecurity';
export { DatePicker } from '../ui/forms/datePicker/DatePicker';
export { MapFormFields } from '../ui/forms/MapFormFields';
export { PhoneNumber } from '../ui/forms/phone/PhoneNumber';
export { Textbox } from '../ui/forms/Textbox';
