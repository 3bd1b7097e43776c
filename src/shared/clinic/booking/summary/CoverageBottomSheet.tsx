/*
 * Explains in a sheet how many sessions the plan includes, with a loader in place of the text
 * until the credits are there. The parent holds the visibility, so each way out goes through
 * onClose. A button to learn more appears only where the booking configuration has a coverage
 * flow.
 */
import { useCreditsQuery } from '@/api-sdk/clinic/booking'
import { KivoEsApps } from '@/api-sdk/core'
import { BottomSheet, Button, Loader, Text } from '@/design-system'
import { useClinicConfigurationContext } from '../../ClinicConfiguration'
import { useT } from '../../typed'
import { useBookingConfiguration } from '../BookingConfiguration'

/** How many sessions the plan includes. */
export function CoverageBottomSheet({ isVisible, onClose }: { isVisible: boolean; onClose(): void }) {
  const t = useT()
  const { app } = useClinicConfigurationContext()
  const { navigateToCoverageFlow } = useBookingConfiguration()
  const credits = useCreditsQuery().data

  // The number is the plan's whole allowance, remaining plus used: 3 left and 2 used give 5, so it
  // doesn't shrink as sessions are taken. A total of 0 has its own text. The same value is passed
  // twice, as number and as count.
  function explain(number: number) {
    if (!number) return t('medicalChat:mobileClinicBooking.summary.coverageDetails.noSessions')
    return t.rich(
      app === KivoEsApps.EsMobile
        ? 'medicalChat:mobileClinicBooking.summary.coverageDetails.messageWithInPersonCoverage'
        : 'medicalChat:mobileClinicBooking.summary.coverageDetails.message',
      { emphasis: <Text weight="medium" /> },
      { number, count: number },
    )
  }

  // Closing as well keeps the sheet from staying open in the parent's state after the coverage
  // flow has been opened.
  function learnMore() {
    navigateToCoverageFlow?.()
    onClose()
  }

  return (
    <BottomSheet.Modal
      visible={isVisible}
      title={t('medicalChat:mobileClinicBooking.summary.coverageDetails.title')}
      message={credits && explain(credits.remaining + credits.used)}
      onClose={onClose}
    >
      {!credits && <Loader />}
      <BottomSheet.Actions>
        <Button size="lg" onPress={onClose}>
          {t('medicalChat:mobileClinicBooking.summary.coverageDetails.actions.close')}
        </Button>
        {navigateToCoverageFlow && (
          <Button size="lg" variant="secondary" onPress={learnMore}>
            {t('medicalChat:mobileClinicBooking.summary.coverageDetails.actions.learnMore')}
          </Button>
        )}
      </BottomSheet.Actions>
    </BottomSheet.Modal>
  )
}
