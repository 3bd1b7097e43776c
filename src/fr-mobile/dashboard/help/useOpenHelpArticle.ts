import { useFeatureFlags } from '@/shared/common-mobile/flags/useFeatureFlags'
import { useFrNavigation } from '../../typed'
import { isHelpCenterV2Enabled } from './rules'

/** Opens an article in the help center that the member's flag chooses. */
export function useOpenHelpArticle() {
  const navigation = useFrNavigation()
  const { isEnabled } = useFeatureFlags()
  return (slug: string) =>
    navigation.navigate(isHelpCenterV2Enabled(isEnabled) ? 'HelpArticleV2' : 'HelpArticle', { slug })
}
