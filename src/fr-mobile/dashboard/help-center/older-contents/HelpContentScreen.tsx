import { useEffect } from 'react'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { useIsDebugMode } from '../../../developer/useIsDebugMode'
import { useAppSelector } from '../../../store/hooks'
import { useT, type FrScreen } from '../../../typed'
import { HelpContentListEntry } from '../../coverage/guarantee/first-version/HelpContentListEntry'
import { getHelpContent } from '../../help/self-help/selfHelp'
import { HelpContentWithItems } from './HelpContentWithItems'
import { useRefreshSelfHelp } from './useRefreshSelfHelp'

/** A page of the older help tree: its answers, or the pages below it. */
export default function HelpContentScreen({ navigation, route }: FrScreen<'HelpContent'>) {
  const t = useT()
  const isDebugMode = useIsDebugMode()
  useRefreshSelfHelp()
  const map = useAppSelector(({ helpCenter }) => helpCenter.selfHelpMap)
  const helpContent = getHelpContent(route.params?.helpContentId, map)
  const isMissing = !helpContent
  useEffect(() => {
    if (isMissing) navigation.navigate('Dashboard')
  }, [isMissing, navigation])

  if (!helpContent?.items && !helpContent?.contents) return null
  return (
    <ScreenContainer navProps={{ title: t('app:helpContent.title') }}>
      {helpContent.items ? (
        <HelpContentWithItems helpContent={helpContent} />
      ) : (
        helpContent.contents
          ?.filter(({ debug }) => isDebugMode || !debug)
          .map((content) => <HelpContentListEntry key={content.id} helpContent={content} withFullDetails />)
      )}
    </ScreenContainer>
  )
}
