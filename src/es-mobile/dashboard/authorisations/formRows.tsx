import { useHasMadeAuthorizationRequestQuery } from '@/api-sdk/es/authorizations'
import { formatNumericDay } from '@/foundation/dates'
import { FormRow } from '../../screens/FormRow'
import { useEsNavigation, useT } from '../../typed'
import { getDoctorEmoji, joinPresent, useDoctorNameFormatter } from '../doctors/results/presentation'
import { kindAt, type CaptureRoute } from './papers/kinds'
import { useAuthorization } from './useAuthorization'
import { isHospitalization } from './steps'

export function PaperRows({ disabled }: { disabled: boolean }) {
  const t = useT()
  const navigation = useEsNavigation()
  const { request } = useAuthorization()
  const hasAskedBefore = useHasMadeAuthorizationRequestQuery().data?.hasMadeAuthorizationRequest
  const needsHelp = !hasAskedBefore && !request.files.length

  /** Pages that are there lie in the stack as they were taken: a further one joins them, and back takes off the last. */
  function openPages(capture: CaptureRoute) {
    const { list, preview } = kindAt(capture)
    navigation.navigate(capture)
    request[list].forEach((_, index, pages) => {
      if (index) navigation.push(capture, { pages: pages.slice(0, index) })
      navigation.push(preview, { pages: pages.slice(0, index + 1) })
    })
  }

  return (
    <>
      <FormRow
        title={t('app:authorization.informationForm.uploadPrescription')}
        emoji="EmojiconDoc"
        answer={request.files.length > 0 && t('app:authorization.informationForm.prescriptionUploaded')}
        hint={t('app:authorization.informationForm.needed')}
        disabled={disabled}
        onPress={() =>
          needsHelp
            ? navigation.navigate('AuthorizationPrescriptionHelp')
            : openPages('AuthorizationPrescription')
        }
      />
      {request.careAct?.requiresMedicalReport && (
        <FormRow
          title={t('app:authorization.informationForm.uploadMedicalReport')}
          emoji="EmojiconDoc"
          answer={
            request.medicalReportFiles.length > 0 &&
            t('app:authorization.informationForm.medicalReportUploaded')
          }
          hint={t('app:authorization.informationForm.needed')}
          disabled={disabled}
          onPress={() => openPages('AuthorizationMedicalReport')}
        />
      )}
    </>
  )
}

/** The clinic or the doctor. For a stay, the hospital and the day. */
export function PlaceRows({ disabled }: { disabled: boolean }) {
  const t = useT()
  const navigation = useEsNavigation()
  const { format } = useDoctorNameFormatter()
  const { request } = useAuthorization()
  const { performer, hospital, hospitalizationDate, hospitalizationOvernightStay: staysOvernight } = request
  const performerName = performer && format(performer)

  if (!isHospitalization(request))
    return (
      <FormRow
        title={t('app:authorization.informationForm.chooseClinicOrDoctor')}
        emoji={getDoctorEmoji(performer ?? {})}
        answer={performerName}
        disabled={disabled}
        onPress={() => navigation.navigate('AuthorizationPerformerSearch')}
      />
    )

  // A hospital that was picked by mistake can be changed for a clinic.
  const mayBeClinic = request.careAct?.scope === 'doubt'
  const night =
    staysOvernight !== null &&
    t(`app:authorization.informationForm.${staysOvernight ? 'yes' : 'no'}OvernightStay`)
  return (
    <>
      <FormRow
        title={t('app:authorization.informationForm.chooseHospital')}
        emoji="EmojiconHospital"
        answer={joinPresent([hospital?.networkName, performerName], ' • ')}
        disabled={disabled}
        onPress={() =>
          navigation.navigate(mayBeClinic ? 'AuthorizationPerformerSearch' : 'AuthorizationHospitalSearch')
        }
      />
      <FormRow
        title={t('app:authorization.informationForm.chooseDate')}
        emoji="📅"
        answer={joinPresent([formatNumericDay(hospitalizationDate), night], ' • ')}
        disabled={disabled}
        onPress={() => navigation.navigate('AuthorizationHospitalizationDate')}
      />
    </>
  )
}
