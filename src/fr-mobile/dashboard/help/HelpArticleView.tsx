import { useFeatureFlags } from '@/shared/common-mobile/flags/useFeatureFlags'
import { HelpArticleContent, type HelpArticleProps } from './HelpArticleContent'
import { HelpArticleContentV2 } from './HelpArticleContentV2'
import { isHelpCenterV2Enabled } from './rules'

/** An article outside the help center, drawn as in the one that the member's flag chooses. */
export function HelpArticleView({ helpArticle, parentSections }: HelpArticleProps) {
  const { isEnabled } = useFeatureFlags()
  return isHelpCenterV2Enabled(isEnabled) ? (
    <HelpArticleContentV2 helpArticle={helpArticle} />
  ) : (
    <HelpArticleContent helpArticle={helpArticle} parentSections={parentSections} />
  )
}
