import { dial } from '@/shared/common-mobile/contact-rows/PhoneActionButton'
import { formatPhoneNumberWithCountryCode } from '../../identity/masks'

/** With a postal code the number gets the calling code of its territory. */
export function callNumber(phoneNumber?: string | null, postalCode?: string | null) {
  if (phoneNumber) dial(formatPhoneNumberWithCountryCode(phoneNumber, postalCode) ?? phoneNumber)
}
