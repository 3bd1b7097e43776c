import { KivoFrApps } from '@/api-sdk/core'
import { ClinicContext, type ClinicHost } from '@/shared/clinic/ClinicContext'
import { Stack } from '@/shared/common-mobile/navigation/Stack'

const france: ClinicHost = { app: KivoFrApps.KivoInsurance, getItemsForTriage: () => [], hasChat: true }

export default function ClinicNavigator() {
  return (
    <ClinicContext value={france}>
      <Stack />
    </ClinicContext>
  )
}
