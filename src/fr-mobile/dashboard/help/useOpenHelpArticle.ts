import { useFeatureFlags } from '@/shared/common-mobile/flags/useFeatureFlags'
import { isBuilt, useFrNavigation } from '../../typed'
import { isHelpCenterV2Enabled } from './rules'

/** Opens an article in the help center that the member's flag chooses. */
export function useOpenHelpArticle() {
  const navigation = useFrNavigation()
  const { isEnabled } = useFeatureFlags()
  return (slug: string) => {
    if (isHelpCenterV2Enabled(isEnabled) || !isBuilt('HelpArticle'))
      navigation.navigate('HelpArticleV2', { slug })
    else navigation.navigate('HelpArticle', { slug })
  }
}
