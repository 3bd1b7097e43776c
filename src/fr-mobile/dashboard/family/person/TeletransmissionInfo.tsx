import type { ReactNode } from 'react'
import { isSameId, useCurrentUserId } from '@/api-sdk/core'
import { InsuranceDocumentDetailedStatus, InsuranceDocumentTypes } from '@/api-sdk/fr/enums/documents'
import { useVisibleInsuranceDocumentsQuery } from '@/api-sdk/fr/insurance/documents'
import { useUserPolicyQuery } from '@/api-sdk/fr/insurance/policies'
import { useTeletransmissionStatusQuery } from '@/api-sdk/fr/insurance/teletransmission'
import type { Beneficiary } from '@/api-sdk/fr/records/insuranceProfile'
import { Alert, Button, Emoji, Text, VStack } from '@/design-system'
import { addMonths, newestFirst, parseDate } from '@/foundation/dates'
import { useToday } from '@/foundation/today'
import { InlineLink } from '@/shared/common-mobile/screens/InlineLink'
import { PendingSection } from '@/shared/common-mobile/screens/PendingSection'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { getEffectiveNumber, isNewborn } from '../../../identity/family'
import { getCoverPeriod } from '../../../policy/coverPeriod'
import { teletransmissionAlertToday } from '../../../policy/teletransmission/alert'
import { useFrNavigation, useOpen, useT } from '../../../typed'
import { useContactUs } from '../../help/support-chat/useContactUs'
import { wasRefused } from '../../papers/sent/documentTags'

interface Props {
  selectedBeneficiary: Beneficiary
  allBeneficiaries: Beneficiary[]
  /** Asks whether another insurer pays first. It isn't drawn beside an overlap, which asks the same. */
  question: ReactNode
}

export function TeletransmissionInfo({ selectedBeneficiary: person, allBeneficiaries, question }: Props) {
  const today = useToday()
  const policy = useUserPolicyQuery(person.userId)
  const statuses = useTeletransmissionStatusQuery({ userId: useCurrentUserId() })
  const notices = useNotices(person, getCoverPeriod(policy.data, person).firstDay)
  if (policy.data === undefined || !statuses.data) return <PendingSection queries={[policy, statuses]} />
  const status = statuses.data[person.insuranceProfileId]?.status
  const kind = teletransmissionAlertToday(status, person, allBeneficiaries, policy.data, today)
  if (!kind) return question

  const { title, paragraphs, emoji, isWarning, action }: Notice = notices[kind]
  return (
    <>
      {kind !== 'overlap' && kind !== 'overlapToSolve' && question}
      <Alert
        variant={isWarning ? 'warning' : 'informative'}
        icon={emoji ? <Emoji visual={emoji} /> : null}
        title={title}
      >
        <VStack gap="$px8" sx={{ alignItems: 'flex-start' }}>
          {paragraphs.map((paragraph, index) => (
            <Text key={index} color="grey800">
              {paragraph}
            </Text>
          ))}
          {action}
        </VStack>
      </Alert>
    </>
  )
}

interface Notice {
  title?: string
  paragraphs: ReactNode[]
  emoji?: string
  isWarning?: boolean
  action?: ReactNode
}

const TO_EXAMINE: readonly string[] = [
  InsuranceDocumentDetailedStatus.DocumentReceived,
  InsuranceDocumentDetailedStatus.DocumentUnderReview,
]

/**
 * What became of the last certificate, if it waits to be examined or was refused. Else whoever has sent one would only be
 * asked for another.
 */
function LastCertificate({ insuranceProfileId }: Pick<Beneficiary, 'insuranceProfileId'>) {
  const t = useT()
  const documents = useVisibleInsuranceDocumentsQuery(useCurrentUserId()).data
  const last = documents
    ?.filter(
      ({ type, beneficiariesInsuranceProfileIds: people }) =>
        type === InsuranceDocumentTypes.Attestation && people.some((id) => isSameId(id, insuranceProfileId)),
    )
    .sort((a, b) => newestFirst(a.createdAt, b.createdAt))[0]
  const answer = last && (TO_EXAMINE.includes(last.status) ? 'received' : wasRefused(last) && 'refused')
  if (!answer) return null
  return (
    <Text weight="medium">{t(`frShared:teletransmission.error.${answer}`, { date: last.createdAt })}</Text>
  )
}

