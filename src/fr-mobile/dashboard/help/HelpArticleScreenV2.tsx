/*
 * Loads the article that the route names and shows it in the newer layout, or the pending page
 * while there is none.
 */
import { useLanguage } from '@/foundation/texts'
import type { FrScreen } from '../../typed'
import { HelpArticleContentV2 } from './HelpArticleContentV2'
import { PendingHelpPage } from './PendingHelpPage'
import { useHelpArticle } from './queries'
import { useTrackHelpVisit } from './useTrackHelpVisit'

export default function HelpArticleScreenV2({ route }: FrScreen<'HelpArticleV2'>) {
  const slug = route.params?.slug ?? ''
  const { helpArticle, query } = useHelpArticle(slug, useLanguage())
  // Stands above the early return because hooks must run in the same order on every render, so it
  // is called before the article has loaded too.
  useTrackHelpVisit('HelpArticleV2', slug)
  if (!helpArticle) return <PendingHelpPage slug={slug} query={query} page="help_article_footer_contact" />
  return <HelpArticleContentV2 helpArticle={helpArticle} />
}
