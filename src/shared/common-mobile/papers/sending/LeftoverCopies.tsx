import { useEffect, useEffectEvent } from 'react'
import { useStore } from 'react-redux'
import { storage } from '@/foundation/storage'
import { useCountryApp } from '../../app/CountryApp'
import { useIsLoggedIn } from '../../session/LoginContext'
import { unsentPapers } from '../../session/unsentPapers'
import { removeLeftoverCopies } from './copies'
import { clearEndedAttempts } from './queue/attempts'

/**
 * The app may be ended while it sends, and the server may end the sign-in. No readable copy stays from then, but those
 * that the country still needs.
 */
export function LeftoverCopies() {
  const { country, copiesToKeep } = useCountryApp()
  const { isLoggedIn } = useIsLoggedIn()
  const store = useStore()
  const sweep = useEffectEvent(() => {
    // While the phone can't read what is stored, nobody knows which are needed.
    if (storage.isOpen() && !unsentPapers.areAbroad(country))
      void removeLeftoverCopies(copiesToKeep?.(store.getState() as never) ?? [])
  })
  useEffect(() => void store.dispatch(clearEndedAttempts()), [store])
  useEffect(() => sweep(), [isLoggedIn])
  return null
}
