import { GuaranteeButton } from '../CoverButtons'
import { useTrackArticleButton, type ArticleOfButtons } from './useTrackArticleButton'

interface Props {
  /** The space's. */
  healthGuaranteeCode: string
  preventionArticle: ArticleOfButtons
}

export function PreventionArticleGuaranteeCTA({ healthGuaranteeCode, preventionArticle }: Props) {
  const track = useTrackArticleButton(preventionArticle)
  return (
    <GuaranteeButton
      shortCode={healthGuaranteeCode}
      texts="app:preventionArticleScreen"
      onPress={() => track('coverage_redirection_from_prevention_article', healthGuaranteeCode)}
    />
  )
}
