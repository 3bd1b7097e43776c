import { usePostFeedback } from './feedback/usePostFeedback'
import { UserFeedbackIsPageClear } from './feedback/UserFeedbackIsPageClear'
import { useAppSelector } from '../../store/hooks'
import { getSubmittedFeedbackHelpCenterArticle } from '../../store/userFeedback'
import { useFrNavigation, useT } from '../../typed'

interface Props {
  helpCenterArticleSlug: string
  helpCenterArticleTitle: string
  helpCenterArticleParents: readonly string[]
}

export function UserFeedbackHelpCenterArticle(props: Props) {
  const t = useT()
  const navigation = useFrNavigation()
  const alreadyRated = useAppSelector(getSubmittedFeedbackHelpCenterArticle)
  const postFeedback = usePostFeedback({
    ratedFeature: 'help_center_article',
    parameters: {
      help_center_article_slug: props.helpCenterArticleSlug,
      help_center_article_title: props.helpCenterArticleTitle,
      help_center_article_parents: props.helpCenterArticleParents,
    },
    backButtonLabel: t('app:userFeedbackHelpCenterArticle.commentBackLabel'),
    onNegative: () => navigation.navigate('AsyncContactForm'),
  })
  return (
    <UserFeedbackIsPageClear
      featureName="user_feedback_help_article"
      ratedObjectId={props.helpCenterArticleSlug}
      alreadyRatedObjectsIds={alreadyRated}
      title={t('app:userFeedbackHelpCenterArticle.title')}
      negativeOption={t('app:userFeedbackHelpCenterArticle.cta.no')}
      postFeedback={postFeedback}
    />
  )
}
