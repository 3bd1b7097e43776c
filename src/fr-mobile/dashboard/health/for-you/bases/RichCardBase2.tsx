import type { ReactNode } from 'react'
import { Box, Button, VStack } from '@/design-system'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { ctasOf, isWebAddress, useDismissForYouCard, useOpenForYouAction } from '../actions'
import { CardTexts } from './CardTexts'
import { DismissibleCard } from './DismissibleCard'
import type { ForYouCardProps } from './ForYouCardProps'
import { PictureCover, type CardPicture } from './PictureCover'

interface Props extends ForYouCardProps {
  backgroundImage: CardPicture
  dismissable?: boolean
  /** Below the texts. */
  children?: ReactNode
  /** Runs after what the item itself leads to, unless that was a web page. */
  onPress?(): void
}

/** A picture, a few words, and what the item leads to: by its button or, without one, by the whole card. */
export function RichCardBase2({ backgroundImage, dismissable, item, children, onPress, shadow }: Props) {
  const { trackEvent } = useTracking()
  const openAction = useOpenForYouAction()
  const dismiss = useDismissForYouCard()
  const [cta] = ctasOf(item)

  function press() {
    trackEvent({ name: 'for_you_item_clicked', properties: { item } })
    if (cta) openAction(cta)
    if (!cta?.action || !isWebAddress(cta.action)) onPress?.()
  }

  return (
    <DismissibleCard
      title={item.title}
      shadow={shadow}
      onPress={cta?.title ? undefined : press}
      onDismiss={dismissable ? () => dismiss(item) : undefined}
    >
      <PictureCover picture={backgroundImage} />
      <VStack gap="$px16" sx={{ marginTop: '$px12' }}>
        <CardTexts title={item.title} content={item.content} />
        {cta?.title && (
          <Box sx={{ alignItems: 'center' }}>
            <Button size="sm" variant="secondary" onPress={press}>
              {cta.title}
            </Button>
          </Box>
        )}
        {children}
      </VStack>
    </DismissibleCard>
  )
}
