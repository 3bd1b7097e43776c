import { useFeatureFlags } from '@/shared/common-mobile/flags/useFeatureFlags'
import type { HelpArticle } from './content'
import { HelpArticleContent } from './HelpArticleContent'
import { HelpArticleContentV2 } from './HelpArticleContentV2'
import { isHelpCenterV2Enabled } from './rules'

interface Props {
  helpArticle: HelpArticle
  /** The sections that led to it, outermost first. */
  parentSections?: readonly string[]
}

/** An article outside the help center, drawn as in the one that the member's flag chooses. */
export function HelpArticleView({ helpArticle, parentSections }: Props) {
  const { isEnabled } = useFeatureFlags()
  return isHelpCenterV2Enabled(isEnabled) ? (
    <HelpArticleContentV2 helpArticle={helpArticle} />
  ) : (
    <HelpArticleContent helpArticle={helpArticle} parentSections={parentSections} />
  )
}
