import { memo, useEffect, type ComponentType } from 'react'
import { StyleSheet } from 'react-native'
import type { AudienceTags } from '@/api-sdk/fr/audienceTags'
import type { HealthGuaranteeV2 } from '@/api-sdk/fr/records/guarantee'
import { Box, Loader, Text } from '@/design-system'
import { useLanguage } from '@/foundation/texts'
import { Say } from '@/shared/common-mobile/chat/Say'
import { IncompleteNotice } from '@/shared/common-mobile/screens/IncompleteNotice'
import { useMyCoverage } from '../../../policy/useMyCoverage'
import { useT } from '../../../typed'
import { useFilteredGuarantees } from '../../coverage/search/filterGuarantees'
import { isHelpContentAllowedForAudience } from '../../help/rules'
import { useTrackHelpCenterSearch } from '../../help/useTrackHelpCenterSearch'
import type { Answer, ArticleHit } from './useHelpSearch'

export interface Found {
  /** Those that are meant for this member. */
  articles: ArticleHit[]
  /** The index may have found nothing but articles for other members. */
  hasArticleHits: boolean
  /** Best match first. */
  guarantees: HealthGuaranteeV2[]
}

interface Props {
  answer: Answer | undefined
  /** The next answer is on its way. */
  isSearching: boolean
  retry(): Promise<void>
  userAudienceTags: AudienceTags | undefined
  /** Draws what was found, if anything was. */
  Hits: ComponentType<Found>
}

/** What a search has found so far, or why there is nothing. It is drawn anew for an answer, not for a key press. */
export const SearchResult = memo(function SearchResult(props: Props) {
  const { answer, isSearching, retry, userAudienceTags, Hits } = props
  const t = useT()
  const language = useLanguage()
  const coverage = useMyCoverage()
  const text = answer?.question.text
  const guarantees = useFilteredGuarantees(coverage.guarantees, text)
  const hits = answer?.articles?.filter(({ locale = language }) => locale === language) ?? []
  const articles = hits.filter((article) => isHelpContentAllowedForAudience(article, { userAudienceTags }))
  const count = articles.length + guarantees.length

  const hasResults = hits.length + guarantees.length > 0
  const hasFailed = answer?.articles === null || coverage.isError || coverage.isIncomplete
  const hasGuaranteesAnswered = coverage.guarantees || coverage.isError || coverage.hasNoPlan
  const isWaiting = !hasResults && (isSearching || !answer || !hasGuaranteesAnswered)

  const track = useTrackHelpCenterSearch()
  const isSure = hasResults || !(isWaiting || hasFailed)
  useEffect(() => {
    if (text && isSure) track(text, hasResults)
  }, [track, text, isSure, hasResults])

  const retryFailed = () => Promise.all([answer?.articles ?? retry(), coverage.retry()])
  return (
    <Box>
      <Box role="status" aria-live="polite">
        {isWaiting ? (
          <Loader color="action" sx={{ alignSelf: 'center', marginTop: '$px32' }} />
        ) : hasFailed ? (
          <IncompleteNotice
            message={t(`app:stateResults.${count ? 'incomplete' : 'failed'}`)}
            onRetry={retryFailed}
          />
        ) : (
          !count && <Text color="grey700">{t('app:stateResults.noResults')}</Text>
        )}
      </Box>
      <Box role="status" style={styles.unseen}>
        {count > 0 && <Say key={text} words={t('coverageTable:search.results', { count })} />}
      </Box>
      {hasResults && <Hits {...{ articles, guarantees }} hasArticleHits={hits.length > 0} />}
    </Box>
  )
})

const styles = StyleSheet.create({
  unseen: { position: 'absolute', width: 1, height: 1, overflow: 'hidden', opacity: 0 },
})
