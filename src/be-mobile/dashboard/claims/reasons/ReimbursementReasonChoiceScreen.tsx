import { useState } from 'react'
import { useRequiredDocumentsPerCareActTypeQuery } from '@/api-sdk/be/claims'
import { listedSoFar } from '@/api-sdk/core'
import { Alert, VStack } from '@/design-system'
import { IncompleteNotice } from '@/shared/common-mobile/screens/IncompleteNotice'
import { SearchInput } from '@/shared/common-mobile/search/SearchInput'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { useHoldBack } from '@/shared/common-mobile/screens/useHoldBack'
import { useCoverEnd } from '../../../member/useCoverEnd'
import { useT, type BeScreen } from '../../../typed'
import { coverageCategories, listedUnder } from '../../coverage/categories'
import { CoverNote } from '../../coverage/delays/CoverNote'
import { FlexbenOnHoldBanner } from '../../coverage/delays/FlexbenOnHoldBanner'
import { WaitingPeriodBanner } from '../../coverage/delays/WaitingPeriodBanner'
import { CategoryRow } from '../../coverage/search/CategoryRow'
import { EarlierCover } from '../EarlierCover'
import { useBeneficiary } from '../useBeneficiary'
import { WhenLoaded } from '@/shared/common-mobile/screens/PendingPage'
import { withFallback } from './ownReasons'
import { ReimbursementReasonSearchResults } from './ReimbursementReasonSearchResults'

export default function ReimbursementReasonChoiceScreen({
  navigation,
}: BeScreen<'ReimbursementReasonChoice'>) {
  const t = useT()
  const [text, setText] = useState('')
  const query = useRequiredDocumentsPerCareActTypeQuery()
  const items = withFallback(listedSoFar(query.data))
  const { beneficiaryId, person, coverageContext, isLoading } = useBeneficiary()
  const { lastDay } = useCoverEnd()
  const isHeldBack = useHoldBack(isLoading)
  const categories = coverageCategories.filter(({ name }) =>
    items.some(({ category }) => listedUnder(category) === name),
  )

  return (
    <WhenLoaded query={query} isWaiting={isHeldBack}>
      {() => (
        <ScreenContainer title={t('app:postCare.reasonChoice.title')}>
          <VStack gap="$px16">
            <SearchInput
              placeholder={t('app:postCare.reasonChoice.search')}
              value={text}
              onChangeText={setText}
              onPressCancel={() => setText('')}
            />
            {coverageContext === 'ended' ? (
              <Alert
                variant="warning"
                description={t('app:postCare.reasonChoice.coverEnded', { date: lastDay })}
              />
            ) : (
              <CoverNote person={person} />
            )}
            {coverageContext === 'on_hold' && (
              <FlexbenOnHoldBanner beneficiaryId={beneficiaryId} i18Key="app:coverage.onHoldBanner" />
            )}
            {coverageContext === 'waiting_period' && (
              <>
                <WaitingPeriodBanner
                  beneficiaryId={beneficiaryId}
                  i18Key="app:coverage.search.waitingPeriodBanner"
                />
                <EarlierCover person={person} />
              </>
            )}
            {query.isIncomplete && <IncompleteNotice onRetry={query.refetch} />}
            {text.trim() ? (
              <ReimbursementReasonSearchResults options={items} text={text} />
            ) : (
              <VStack gap="$px8">
                {categories.map((category) => (
                  <CategoryRow
                    key={category.name}
                    category={category}
                    onPress={() =>
                      navigation.navigate('ReimbursementReasonCategoryDetail', { category: category.name })
                    }
                  />
                ))}
              </VStack>
            )}
          </VStack>
        </ScreenContainer>
      )}
    </WhenLoaded>
  )
}
