import { KivoEsApps } from '@/api-sdk/core'
import { ClinicContext, type ClinicHost } from '@/shared/clinic/ClinicContext'
import { Stack } from '@/shared/common-mobile/navigation/Stack'

const spain: ClinicHost = { app: KivoEsApps.EsMobile, getItemsForTriage: () => [], hasChat: false }

export default function ClinicNavigator() {
  return (
    <ClinicContext value={spain}>
      <Stack />
    </ClinicContext>
  )
}
