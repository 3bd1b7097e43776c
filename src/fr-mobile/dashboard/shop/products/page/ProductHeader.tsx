import { Box, Screen } from '@/design-system'
import { useShopCarts } from '../../../../shopping/useShopCarts'
import { CartIcon } from '../../tab/CartIcon'
import { BAR_HEIGHT, PinnedHeader } from './PinnedHeader'

interface Props {
  title: string
  pictureHeight: number
}

export function ProductHeader({ title, pictureHeight }: Props) {
  const { hasCart } = useShopCarts()
  return (
    <PinnedHeader
      title={title}
      fadesIn={[0, pictureHeight - BAR_HEIGHT]}
      leftItem={<Screen.BackButton />}
      rightItem={
        hasCart && (
          // Any picture may lie below it.
          <Box sx={{ padding: '$px8', borderRadius: '$px16', backgroundColor: 'white' }}>
            <CartIcon />
          </Box>
        )
      }
    />
  )
}
