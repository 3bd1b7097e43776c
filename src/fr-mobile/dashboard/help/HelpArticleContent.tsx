/*
 * Composes an article of the older help center: the page itself, then the rating prompt and a
 * footer that opens a contact with support. The slugs of the sections above go to both, so that
 * feedback and contact tell which way the member came. Showing the article also records a view.
 */
import { useEffect } from 'react'
import { Button, Heading, VStack } from '@/design-system'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useT } from '../../typed'
import type { HelpArticle } from './content'
import { HelpArticlePage } from './HelpArticlePage'
import { useContactUs } from './support-chat/useContactUs'
import { UserFeedbackHelpCenterArticle } from './UserFeedbackHelpCenterArticle'

export interface HelpArticleProps {
  helpArticle: HelpArticle
  /** The sections that led to it, outermost first. */
  parentSections?: readonly string[]
}

/** An article of the older help center. */
export function HelpArticleContent({ helpArticle, parentSections = [] }: HelpArticleProps) {
  const { slug, title } = helpArticle
  const { trackEvent } = useTracking()
  // Runs on mount and again when the slug changes, so a mere redraw records no second view. As
  // trackEvent is a dependency too, a new identity for it would record one more.
  useEffect(() => trackEvent({ name: 'screen_viewed', properties: { content: slug } }), [slug, trackEvent])
  return (
    <HelpArticlePage article={helpArticle}>
      <UserFeedbackHelpCenterArticle
        helpCenterArticleSlug={slug}
        helpCenterArticleTitle={title}
        helpCenterArticleParents={parentSections}
      />
      <FooterContact helpArticle={helpArticle} parentSections={parentSections} />
    </HelpArticlePage>
  )
}

function FooterContact({ helpArticle: { slug, title, tag }, parentSections = [] }: HelpArticleProps) {
  const t = useT()
  const contactUs = useContactUs()
  // The article's own slug goes last, after its parents: parents ['a', 'b'] and article 'c' give
  // ['a', 'b', 'c']. Without parents the list is ['c'].
  const askAboutArticle = () =>
    contactUs({
      page: 'help_article_footer_contact',
      initialMessage: t('app:footerContact.contactCare.initialMessage', { title }),
      helpCenterContext: { slugs: [...parentSections, slug], tag },
    })
  return (
    <VStack
      gap="$px16"
      // From edge to edge, down to the end of the page.
      sx={{
        alignItems: 'center',
        margin: -16,
        marginBottom: -24,
        padding: '$px24',
        backgroundColor: 'cream',
      }}
    >
      <Heading variant="sm" textAlign="center" marginBottom={0}>
        {t('app:footerContact.title')}
      </Heading>
      <Button onPress={askAboutArticle}>{t('app:cta.contactUs')}</Button>
    </VStack>
  )
}
