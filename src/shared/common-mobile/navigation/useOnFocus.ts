import { NavigationContext } from '@react-navigation/native'
import { use, useCallback } from 'react'

/** Listens for each return to the screen, and gives what stops it. Outside any screen it hears nothing. */
export function useOnFocus() {
  const navigation = use(NavigationContext)
  return useCallback((listener: () => void) => navigation?.addListener('focus', listener), [navigation])
}
