import { useEffect } from 'react'
import { Logger } from '@/foundation/logger'
import { supportChat } from '@/platform/supportChat'
import { useCountryApp } from '@/shared/common-mobile/app/CountryApp'
import { useCountry } from '@/shared/common-mobile/country/CountryProvider'
import { useIsLoggedIn } from '@/shared/common-mobile/session/LoginContext'
import { logoutFromIntercom } from '@/shared/common-mobile/support-chat/intercomUser'

/** Gives a visitor a messenger without a name, and says whether they have one. A member's is left alone. */
export function useVisitorMessenger() {
  const app = useCountryApp()
  const { country, intercomCountry } = useCountry()
  const isOffered = useIsLoggedIn().isLoggedIn === false && country === intercomCountry

  useEffect(() => {
    if (!isOffered) return
    // The messenger takes its calls in order, so a member who signs in next comes after both.
    logoutFromIntercom(app).catch(() => {})
    supportChat
      .logInVisitor()
      .catch((error) => Logger.warn('Failed to login unidentified Intercom user', { error }))
  }, [app, isOffered])

  return isOffered
}
