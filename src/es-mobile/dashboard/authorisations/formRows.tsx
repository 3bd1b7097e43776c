import { useHasMadeAuthorizationRequestQuery } from '@/api-sdk/es/authorizations'
import { formatNumericDay } from '@/foundation/dates'
import { FormRow } from '../../screens/FormRow'
import { useEsNavigation, useT } from '../../typed'
import { getDoctorEmoji, joinPresent, useDoctorNameFormatter } from '../doctors/results/presentation'
import { useAuthorization } from './useAuthorization'
import { isHospitalization } from './steps'

export function PaperRows({ disabled }: { disabled: boolean }) {
  const t = useT()
  const navigation = useEsNavigation()
  const { request, update } = useAuthorization()
  const hasAskedBefore = useHasMadeAuthorizationRequestQuery().data?.hasMadeAuthorizationRequest

  function addPrescription() {
    if (!hasAskedBefore) return navigation.navigate('AuthorizationPrescriptionHelp')
    update({ files: [] })
    return navigation.navigate('AuthorizationPrescription')
  }

  function addMedicalReport() {
    update({ medicalReportFiles: [] })
    navigation.navigate('AuthorizationMedicalReport')
  }

  return (
    <>
      <FormRow
        title={t('app:authorization.informationForm.uploadPrescription')}
        emoji="EmojiconDoc"
        answer={request.files.length > 0 && t('app:authorization.informationForm.prescriptionUploaded')}
        disabled={disabled}
        onPress={addPrescription}
      />
      {request.careAct?.requiresMedicalReport && (
        <FormRow
          title={t('app:authorization.informationForm.uploadMedicalReport')}
          emoji="EmojiconDoc"
          answer={
            request.medicalReportFiles.length > 0 &&
            t('app:authorization.informationForm.medicalReportUploaded')
          }
          disabled={disabled}
          onPress={addMedicalReport}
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
        onPress={() => navigation.navigate('AuthorizationHospitalSearch')}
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
