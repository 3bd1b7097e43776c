import { found } from '../http'
import { forbidden } from '../world'

interface Onboarding {
  id: number
  /** Of the mail that invited somebody. */
  token: string
}

/** The token alone opens an onboarding, and only its own. */
export const openedOf =
  <One extends Onboarding>(onboardings: readonly One[]) =>
  (token: string | undefined, id?: string | number) => {
    const onboarding = found(onboardings.find((one) => one.token === token))
    return id === undefined || String(onboarding.id) === String(id) ? onboarding : forbidden()
  }
