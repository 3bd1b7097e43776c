import type { ContentImage } from '@/api-sdk/content/values'
import { isApiError, type QueryResult } from '@/api-sdk/core'
import { Alert, Box, Icon, PressArea } from '@/design-system'
import { IncompleteNotice } from '@/shared/common-mobile/screens/IncompleteNotice'
import { Bone, LoadingShapes } from '@/shared/common-mobile/screens/LoadingList'
import { DatoImage } from '@/shared/health-content/DatoImage'
import { useT } from '../../typed'
import { MedicalConversationSuggestionContentFooter } from './MedicalConversationSuggestionContentFooter'

const PICTURE_HEIGHT = 152

interface Props {
  query: Pick<QueryResult<unknown>, 'isEnabled' | 'error' | 'refetch'>
  /** Once it has loaded. */
  item?: { picture: ContentImage; title: string; subtitle: string }
  navigateToContent(): void
}

/** A video that a professional proposes, under their message. */
export function MedicalConversationSuggestionCardVideoBase({ query, item, navigateToContent }: Props) {
  const t = useT()
  if (item) {
    const { picture, title, subtitle } = item
    return (
      <PressArea
        onPress={navigateToContent}
        sx={{ ...frame, backgroundColor: 'grey900', pressStyle: { opacity: 0.7 } }}
      >
        <Box sx={{ alignItems: 'center', justifyContent: 'center' }}>
          <DatoImage image={picture} width="100%" height={PICTURE_HEIGHT} />
          <Box sx={{ position: 'absolute' }}>
            <Icon visual="RoundedPlay" size="size56" color="white" />
          </Box>
        </Box>
        <MedicalConversationSuggestionContentFooter
          {...{ title, subtitle }}
          iconVisual="VideoHorizontalOutlined"
          variant="light"
        />
      </PressArea>
    )
  }
  // A link without a video's id, or with that of one that the editors have taken down.
  if (!query.isEnabled || (isApiError(query.error) && query.error.status === 404))
    return <Alert description={t('spaces:chat.video.gone')} />
  if (query.error) return <IncompleteNotice message={t('spaces:chat.failed')} onRetry={query.refetch} />
  return (
    <LoadingShapes>
      <Box sx={{ ...frame, gap: '$px8', backgroundColor: 'grey50', paddingBottom: '$px16' }}>
        <Bone height={PICTURE_HEIGHT} borderRadius={0} />
        <Bone width="72%" marginHorizontal={16} />
        <Bone width="40%" marginHorizontal={16} />
      </Box>
    </LoadingShapes>
  )
}

const frame = { marginRight: 36, borderRadius: '$px16', overflow: 'hidden' } as const
