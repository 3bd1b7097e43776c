import { useState } from 'react'
import { FeatureFlag } from '@/api-sdk/be/featureFlags'
import { useHospitalizationDeclarationQuery } from '@/api-sdk/be/hospitalizations'
import { Box, ListHeader, Tag, TextButton, VStack } from '@/design-system'
import { useFeatureFlags } from '@/shared/common-mobile/flags/useFeatureFlags'
import { LabeledValueBox } from '@/shared/common-mobile/screens/LabeledValueBox'
import { LoadingScreenContainer } from '@/shared/common-mobile/screens/LoadingScreenContainer'
import { stayTag } from '../../../formats/statuses'
import { useCoverEnd } from '../../../member/useCoverEnd'
import { usePresentCoverOf, useStatusOf } from '../../../member/useStayStatus'
import { BeErrorScreen } from '../../../screens/BeErrorScreen'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { ContactUsLink } from '../../../support/ContactUsLink'
import { useDisplayIntercom } from '../../../support/useDisplayIntercom'
import { useT, type BeScreen } from '../../../typed'
import { FlexbenOnHoldBanner } from '../../coverage/delays/FlexbenOnHoldBanner'
import { PreCareNotCovered } from '../../coverage/PreCareNotCovered'
import { StayOutsideCover } from '../StayOutsideCover'
import { DeclarationTimeline } from './DeclarationTimeline'
import { answersOf, buildEditMessageInfo } from './rules'
import { UnblockHospitalizationDeclarationForm } from './UnblockHospitalizationDeclarationForm'

export default function HospitalizationDeclarationDetailsScreen({
  route,
}: BeScreen<'HospitalizationDeclarationDetails'>) {
  const t = useT()
  const { isEnabled } = useFeatureFlags()
  const { displayIntercomComposer } = useDisplayIntercom()
  const query = useHospitalizationDeclarationQuery(route.params.hospitalizationDeclarationId)
  const { data: declaration, error } = query
  const { isAwaited } = useCoverEnd()
  const status = useStatusOf(declaration)
  const { coverWithoutIt, onHoldFor } = usePresentCoverOf(declaration)
  const [isFormOpen, setIsFormOpen] = useState(false)

  if (!declaration && error)
    return <BeErrorScreen error={error} onPress={query.refetch} showLogoutButton={false} />
  if (!declaration || !status || isAwaited) return <LoadingScreenContainer />

  const isBlocked = status === 'more_information_required' && isEnabled(FeatureFlag.UnblockHospitalization)
  if (isBlocked && !isFormOpen) setIsFormOpen(true)
  return (
    <ScreenContainer title={t('app:careCaseJournal.careType.hospitalization')} titleEmoji="🏥">
      <VStack gap="$px24">
        <Box sx={{ alignItems: 'flex-start' }}>
          <Tag highContrast {...stayTag(status, t)} />
        </Box>
        <StayOutsideCover {...declaration} />
        {onHoldFor && <FlexbenOnHoldBanner beneficiaryId={onHoldFor} i18Key="app:coverage.onHoldBanner" />}
        {coverWithoutIt && (
          <PreCareNotCovered
            beneficiary={{ firstName: declaration.beneficiaryFirstName }}
            healthCoverage={coverWithoutIt}
          />
        )}
        <DeclarationTimeline declaration={declaration} status={status} />
        {isFormOpen && (
          <UnblockHospitalizationDeclarationForm
            declaration={declaration}
            isBlocked={isBlocked}
            onOver={() => setIsFormOpen(false)}
          />
        )}
      </VStack>
      <ListHeader title={t('app:hospitalization.answersTitle')} />
      <VStack gap="$px16" sx={{ paddingTop: '$px8' }}>
        {answersOf(declaration, t).map((answer) =>
          answer.value ? <LabeledValueBox key={answer.label} {...answer} /> : null,
        )}
        <TextButton
          size="lg"
          sx={{ alignSelf: 'flex-start', paddingVertical: '$px12' }}
          onPress={() => displayIntercomComposer(buildEditMessageInfo(declaration, t))}
        >
          {t('app:hospitalization.askForChange')}
        </TextButton>
      </VStack>
      <ContactUsLink
        title={t('app:hospitalization.question')}
        careContext={{ hospitalization_declaration_id: declaration.id }}
      />
    </ScreenContainer>
  )
}
