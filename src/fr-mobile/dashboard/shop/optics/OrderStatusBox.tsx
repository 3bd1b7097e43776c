import type { ReactNode } from 'react'
import { BaseText, Button, Emoji, HeadingNext, HStack, VStack } from '@/design-system'
import { links } from '@/platform/links'
import { useT } from '../../../typed'
import { useTracked } from '../useTracked'
import { ColoredBox } from './ColoredBox'

interface Props {
  order: { status: string; trackingUrl?: string | null }
  emoji: string
  title: string
  subtitle?: ReactNode
}

/** How an order stands and, while it is on its way, where the parcel is. */
export function OrderStatusBox({ order, emoji, title, subtitle }: Props) {
  return (
    <ColoredBox>
      <VStack gap="$px8" sx={{ alignItems: 'flex-start' }}>
        <HStack gap="$px8" sx={{ alignItems: 'center' }}>
          <Emoji visual={emoji} size={24} />
          <HeadingNext level="h2" size="xs" sx={{ flexShrink: 1 }}>
            {title}
          </HeadingNext>
        </HStack>
        {subtitle && <BaseText color="grey800">{subtitle}</BaseText>}
        {order.status === 'shipped' && <TrackOrder url={order.trackingUrl} />}
      </VStack>
    </ColoredBox>
  )
}

function TrackOrder({ url }: { url?: string | null }) {
  const t = useT()
  const tracked = useTracked()
  return (
    <Button
      size="sm"
      disabled={!url}
      onPress={tracked('eyewear_open_tracking', () => url && void links.open(url))}
    >
      {t('eyewear:order.trackOrder')}
    </Button>
  )
}
