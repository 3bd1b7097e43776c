import { useEffect, useEffectEvent } from 'react'
import { useStore } from 'react-redux'
import { useCountryApp } from '../../app/CountryApp'
import { useHasStartSettled } from '../../app/useHasStartSettled'
import { removeLeftoverCopies } from './copies'

/** The app may be ended while it sends. No readable copy stays from then, but those that the country still needs. */
export function LeftoverCopies() {
  const { copiesToKeep } = useCountryApp()
  const store = useStore()
  const hasStartSettled = useHasStartSettled()

  const sweep = useEffectEvent(() => removeLeftoverCopies(copiesToKeep?.(store.getState() as never) ?? []))
  useEffect(() => {
    if (hasStartSettled) void sweep()
  }, [hasStartSettled])
  return null
}
