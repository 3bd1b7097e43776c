import { useState } from 'react'
import { BaseText, Button, EmptyPlaceholder, HStack, Screen, VStack } from '@/design-system'
import type { EyewearFrame } from '@/api-sdk/fr/glasses'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { useFrames } from '../../../../shopping/glasses/useFrames'
import { useFrNavigation, useT } from '../../../../typed'
import { EyewearFrameThumbnail } from '../frame/EyewearFrameThumbnail'
import { useFavoriteIds } from '../frame/useFavoriteIds'
import { EyewearFavoritesCarousel } from './EyewearFavoritesCarousel'

export default function EyewearFavoritesModalScreen() {
  const t = useT()
  const frames = useFrames().query
  const { isOffered, query, ids } = useFavoriteIds()
  const [selectedId, setSelectedId] = useState<number>()
  if (!frames.data || (isOffered && !ids))
    return <PendingPage queries={[frames, query]} title={t('eyewear:favorites.title')} />

  // One that is no longer sold isn't among them.
  const favorites = frames.data.filter(({ id }) => ids?.includes(id))
  // The selected one may have lost its heart.
  const selected = favorites.find(({ id }) => id === selectedId) ?? favorites[0]
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav title={t('eyewear:favorites.title')} rightItem={<Screen.BackButton visual="Close" />} />
      <Screen.ScrollView>
        <Screen.Title title={t('eyewear:favorites.title')} />
        {selected ? (
          <VStack gap="$px24">
            <EyewearFavoritesCarousel
              frames={favorites}
              selectedFrame={selected}
              onFramePress={({ id }) => setSelectedId(id)}
            />
            <Selected frame={selected} />
          </VStack>
        ) : (
          <EmptyPlaceholder icon={{ visual: 'Heart' }} title={t('eyewear:favorites.empty')} />
        )}
      </Screen.ScrollView>
    </Screen.Container>
  )
}

function Selected({ frame }: { frame: EyewearFrame }) {
  const t = useT()
  const navigation = useFrNavigation()
  const { id: frameId, name, colorName, vtoId } = frame
  return (
    <Screen.Wrapper>
      <VStack gap="$px16">
        <EyewearFrameThumbnail frame={frame} size="large" />
        <VStack>
          <BaseText role="heading" aria-level={2} size="size18" weight="medium">
            {name}
          </BaseText>
          <BaseText color="grey700">{colorName}</BaseText>
        </VStack>
        <HStack gap="$px8">
          {vtoId && (
            <Button
              icon="VideoOn"
              onPress={() => navigation.navigate('EyewearVTOModal', { frameId })}
              sx={{ flex: 1 }}
            >
              {t('eyewear:favorites.tryOn')}
            </Button>
          )}
          <Button
            variant={vtoId ? 'secondary' : 'primary'}
            onPress={() => navigation.navigate('EyewearProductModal', { frameId })}
            sx={{ flex: 1 }}
          >
            {t('eyewear:favorites.details')}
          </Button>
        </HStack>
      </VStack>
    </Screen.Wrapper>
  )
}
