import { useMemo } from 'react'
import { APP_SCHEMES } from '@/platform/linkInbox'
import { notifications } from '@/platform/notifications'
import { useCountryApp } from '@/shared/common-mobile/app/CountryApp'
import { logger } from '../logger'
import { useT } from '../typed'
import type { BriskType } from './briskWalks'

const NOTIFICATION = 'walk-brisk-completion'
/** An open app shows the result by itself, and needs no notification then. */
const MARGIN_MS = 5000

/** The phone tells the walker that the time is up, also while the app is closed. */
export function useBriskCompletionNotification(briskType: BriskType) {
  const t = useT()
  const { country } = useCountryApp()

  return useMemo(() => {
    async function schedule(secondsLeft: number) {
      if (await notifications.isScheduled(NOTIFICATION))
        return logger.info('Brisk completion notification already scheduled')
      const at = Date.now() + secondsLeft * 1000 + MARGIN_MS
      logger.info('Scheduling the Brisk completion notification', { showNotificationAt: new Date(at) })
      await notifications.schedule({
        id: NOTIFICATION,
        at,
        title: t('walkingChallenge:brisk.completionNotification.title'),
        body: t('walkingChallenge:brisk.completionNotification.body'),
        data: {
          name: NOTIFICATION,
          redirect_deep_link: `${APP_SCHEMES[country]}:///walk/brisk/result?briskType=${briskType}`,
          local: 'true',
        },
        channel: { id: 'kivo_walk', name: t('walkingChallenge:notificationChannelName') },
      })
    }
    async function cancel() {
      await notifications.cancel(NOTIFICATION)
      logger.info('Cancelled Brisk completion notification')
    }
    // The walk goes on without it.
    const report = (error: unknown) =>
      logger.warn('Could not set the Brisk completion notification', { error })
    return {
      scheduleNotification: (secondsLeft: number) => schedule(secondsLeft).catch(report),
      cancelNotification: () => cancel().catch(report),
    }
  }, [t, country, briskType])
}
