/*
 * Composes an article of the newer help center: the page, links to related articles, the rating
 * prompt and a link to support. It is given no parent sections, so the feedback goes out with an
 * empty list of them and the contact with the article's slug alone.
 */
import { Box, List } from '@/design-system'
import { ContactUsLink } from './support-chat/ContactUsLink'
import { useT } from '../../typed'
import type { HelpArticle } from './content'
import { HelpArticlePage } from './HelpArticlePage'
import { HelpContentItem } from './HelpContentItem'
import { createHelpContentElement, resolved } from './rules'
import { UserFeedbackHelpCenterArticle } from './UserFeedbackHelpCenterArticle'

export function HelpArticleContentV2({ helpArticle }: { helpArticle: HelpArticle }) {
  const t = useT()
  const { slug, title, tag } = helpArticle
  // The true marks an entry as an article, so its row opens the article route and not the section
  // one. The rows below add the index to their keys, which keeps them distinct even if the same
  // article is listed twice.
  const related = resolved(helpArticle.relatedArticles).map((entry) => createHelpContentElement(entry, true))
  return (
    <HelpArticlePage article={helpArticle}>
      {related.length > 0 && (
        <Box>
          <List.Header title={t('helpCenter:helpArticleScreen.relatedArticles.title')} />
          {related.map((item, index) => (
            <HelpContentItem key={`${index}_${item.slug}`} item={item} />
          ))}
        </Box>
      )}
      <UserFeedbackHelpCenterArticle
        helpCenterArticleSlug={slug}
        helpCenterArticleTitle={title}
        helpCenterArticleParents={[]}
      />
      <ContactUsLink
        page="help_article_footer_contact"
        display="double-question-mark"
        title={t('helpCenter:helpSection.contactCare.title')}
        initialMessage={t('app:footerContact.contactCare.initialMessage', { title })}
        helpCenterContext={{ slugs: [slug], tag }}
      />
    </HelpArticlePage>
  )
}
