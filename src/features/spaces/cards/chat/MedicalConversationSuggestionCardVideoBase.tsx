import type { ComponentProps } from 'react'
import type { ContentImage } from '@/api-sdk/content/values'
import { Alert, Box, Icon, PressArea } from '@/design-system'
import { DatoImage } from '@/shared/health-content/DatoImage'
import { useT } from '../../typed'
import { MedicalConversationSuggestionContentFooter } from './MedicalConversationSuggestionContentFooter'
import { frame, PendingContent, PICTURE_HEIGHT } from './PendingContent'

interface Props extends Pick<ComponentProps<typeof PendingContent>, 'query'> {
  /** Once it has loaded. */
  item?: { picture: ContentImage; title: string; subtitle: string }
  navigateToContent(): void
}

/** A video that a professional proposes, under their message. */
export function MedicalConversationSuggestionCardVideoBase({ query, item, navigateToContent }: Props) {
  const t = useT()
  if (!item)
    return <PendingContent query={query} gone={<Alert description={t('spaces:chat.video.gone')} />} />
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