function useNotices(person: Beneficiary, coverageStartDate?: string) {
  const t = useT()
  const open = useOpen()
  const navigation = useFrNavigation()
  const contactUs = useContactUs()
  const { trackEvent } = useTracking()
  const today = useToday()
  const { insuranceProfileId, firstName } = person
  // It is asked for on the first day, or anew after a change of number, of which we know no date.
  const isLate = coverageStartDate && addMonths(parseDate(coverageStartDate), 1) < parseDate(today)

  function goToAttestationUploadHelpPage() {
    const properties = { name: 'upload_ss_attestation_of_rights', content: 'navigate_to_upload_flow' }
    trackEvent({ name: 'button_clicked', properties })
    navigation.navigate('SSAttestationUpload', { beneficiary: { insuranceProfileId, firstName } })
  }
  const upload = (label: string) => (
    <>
      <LastCertificate insuranceProfileId={insuranceProfileId} />
      <Button size="sm" onPress={goToAttestationUploadHelpPage}>
        {label}
      </Button>
    </>
  )
  const link = (label: string, onPress?: () => void) => <InlineLink onPress={onPress}>{label}</InlineLink>
  const hasTemporaryNumber = getEffectiveNumber(person)?.kind === 'ntt'
  const error = {
    isWarning: true,
    title: t('frShared:teletransmission.error.title'),
    action: upload(t('frShared:teletransmission.error.cta')),
  }
  // The statements belong with whoever pays first, which only the family knows.
  const overlap = (origin: 'overlapToSolve' | 'overlap') => ({
    isWarning: true,
    title: t('frShared:teletransmission.overlapping.title'),
    paragraphs: [t('frShared:teletransmission.overlapping.paragraph.whoPaysFirst')],
    action: link(
      t('app:beneficiaryProfileScreen.body.surco.alert.cta'),
      open('SurcoSuspicionFlowConfirmation', { origin, insuranceProfileId }),
    ),
  })

  return {
    inFuture: {
      title: t('frShared:teletransmission.activeInFuture.title'),
      paragraphs: [t('frShared:teletransmission.activeInFuture.paragraph', { coverageStartDate })],
    },
    pending: {
      emoji: '🔍',
      title: t('frShared:teletransmission.activation.title'),
      paragraphs: [
        // Only the parents can tell the health fund of a birth. Until they do, our request leads nowhere.
        isNewborn(person)
          ? t('frShared:teletransmission.activation.paragraph.newborn', { firstName })
          : t('frShared:teletransmission.activation.paragraph.first'),
        t('app:beneficiaryProfileScreen.body.teletransmission.transposing.third'),
      ],
      action: (
        <>
          {link(
            t('frShared:teletransmission.activation.cta'),
            open('TeletransmissionHelp', { insuranceProfileId }),
          )}
          {isLate &&
            link(t('frShared:teletransmission.activation.late'), () =>
              contactUs({ page: 'teletransmission' }),
            )}
        </>
      ),
    },
    overlapToSolve: overlap('overlapToSolve'),
    overlap: overlap('overlap'),
    error: { ...error, paragraphs: [t('frShared:teletransmission.error.paragraphGeneral')] },
    noLink: {
      ...error,
      paragraphs: [t('frShared:teletransmission.error.paragraphNoLink', { beneficiary: firstName })],
    },
    cmu: {
      title: t('frShared:teletransmission.cmu.title'),
      paragraphs: [
        t('frShared:teletransmission.cmu.paragraph.first'),
        t('frShared:teletransmission.cmu.paragraph.second'),
      ],
      action: upload(t('frShared:teletransmission.cmu.cta')),
    },
    surco: {
      title: t('frShared:teletransmission.surco.title'),
      paragraphs: [
        t.rich('frShared:teletransmission.surco.paragraph.first'),
        t('frShared:teletransmission.surco.paragraph.second'),
      ],
      action: link(t('frShared:teletransmission.surco.link'), open('SurcoNoTeletransmissionHelp')),
    },
    inactive: {
      emoji: 'ℹ️',
      title: t('app:beneficiaryProfileScreen.body.teletransmission.inactive.title'),
      paragraphs: [
        t.rich('app:beneficiaryProfileScreen.body.teletransmission.inactive.noNotification'),
        t.rich('app:beneficiaryProfileScreen.body.teletransmission.inactive.help'),
        ...(hasTemporaryNumber
          ? [t('app:beneficiaryProfileScreen.body.teletransmission.inactive.temporaryNumber')]
          : []),
      ],
      action: hasTemporaryNumber
        ? link(t('app:updateSsnScreen.title'), open('UpdateSsn', { insuranceProfileId }))
        : // It may be wrong, as for a child who is on a parent's card, and nobody would send statements for ever.
          link(t('app:beneficiaryProfileScreen.body.inactive.contact'), () =>
            contactUs({ page: 'teletransmission' }),
          ),
    },
    transposing: {
      paragraphs: [
        t('app:beneficiaryProfileScreen.body.teletransmission.transposing.first'),
        t('app:beneficiaryProfileScreen.body.teletransmission.transposing.second'),
        t('app:beneficiaryProfileScreen.body.teletransmission.transposing.third'),
      ],
    },
  } satisfies Record<string, Notice>
}
