/** The bank's page returns by the app's scheme and this path. */
export const STRIPE_3DS_CALLBACK_ROUTE = 'clinic-booking-stripe-callback'
