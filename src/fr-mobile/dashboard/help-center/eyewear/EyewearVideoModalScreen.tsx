import { StatusBar } from 'expo-status-bar'
import { StyleSheet } from 'react-native'
import { Box } from '@/design-system'
import { useLanguage } from '@/foundation/texts'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { PendingVideo } from '@/shared/health-content/video/PendingVideo'
import { useCloseAtEnd } from '@/shared/health-content/video/useCloseAtEnd'
import { VideoPlayer } from '@/shared/health-content/video/VideoPlayer'
import type { FrScreen } from '../../../typed'
import { useAudienceTagsQuery, useHelpSection } from '../../help/queries'
import { EYEWEAR_SECTION, filmsOf } from './media'

export default function EyewearVideoModalScreen({ route }: FrScreen<'EyewearVideoModal'>) {
  const { helpSection, query } = useHelpSection(EYEWEAR_SECTION, useLanguage())
  const { userAudienceTags, isLoadingAudienceTags } = useAudienceTagsQuery()
  const close = useCloseScreen()
  const setHasEnded = useCloseAtEnd(close)
  const film = filmsOf(helpSection, userAudienceTags).find(({ slug }) => slug === route.params.slug)
  if (!film && query.data !== undefined && !isLoadingAudienceTags)
    return <PendingPage queries={[query]} mayBeGone />
  if (!film) return <PendingVideo queries={[query]} onClose={close} />
  return (
    <Box sx={{ flex: 1, backgroundColor: 'black' }}>
      <StatusBar style="light" />
      <VideoPlayer
        style={StyleSheet.absoluteFill}
        title={film.title}
        source={film}
        onVideoPlayerEvent={(type) => type === 'resumed' && setHasEnded(false)}
        onEnd={() => setHasEnded(true)}
        onSeek={() => setHasEnded(false)}
        onClose={close}
      />
    </Box>
  )
}
