import { setting } from '@/platform/settings'
import { useConfig } from '@/shared/common-mobile/config/ConfigProvider'

/** The clinic has an account of its own at the card service, the same in every country. */
export function useMobileClinicBookingStripeConfig() {
  const { env } = useConfig()
  // Without a key of its own, every environment but these two takes the test key of acceptance.
  const name = env === 'prod' || env === 'dev' ? env : 'stage'
  return {
    STRIPE_PUBLISHABLE_KEY:
      setting('CLINIC_STRIPE_PUBLISHABLE_KEY', { env: name }) ?? 'pk_test_local_booking',
    MERCHANT_IDENTIFIER: setting('MERCHANT_IDENTIFIER'),
  }
}
