import { useEffect, useRef, useState } from 'react'
import { haptics } from '@/platform/haptics'
import { sounds, type Sound } from '@/platform/sounds'
import { useTracking } from '../tracking/TrackingProvider'
import { Logger } from '@/foundation/logger'

const TAP_AFTER_SOUND_MS = 200

const loadPopSound = () =>
  sounds
    .load(require('../../../../assets/pop.wav'))
    .catch((error) => void Logger.debug('Could not load the refresh sound', { error }))

/** Pull to refresh. It ends with a pop and a tap, also when a request has failed: that list says so itself. */
export function useRefresh(trackedName: string, sources: { refetch(): Promise<unknown> }[]) {
  const { trackEvent } = useTracking()
  const [refreshing, setRefreshing] = useState(false)
  const pop = useRef<Promise<Sound | undefined>>(undefined)
  useEffect(
    () => () => {
      void pop.current?.then((sound) => sound?.release())
      pop.current = undefined
    },
    [],
  )

  async function onRefresh() {
    trackEvent({ name: 'screen_refreshed', properties: { name: trackedName } })
    setRefreshing(true)
    // Loaded at the first pull, which most visits never make.
    pop.current ??= loadPopSound()
    try {
      await Promise.all(sources.map(({ refetch }) => refetch()))
      void pop.current?.then((sound) => sound?.play())
      setTimeout(() => haptics.play('medium'), TAP_AFTER_SOUND_MS)
    } finally {
      setRefreshing(false)
    }
  }

  return { refreshing, onRefresh }
}
