import { Box, HStack, Screen } from '@/design-system'
import { useLoaded } from '@/foundation/useLoaded'
import { Bone, LoadingShapes } from '@/shared/common-mobile/screens/LoadingList'
import { useT } from '../../../typed'
import { storeContents } from './storeContents'

interface Props {
  type: keyof typeof storeContents
  storeFeature?: string
  /** Another one opens the store anew. */
  visit: number
}

/** Give it the store's type as its key: a store loads when it is first opened. */
export function StoreContent({ type, storeFeature, visit }: Props) {
  const loaded = useLoaded(storeContents[type])
  return loaded ? <loaded.default key={visit} storeFeature={storeFeature} /> : <LoadingStore />
}

/** Rows of products. */
export function LoadingStore() {
  const t = useT()
  return (
    <Screen.Wrapper style={{ overflow: 'hidden' }}>
      <LoadingShapes label={t('kivoShop:tab.loading')}>
        {(['40%', '28%'] as const).map((width) => (
          <Box key={width} sx={{ gap: '$px16', paddingTop: '$px24' }}>
            <Bone width={width} height={24} />
            <HStack gap="$px12">
              {[0, 1, 2].map((card) => (
                <Bone key={card} width={160} height={200} borderRadius="$px16" />
              ))}
            </HStack>
          </Box>
        ))}
      </LoadingShapes>
    </Screen.Wrapper>
  )
}
