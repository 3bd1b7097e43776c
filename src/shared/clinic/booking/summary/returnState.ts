import { Logger } from '@/foundation/logger'
import { secureStorage } from '@/platform/secureStorage'

const STRIPE_3D_SECURE_CALLBACK_STATE_STORAGE_KEY = 'clinic-booking-stripe-3D-secure-callback-state'

export interface Screens {
  index?: number
  routes: { key?: string; name: string; params?: object; state?: Screens }[]
}

/** Where the member was when the bank took over. It may hold a child's identity numbers. */
export interface ReturnState {
  stripeIntentId: string
  navigationState: Screens
}

/**
 * The keychain takes only small values, so a navigator's lists are left out. So are its parameters, which name
 * the screen that it was entered by and would open that one again. The keys keep living screens mounted.
 */
const essentials = ({ index, routes }: Screens): Screens => ({
  index,
  routes: routes.map(({ key, name, params, state }) =>
    state ? { key, name, state: essentials(state) } : { key, name, params },
  ),
})

export const isPayingWith = (stripeIntentId: string | null, screens?: Screens): boolean =>
  screens?.routes.some(
    ({ params = {}, state }) =>
      ('stripeIntentId' in params && params.stripeIntentId === stripeIntentId) ||
      isPayingWith(stripeIntentId, state),
  ) ?? false

const orLogged = (step: Promise<void>) =>
  step.catch((error) => Logger.warn('Could not change the return state of a payment', { error }))

/** A payment goes on without it: only the way back after a restart is lost. */
export const saveReturnState = (stripeIntentId: string, screens: Screens) =>
  orLogged(
    secureStorage.set(
      STRIPE_3D_SECURE_CALLBACK_STATE_STORAGE_KEY,
      JSON.stringify({ stripeIntentId, navigationState: essentials(screens) } satisfies ReturnState),
    ),
  )

export const removeReturnState = () =>
  orLogged(secureStorage.remove(STRIPE_3D_SECURE_CALLBACK_STATE_STORAGE_KEY))

/** One that can't be read is deleted, and counts as none. */
export async function readReturnState() {
  const stored = await secureStorage
    .get(STRIPE_3D_SECURE_CALLBACK_STATE_STORAGE_KEY)
    .then((text) => JSON.parse(text ?? 'null') as ReturnState | null)
    .catch(() => null)
  if (stored?.stripeIntentId && stored.navigationState?.routes?.length) return stored
  await removeReturnState()
  return undefined
}
