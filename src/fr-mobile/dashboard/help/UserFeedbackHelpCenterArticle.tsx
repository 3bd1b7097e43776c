/*
 * Asks the reader of an article whether it was clear and posts the answer. The ratings already
 * submitted come from the store and go to the prompt beside this article's slug, for it to
 * compare. A negative answer leads on to support, with a first message built from the article's
 * title.
 */
import { usePostFeedback } from './feedback/usePostFeedback'
import { UserFeedbackIsPageClear } from './feedback/UserFeedbackIsPageClear'
import { useContactUs } from './support-chat/useContactUs'
import { useAppSelector } from '../../store/hooks'
import { getSubmittedFeedbackHelpCenterArticle } from '../../store/userFeedback'
import { useT } from '../../typed'

interface Props {
  helpCenterArticleSlug: string
  helpCenterArticleTitle: string
  helpCenterArticleParents: readonly string[]
}

export function UserFeedbackHelpCenterArticle({
  helpCenterArticleSlug: slug,
  helpCenterArticleTitle: title,
  helpCenterArticleParents: parents,
}: Props) {
  const t = useT()
  const contactUs = useContactUs()
  const alreadyRated = useAppSelector(getSubmittedFeedbackHelpCenterArticle)
  // With forceAsync the contact leads to the written form, which articleQuestion.test.tsx expects.
  // The slugs run from the outermost parent to the article: parents ['a'] and slug 'b' give ['a',
  // 'b'], while the newer article page passes no parents and leaves ['b'].
  const postFeedback = usePostFeedback({
    ratedFeature: 'help_center_article',
    parameters: {
      help_center_article_slug: slug,
      help_center_article_title: title,
      help_center_article_parents: parents,
    },
    backButtonLabel: t('app:userFeedbackHelpCenterArticle.commentBackLabel'),
    // "I don't understand the second point" needs its article.
    onNegative: () =>
      contactUs({
        forceAsync: true,
        page: 'help_article_footer_contact',
        initialMessage: t('app:footerContact.contactCare.initialMessage', { title }),
        helpCenterContext: { slugs: [...parents, slug] },
      }),
  })
  return (
    <UserFeedbackIsPageClear
      featureName="user_feedback_help_article"
      ratedObjectId={slug}
      alreadyRatedObjectsIds={alreadyRated}
      title={t('app:userFeedbackHelpCenterArticle.title')}
      negativeOption={t('app:userFeedbackHelpCenterArticle.cta.no')}
      postFeedback={postFeedback}
    />
  )
}
