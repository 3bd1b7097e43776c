import { useEffect, useState } from 'react'
import { Alert, Button } from '@/design-system'
import { appState } from '@/platform/appState'
import { punctualNotifications } from '@/platform/punctualNotifications'
import { logger } from '../logger'
import { useT } from '../typed'

/** Says that the phone would tell the end of the walk too late, and leads to where that can be changed. */
export function LateEndNotice() {
  const t = useT()
  const [isLate, setIsLate] = useState(false)
  useEffect(() => {
    const look = () =>
      void punctualNotifications.areAllowed().then(
        (areAllowed) => setIsLate(!areAllowed),
        () => {},
      )
    look()
    return appState.onReturn(look)
  }, [])

  if (!isLate) return null
  return (
    <Alert
      isAnswer
      title={t('walkingChallenge:brisk.startScreen.lateEnd.title')}
      description={t('walkingChallenge:brisk.startScreen.lateEnd.description')}
    >
      <Button
        size="sm"
        onPress={() =>
          punctualNotifications
            .openSettings()
            .catch((error) => logger.warn('The settings for exact alarms could not be opened', { error }))
        }
      >
        {t('walkingChallenge:brisk.startScreen.lateEnd.cta')}
      </Button>
    </Alert>
  )
}
