import type { ReactNode } from 'react'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { ctasOf, isWebAddress, useDismissForYouCard, useOpenForYouAction } from '../actions'
import type { ForYouCardProps } from './ForYouCardProps'
import { PictureCover, type CardPicture } from './PictureCover'
import { RichCardBase } from './RichCardBase'

interface Props extends ForYouCardProps {
  backgroundImage: CardPicture
  /** Runs after what the item itself leads to, unless that was a web page. */
  onPress?(): void
  /** Buttons of its own. */
  children?: ReactNode
}

/** Shows an item under a picture. Its button leads on or, without one, the whole card. */
export function RichCardBase2({ backgroundImage, item, onPress, shadow, children }: Props) {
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
    <RichCardBase
      cover={<PictureCover picture={backgroundImage} />}
      title={item.title}
      content={item.content}
      ctaTitle={cta?.title}
      shadow={shadow}
      onPress={press}
      onDismiss={() => dismiss(item)}
    >
      {children}
    </RichCardBase>
  )
}
