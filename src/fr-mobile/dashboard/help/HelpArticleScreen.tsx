/*
 * Loads the article that the route names and shows it, with the pending page in its place until it
 * is there.
 */
import { useLanguage } from '@/foundation/texts'
import type { FrScreen } from '../../typed'
import { HelpArticleContent } from './HelpArticleContent'
import { PendingHelpPage } from './PendingHelpPage'
import { useHelpArticle } from './queries'

export default function HelpArticleScreen({ route }: FrScreen<'HelpArticle'>) {
  const { slug = '', parentSections } = route.params ?? {}
  const { helpArticle, query } = useHelpArticle(slug, useLanguage())
  if (!helpArticle) return <PendingHelpPage slug={slug} query={query} page="help_article_footer_contact" />
  // The trail comes from the section page that led here. It is undefined for an article opened
  // without one, and the content then takes an empty list.
  return <HelpArticleContent helpArticle={helpArticle} parentSections={parentSections} />
}
