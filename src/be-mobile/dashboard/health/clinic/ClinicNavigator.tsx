import { useMemo } from 'react'
import { KivoBeApps } from '@/api-sdk/core'
import { ClinicContext, type ClinicHost } from '@/shared/clinic/ClinicContext'
import { Stack } from '@/shared/common-mobile/navigation/Stack'
import { useItemsForTriage } from '../triage/topics'

export default function ClinicNavigator() {
  const getItemsForTriage = useItemsForTriage()
  const belgium = useMemo(
    (): ClinicHost => ({ app: KivoBeApps.BeMobile, getItemsForTriage, hasChat: true }),
    [getItemsForTriage],
  )
  return (
    <ClinicContext value={belgium}>
      <Stack />
    </ClinicContext>
  )
}
