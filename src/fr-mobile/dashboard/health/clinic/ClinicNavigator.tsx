import { useMemo } from 'react'
import { KivoFrApps } from '@/api-sdk/core'
import { ClinicContext, type ClinicHost } from '@/shared/clinic/ClinicContext'
import { Stack } from '@/shared/common-mobile/navigation/Stack'
import { useT } from '../../../typed'
import { getItemsForTriage } from '../../help/professionals/topics'

export default function ClinicNavigator() {
  const t = useT()
  const france = useMemo(
    (): ClinicHost => ({
      app: KivoFrApps.KivoInsurance,
      getItemsForTriage: () => getItemsForTriage(t),
      hasChat: true,
    }),
    [t],
  )
  return (
    <ClinicContext value={france}>
      <Stack />
    </ClinicContext>
  )
}
