import { useEffect, useState } from 'react'
import { Box, Button, colors, Icon, PressArea, Text } from '@/design-system'
import { useLatest } from '@/foundation/hooks'
import { Image } from '@/platform/Image'
import { files } from '@/platform/files'
import { useT } from '../typed'
import type { AttachmentFailure } from './useDecryptedAttachment'

export const ATTACHMENT_WIDTH = 248
export const THUMBNAIL_HEIGHT = 184
export const ROW_HEIGHT = 60

/** The bubble clips what lies outside it, a focus ring too. */
const ringInside = { outlineOffset: -4, borderRadius: '$px16' } as const

/** A photographed page is as white as the conversation, so it gets an edge. It lies under the focus ring. */
const picture = {
  height: THUMBNAIL_HEIGHT,
  borderWidth: 1,
  borderColor: colors.grey200,
  borderRadius: 16,
  zIndex: -1,
}

const inkOn = (isOwn: boolean) => (isOwn ? 'white' : 'grey900')

interface FaceProps {
  title: string
  onPress(): void
  onLongPress?(): void
}

export function Thumbnail({
  title,
  onPress,
  onLongPress,
  uri,
  onError,
}: FaceProps & { uri: string; onError(): void }) {
  const t = useT()
  const [source, setSource] = useState<string>()
  const fail = useLatest(onError)
  useEffect(() => void files.displayUri(uri).then(setSource, () => fail.current()), [uri, fail])
  return (
    <PressArea
      aria-label={t('medicalChat:attachment.open', { title })}
      onPress={onPress}
      onLongPress={onLongPress}
      sx={ringInside}
    >
      {/* The library's own cache would keep a readable copy that no sign-out removes. */}
      <Image source={source} cachePolicy="none" accessibilityLabel="" onError={onError} style={picture} />
    </PressArea>
  )
}

export function FileRow({ title, onPress, onLongPress, isOwn }: FaceProps & { isOwn: boolean }) {
  const t = useT()
  const ink = inkOn(isOwn)
  return (
    <PressArea
      aria-label={t('medicalChat:attachment.open', { title })}
      onPress={onPress}
      onLongPress={onLongPress}
      sx={{
        ...ringInside,
        outlineColor: ink,
        flexDirection: 'row',
        alignItems: 'center',
        gap: '$px8',
        minHeight: ROW_HEIGHT,
        paddingHorizontal: '$px12',
        paddingVertical: '$px8',
      }}
    >
      <Icon visual="Document" size="size24" color={ink} />
      <Text color={ink} weight="medium" sx={{ flex: 1, minWidth: 0 }}>
        {title}
      </Text>
    </PressArea>
  )
}

export function FailedAttachment(props: { failure: AttachmentFailure; isOwn: boolean; onRetry(): void }) {
  const t = useT()
  return (
    <Box sx={{ gap: '$px8', padding: '$px12' }}>
      <Text size="size14" color={inkOn(props.isOwn)}>
        {t(`medicalChat:attachment.failure.${props.failure}`)}
      </Text>
      <Button variant="secondary" size="sm" onPress={props.onRetry}>
        {t('medicalChat:attachment.retry')}
      </Button>
    </Box>
  )
}
