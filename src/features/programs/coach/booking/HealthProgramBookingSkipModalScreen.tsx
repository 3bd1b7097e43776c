import { toCamelCase } from '@/api-sdk/core/caseConversion'
import { BottomSheet, ButtonNext } from '@/design-system'
import { useT as useClinicT } from '@/shared/clinic/typed'
import { callbacksOf } from '@/shared/common-mobile/navigation/callbacks'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { useProgramPage } from '../../program/useProgramWithSlug'
import { Shield } from '../../frame/Shield'
import { useT, type ProgramScreen } from '../../typed'

type Props = ProgramScreen<'HealthProgramBookingSkipModal'>

/** Asks once more before the programme begins without an appointment. */
export default function HealthProgramBookingSkipModalScreen({ route }: Props) {
  const { programSlug, callbacks } = route.params
  const t = useT()
  const clinicT = useClinicT()
  const close = useCloseScreen()
  const { program, queries } = useProgramPage(programSlug)
  if (!program) return <PendingPage queries={queries} mayBeGone />

  const specialty = toCamelCase(program.clinicMedicalAdminSpecialty)
  const specialtyName =
    clinicT.fromServer(`medicalChat:hpProfile.specialties.${specialty}.male_plural`) ??
    t('healthProgram:bookingSkipModal.anybody')

  /** On a later turn, or the next page would open below this sheet. */
  const closeThen = (goOn: (() => void) | undefined) => () => {
    if (close() && goOn) setTimeout(goOn)
  }
  const { onBook, onSkip } = callbacksOf(callbacks) ?? {}
  return (
    <BottomSheet.View
      emojis={['🤝']}
      title={t('healthProgram:bookingSkipModal.title')}
      message={t('healthProgram:bookingSkipModal.subtitle', { specialtyName: specialtyName.toLowerCase() })}
    >
      <Shield>
        <BottomSheet.Actions>
          <ButtonNext size="lg" onPress={closeThen(onBook)}>
            {t('healthProgram:bookingSkipModal.cta.bookAppointment')}
          </ButtonNext>
          <ButtonNext size="lg" variant="secondary" onPress={closeThen(onSkip)}>
            {t('healthProgram:bookingSkipModal.cta.skip')}
          </ButtonNext>
        </BottomSheet.Actions>
      </Shield>
    </BottomSheet.View>
  )
}
