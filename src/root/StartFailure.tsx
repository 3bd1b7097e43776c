import { useEffect } from 'react'
import { Button } from 'react-native'
import { splash } from '@/platform/splash'

export function StartFailure({ onRetry }: { onRetry(): void }) {
  useEffect(splash.hide, [])
  return <Button title="Réessayer / Try again" onPress={onRetry} />
}
