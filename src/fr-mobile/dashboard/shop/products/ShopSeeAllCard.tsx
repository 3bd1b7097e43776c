import { Box, Card, Text } from '@/design-system'
import { useT } from '../../../typed'
import { TILE } from './BaseProductCard'

/** Ends a row of products. */
export function ShopSeeAllCard({ title, onPress }: { title?: string; onPress(): void }) {
  const t = useT()
  return (
    <Card shadow="md" onPress={onPress} sx={{ width: TILE, minHeight: TILE, alignSelf: 'flex-start' }}>
      <Box sx={{ flexGrow: 1, justifyContent: 'center' }}>
        <Text weight="medium" textAlign="center">
          {title ?? t('shop:common.seeAll')}
        </Text>
      </Box>
    </Card>
  )
}
