import { requireNativeModule } from 'expo'
import { closeCheckoutSheet } from './checkoutSheet'
import { endPaymentTurn } from './payments'

// Our own module: see modules/former-member.
const phone = requireNativeModule<{ forget(): Promise<void> }>('FormerMember')

/**
 * For a sign-out: closes what the phone and the kits show above the app, and empties what they keep by themselves.
 * That outlives the process, so it goes even when none of them has loaded since it began.
 */
export async function clearKits() {
  closeCheckoutSheet()
  endPaymentTurn()
  const card = import('@stripe/stripe-react-native').then((kit) => kit.resetPaymentSheetCustomer())
  // Pictures of products, spaces and articles tell what somebody has looked at for their health.
  const pictures = import('expo-image').then(({ Image }) =>
    Promise.all([Image.clearMemoryCache(), Image.clearDiskCache()]),
  )
  await Promise.all([phone.forget(), card, pictures])
}
