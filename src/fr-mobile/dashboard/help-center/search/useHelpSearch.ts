import { startTransition, useCallback, useState } from 'react'
import type { Hit } from '@/platform/searchService'
import { useLatest } from '@/foundation/hooks'
import { onSignOut } from '@/foundation/signOut'
import { SearchClient } from '@/shared/common-mobile/search/SearchClient'
import { useAfterPause } from '@/shared/common-mobile/search/useAfterPause'
import { frConfig } from '../../../config'
import type { HelpArticle } from '../../help/content'

const PAUSE_MS = 500

/** The index may hold an article once in each language. */
export type ArticleHit = Hit<Pick<HelpArticle, 'slug' | 'title' | 'audience'> & { locale?: string }>

const index = SearchClient({
  appId: frConfig.ALGOLIA_APP_ID,
  apiKey: frConfig.ALGOLIA_API_KEY,
  indexName: 'prod_help_center_articles',
  mapItem: (hit: ArticleHit) => hit,
})

onSignOut(index.clearCache)

/** Each change makes a new one, so that the same text can be asked twice. */
interface Question {
  text: string
}

export interface Answer {
  question: Question
  /** Null when the search has failed. */
  articles: ArticleHit[] | null
}

/** Searches the articles after a pause in the typing. Only the last question gets an answer. */
export function useHelpSearch() {
  const [question, setQuestion] = useState<Question>({ text: '' })
  const [answer, setAnswer] = useState<Answer>()
  const latest = useLatest(question)

  const search = useCallback(async () => {
    const asked = latest.current
    const articles = await index.search(asked.text)
    if (asked === latest.current) startTransition(() => setAnswer({ question: asked, articles }))
  }, [latest])
  useAfterPause(question.text && question, PAUSE_MS, search)

  const ask = useCallback((text: string) => {
    setQuestion({ text })
    if (!text) setAnswer(undefined)
  }, [])

  return {
    text: question.text,
    ask,
    isSearching: Boolean(question.text) && answer?.question !== question,
    /** Stays while the next is on its way. */
    answer,
    retry: search,
  }
}
