import { useCurrentOrLastCoverageInfoQuery } from '@/api-sdk/be/cover'
import { useUserSevereIllnessQuery } from '@/api-sdk/be/severeIllnesses'
import { Alert, Button, Icon, Text, VStack } from '@/design-system'
import { LabeledValueBox } from '@/shared/common-mobile/screens/LabeledValueBox'
import { LoadingScreenContainer } from '@/shared/common-mobile/screens/LoadingScreenContainer'
import { createDate } from '@/foundation/dates'
import { useToday } from '@/foundation/today'
import { formatNumericDay } from '../../formats/formats'
import { firstDayOfCover } from '../../member/coverageStatus'
import { useMayActFor, usePatient } from '../../member/forWhom'
import { useCoverEnd } from '../../member/useCoverEnd'
import { useHasLeftPolicy } from '../../member/useHasLeftPolicy'
import { useMayBeCovered } from '../../member/useMayBeCovered'
import { BeErrorScreen } from '../../screens/BeErrorScreen'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { useOpen, useT, type BeScreen } from '../../typed'
import { CoverNote } from '../coverage/delays/CoverNote'
import { isFutureDependent } from '../coverage/delays/delays'
import { FlexbenOnHoldBanner } from '../coverage/delays/FlexbenOnHoldBanner'
import { RelatedDocuments } from '../documents/RelatedDocuments'

const DECLARATION = 'severe_illness_declaration'

export default function SevereIllnessDetailsScreen({ route }: BeScreen<'SevereIllnessDetails'>) {
  const t = useT()
  const open = useOpen()
  const today = useToday()
  const { data: illness, error, refetch } = useUserSevereIllnessQuery(route.params.severeIllnessId)
  const patientId = illness?.insuranceProfileId
  const patient = usePatient(patientId)
  const mayAct = useMayActFor()(({ insuranceProfile }) => !patientId || insuranceProfile?.id === patientId)
  const { lastDay, mayEndBefore } = useCoverEnd()
  const { data: info } = useCurrentOrLastCoverageInfoQuery()
  const isCoveredLater = isFutureDependent({ startDate: firstDayOfCover(patient, info) }, today)
  // A recognition outlasts the cover that it was for, and the next one may not pay for severe illnesses.
  const { mayBeCovered, isOnHold } = useMayBeCovered(patient?.user.id, 'severeIllness')
  const hasLeft = useHasLeftPolicy()({ insuranceProfileId: patientId })
  const isPromised =
    (lastDay || !mayEndBefore(today)) && !isCoveredLater && !hasLeft && isOnHold === false && mayBeCovered
  const title = t('app:severeIllness.detailsScreenTitle')

  if (!illness && error)
    return <BeErrorScreen title={title} error={error} onPress={refetch} showLogoutButton={false} />
  if (!illness) return <LoadingScreenContainer />

  const { startDate, endDate, severeIllnessType, insuranceProfileId, medicalDocuments } = illness
  const outlastsCover = endDate ? mayEndBefore(endDate) : Boolean(lastDay)
  return (
    <ScreenContainer title={title} titleEmoji="🤕">
      <VStack gap="$px16">
        {hasLeft ? (
          <Alert variant="warning" description={t('app:profile.unknownPerson')} />
        ) : (
          <CoverNote person={patient} />
        )}
        {patient && (
          <FlexbenOnHoldBanner beneficiaryId={patient.user.id} i18Key="app:coverage.onHoldBanner" />
        )}
        <LabeledValueBox
          label={t('app:severeIllness.period')}
          value={`${formatNumericDay(startDate) || '?'} - ${formatNumericDay(endDate) || '?'}`}
        />
        <LabeledValueBox
          label={t('app:severeIllness.type')}
          value={
            t.fromServer(`beShared:severeIllnessType.${severeIllnessType}`) ??
            t('beShared:severeIllnessType.other')
          }
        />
        {isPromised && (
          <Text>
            {outlastsCover
              ? t('app:severeIllness.untilCoverEnds', { date: lastDay })
              : t('app:severeIllness.detailsText')}
          </Text>
        )}
        {endDate && !outlastsCover && !hasLeft ? (
          <Alert
            variant="warning"
            highContrast
            icon={<Icon visual="RoundedInfo" />}
            description={t('app:severeIllness.alert.endDate', { date: createDate(endDate) })}
          />
        ) : null}
        {mayAct && (
          <>
            {/* After the cover, the insurer asks for no more of somebody's health than a claim needs. */}
            {!mayEndBefore(today) && (
              <Alert
                variant="informative"
                icon={null}
                description={t('app:severeIllness.alert.medicalReports')}
              />
            )}
            <Button
              size="sm"
              onPress={open('PreCareDocuments', { documentType: DECLARATION, insuranceProfileId })}
            >
              {t('app:severeIllness.cta')}
            </Button>
          </>
        )}
      </VStack>
      <RelatedDocuments
        relatedDocuments={medicalDocuments.map(({ documentUploadedAt, documentType, ...document }) => ({
          ...document,
          uploadedAt: documentUploadedAt,
          documentType: documentType || DECLARATION,
        }))}
      />
    </ScreenContainer>
  )
}
