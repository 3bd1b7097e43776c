/*
 * Draws the square tile of a content: its picture or a substitute, a tick when it is done, and the
 * progress bar on the lower edge. The look and `isDone` come in as props, while the progress is
 * read here for the current user. If the picture fails to load, the emoji follows, and without an
 * emoji an icon.
 */
import { useState } from 'react'
import type { SpaceContentItem } from '@/api-sdk/content/spaces'
import { useCurrentUserId } from '@/api-sdk/core'
import { Box, Icon } from '@/design-system'
import { isIconNameValid } from '@/design-system/icon/iconNames'
import { DatoImage } from '@/shared/health-content/DatoImage'
import { useDatoContentItemProgress } from '@/shared/health-content/progress/contentProgress'
import { useT } from '../typed'
import { ContentCardProgressBar } from './ContentCardProgressBar'
import type { useContentProps } from './contentTypes'
import { CustomEmoji } from './topics/CustomEmoji'

interface Props extends ReturnType<typeof useContentProps> {
  item: SpaceContentItem
  isDone: boolean
}

/** Its picture, with how far the member has come. Offline the picture may be missing, and the topic's stands in. */
export function ContentThumbnail({ item, isDone, ...look }: Props) {
  const t = useT()
  const { cardCoverPicture, cardEmoji, cardBackgroundColor, cardForegroundColor } = look
  const progress = useDatoContentItemProgress(useCurrentUserId(), item)
  // Holds the URL that failed rather than a flag. If the item's picture changes from a.png, which
  // failed, to b.png, `missing` is still a.png and differs from the new URL, so the new picture is
  // tried.
  const [missing, setMissing] = useState<string>()

  return (
    <Box sx={{ ...tile, backgroundColor: cardBackgroundColor }}>
      {missing !== cardCoverPicture.url ? (
        <DatoImage
          image={cardCoverPicture}
          width={100}
          height={100}
          onError={() => setMissing(cardCoverPicture.url)}
        />
      ) : cardEmoji ? (
        <CustomEmoji visual={cardEmoji} size="size32" />
      ) : (
        <Icon visual={iconOf(item)} size="size32" color={cardForegroundColor} />
      )}
      {isDone && (
        <Box role="img" aria-label={t('spaces:card.done')} sx={doneMark}>
          <Icon visual="CheckAlt" size="size12" color="white" />
        </Box>
      )}
      <ContentCardProgressBar progress={progress} />
    </Box>
  )
}

/** The editors choose an icon for some kinds, and may misspell it. */
export const iconOf = (item: Pick<SpaceContentItem, '__typename'> & { iconName?: string }) =>
  isIconNameValid(item.iconName) ? item.iconName : 'DoctorBag'

const centred = { alignItems: 'center', justifyContent: 'center' } as const
/**
 * `overflow: 'hidden'` cuts the picture and the progress bar to the round corners.
 */
const tile = { ...centred, width: 100, height: 100, borderRadius: '$px16', overflow: 'hidden' } as const
/**
 * A radius of 8, half of the width of 16, makes the mark a circle.
 */
const doneMark = {
  ...centred,
  position: 'absolute',
  top: 8,
  right: 8,
  width: 16,
  height: 16,
  borderRadius: 8,
  backgroundColor: '$green700',
} as const
