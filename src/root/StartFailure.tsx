import { useEffect } from 'react'
import { device } from '@/platform/device'
import { splash } from '@/platform/splash'
import { ErrorScreen } from '@/shared/common-mobile/screens/ErrorScreen'

// Here and not in a file of texts: loading those may be what failed.
const english = {
  title: 'Kivo didn’t start',
  message: 'Check your connection, then try again.',
  buttonLabel: 'Try again',
}
const texts: Record<string, typeof english> = {
  fr: {
    title: 'Kivo n’a pas démarré',
    message: 'Vérifiez votre connexion, puis réessayez.',
    buttonLabel: 'Réessayer',
  },
  nl: {
    title: 'Kivo is niet gestart',
    message: 'Controleer je verbinding en probeer opnieuw.',
    buttonLabel: 'Opnieuw proberen',
  },
  es: {
    title: 'Kivo no se ha iniciado',
    message: 'Revisa tu conexión e inténtalo de nuevo.',
    buttonLabel: 'Reintentar',
  },
}

export function StartFailure({ onRetry }: { onRetry(): void }) {
  useEffect(() => splash.hide(), [])
  return <ErrorScreen {...(texts[device.language()] ?? english)} onPress={onRetry} />
}
