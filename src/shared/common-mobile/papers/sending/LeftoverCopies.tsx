import { useEffect, useEffectEvent } from 'react'
import { useStore } from 'react-redux'
import { useCountryApp } from '../../app/CountryApp'
import { removeLeftoverCopies } from './copies'

/** The app may be ended while it sends. No readable copy stays from then, but those that the country still needs. */
export function LeftoverCopies() {
  const { copiesToKeep } = useCountryApp()
  const store = useStore()
  const sweep = useEffectEvent(() => removeLeftoverCopies(copiesToKeep?.(store.getState() as never) ?? []))
  useEffect(() => void sweep(), [])
  return null
}
