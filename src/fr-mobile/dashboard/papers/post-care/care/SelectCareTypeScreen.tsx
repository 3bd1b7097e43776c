import { useDeferredValue, useState } from 'react'
import type { CareTypeHub } from '@/api-sdk/fr/insurance/documentRecognition'
import { Box, Button, Emoji, ListItem, Screen, Text, VStack } from '@/design-system'
import { ErrorScreen } from '@/shared/common-mobile/screens/ErrorScreen'
import { LoadingScreenContainer } from '@/shared/common-mobile/screens/LoadingScreenContainer'
import { SearchInput } from '@/shared/common-mobile/search/SearchInput'
import { useT, type FrScreen } from '../../../../typed'
import { usePostCareActionsV2Context } from '../context'
import { isOtherCareType } from '../documentRules'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { afterCare } from '../steps'
import { useCareFacts } from '../useCareFacts'
import { useTrackButton } from '../useTrackButton'
import { searchHubs } from './careSearch'

export default function SelectCareTypeScreen({
  navigation,
  route,
}: FrScreen<'UploadDocumentSelectCareType'>) {
  const t = useT()
  const trackButton = useTrackButton()
  const facts = useCareFacts()
  const { request, update } = usePostCareActionsV2Context()
  const [query, setQuery] = useState('')
  const otherCare = facts.hubs.find(isOtherCareType)
  const found = searchHubs(facts.hubs, useDeferredValue(query), facts.guarantees)

  function handleOnPressOnCareType(hub: CareTypeHub) {
    trackButton('select_document_subcategory', { content: hub.key })
    const next = afterCare(hub, request, facts, route.params?.isChange)
    if (next === 'CareTypesNotCovered') return navigation.navigate(next, { careHubTitle: hub.title })
    update({ selectedCareType: hub })
    if (next === 'DocumentCheck') navigation.navigate(next, route.params)
    else navigation.navigate(next)
  }

  if (facts.isLoading) return <LoadingScreenContainer />
  if (!facts.hubs.length || !facts.household.length)
    return (
      <ErrorScreen
        leftItem={<Screen.BackButton />}
        title={t('frShared:postCareActionsScreenV2.selectCareTypeScreen.error.title')}
        message={t('frShared:postCareActionsScreenV2.selectCareTypeScreen.error.message')}
        buttonLabel={t('frShared:postCareActionsScreenV2.selectCareTypeScreen.error.retry')}
        onPress={facts.refetch}
      />
    )

  return (
    <StepPage title={t('frShared:postCareActionsScreenV2.selectCareTypeScreen.title')}>
      <Box>
        <SearchInput
          defaultFocus={false}
          placeholder={t('frShared:postCareActionsScreenV2.selectCareTypeScreen.search')}
          value={query}
          onChangeText={setQuery}
          onPressCancel={() => setQuery('')}
        />
        {found.map((hub) => (
          <ListItem
            key={hub.key}
            title={hub.title}
            decorProps={{ type: 'emoji', visual: hub.emoji }}
            hideCaret
            onPress={() => handleOnPressOnCareType(hub)}
          />
        ))}
      </Box>
      <VStack gap="$px12" sx={{ marginTop: '$px16' }}>
        {!found.length && <Emoji visual="🤔" sx={{ alignSelf: 'center' }} />}
        <Text role="status" color="grey700" sx={{ textAlign: 'center' }}>
          {found.length
            ? t('frShared:postCareActionsScreenV2.selectCareTypeScreen.list.careTypeNotFound')
            : t('frShared:postCareActionsScreenV2.selectCareTypeScreen.list.searchResultsNotFound')}
        </Text>
        {otherCare && (
          <Button variant="secondary" onPress={() => handleOnPressOnCareType(otherCare)}>
            {t('frShared:postCareActionsScreenV2.selectCareTypeScreen.buttons.continueManual')}
          </Button>
        )}
      </VStack>
    </StepPage>
  )
}
