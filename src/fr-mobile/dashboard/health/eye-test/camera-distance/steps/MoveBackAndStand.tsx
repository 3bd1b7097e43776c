/*
 * Shows what to do for nine seconds, then hands on the distance it was given.
 */
import { useEffect, useEffectEvent } from 'react'
import { BaseText, Box, Loader } from '@/design-system'
import { useT } from '../../../../../typed'

const WAIT_MS = 9000

/** Without measuring: gives the member the time to step back. */
export function MoveBackAndStand(props: { distance: number; onComplete(distance: number): void }) {
  const t = useT()
  // Reads the props when the timer fires: a distance that changed during the wait is the one
  // passed on, and the timer needn't restart for it. Leaving earlier clears the timer, so nothing
  // is passed on.
  const complete = useEffectEvent(() => props.onComplete(props.distance))
  useEffect(() => {
    const timer = setTimeout(() => complete(), WAIT_MS)
    return () => clearTimeout(timer)
  }, [])
  return (
    <Box sx={{ alignItems: 'center', gap: '$px8' }}>
      <BaseText weight="medium" color="grey700" align="center">
        {t('eyecare:setupDistanceAutomatic.manualModeTestStart')}
      </BaseText>
      <BaseText size="size32" weight="bold" color="grey900" align="center">
        {t('eyecare:setupDistanceAutomatic.manualModeStandBack')}
      </BaseText>
      <Loader color="action500" />
    </Box>
  )
}
