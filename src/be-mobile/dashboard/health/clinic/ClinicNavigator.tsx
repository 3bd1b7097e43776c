import { useMemo } from 'react'
import { KivoBeApps } from '@/api-sdk/core'
import { ClinicContext, type ClinicHost } from '@/shared/clinic/ClinicContext'
import { Stack } from '@/shared/common-mobile/navigation/Stack'
import { useMayBook } from '../booking/useMayBook'
import { useItemsForTriage } from '../triage/topics'

export default function ClinicNavigator() {
  const getItemsForTriage = useItemsForTriage()
  const rights = useMayBook()
  const belgium = useMemo(
    (): ClinicHost => ({ app: KivoBeApps.BeMobile, getItemsForTriage, hasChat: true, ...rights }),
    [getItemsForTriage, rights],
  )
  return (
    <ClinicContext value={belgium}>
      <Stack />
    </ClinicContext>
  )
}
