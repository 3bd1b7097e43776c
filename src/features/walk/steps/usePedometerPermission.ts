import { useCallback, useEffect, useState } from 'react'
import { device } from '@/platform/device'
import { pedometer, type PedometerPermission } from '@/platform/pedometer'

interface Check {
  isPedometerAvailable: boolean
  /** Nothing until the phone has answered. */
  pedometerPermission?: PedometerPermission
}

/** Whether a brisk walk may use the step sensor. Only an iPhone asks for it apart from the steps themselves. */
export function usePedometerPermission() {
  const [check, setCheck] = useState<Check>({ isPedometerAvailable: false })

  useEffect(() => {
    let isStopped = false
    Promise.all([pedometer.isAvailable(), pedometer.permission()]).then(
      ([isPedometerAvailable, pedometerPermission]) =>
        isStopped || setCheck({ isPedometerAvailable, pedometerPermission }),
      () => {},
    )
    return () => void (isStopped = true)
  }, [])

  const { isPedometerAvailable } = check
  /** Asks at most once: after a refusal the system keeps silent. */
  const requestPedometerPermission = useCallback(async () => {
    if (device.os !== 'ios' || !isPedometerAvailable) return
    const pedometerPermission = await pedometer.requestPermission().catch(() => undefined)
    setCheck((former) => ({ ...former, pedometerPermission }))
  }, [isPedometerAvailable])

  return { ...check, requestPedometerPermission }
}
