import { useEffect, useEffectEvent } from 'react'
import { useGetCapabilitiesQuery } from '@/api-sdk/ca/profile'
import { useCurrentUserId } from '@/api-sdk/core'
import { Stack } from '@/shared/common-mobile/navigation/Stack'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'

export default function EmployeeOnboarding() {
  const { data: capabilities } = useGetCapabilitiesQuery(useCurrentUserId())
  // The member may have finished on another phone.
  const isFinished = capabilities?.employeeOnboarding === false
  const close = useEffectEvent(useCloseScreen())
  useEffect(() => {
    if (isFinished) close()
  }, [isFinished])
  return <Stack />
}
