import { memo } from 'react'
import { Emoji, ListHeader, Loader, Text, VStack } from '@/design-system'
import { useT } from '../../../typed'
import {
  isRecommended,
  mapToHealthProfessional,
  type HealthProfessionalSearchResult,
} from '../map/searchResults'
import { HealthProfessionalListItem } from './HealthProfessionalListItem'

interface Props {
  results: HealthProfessionalSearchResult[]
  isSearching: boolean
  onResultPress: (result: HealthProfessionalSearchResult) => void
}

function ResultList({ results, isSearching, onResultPress }: Props) {
  const t = useT()
  if (!results.length && isSearching)
    return <Loader color="brand" sx={{ height: 100, alignSelf: 'stretch' }} />
  if (!results.length)
    return (
      <VStack role="status" gap="$px8" sx={{ alignItems: 'center', paddingVertical: '$px32' }}>
        <Emoji visual="🤔" size="size40" />
        <Text color="grey700" textAlign="center">
          {t('app:healthProfessionalSearchResultList.message')}
        </Text>
      </VStack>
    )
  return (
    <>
      <ListHeader title={t('app:healthProfessionalSearchResultList.title')} />
      {results.map((result) => (
        <HealthProfessionalListItem
          key={result.objectId}
          healthProfessional={mapToHealthProfessional(result)}
          withRecommendation={isRecommended(result)}
          onPress={() => onResultPress(result)}
        />
      ))}
    </>
  )
}

/** While the member types it stays as it is: no key redraws its rows. */
export const HealthProfessionalSearchResultList = memo(ResultList, (_, next) => next.isSearching)
