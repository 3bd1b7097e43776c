import { useEffect, useMemo, type ComponentType } from 'react'
import { StyleSheet } from 'react-native'
import type { AudienceTags } from '@/api-sdk/fr/audienceTags'
import type { HealthGuaranteeV2 } from '@/api-sdk/fr/records/guarantee'
import { Box, Loader, Text } from '@/design-system'
import { useLanguage } from '@/foundation/texts'
import { Say } from '@/shared/common-mobile/chat/Say'
import { IncompleteNotice } from '@/shared/common-mobile/screens/IncompleteNotice'
import type { useMyCoverage } from '../../../policy/useMyCoverage'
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
  /** The page asks for it when it opens, so that no search has to wait for it. */
  coverage: ReturnType<typeof useMyCoverage>
  answer: Answer | undefined
  /** The next answer is on its way. */
  isSearching: boolean
  retry(): Promise<void>
  userAudienceTags: AudienceTags | undefined
  /** Draws what was found, if anything was. Keep it in `memo`: a key press may come here twice. */
  Hits: ComponentType<Found>
}

/** What a search has found so far, or why there is nothing. */
export function SearchResult(props: Props) {
  const { coverage, answer, isSearching, retry, userAudienceTags, Hits } = props
  const t = useT()
  const language = useLanguage()
  const text = answer?.question.text
  const guarantees = useFilteredGuarantees(coverage.guarantees, text)
  const { articles, hasArticleHits } = useMemo(() => {
    const hits = answer?.articles?.filter(({ locale = language }) => locale === language) ?? []
    const isForMember = (hit: ArticleHit) => isHelpContentAllowedForAudience(hit, { userAudienceTags })
    return { articles: hits.filter(isForMember), hasArticleHits: hits.length > 0 }
  }, [answer, language, userAudienceTags])
  const count = articles.length + guarantees.length

  const hasResults = hasArticleHits || guarantees.length > 0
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
      {hasResults && <Hits {...{ articles, hasArticleHits, guarantees }} />}
    </Box>
  )
}

const styles = StyleSheet.create({
  unseen: { position: 'absolute', width: 1, height: 1, overflow: 'hidden', opacity: 0 },
})
