import { AniJustificationType, AniRejectionReason } from '@/api-sdk/fr/enums/portability'
import { Text } from '@/design-system'
import { InlineLink } from '@/shared/common-mobile/screens/InlineLink'
import { useT } from '../../../../typed'

const TEXTS = 'frShared:aniRejectionReasonDetails'

/** Reasons that have words of their own. */
const REASONS = {
  [AniRejectionReason.InvalidTimePeriod]: 'invalidTimePeriod',
  [AniRejectionReason.InvalidProofNotificationRepriseIndemnisation]:
    'invalidProofNotificationRepriseIndemnisation',
  [AniRejectionReason.Unreadable]: 'unreadable',
  [AniRejectionReason.UnemploymentBenefitsMissingDays]: 'unemploymentBenefitsMissingDays',
} as const

/** The others name what was sent, then say that it proves nothing. */
const DOCUMENT_TYPES = {
  [AniRejectionReason.InvalidProofAttestationPeriodesInscription]: 'attestation',
  [AniRejectionReason.InvalidProofAttestation]: 'attestation',
  [AniRejectionReason.InvalidProofDeclarationSituationMensuelle]: 'declaration',
  [AniRejectionReason.InvalidProofNotificationInscription]: 'notification',
  [AniRejectionReason.InvalidProofJustificationActualisation]: 'justification',
  [AniRejectionReason.InvalidProofAvisSituation]: 'situation',
} as const

interface Props {
  /** The server may know more of them than this version. */
  rejectionReason: AniRejectionReason
  justificationType: AniJustificationType
  handleClickOnCareContactLink(): void
  handleClickOnHelpCenterLink(): void
}

export function AniRejectionReasonDetails(props: Props) {
  const { rejectionReason: reason } = props
  const t = useT()
  const links = {
    careContactLink: <InlineLink onPress={props.handleClickOnCareContactLink} />,
    helpCenterLink: <InlineLink onPress={props.handleClickOnHelpCenterLink} />,
  }
  if (reason in REASONS)
    return <Text>{t.rich(`${TEXTS}.${REASONS[reason as keyof typeof REASONS]}`, links)}</Text>

  const documentType =
    reason in DOCUMENT_TYPES ? DOCUMENT_TYPES[reason as keyof typeof DOCUMENT_TYPES] : 'document'
  return (
    <Text>
      {t(`${TEXTS}.documentType.${documentType}`)}{' '}
      {props.justificationType === AniJustificationType.LastPayslip
        ? t.rich('app:manualUploadFlow.instructions.lastPayslip')
        : t.rich(`${TEXTS}.invalidProof`, links)}
    </Text>
  )
}
