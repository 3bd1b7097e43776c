import { ProactiveCareCTA } from '../ProactiveCareCTA'
import { useTrackArticleButton, type ArticleOfButtons } from './useTrackArticleButton'

interface Props {
  screenName: string
  healthProfessionalSpecialty?: string | null
  buttonTitle?: string | null
  preventionArticle: ArticleOfButtons
}

/** A button that the editors have put into the article. */
export function PreventionArticleContentCTA(props: Props) {
  const { screenName, healthProfessionalSpecialty, buttonTitle, preventionArticle } = props
  const track = useTrackArticleButton(preventionArticle)
  return (
    <ProactiveCareCTA
      variant="primary"
      label={buttonTitle}
      screenName={screenName}
      screenParams={healthProfessionalSpecialty ? { tag: healthProfessionalSpecialty } : undefined}
      onNavigate={() => track('proactive_care_cta_from_prevention_article', screenName)}
    />
  )
}
